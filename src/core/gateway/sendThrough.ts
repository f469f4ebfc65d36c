import { ApolloLink } from '@apollo/client/link';
import { parse } from 'graphql';
import type { DocumentNode } from 'graphql';
import { firstValueFrom } from 'rxjs';

import type { GraphAnswer, GraphClient, GraphRequest } from './GraphClient';

const parsed = new Map<string, DocumentNode>();

export function parseDocument(text: string): DocumentNode {
  const document = parsed.get(text) ?? parse(text);
  parsed.set(text, document);
  return document;
}

/** Links may ask an operation for the client that sent it. None of ours does, so the cache can stay out. */
const noClient = {} as ApolloLink.ExecuteContext;

/** Sends operations through a chain of links, the last of which reaches the gateway. */
export function sendThrough(links: ApolloLink[]): GraphClient['query'] {
  const chain = ApolloLink.from(links);
  return async <Data, Variables>({ query, ...request }: GraphRequest<Data, Variables>) => {
    const operation = { ...request, query: parseDocument(query) } as ApolloLink.Request;
    const { data, errors } = await firstValueFrom(ApolloLink.execute(chain, operation, noClient));
    return { ...(data && { data }), ...(errors?.length && { errors }) } as GraphAnswer<Data>;
  };
}

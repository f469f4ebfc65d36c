import { ApolloLink } from '@apollo/client/link';
import { Kind, OperationTypeNode, parse } from 'graphql';
import type { DocumentNode } from 'graphql';
import { firstValueFrom } from 'rxjs';

import { dropFailedItems } from './failedItems';
import type { GraphClient, GraphRequest } from './GraphClient';

const parsed = new Map<string, DocumentNode>();

export function parseDocument(text: string): DocumentNode {
  const document = parsed.get(text) ?? parse(text);
  parsed.set(text, document);
  return document;
}

const isMutation = ({ definitions }: DocumentNode): boolean =>
  definitions.some(
    (node) => node.kind === Kind.OPERATION_DEFINITION && node.operation === OperationTypeNode.MUTATION,
  );

/** Links may ask an operation for the client that sent it. None of ours does, so the cache can stay out. */
const noClient = {} as ApolloLink.ExecuteContext;

/** Sends operations through a chain of links, the last of which reaches the gateway. */
export function sendThrough(links: ApolloLink[]): GraphClient['query'] {
  const chain = ApolloLink.from(links);
  return async <Data, Variables>({ query, ...request }: GraphRequest<Data, Variables>) => {
    const operation = { ...request, query: parseDocument(query) } as ApolloLink.Request;
    const response = await firstValueFrom(ApolloLink.execute(chain, operation, noClient));
    const answer = dropFailedItems({ data: response.data as Data, errors: response.errors ?? [] });
    // An order that went through must not look failed for an item that its receipt lacks.
    if (isMutation(operation.query) && !response.errors?.length) delete answer.errors;
    return answer;
  };
}

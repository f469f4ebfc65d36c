import { ApolloLink } from '@apollo/client/link';

import { ST } from '@/core/config/constants';
import { getEnvConfig } from '@/core/config/environments';

import type { GraphContext } from './GraphClient';

type Headers = Record<string, string>;

/** Changes the context of an operation before it goes on. */
const inContext = (change: (context: GraphContext) => GraphContext) =>
  new ApolloLink((operation, forward) => {
    operation.setContext(change(operation.getContext() as GraphContext));
    return forward(operation);
  });

const withHeader = ({ headers }: GraphContext, name: string, value: string | undefined): GraphContext =>
  value ? { headers: { ...headers, [name]: value } } : {};

/** Says who asks, and for which version of the graph: the environment's, or that of the given headers. */
export const scopeMiddleware = ({ scopeVersion }: { scopeVersion?: Headers } = {}): ApolloLink =>
  inContext(({ headers }) => {
    const version = getEnvConfig('api_graphql_context');
    const scope = scopeVersion ?? (version ? { 'X-Graphql-Scope': version } : {});
    return { headers: { ...headers, 'x-source': ST.toUpperCase(), ...scope } };
  });

/** Gives an operation the client's token, unless it brings its own. */
export const withToken = (token: string): ApolloLink =>
  inContext(({ accessToken }) => ({ accessToken: accessToken || token }));

/** Signs an operation with its token, or with the given one when it has none. */
export const auth = (token: string): ApolloLink =>
  inContext((context) => {
    const { accessToken = token, noToken = false } = context;
    return withHeader(
      context,
      'Authorization',
      noToken || !accessToken ? undefined : `Bearer ${accessToken}`,
    );
  });

/** Tells the gateway of a development machine which stub account is asking. */
export const stubs = (scope: () => string): ApolloLink =>
  inContext((context) => withHeader(context, 'X-Stubs-Scope', scope()));

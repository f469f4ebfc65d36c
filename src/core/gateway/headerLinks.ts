import { ST } from '@/core/config/constants';
import { getEnvConfig } from '@/core/config/environments';

import type { GraphContext } from './GraphClient';
import type { GraphLink } from './GraphLink';

type Headers = Record<string, string>;

/** A later header replaces an earlier one of the same name, in whatever case either is written. */
export const mergeHeaders = (...all: (Headers | undefined)[]): Headers =>
  Object.fromEntries(
    all.flatMap((headers = {}) =>
      Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]),
    ),
  );

/** Changes the context of an operation before it goes on. */
const inContext =
  (change: (context: GraphContext) => GraphContext): GraphLink =>
  (operation, forward) => {
    const { context } = operation;
    return forward({ ...operation, context: { ...context, ...change(context) } });
  };

const withHeaders = ({ headers }: GraphContext, more: Headers): GraphContext => ({
  headers: mergeHeaders(headers, more),
});

/** Says who asks, and for which version of the graph: the environment's, or that of the given headers. */
export const scopeMiddleware = ({ scopeVersion }: { scopeVersion?: Headers } = {}): GraphLink =>
  inContext((context) => {
    const version = getEnvConfig('api_graphql_context');
    const scope = scopeVersion ?? (version ? { 'X-Graphql-Scope': version } : {});
    return withHeaders(context, { 'x-source': ST.toUpperCase(), ...scope });
  });

/** Gives an operation the client's token, unless it brings its own. */
export const withToken = (token: string): GraphLink =>
  inContext(({ accessToken }) => ({ accessToken: accessToken || token }));

/** Signs an operation with its token, or with the given one when it has none. */
export const auth = (token: string): GraphLink =>
  inContext((context) => {
    const { accessToken = token, noToken = false } = context;
    return noToken || !accessToken ? {} : withHeaders(context, { Authorization: `Bearer ${accessToken}` });
  });

/** Tells the gateway of a development machine which stub account is asking. */
export const stubs = (scope: () => string): GraphLink =>
  inContext((context) => (scope() ? withHeaders(context, { 'X-Stubs-Scope': scope() }) : {}));

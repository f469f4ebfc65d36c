import { ApolloLink } from '@apollo/client/link';
import { BaseHttpLink } from '@apollo/client/link/http';
import { RetryLink } from '@apollo/client/link/retry';
import { OperationTypeNode } from 'graphql';
import { finalize, tap, timeout } from 'rxjs';

import { GRAPHQL_URL } from '@/core/config/constants';
import { lendLinkClass } from '@/core/logger/kaleon/GraphLogger';
import { reachable } from '@/platform/addresses';

import { graphErrorText, networkErrorText } from './errorText';
import { GraphQLErrorsSingleton } from './GraphQLErrorsSingleton';
import { auth, scopeMiddleware, stubs, withToken } from './headerLinks';

lendLinkClass(ApolloLink);

/** How long one attempt may take, in milliseconds. A read that fails offers a retry, an order must not be sent twice. */
const longestRead = 15_000;
const longestOrder = 30_000;
const mostAttempts = 3;
/** The gateway is there, but what stands behind it isn't yet. */
const comesBack = [502, 503, 504];

/** Keeps the text of the last thing that went wrong, and changes nothing. */
const onError = new ApolloLink((operation, forward) => {
  const { operationName = '' } = operation;
  const keep = (text: string) => GraphQLErrorsSingleton.getInstance().setGraphQLErrorValue(text);
  return forward(operation).pipe(
    tap({
      next: ({ errors }) => errors?.forEach((error) => keep(graphErrorText(operationName, error))),
      error: (error: Error) => keep(networkErrorText(operationName, error)),
    }),
  );
});

/** Shows each operation on the timeline of a developer's profiler. */
const debug = new ApolloLink((operation, forward) => {
  if (!__DEV__) return forward(operation);
  const start = performance.now();
  return forward(operation).pipe(
    finalize(() => performance.measure?.(`GraphQL ${operation.operationName}`, { start })),
  );
});

/** A browser tells of a failed network by the kind of its error. The phone's `fetch` has its words alone. */
const isNetworkFailure = (error: Error): boolean =>
  error instanceof TypeError || error.message.startsWith('fetch failed');

const mayPass = (error: Error & { statusCode?: number }): boolean =>
  isNetworkFailure(error) || comesBack.includes(error.statusCode ?? 0);

/**
 * Asks again when the network or the gateway stumbled. Only what reads is repeated: an order may have arrived
 * although its answer did not.
 */
const retryLink = new RetryLink({
  attempts: (count, { operationType }, error) =>
    count < mostAttempts && operationType === OperationTypeNode.QUERY && mayPass(error),
});

const timeoutLink = new ApolloLink((operation, forward) => {
  const isRead = operation.operationType === OperationTypeNode.QUERY;
  return forward(operation).pipe(timeout(isRead ? longestRead : longestOrder));
});

/** The address is looked up for each request, since developers change environments while clients live. */
const httpTo = (address: () => string) =>
  new BaseHttpLink({
    fetch: (_, options) => fetch(reachable(address()), options),
    includeUnusedVariables: true,
  });

/** What chains are made of, the application's own as well as those of feature packages. */
export const graphqlLinks = {
  auth,
  debug,
  http: httpTo(GRAPHQL_URL),
  httpTo,
  onError,
  retryLink,
  scope: scopeMiddleware,
  stubs,
  timeoutLink,
  withToken,
};

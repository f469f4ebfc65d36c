import { GRAPHQL_URL } from '@/core/config/constants';
import { sleep } from '@/core/utils/sleep';
import { withTimeLimit } from '@/core/utils/withTimeLimit';

import { graphErrorText, networkErrorText } from './errorText';
import { GraphQLErrorsSingleton } from './GraphQLErrorsSingleton';
import type { GraphLink } from './GraphLink';
import { auth, scopeMiddleware, stubs, withToken } from './headerLinks';
import { httpTo } from './httpLink';

/** How long one attempt may take, in milliseconds. A read that fails offers a retry, an order must not be sent twice. */
const longestRead = 15_000;
const longestOrder = 30_000;
const mostAttempts = 3;
/** The longest wait before the second attempt, in milliseconds. It doubles for the third. */
const firstPause = 600;
/** The gateway is there, but what stands behind it isn't yet. */
const comesBack = [502, 503, 504];

/** Keeps the text of the last thing that went wrong, and changes nothing. */
const onError: GraphLink = async (operation, forward) => {
  const { name = '' } = operation;
  const keep = (text: string) => GraphQLErrorsSingleton.getInstance().setGraphQLErrorValue(text);
  try {
    const answer = await forward(operation);
    answer.errors?.forEach((error) => keep(graphErrorText(name, error)));
    return answer;
  } catch (error) {
    keep(networkErrorText(name, error as Error));
    throw error;
  }
};

/** Shows each operation on the timeline of a developer's profiler. */
const debug: GraphLink = (operation, forward) => {
  if (!__DEV__) return forward(operation);
  const start = performance.now();
  return forward(operation).finally(() => performance.measure?.(`GraphQL ${operation.name}`, { start }));
};

/** A browser tells of a failed network by the kind of its error. The phone's `fetch` has its words alone. */
const isNetworkFailure = (error: Error): boolean =>
  error instanceof TypeError || error.message.startsWith('fetch failed');

const mayPass = (error: Error & { statusCode?: number }): boolean =>
  isNetworkFailure(error) || comesBack.includes(error.statusCode ?? 0);

/**
 * Asks again when the network or the gateway stumbled. Only what reads is repeated: an order may have arrived
 * although its answer did not.
 */
const retryLink: GraphLink = async (operation, forward) => {
  for (let attempt = 1; ; attempt += 1) {
    try {
      return await forward(operation);
    } catch (error) {
      if (attempt >= mostAttempts || operation.type !== 'query' || !mayPass(error as Error)) throw error;
      // By chance, so that not every phone comes back at the same moment.
      await sleep(Math.random() * firstPause * attempt);
    }
  }
};

const timeoutLink: GraphLink = (operation, forward) =>
  withTimeLimit(operation.type === 'query' ? longestRead : longestOrder, (signal) =>
    forward({ ...operation, signal }),
  );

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

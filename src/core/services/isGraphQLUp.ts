import { GRAPHQL_URL } from '@/core/config/constants';
import { getEnvConfig } from '@/core/config/environments';
import { withTimeLimit } from '@/core/utils/withTimeLimit';
import { reachable } from '@/platform/addresses';

/** How the gateway is. The developer tools show these texts as they are. */
export const graphQlStatus = {
  DOWN: '🚨',
  LOADING: 'Loading…',
  UNKNOWN: '?',
  UP: '✅',
} as const;

export interface GatewayState {
  graphQLStatus: typeof graphQlStatus.UP | typeof graphQlStatus.DOWN;
  error?: string;
}

/** In milliseconds. */
const longestWait = 30_000;

/**
 * Whether the gateway answers at all, even if only to refuse. A sign-in waits for this, so it takes the shortest way:
 * the application's HTTP client would have to be loaded first. It has no token either.
 */
export async function isGraphQLUp(): Promise<GatewayState> {
  const scope = getEnvConfig('api_graphql_context') || 'TARN_LATEST';
  try {
    const { ok, status } = await withTimeLimit(longestWait, (signal) =>
      fetch(reachable(GRAPHQL_URL()), {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', 'X-Graphql-Scope': scope },
        body: JSON.stringify({ query: '{ __typename }' }),
        signal,
      }),
    );
    if (!ok && (status < 400 || status >= 500)) throw new Error(`The gateway responds with status ${status}`);
    return { graphQLStatus: graphQlStatus.UP };
  } catch (failure) {
    return { graphQLStatus: graphQlStatus.DOWN, error: String(failure) };
  }
}

import { GRAPHQL_URL } from '@/core/config/constants';
import { getEnvConfig } from '@/core/config/environments';
import { createHttpClient } from '@/core/http/httpClient';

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

const statusOf = (failure: unknown) => (failure as { response?: { status?: number } })?.response?.status ?? 0;

/** Whether the gateway answers at all, even if only to refuse. Asked with a client of its own, so without a token. */
export async function isGraphQLUp(): Promise<GatewayState> {
  const scope = getEnvConfig('api_graphql_context') || 'TARN_LATEST';
  try {
    const headers = { 'Content-Type': 'application/json', 'X-Graphql-Scope': scope };
    await createHttpClient().post(GRAPHQL_URL(), { query: '{ __typename }' }, { headers });
    return { graphQLStatus: graphQlStatus.UP };
  } catch (failure) {
    const status = statusOf(failure);
    if (status >= 400 && status < 500) return { graphQLStatus: graphQlStatus.UP };
    return { graphQLStatus: graphQlStatus.DOWN, error: String(failure) };
  }
}

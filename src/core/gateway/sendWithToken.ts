import { when } from 'mobx';

import type { IsLasting } from '@/core/session/SignOuts';
import type { RootStore } from '@/core/stores';

import { statusOf } from './judge';

/** In milliseconds. */
const longestRenewal = 15_000;

/**
 * Sends a request with the access token of whoever is signed in. Who comes back after an hour may press something before
 * the session is renewed. What was refused for its token did nothing, so even an order is sent again with the new one.
 */
export async function sendWithToken<Answer>(
  { appFlowStore, authStore }: RootStore,
  isLasting: IsLasting,
  send: (accessToken: string) => Promise<Answer>,
): Promise<Answer> {
  const { authToken } = authStore;
  try {
    return await send(authToken);
  } catch (error) {
    if (statusOf(error as object) !== 401) throw error;
    await when(() => !appFlowStore.isSecuringAuthStart, { timeout: longestRenewal }).catch(() => {});
    if (!isLasting() || authStore.authToken === authToken) throw error;
    return send(authStore.authToken);
  }
}

import { when } from 'mobx';

import { stateAppFlow } from '@/core/enums';
import type { RootStore } from '@/core/stores';

/** How long something waits for a new token, in milliseconds. */
export const renewalPatience = 5000;

/**
 * Whether the session needs a new token, and is about to get it. Someone who comes back after an hour may be quicker
 * than the renewal, which may not even have begun. One that failed is not waited for.
 */
const isRenewalExpected = ({ appFlowStore, authStore }: RootStore): boolean =>
  authStore.isTokenSpent() &&
  (appFlowStore.isSecuringAuthStart || appFlowStore.appFlowState !== stateAppFlow.REQUEST_USER_AUTH);

/** Settles when the new token is there, and known to web pages; after a few seconds without it. */
export async function untilRenewed(stores: RootStore): Promise<void> {
  await when(() => !isRenewalExpected(stores), { timeout: renewalPatience }).catch(() => {});
  await stores.authStore.cookiesSet;
}

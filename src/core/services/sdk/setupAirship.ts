import type { DeepLinkStore } from '@/core/deepLinks/DeepLinkStore';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { push } from '@/platform/push';

let renewal: Promise<void> | undefined;

async function renew(deepLinkStore: DeepLinkStore): Promise<void> {
  await push.forgetToken();
  deepLinkStore.setFormerToken('');
}

/** Gives the phone another push token than the last customer's. Callers share one request; rejects if it failed. */
function leaveFormerToken(deepLinkStore: DeepLinkStore): Promise<void> {
  if (!deepLinkStore.formerToken) return Promise.resolve();
  renewal ??= renew(deepLinkStore).finally(() => (renewal = undefined));
  return renewal;
}

/** For a sign-out. If it fails, the next customer's `setupAirship` does it. */
export const renewPushToken = (deepLinkStore: DeepLinkStore, kaleon: KaleonHandler): Promise<void> =>
  leaveFormerToken(deepLinkStore).catch((error: unknown) => kaleon.traceError(error, 'renewPushToken'));

/** Returns the token by which the operator's messages reach this phone; empty when it can receive none. */
export async function setupAirship(deepLinkStore: DeepLinkStore, kaleon: KaleonHandler): Promise<string> {
  try {
    await leaveFormerToken(deepLinkStore);
    deepLinkStore.setToken(await push.token());
  } catch (error) {
    kaleon.traceError(error, 'setupAirship');
  }
  return deepLinkStore.token;
}

import type { DeepLinkStore } from '@/core/deepLinks/DeepLinkStore';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { push } from '@/platform/push';

/** Gives the token by which the operator's messages reach this phone; empty when it can receive none. */
export async function setupAirship(deepLinkStore: DeepLinkStore, kaleon: KaleonHandler): Promise<string> {
  try {
    deepLinkStore.setToken(await push.token());
  } catch (error) {
    kaleon.traceError(error, 'setupAirship');
  }
  return deepLinkStore.token;
}

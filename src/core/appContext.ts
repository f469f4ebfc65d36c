import type { DeepLinkStore } from './deepLinks/DeepLinkStore';
import type { KaleonHandler } from './logger/KaleonHandler';
import type { RootStore } from './stores';

/**
 * What a push handler and the screens share. Whoever needs a member first creates it; nobody replaces it.
 */
export interface PartialAppContext {
  kaleon?: KaleonHandler;
  deepLinkStore?: DeepLinkStore;
  rootStore?: RootStore;
}

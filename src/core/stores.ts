import { createContext, useContext } from 'react';

import type { DistantConfigStore } from './config/remote/DistantConfigStore';
import type { DeepLinkStore } from './deepLinks/DeepLinkStore';
import type { HttpClient } from './http/httpClient';
import type { KaleonHandler } from './logger/KaleonHandler';
import type { AppFlowStore } from './session/AppFlowStore';
import type { BenchStore } from './session/BenchStore';
import type { ConfigStore } from './session/ConfigStore';
import type { EnvStore } from './session/EnvStore';
import type { GlobalDataStore } from './session/GlobalDataStore';
import type { MigrationStore } from './session/MigrationStore';
import type { TagCoStore } from './tags/TagCoStore';
import type { WebviewStore } from './webview/WebviewStore';

/**
 * The application's stores by name. Each feature adds its own:
 *
 *     declare module '@/core/stores' {
 *       interface Stores { invoicesStore: InvoicesStore }
 *     }
 */
export interface Stores {
  migrationStore: MigrationStore;
  appFlowStore: AppFlowStore;
  configStore: ConfigStore;
  deepLinkStore: DeepLinkStore;
  globalDataStore: GlobalDataStore;
  tagCoStore: TagCoStore;
  envStore: EnvStore;
  benchStore: BenchStore;
  distantConfigStore: DistantConfigStore;
  webviewStore: WebviewStore;
}

export interface Departure {
  /** Somebody else takes over: they can't come back by their finger or face either. */
  isForGood?: boolean;
  /** The sign-on refuses what their finger or face opens. They may sign in again at once. */
  isRefused?: boolean;
}

/** Every store and what they are built with. One per process, never replaced. */
export interface RootStore extends Stores {
  readonly kaleon: KaleonHandler;
  readonly httpClient: HttpClient;
  /** Settles once each store has what an earlier run stored, as far as it could be read. */
  readonly restored: Promise<void>;
  /** Forgets the person, in every store that knows something of them. Settles when all is done. */
  resetUserInfo(departure?: Departure): Promise<void>;
}

export const StoresContext = createContext<RootStore | null>(null);

export function useStores(): RootStore {
  const stores = useContext(StoresContext);
  if (!stores) throw new Error('useStores needs a StoreProvider above it');
  return stores;
}

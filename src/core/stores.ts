import { createContext, useContext } from 'react';

import type { DeepLinkStore } from './deepLinks/DeepLinkStore';

/**
 * The application's stores by name. Each feature adds its own:
 *
 *     declare module '@/core/stores' {
 *       interface Stores { invoicesStore: InvoicesStore }
 *     }
 */
export interface Stores {
  deepLinkStore: DeepLinkStore;
}

export const StoresContext = createContext<Stores | null>(null);

export function useStores(): Stores {
  const stores = useContext(StoresContext);
  if (!stores) throw new Error('useStores needs a StoreProvider above it');
  return stores;
}

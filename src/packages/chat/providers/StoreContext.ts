/*
 * Hands the root store down to the chat's components and hooks; useStores throws when there is no
 * provider above.
 */
import { createContext, use } from 'react';

import type { RootStore } from '../stores';

export const StoreContext = createContext<{ rootStore: RootStore } | undefined>(undefined);

export function useStores(): { rootStore: RootStore } {
  const stores = use(StoreContext);
  if (!stores) throw new Error('useStores needs the chat above it');
  return stores;
}

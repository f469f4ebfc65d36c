import type { PartialAppContext } from '@/core/appContext';
import type { Stores } from '@/core/stores';

import { storeRows } from './stores';

/** Owns every store for the life of the process. */
export interface RootStore extends Stores {}

export function createRootStore(context: PartialAppContext): RootStore {
  const stores: Partial<Stores> = {};
  for (const { member, make } of storeRows) stores[member] = make(context);
  return stores as RootStore;
}

/*
 * Builds the package's store and the typed context through which its components reach it, under
 * the key blockedCallsStore.
 */
import { createStoreContext } from '@/packages/kit';

import { BlockedCallsStore } from './BlockedCallsStore';
import type { StoreOptions } from './BlockedCallsStore';

export const createStore = (options: StoreOptions) => ({ blockedCallsStore: new BlockedCallsStore(options) });

type Stores = ReturnType<typeof createStore> & { onComplete?: () => void };

export const { StoreProvider, useStores, useStore } = createStoreContext<Stores>();

import { createContext, use } from 'react';

import { packageSession } from '@/core/session/packageSession';

/** For a store factory: the same key gives the same stores, until the next sign-out. */
export function memoize<Given, Result>(
  create: (given: Given) => Result,
  keyOf: (given: Given) => string,
): (given: Given) => Result {
  const results = new Map<string, Result>();
  packageSession.onEnd(() => results.clear());
  return (given) => {
    const key = keyOf(given);
    if (!results.has(key)) results.set(key, create(given));
    return results.get(key) as Result;
  };
}

/** The context of a package's stores. `getDefault` serves readers outside a `StoreProvider`. */
export function createStoreContext<Stores extends object>(getDefault?: () => Stores) {
  const storeContext = createContext<Stores | undefined>(undefined);

  function useStores(): Stores {
    const stores = use(storeContext) ?? getDefault?.();
    if (!stores) throw new Error('useStores needs a StoreProvider above it');
    return stores;
  }

  const useStore = <Name extends keyof Stores>(name: Name): Stores[Name] => useStores()[name];

  return { storeContext, StoreProvider: storeContext.Provider, useStores, useStore };
}

import { useCallback } from 'react';

import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';

import { applicationLinks } from './applicationLinks';
import { createGraphClient } from './createGraphClient';
import type { GraphClient } from './GraphClient';
import { whileLasting } from './whileLasting';

export type GraphClientFactory = (accessToken: string) => GraphClient;

/**
 * A client that asks as whoever is signed in now, until they sign out, or as the owner of another access token. An empty
 * token is nobody's. Make it when it is needed, since a renewal of the session brings another token. A screen has one
 * from `useProvidedGraphClient()`.
 */
export function graphClientFor(root: RootStore, accessToken = root.authStore.authToken): GraphClient {
  const { watch } = root.signOuts;
  const isLasting = watch();
  return whileLasting(
    createGraphClient(applicationLinks(root, accessToken)),
    accessToken ? () => isLasting : watch,
  );
}

/** Gives no client, but a way to make one that asks as the owner of an access token. Screens take `useProvidedGraphClient`. */
export function useGraphClient(): GraphClientFactory {
  const root = useStores();
  return useCallback((accessToken) => graphClientFor(root, accessToken), [root]);
}

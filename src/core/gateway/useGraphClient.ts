import { useCallback } from 'react';

import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';

import { createGraphClient } from './createGraphClient';
import type { GraphClient } from './GraphClient';
import { whileLasting } from './whileLasting';

export type GraphClientFactory = (accessToken: string) => GraphClient;

export const graphClientFor = (root: RootStore, accessToken: string): GraphClient =>
  whileLasting(
    createGraphClient(async () => (await import('./applicationLinks')).applicationLinks(root, accessToken)),
    root.signOuts.watch,
  );

/** Makes clients that ask as the owner of an access token, each with one of its own. */
export function useGraphClient(): GraphClientFactory {
  const root = useStores();
  return useCallback((accessToken) => graphClientFor(root, accessToken), [root]);
}

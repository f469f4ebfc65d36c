import { useEffect } from 'react';

import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { network } from '@/platform/network';
import { wifi } from '@/platform/wifi';

import { followNetwork } from '../api/initBoxHandler';

export async function releaseWifi(stores: RootStore): Promise<void> {
  if (!wifi.isHeld()) return;
  await wifi.release().catch((error: unknown) => stores.kaleon.traceError(error, 'releaseWifi'));
  await followNetwork(stores, (await network.state()).type);
}

/** A joined Wi-Fi carries all of the application's requests, so it is held only while the box's screens are open. */
export function useWifiRelease(): void {
  const stores = useStores();
  useEffect(() => () => void releaseWifi(stores), [stores]);
}

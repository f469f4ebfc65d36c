import type { RootStore } from '@/core/stores';
import { sleep } from '@/core/utils/sleep';
import { wifi } from '@/platform/wifi';

import { identifyBox, isBoxAnswering, stopProbe } from '../api/initBoxHandler';
import type { Label } from './readLabel';
import { releaseWifi } from './useWifiRelease';

/** How long a joined network takes to give the phone an address, in milliseconds. */
const settlingTime = 8000;

/**
 * Resolves to whether the box answers on the network that the label names. For who has left meanwhile the network is
 * released, since it would carry all of the application's requests.
 */
export async function joinBox(
  stores: RootStore,
  { ssid, pwd }: Label,
  isThere: () => boolean,
): Promise<boolean> {
  const { kaleon } = stores;
  kaleon.traceInfo('StartWificonnect', 'cameraModal');
  try {
    await wifi.join(ssid, pwd);
  } catch {
    // The library's message may quote the network.
    kaleon.traceInfo('EndWificonnect: failed', 'cameraModal');
    return false;
  }
  kaleon.traceInfo('EndWificonnect: success', 'cameraModal');
  await sleep(settlingTime);
  const isArrived = (await isBoxAnswering(stores)) && isThere();
  if (!isArrived) void releaseWifi(stores);
  return isArrived;
}

/** From here on the screens are those of a phone at home. */
export function arriveAtBox(stores: RootStore): void {
  stopProbe();
  stores.dataStore.isBoxAccessible = true;
  void identifyBox(stores);
}

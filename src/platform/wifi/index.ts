import { Platform } from 'react-native';
import WifiManager from 'react-native-wifi-reborn';

import { permissions } from '../permissions';
import type { Wifi } from './types';

/** Android 10, since which a network is only lent to the application that asked for it. */
const firstLendingVersion = 29;
/** In seconds. The person has to agree in a dialog of the system within that time. */
const timeout = 45;

let isHeld = false;

async function release() {
  if (!isHeld) return;
  isHeld = false;
  await WifiManager.forceWifiUsageWithOptions(false, { noInternet: false });
  if (Number(Platform.Version) >= firstLendingVersion) await WifiManager.disconnect();
}

export const wifi: Wifi = {
  async join(ssid, password) {
    // Android gives networks away only to those who may know exactly where the phone is.
    await permissions.request('exactLocation');
    isHeld = true;
    try {
      await WifiManager.connectToProtectedWifiSSID({
        ssid,
        password,
        isWEP: false,
        isHidden: false,
        timeout,
      });
    } catch (error) {
      // Some failures come after the phone has joined the network, and the library leaves it there.
      await release();
      throw error;
    }
  },
  isHeld: () => isHeld,
  release,
};

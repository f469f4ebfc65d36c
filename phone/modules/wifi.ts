import { codedError } from '../android/Android';
import type { Android } from '../android/Android';

/** react-native-wifi-reborn, on Android 10 or later: a joined network carries the whole process until it is released. */
export function wifi(android: Android) {
  const radio = {
    isBound: false,
    isConnected: false,
    /** Some phones don't tell in time which network they joined: the library then gives up, and stays on it. */
    isNameTold: true,
    /**
     * A walk says which networks are in range, and what joining one changes. The library offers a key for WPA2 alone, so
     * those with WPA3 never are.
     */
    join: (_name: string, _key: string) => false,
  };

  function connect({ ssid, password }: { ssid: string; password: string }) {
    if (!android.grantedPermissions.has('android.permission.ACCESS_FINE_LOCATION'))
      throw codedError(
        'locationPermissionMissing',
        'Location permission (ACCESS_FINE_LOCATION) is not granted',
      );
    if (!radio.join(ssid, password))
      throw codedError('didNotFindNetwork', 'Network not found or network request cannot be fulfilled.');
    radio.isBound = radio.isConnected = true;
    if (!radio.isNameTold)
      throw codedError(
        'android10ImmediatelyDroppedConnection',
        'Firmware bugs on OnePlus prevent it from connecting on some firmware versions.',
      );
    return 'connected';
  }

  android.turboModule('WifiManager', () => ({
    connectToProtectedWifiSSID: (options: Parameters<typeof connect>[0]) =>
      android.respond(() => connect(options)),
    forceWifiUsageWithOptions: (useWifi: boolean) => android.respond(() => void (radio.isBound = useWifi)),
    disconnect: () =>
      android.respond(() => {
        radio.isConnected = false;
        return true;
      }),
  }));

  return { radio };
}

import { codedError } from '../android/Android';
import type { Android } from '../android/Android';

const eitherPermission = [
  'android.permission.ACCESS_FINE_LOCATION',
  'android.permission.ACCESS_COARSE_LOCATION',
];

/** expo-location. */
export function location(android: Android) {
  const receiver = {
    isOn: true,
    /** How long the person thinks before they switch it on, in milliseconds; else they decline. */
    hesitation: undefined as number | undefined,
    coords: { latitude: 48.8566, longitude: 2.3522, accuracy: 20 },
  };

  /** Android offers to switch it on. */
  async function switchOn() {
    if (receiver.isOn) return;
    const { hesitation } = receiver;
    if (hesitation === undefined)
      throw codedError(
        'ERR_LOCATION_SETTINGS_UNSATISFIED',
        'Location request failed due to unsatisfied device settings',
      );
    await new Promise<void>((resolve) => android.clock.after(hesitation, resolve));
    receiver.isOn = true;
  }

  async function locate() {
    if (!eitherPermission.some((name) => android.grantedPermissions.has(name)))
      throw codedError('ERR_LOCATION_UNAUTHORIZED', 'Not authorized to use location services');
    await switchOn();
    return { coords: receiver.coords, timestamp: android.clock.now };
  }

  android.expoModule('ExpoLocation', () => ({
    enableNetworkProviderAsync: () => android.respond(switchOn),
    getCurrentPositionAsync: () => android.respond(locate),
  }));

  return { receiver };
}

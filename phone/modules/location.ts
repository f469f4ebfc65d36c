import { codedError } from '../android/Android';
import type { Android } from '../android/Android';

const eitherPermission = [
  'android.permission.ACCESS_FINE_LOCATION',
  'android.permission.ACCESS_COARSE_LOCATION',
];

/** expo-location. */
export function location(android: Android) {
  const receiver = { isOn: true, coords: { latitude: 48.8566, longitude: 2.3522, accuracy: 20 } };

  function locate() {
    if (!eitherPermission.some((name) => android.grantedPermissions.has(name)))
      throw codedError('ERR_LOCATION_UNAUTHORIZED', 'Not authorized to use location services');
    // Android offers to switch it on; this person declines.
    if (!receiver.isOn)
      throw codedError(
        'ERR_LOCATION_SETTINGS_UNSATISFIED',
        'Location request failed due to unsatisfied device settings',
      );
    return { coords: receiver.coords, timestamp: android.clock.now };
  }

  android.expoModule('ExpoLocation', () => ({ getCurrentPositionAsync: () => android.respond(locate) }));

  return { receiver };
}

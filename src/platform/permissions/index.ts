import { PermissionsAndroid } from 'react-native';
import type { Permission as AndroidPermission } from 'react-native';

import type { Permission, Permissions, PermissionStatus } from './types';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

const names: Record<Exclude<Permission, 'tracking'>, AndroidPermission> = {
  location: PERMISSIONS.ACCESS_FINE_LOCATION,
};

const statuses: Record<string, PermissionStatus> = {
  [RESULTS.GRANTED]: 'granted',
  [RESULTS.DENIED]: 'denied',
  [RESULTS.NEVER_ASK_AGAIN]: 'blocked',
};

export const permissions: Permissions = {
  // Android says whether it would still ask only once it is asked to.
  async status(permission) {
    if (permission === 'tracking') return 'granted';
    return (await PermissionsAndroid.check(names[permission])) ? 'granted' : 'denied';
  },
  async request(permission) {
    if (permission === 'tracking') return 'granted';
    return statuses[await PermissionsAndroid.request(names[permission])] ?? 'denied';
  },
};

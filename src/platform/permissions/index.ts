import { PermissionsAndroid } from 'react-native';

import type { Permission, Permissions, PermissionStatus } from './types';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

const names = { location: PERMISSIONS.ACCESS_FINE_LOCATION } satisfies Record<Permission, string>;

const statuses: Record<string, PermissionStatus> = {
  [RESULTS.GRANTED]: 'granted',
  [RESULTS.DENIED]: 'denied',
  [RESULTS.NEVER_ASK_AGAIN]: 'blocked',
};

export const permissions: Permissions = {
  // Android says whether it would still ask only once it is asked to.
  status: async (permission) => ((await PermissionsAndroid.check(names[permission])) ? 'granted' : 'denied'),
  request: async (permission) => statuses[await PermissionsAndroid.request(names[permission])] ?? 'denied',
};

import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { PermissionsAndroid } from 'react-native';
import type { Permission as AndroidPermission } from 'react-native';

import type { Permission, Permissions, PermissionStatus } from './types';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

const names: Record<Exclude<Permission, 'notifications' | 'tracking'>, AndroidPermission> = {
  location: PERMISSIONS.ACCESS_FINE_LOCATION,
};

const statuses: Record<string, PermissionStatus> = {
  [RESULTS.GRANTED]: 'granted',
  [RESULTS.DENIED]: 'denied',
  [RESULTS.NEVER_ASK_AGAIN]: 'blocked',
};

/** Notices have a switch of their own in the settings, on phones that don't ask for them too. */
const noticeStatus = ({ granted, canAskAgain }: Awaited<ReturnType<typeof getPermissionsAsync>>) =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';

export const permissions: Permissions = {
  // Android says whether it would still ask only once it is asked to.
  async status(permission) {
    if (permission === 'tracking') return 'granted';
    if (permission === 'notifications') return noticeStatus(await getPermissionsAsync());
    return (await PermissionsAndroid.check(names[permission])) ? 'granted' : 'denied';
  },
  async request(permission) {
    if (permission === 'tracking') return 'granted';
    if (permission === 'notifications') return noticeStatus(await requestPermissionsAsync());
    return statuses[await PermissionsAndroid.request(names[permission])] ?? 'denied';
  },
};

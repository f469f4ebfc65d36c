import { getPermissionsAsync } from 'expo-notifications';
import { PermissionsAndroid } from 'react-native';
import type { Permission as AndroidPermission } from 'react-native';

import type { Permission, Permissions, PermissionStatus } from './types';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

type Names = [needed: AndroidPermission, ...askedWithIt: AndroidPermission[]];

const names: Record<Exclude<Permission, 'tracking'>, Names> = {
  calendar: [PERMISSIONS.WRITE_CALENDAR, PERMISSIONS.READ_CALENDAR],
  camera: [PERMISSIONS.CAMERA],
  // Since Android 12 they must be asked for together. Whoever allows the exact one allows the other, too.
  exactLocation: [PERMISSIONS.ACCESS_FINE_LOCATION, PERMISSIONS.ACCESS_COARSE_LOCATION],
  location: [PERMISSIONS.ACCESS_COARSE_LOCATION, PERMISSIONS.ACCESS_FINE_LOCATION],
  // Since Android 13. Expo would ask nothing more once Android has closed the screens under a question of its own.
  notifications: [PERMISSIONS.POST_NOTIFICATIONS],
  phoneState: [PERMISSIONS.READ_PHONE_STATE],
};

const statuses: Record<string, PermissionStatus> = {
  [RESULTS.GRANTED]: 'granted',
  [RESULTS.DENIED]: 'denied',
  [RESULTS.NEVER_ASK_AGAIN]: 'blocked',
};

/** Notices have a switch of their own in the settings, on phones that don't ask for them too. */
const noticeStatus = ({ granted, canAskAgain }: Awaited<ReturnType<typeof getPermissionsAsync>>) =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';

/** In milliseconds. What Android asks no more, it answers sooner than any person. */
const shortestQuestion = 500;
const refused = new Set<Permission>();

export const permissions: Permissions = {
  // Android says whether it would still ask only once it is asked to.
  async status(permission) {
    if (permission === 'tracking') return 'granted';
    if (permission === 'notifications') return noticeStatus(await getPermissionsAsync());
    return (await PermissionsAndroid.check(names[permission][0])) ? 'granted' : 'denied';
  },
  /**
   * A question that was put away, by the back key or a touch beside it, looks like one that Android asks no more, and may
   * be asked again. For a phone that is slow to answer, the second time counts.
   */
  async request(permission) {
    if (permission === 'tracking') return 'granted';
    const start = Date.now();
    const answers = await PermissionsAndroid.requestMultiple(names[permission]);
    const status = statuses[answers[names[permission][0]]] ?? 'denied';
    if (status === 'granted') return status;
    const isPerhapsPutAway = Date.now() - start > shortestQuestion && !refused.has(permission);
    refused.add(permission);
    return isPerhapsPutAway ? 'denied' : status;
  },
};

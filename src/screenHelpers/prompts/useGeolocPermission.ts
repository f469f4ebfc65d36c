import { useCallback, useEffect, useState } from 'react';

import { getGeolocPermission } from '@/core/services/getGeolocPermission';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { settings } from '@/platform/settings';

import { useAppState } from '../session/useAppState';

/** Whether the application may know where the phone is, and the ways to be allowed to. */
export function useGeolocPermission() {
  const [statuses, setStatuses] = useState<PermissionStatus[]>();
  const [requestPermissionsResult, setResult] = useState<PermissionStatus | ''>('');
  const isPermissionGranted = !!statuses?.includes('granted');

  const update = useCallback(() => void getGeolocPermission().then(setStatuses), []);
  useEffect(update, [update]);
  useAppState((isForeground) => isForeground && update());

  return {
    isPermissionGranted,
    /** Only the system's settings, or a request, can change it. */
    hasToGoToSetting: !!statuses?.length && !isPermissionGranted,
    /** The system no longer asks. Android says so only in answer to a request. */
    isBlocked:
      !isPermissionGranted && (requestPermissionsResult === 'blocked' || !!statuses?.includes('blocked')),
    /** The statuses were read once. */
    isUpdateStatus: !!statuses,
    requestPermissionsResult,
    /** Has the system ask, unless it is allowed already. The other answers follow when the application is back. */
    async requestPermissions(onDone?: (result: PermissionStatus) => void) {
      if (isPermissionGranted) return;
      const result = await permissions.request('location');
      setResult(result);
      onDone?.(result);
    },
    goToSetting: () => void settings.openApplicationPage(),
  };
}

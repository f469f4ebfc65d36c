import { useCallback, useEffect, useState } from 'react';

import { usePushSubscribe } from '@/navigation/usePushSubscribe';
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { settings } from '@/platform/settings';
import { storage } from '@/platform/storage';
import { useAppState } from '@/screenHelpers/session/useAppState';

import { handlePermissionNotif } from '../permission';

/** "true" once the system itself has asked whether it may show notices. The first launch asks too. */
export const HAS_NOTIFICATIONS_POPIN_ = 'hasBeenOpenedPopInNativeNotifications';

/** Whether the system shows the application's notices, and the ways to have it do so. */
export function useNotificationsIncitations() {
  const [found, setFound] = useState<PermissionStatus>();
  const status = found ?? 'denied';
  const [isOpenModal, setOpenModal] = useState(false);
  const subscribeToPush = usePushSubscribe();

  const check = useCallback(async () => {
    const current = await permissions.status('notifications');
    const isGranted = current === 'granted';
    setFound(current);
    if (isGranted) void subscribeToPush();
    await handlePermissionNotif(!isGranted);
  }, [subscribeToPush]);

  useEffect(() => void check(), [check]);
  useAppState((isForeground) => isForeground && void check());

  /** iOS asks the customer once. Whatever they answer, from then on only the settings change it. */
  async function askOnce(): Promise<boolean> {
    const mayAsk = device.os() === 'ios' && status === 'denied';
    if (!mayAsk || (await storage.getItem(HAS_NOTIFICATIONS_POPIN_)) === 'true') return false;
    await permissions.request('notifications');
    await storage.setItem(HAS_NOTIFICATIONS_POPIN_, 'true');
    await check();
    return true;
  }

  return {
    status,
    /** The system was asked once. */
    isStatusKnown: found !== undefined,
    isNotificationsGranted: status === 'granted',
    isOpenModal,
    async openModal(): Promise<void> {
      if (!(await askOnce())) setOpenModal(true);
    },
    async goToSettings(): Promise<void> {
      if (!(await askOnce())) await settings.openNoticePage();
    },
    onClose(): void {
      setOpenModal(false);
      void check();
    },
  };
}

import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { navigationRef } from '@/navigation/navigate';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useHealing } from '@/screenHelpers/screen/useHealing';

import type { BoxResult } from '../api/attempt';
import { getWifiGuestInfo, updateGuestWifiInfo } from '../api/guestWifi';
import { getWireless } from '../api/wireless';
import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { useBoxWrite } from '../hooks/useBoxWrite';
import { leaveSetUp } from '../setUp/leaveSetUp';
import { isWifiReported, saveWifi } from './saveWifi';
import type { Access, WifiChange } from './saveWifi';
import { accessOf } from './sharing';

/** A link may have opened the form without the home beneath it: the home then takes its place. */
const returnToHome = () => navigationRef.dispatch(StackActions.popTo(boxHandlerScreenList.HOME));

/** Saves what the form holds, and leaves it once the box has it. For an observer. */
export function useWifiSave() {
  const stores = useStores();
  const { isOnboarding, isWifiGuestOpen } = useRouteParams<'CustomizeWifiScreen'>() ?? {};
  const { send, isThere, sayAccepted, ...sending } = useBoxWrite(isWifiGuestOpen ? 'guests' : 'wifi');
  const [sent, setSent] = useState<WifiChange>();

  function leave() {
    sayAccepted();
    if (isOnboarding) leaveSetUp();
    else returnToHome();
  }

  async function save(write: () => Promise<BoxResult>) {
    if ((await send(write)) === 'accepted') leave();
  }

  // The response was lost with the Wi-Fi. Back on it, the phone learns from the box that the change was made.
  const isDoneAfterAll = sending.isUnanswered && !!sent && isWifiReported(stores, sent);
  useHealing(sending.isUnanswered && !isDoneAfterAll, () => getWireless(stores));
  const leaveAfterAll = useEffectEvent(() => {
    if (isThere()) leave();
  });
  useEffect(() => {
    if (isDoneAfterAll) leaveAfterAll();
  }, [isDoneAfterAll]);

  return {
    ...sending,
    hasFailed: sending.hasFailed && !isDoneAfterAll,
    saveBands(change: WifiChange) {
      setSent(change);
      void save(() => saveWifi(stores, change));
    },
    saveGuests: (typed: Partial<Access>) =>
      void save(async () => {
        if (!(await getWifiGuestInfo(stores)).success) return { success: false };
        const { ssid, password } = { ...accessOf(stores.wirelessStore.wifiGuestData), ...typed };
        return updateGuestWifiInfo(stores, ssid, password, 'WPA2');
      }),
  };
}

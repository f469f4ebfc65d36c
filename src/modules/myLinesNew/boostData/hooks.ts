import { runInAction } from 'mobx';
import { useState } from 'react';

import { getXBenchValue } from '@/core/config/environments';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { getBoostUnite, useLazyInit } from '@/modules/consumption';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';

import { ScreenName } from '../routeNames';

export const openCockpit = () =>
  navigate(BottomTapScreens.MY_NEW_LINES_NAVIGATOR, { screen: 'MylinesBottomNavigator' });

/** For observing components: the line that gets the boost, and for how long, with the unit in its number. */
export function useBoostTerms() {
  const { lineSelectoreStore, myLinesStore } = useStores();
  const { availableBoostDuration: duration, unitDurationValidity } = myLinesStore.boosts;
  return {
    phoneNumber:
      nationalizeAndSpace(lineSelectoreStore.currentContract?.numeroTel)?.replaceAll(' ', '\u00a0') ?? '',
    duration,
    unit: getBoostUnite(unitDurationValidity, duration > 1),
  };
}

/** Returns what fetches a line's boosts again. It never rejects: the boosts themselves tell of a failure. */
export function useFetchBoostData() {
  const stores = useStores();
  const client = useProvidedGraphClient();

  return async (contractId: string) => {
    const { details, getRawContractFromContractId, loadDetails } = stores.myLinesStore;
    details.refills.at(contractId).markStale();
    await loadDetails({ stores, client }, ['refills'], getRawContractFromContractId(contractId));
  };
}

/** Orders the current line's boost, and shows how that ended. The store sends one order at a time. */
export function useCreateOrder() {
  const { benchStore, lineSelectoreStore, myLinesStore } = useStores();
  const client = useProvidedGraphClient();
  const [loading, setLoading] = useState(false);

  async function handleConfirmBoostData() {
    setLoading(true);
    await myLinesStore.boosts.createOrder(
      client,
      lineSelectoreStore.currentContract?.id,
      getXBenchValue(benchStore),
    );
    setLoading(false);
    navigate(ScreenName.BOOST_DATA_SAVED);
  }

  return { handleConfirmBoostData, loading };
}

/** Fetches what an order changes, and returns to the cockpit, which tells of whatever could not be fetched. */
export function useBackToCockpit() {
  const { authStore, kaleon, lineSelectoreStore, myLinesStore } = useStores();
  const fetchBoostData = useFetchBoostData();
  const loadConsumption = useLazyInit({ idPerson: authStore.idPerson });
  const [isLeaving, setLeaving] = useState(false);

  async function leave() {
    if (isLeaving) return;
    setLeaving(true);
    const contractId = lineSelectoreStore.currentContract?.id;
    await Promise.all([
      contractId && fetchBoostData(contractId),
      loadConsumption().catch((error: unknown) => kaleon.traceError(error, 'MyLinesBackButton')),
    ]);
    openCockpit();
    runInAction(() => (myLinesStore.boosts.boostSuccess = null));
    setLeaving(false);
  }

  return { leave, isLeaving };
}

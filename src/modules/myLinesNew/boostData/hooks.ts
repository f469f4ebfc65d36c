import { getXBenchValue } from '@/core/config/environments';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import { useStores } from '@/core/stores';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { getBoostUnite } from '@/modules/consumption';
import type { OrderedBoost } from '@/modules/myLines';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';

import { ScreenName } from '../routeNames';
import { t } from './wording.fr';

export const openCockpit = () =>
  navigate(BottomTapScreens.MY_NEW_LINES_NAVIGATOR, { screen: 'MylinesBottomNavigator' });

/** For observing components: the line that gets the boost, and for how long, with the unit in its number. */
export function useBoostTerms() {
  const { lineSelectoreStore, myLinesStore } = useStores();
  const { availableBoostDuration: duration, unitDurationValidity } = myLinesStore;
  const { id: contractId = '', numeroTel } = lineSelectoreStore.currentContract ?? {};
  const phoneNumber = nationalizeAndSpace(numeroTel)?.replaceAll(' ', '\u00a0') ?? '';
  return { contractId, phoneNumber, duration, unit: getBoostUnite(unitDurationValidity, duration > 1) };
}

/** Returns what fetches a line's boosts again. It never rejects: the boosts themselves tell of a failure. */
export function useFetchBoostData() {
  const stores = useStores();
  return (contractId: string) =>
    stores.myLinesStore.fetchBoostDataForContract({ stores, client: graphClientFor(stores) }, contractId);
}

/** Orders a line's boost, and shows how that ended to whoever is still there. For an observer. */
export function useCreateOrder(boost: OrderedBoost) {
  const { benchStore, lineSelectoreStore, myLinesStore } = useStores();
  const client = useProvidedGraphClient();
  const isThere = useIsThere();
  const { contractId } = boost;

  function showLine() {
    lineSelectoreStore.currentContractId = contractId;
    openCockpit();
  }

  async function handleConfirmBoostData() {
    const { outcome } = await myLinesStore.createOrder(client, boost, getXBenchValue(benchStore), {
      isThere,
      news: (end) => ({
        title: t(`modules.myLinesNew.boostData.news.${end.outcome}`, { ...boost }),
        description: t('modules.myLinesNew.boostData.news.where'),
        onPress: showLine,
      }),
    });
    if (outcome !== 'ignored') navigate(ScreenName.BOOST_DATA_SAVED, { contractId });
  }

  return { handleConfirmBoostData, sending: myLinesStore.boostOrders.at(contractId), showLine };
}

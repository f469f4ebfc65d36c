import { graphClientFor } from '@/core/gateway/useGraphClient';
import { useStores } from '@/core/stores';
import { navigate } from '@/navigation/navigate';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';

import { ScreenName } from './routeNames';
import { createContractsOfDonGigaToBoost, formatVolume, totalVolumeOf } from './rules';
import type { ContractGift } from './types';
import { t } from './wording.fr';

/** What is asked before a gift is sent while the last one may stand. */
export const textOfAgain = (name: string) => t(`modules.gigaDon.again.${name}`);

/** Returns what sends a gift, and leads whoever is still there to its confirmation or to the error. */
export function useDonGigaMutation() {
  const root = useStores();
  const isThere = useIsThere();

  return async ({ contrats, isBoostOnly }: { contrats: ContractGift[]; isBoostOnly?: boolean }) => {
    const { authStore, gigaDonStore } = root;
    const givenVolume = totalVolumeOf(contrats);
    const { outcome } = await gigaDonStore.give(graphClientFor(root), authStore.idPerson, contrats, {
      isThere,
      news: (end) => ({
        title: t(`modules.gigaDon.news.${end.outcome}`, { giga: formatVolume(givenVolume) }),
        description: t('modules.gigaDon.news.where'),
        onPress: () => navigate(ScreenName.GIGA_HOME_SCREEN),
      }),
    });
    if (outcome === 'accepted') navigate(ScreenName.GIGA_END_SCREEN, { givenVolume, isBoostOnly });
    else if (outcome !== 'ignored') navigate(ScreenName.GIGA_ERROR);
  };
}

/** Returns what the ways to give do: a boost that comes without a gift is given at once, a gift has its steps. */
export function useGive() {
  const { gigaDonStore: store } = useStores();
  const submit = useDonGigaMutation();

  return () => {
    if (store.isBoostWithoutPossibleDon && store.totalBoostVolume > 0) {
      const contrats = createContractsOfDonGigaToBoost(store.linesWithVolumeBoosted, new Date());
      void submit({ contrats, isBoostOnly: true });
    } else {
      navigate(ScreenName.GIGA_STEPPER);
    }
  };
}

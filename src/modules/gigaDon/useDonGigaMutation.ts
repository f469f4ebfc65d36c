import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { navigate } from '@/navigation/navigate';

import { ScreenName } from './routeNames';
import { createContractsOfDonGigaToBoost, totalVolumeOf } from './rules';
import type { ContractGift } from './types';
import { useLoadGigaDon } from './useInitGigaDon';

/** Returns what sends a gift, and leads to its confirmation or to the error. */
export function useDonGigaMutation() {
  const { authStore, gigaDonStore } = useStores();
  const client = useProvidedGraphClient();
  const reload = useLoadGigaDon();

  return async ({ contrats, isBoostOnly }: { contrats: ContractGift[]; isBoostOnly?: boolean }) => {
    const { outcome } = await gigaDonStore.give(client, authStore.idPerson, contrats);
    if (outcome === 'ignored') return;
    void reload();
    if (outcome !== 'accepted') navigate(ScreenName.GIGA_ERROR);
    else navigate(ScreenName.GIGA_END_SCREEN, { givenVolume: totalVolumeOf(contrats), isBoostOnly });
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

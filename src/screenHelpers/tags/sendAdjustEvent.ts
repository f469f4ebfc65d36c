import type { RootStore } from '@/core/stores';
import { getAdjustParams } from '@/core/utils/accountKind';
import { attribution } from '@/platform/attribution';

/** Tells the attribution service of an event, a member of `AdjustEventValue`, and of whom it happened to. */
export function sendAdjustEvent(eventToken: string, stores: RootStore): void {
  const { authStore, consumptionStore, shoppingStore } = stores;
  const { typeLine, offerScreen } = getAdjustParams(shoppingStore.accountType, consumptionStore.data);
  attribution.track(eventToken, { idPU: authStore.idPerson, ligneDeMarche: typeLine, offre: offerScreen });
}

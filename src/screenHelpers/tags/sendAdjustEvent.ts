import type { RootStore } from '@/core/stores';
import { getAdjustParams } from '@/core/utils/accountKind';
import { attribution } from '@/platform/attribution';

/** Tells the attribution service of an event, a member of `AdjustEventValue`, and of whom it happened to. */
export function sendAdjustEvent(eventToken: string, { authStore, consumptionStore }: RootStore): void {
  // The kind of account joins with the shop.
  const { typeLine, offerScreen } = getAdjustParams(null, consumptionStore.data);
  attribution.track(eventToken, { idPU: authStore.idPerson, ligneDeMarche: typeLine, offre: offerScreen });
}

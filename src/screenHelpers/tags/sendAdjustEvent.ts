import type { RootStore } from '@/core/stores';
import { getAdjustParams } from '@/core/utils/accountKind';
import { attribution } from '@/platform/attribution';

/** Tells the attribution service of an event, a member of `AdjustEventValue`, and of whom it happened to. */
export function sendAdjustEvent(eventToken: string, { authStore }: RootStore): void {
  // The kind of account and the offers join with the shop and the consumption.
  const { typeLine, offerScreen } = getAdjustParams(null, null);
  attribution.track(eventToken, { idPU: authStore.idPerson, ligneDeMarche: typeLine, offre: offerScreen });
}

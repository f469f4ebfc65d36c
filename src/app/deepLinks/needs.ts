import type { Deeplink } from '@/core/config/tables/deeplinks';
import { showLine } from '@/core/deepLinks/showLine';
import type { RootStore } from '@/core/stores';

export type Need = NonNullable<Deeplink['needs']>[number];

/**
 * What a link of the configuration can ask for before it is followed: each sees to it, and says whether the
 * customer has it. A feature adds what it alone knows; nobody has what is not in the list.
 */
export const needs: Partial<Record<Need, (stores: RootStore) => boolean>> = {
  faiLine({ lineSelectoreStore }) {
    showLine(lineSelectoreStore, lineSelectoreStore.faiContractId);
    return lineSelectoreStore.accountHasKubo;
  },
  uberization: ({ notificationsStore }) => notificationsStore.hasUberizationNotifications,
  mobileLine({ lineSelectoreStore }) {
    showLine(lineSelectoreStore, lineSelectoreStore.mobileContractId);
    return lineSelectoreStore.accountHasMobile;
  },
};

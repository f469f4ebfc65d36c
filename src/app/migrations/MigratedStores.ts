import type { DeepLinkStore } from '@/core/deepLinks/DeepLinkStore';
import type { Service } from '@/core/enums';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';

/** What older versions stored of the home screen. */
export const homeFields = [
  'quickAccess',
  'dataPerson',
  'lastLaunchDate',
  'lastInvoices',
  'firstMobileContractId',
] as const;

type HomeField = (typeof homeFields)[number];

interface BiometricValueInfos {
  stored: boolean;
  strong: boolean;
  needToBeUpdated?: boolean | null;
}

/** What migrations read and write. An old record's values have no type, so the fields that take them have none. */
export interface MigratedStores {
  kaleon: KaleonHandler;
  deepLinkStore: DeepLinkStore;
  authStore: { idPerson: string | null | undefined; homeTourStatus: boolean };
  biometryStore: {
    biometricValuesInfos: Partial<Record<Service, BiometricValueInfos>>;
    setBiometricValueInfos(service: Service, infos: BiometricValueInfos): void;
  };
  favoriteShopStore: { refreshDate: string };
  homeStore: Record<HomeField, unknown> & { updateQuickAccess(): void };
  lineSelectoreStore: { contractOrder: unknown; contractOrderMap: unknown };
  notificationsStore: { notifsState: Record<string, unknown> };
}

/*
 * Turns the package's feature toggles into named booleans for the platform at hand, and decides
 * from them whether a plan gets the Solvanta tag. The values are read from stores during render,
 * so a component has to be an observer to follow later changes.
 */
import type { ToggleName } from '@/core/config/tables/flag';
import { useIsWebArea } from '@/packages/kit';
import { MigrationSolvantaBlocksType, PlatformType } from '@/packages/shared-helpers';

import { useStore } from '../stores';

/**
 * The keys become the keys of what useFlags returns; as const keeps the names literal, so they can
 * be checked against ToggleName.
 */
const toggleNames = {
  isSolvantaMigrationEnabled: 'enable-solvanta-migration',
  isOmbrelEnabled: 'enable-ombrel',
  isCostMigrationEnabled: 'enable-cost-migration',
} as const;

export const usePlatformType = (): PlatformType => (useIsWebArea() ? PlatformType.UKTO : PlatformType.ARDEX);

/** The package's toggles. Call it in an observer. */
export function useFlags(): Record<keyof typeof toggleNames, boolean> {
  const togvaneStore = useStore('togvaneStore');
  const platform = usePlatformType();
  const isOn = (name: ToggleName) => togvaneStore.isToggleActive(platform, name);
  return {
    isSolvantaMigrationEnabled: isOn(toggleNames.isSolvantaMigrationEnabled),
    isOmbrelEnabled: isOn(toggleNames.isOmbrelEnabled),
    isCostMigrationEnabled: isOn(toggleNames.isCostMigrationEnabled),
  };
}

/**
 * Reads offerStore as well as the toggles, so it too belongs in an observer.
 */
export function useSolvantaTag(offerId: string): { showSolvantaTag: boolean } {
  const offerStore = useStore('offerStore');
  const { isSolvantaMigrationEnabled } = useFlags();
  // One matching block is enough: some stops at the first for which the store gives a truthy
  // answer.
  const isCompatible = Object.values(MigrationSolvantaBlocksType).some((block) =>
    offerStore.getConsultListOffersPackFamilleMobile(block, offerId),
  );
  return { showSolvantaTag: isSolvantaMigrationEnabled && isCompatible };
}

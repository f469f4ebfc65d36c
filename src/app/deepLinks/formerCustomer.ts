import { findFocusedRoute } from '@react-navigation/native';

import type { RootStore } from '@/core/stores';
import { RootScreens } from '@/navigation/routeNames';

import { stateOf } from './goToLink';

/** These show what a line uses and costs today, or offer to change it. */
const aboutLineInService = new Set<string | undefined>([
  'BoostDataHub',
  RootScreens.CONSUMPTION_SCREEN,
  'EquipmentScreen',
  'EsimInstallScreen',
  'GigaDonHub',
  'ManageAndSetupLineScreen',
  'ManageLineScreen',
  'MobileMigrationLineSelector',
  RootScreens.MOBILE_MIGRATION_SCREEN,
  'OfferScreen',
  'OptionsScreen',
  'PackageOverrun',
]);

/** An old message may still lead a former customer to such a screen: they get their ended line instead. */
export function redirectFormerCustomer(link: string, { authStore }: RootStore): string {
  const state = authStore.isCancelledCustomers && stateOf(link);
  return state && aboutLineInService.has(findFocusedRoute(state)?.name) ? 'zuvep://mes-lignes' : link;
}

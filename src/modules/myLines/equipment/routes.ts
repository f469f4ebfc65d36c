/*
 * Adds the equipment screen to the navigation, without parameters, and imports its module only
 * once the lazy screen asks for it.
 */
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    EquipmentScreen: undefined;
  }
}

export const equipmentRoutes: RouteRow[] = [
  {
    name: 'EquipmentScreen',
    screen: lazyScreen(async () => (await import('./EquipmentScreen')).EquipmentScreen),
  },
];

import { RootScreens } from '@/navigation/routeNames';
import { lazyScreen, onlyWith } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    EquipmentRestitutionScreen: { contractId?: string; brId?: string } | undefined;
  }
}

export const equipmentReturnRoutes: RouteRow[] = onlyWith('ENABLE_EQUIPMENT_RESTITUTION', [
  {
    name: RootScreens.EQUIPMENT_RESTITUTION_SCREEN,
    screen: lazyScreen(async () => (await import('./EquipmentRestitutionScreen')).EquipmentRestitutionScreen),
  },
]);

import { soon } from '@/modules/soon';
import { RootScreens } from '@/navigation/routeNames';
import { onlyWith } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    EquipmentRestitutionScreen: { contractId?: string; brId?: string } | undefined;
  }
}

export const equipmentReturnRoutes: RouteRow[] = onlyWith(
  'ENABLE_EQUIPMENT_RESTITUTION',
  soon('restitution', RootScreens.EQUIPMENT_RESTITUTION_SCREEN),
);

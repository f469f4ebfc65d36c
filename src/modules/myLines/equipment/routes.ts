import { soon } from '@/modules/soon';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    EquipmentScreen: undefined;
  }
}

export const equipmentRoutes: RouteRow[] = soon('equipment', 'EquipmentScreen');

import { soon } from '@/modules/soon';
import type { RouteRow } from '@/navigation/routes';

import type { Contract } from './models/Contract';
import type { EnumPricePackage } from './routeNames';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    DetailedPriceScreen: undefined;
    DetailedMobilePackageScreen: undefined;
    ModalPriceScreen: { activeIndex: EnumPricePackage; typeLine?: Contract['typeLine'] };
    ManageAndSetupLineScreen: undefined;
    ManageMyPhoneScreen: undefined;
  }
}

export const lineDetailRoutes: RouteRow[] = [
  ...soon('offer', 'DetailedPriceScreen', 'DetailedMobilePackageScreen', 'ModalPriceScreen'),
  ...soon('line', 'ManageAndSetupLineScreen', 'ManageMyPhoneScreen'),
];

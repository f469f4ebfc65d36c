import { soon } from '@/modules/soon';
import type { NestedParams } from '@/navigation/RouteParams';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MyAccountNav: NestedParams<'MyAccountScreen'> | undefined;
    MyMeansOfPaymentScreen: undefined;
    MyMeansOfPaymentWebviewScreen: undefined;
    MyCredentialsScreen: undefined;
    MyContactDetailsScreen: undefined;
    ChangeContactDetailsScreen: undefined;
    Settings: undefined;
    ContactUsScreen: undefined;
    ContractsScreen: undefined;
    DocumentsScreen: undefined;
    AboutUsScreen: undefined;
    FavoriteShopSelectionScreen: { isDetail?: boolean } | undefined;
  }
}

export const myAccountRoutes: RouteRow[] = [
  ...soon('meansOfPayment', 'MyMeansOfPaymentScreen', 'MyMeansOfPaymentWebviewScreen'),
  ...soon('credentials', 'MyCredentialsScreen'),
  ...soon('contactDetails', 'MyContactDetailsScreen', 'ChangeContactDetailsScreen'),
  ...soon('settings', 'Settings'),
  ...soon('contact', 'ContactUsScreen'),
  ...soon('contracts', 'ContractsScreen', 'DocumentsScreen'),
  ...soon('about', 'AboutUsScreen'),
  ...soon('favouriteShop', 'FavoriteShopSelectionScreen'),
];

export { AccountTab } from '@/modules/soon';

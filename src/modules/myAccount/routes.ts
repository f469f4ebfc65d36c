/*
 * Adds the account's screens and their parameters to the app's `RouteParams` by declaration
 * merging, then builds the route rows from one list of names.
 */
import type { PostedForm } from '@/core/webview/postedForm';
import type { NestedParams } from '@/navigation/RouteParams';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

import type { ContractDocument } from './types';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /**
     * Has its parameters here but no place in `names`, so the list below makes no row for it.
     */
    MyAccountNav: NestedParams<'MyAccountScreen'> | undefined;
    MyMeansOfPaymentScreen: undefined;
    MyMeansOfPaymentWebviewScreen: PostedForm;
    MyCredentialsScreen: undefined;
    MyContactDetailsScreen: undefined;
    ChangeContactDetailsScreen: undefined;
    Settings: undefined;
    ContactUsScreen: undefined;
    ContractsScreen: undefined;
    DocumentsScreen: { documentsList: ContractDocument[]; title?: string };
    AboutUsScreen: undefined;
    /** `isDetail` opens the map, with the details of the favourite shop above it. */
    FavoriteShopSelectionScreen: { isDetail?: boolean } | undefined;
  }
}

/**
 * `as const` keeps each name a literal, so `[name]` below can be checked against the exports of
 * `./screens`. A new screen must be exported there under exactly this name.
 */
const names = [
  'MyMeansOfPaymentScreen',
  'MyMeansOfPaymentWebviewScreen',
  'MyCredentialsScreen',
  'MyContactDetailsScreen',
  'Settings',
  'ChangeContactDetailsScreen',
  'ContactUsScreen',
  'ContractsScreen',
  'DocumentsScreen',
  'AboutUsScreen',
  'FavoriteShopSelectionScreen',
] as const;

/**
 * The import sits inside the function given to `lazyScreen`, so reading the route table doesn't
 * load the screens' code.
 */
export const myAccountRoutes: RouteRow[] = names.map((name) => ({
  name,
  screen: lazyScreen(async () => (await import('./screens'))[name]),
}));

export { MainAccount } from './MainAccount';

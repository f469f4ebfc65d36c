/*
 * Lists the modal screens with a line's details, each paired with a loader, and types the
 * parameters that they take when navigated to.
 */
import type { ComponentType } from 'react';

import { ModalScreenOption } from '@/components/headers/ModalScreenOption';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

import type { Contract } from './models/Contract';
import type { EnumPricePackage } from './routeNames';

/**
 * Merges into the interface that navigation declares. `undefined` marks a screen without
 * parameters.
 */
declare module '@/navigation/RouteParams' {
  interface RouteParams {
    DetailedPriceScreen: undefined;
    DetailedMobilePackageScreen: undefined;
    ModalPriceScreen: { activeIndex: EnumPricePackage; typeLine?: Contract['typeLine'] };
    ManageAndSetupLineScreen: undefined;
    ManageMyPhoneScreen: undefined;
  }
}

/**
 * `load` is passed on, not called, so building the table imports no screen.
 */
const modal = (name: RouteRow['name'], load: () => Promise<ComponentType>): RouteRow => ({
  name,
  screen: lazyScreen(load),
  options: ModalScreenOption(),
});

/**
 * Three rows share this import, and the module is evaluated once, whichever of them opens first.
 */
const priceScreens = () => import('./details/priceScreens');

export const lineDetailRoutes: RouteRow[] = [
  modal('DetailedPriceScreen', async () => (await priceScreens()).DetailedPriceScreen),
  modal(
    'ManageAndSetupLineScreen',
    async () => (await import('./details/ManageAndSetupLineScreen')).ManageAndSetupLineScreen,
  ),
  modal(
    'ManageMyPhoneScreen',
    async () => (await import('./details/ManageMyPhoneScreen')).ManageMyPhoneScreen,
  ),
  modal('DetailedMobilePackageScreen', async () => (await priceScreens()).DetailedMobilePackageScreen),
  modal('ModalPriceScreen', async () => (await priceScreens()).ModalPriceScreen),
];

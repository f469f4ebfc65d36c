import { findFocusedRoute } from '@react-navigation/native';

import { isWebview } from '@/core/deepLinks/webviewLinks';
import type { RootStore } from '@/core/stores';
import { getRouteName, navigate } from '@/navigation/navigate';
import { BottomTapScreens, RootScreens } from '@/navigation/routeNames';

import { stateOf } from './goToLink';

/** These show what a line uses and costs today, or offer to change it. */
const aboutLineInService = [
  'AssocExplanation',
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
];

const aboutLine = [...aboutLineInService, BottomTapScreens.MY_NEW_LINES_NAVIGATOR, 'RenameMyLineScreen'];

/** These lie above them. */
const lineDetails = [
  'BlockedCallScreen',
  'BoostDataFirstScreen',
  'ChildLineOptionsScreen',
  'DetailedMobilePackageScreen',
  'DetailedPriceScreen',
  'ManageMyPhoneScreen',
  'ModalPriceScreen',
];

function leadsTo(link: string, screens: string[]): boolean {
  const state = stateOf(link);
  return !!state && screens.includes(findFocusedRoute(state)?.name ?? '');
}

/** An old message may still lead a former customer to such a screen: they get their ended line instead. */
export const redirectFormerCustomer = (link: string, { authStore }: RootStore): string =>
  authStore.isCancelledCustomers && leadsTo(link, aboutLineInService) ? 'zuvep://mes-lignes' : link;

/** Whether a link may lead to a line's screen, as far as can be told before the rules are asked. */
export const mayBeAboutLine = (link: string): boolean =>
  !isWebview(link) && (!stateOf(link) || leadsTo(link, aboutLine));

/** Whether a link would show another line in place of the one that it names, which isn't the customer's. */
export const isAboutForeignLine = (
  link: string,
  id: string | undefined,
  { lineSelectoreStore: { contracts } }: RootStore,
): boolean => !!id && !!contracts && contracts.every((own) => own.id !== id) && leadsTo(link, aboutLine);

/** A line's screen that is still open when the line is no longer the customer's would show another one's figures. */
export function leaveGoneLine(): void {
  if ([...aboutLine, ...lineDetails].includes(getRouteName())) navigate(BottomTapScreens.HOME_SCREEN);
}

import type { PathConfigMap } from '@react-navigation/native';

import { buildSettings } from '@/core/config/buildSettings';
import { BottomTapScreens, LoginScreens, NavigationScreens, RootScreens } from '@/navigation/routeNames';
import { ownSchemes } from '@/platform/links/types';

interface Screens {
  [name: string]: string | { path?: string; alias?: string[]; exact?: boolean; screens?: Screens };
}

const tabs: Screens = {
  [BottomTapScreens.HOME_SCREEN]: '/home/:contractId?',
  [BottomTapScreens.HOME_SHOP_NAVIGATOR]: { screens: { HomeShopScreen: '/shopping-tab' } },
  [BottomTapScreens.ASSISTANCE_NAVIGATOR]: '/sas-assistance',
  [BottomTapScreens.MY_ACCOUNT_NAVIGATOR]: { screens: { MyAccountScreen: '/infos-perso' } },
  [BottomTapScreens.MY_NEW_LINES_NAVIGATOR]: {
    path: '/mes-lignes/:contractId?',
    screens: { MylinesBottomNavigator: { path: '/mes-lignes-contrat', exact: true } },
  },
};

/** Where a signed-in customer can be led. Messages and pages out there hold these paths: they never change. */
const signedIn: Screens = {
  AssistanceScreen: '/assistance/:type?',
  AssocExplanation: '/don-giga',
  AttachLineScreen: '/rattacher-ma-ligne/:contractId?',
  BoostDataHub: '/boost-data',
  [NavigationScreens.BoxHandler]: {
    screens: {
      AccessControl: '/gerer-les-pauses',
      BoxHandlerHomeScreen: '/gestion-kubo/:accessCode?',
      CustomizeWifiScreen: '/modifier-mdp-wifi',
      MyEquipmentsScreen: '/voir-mes-equipements',
    },
  },
  ChangeContactDetailsScreen: '/maj-coordonnees',
  // The chat's pushes lead to the alias.
  ChatScreen: { path: '/chat/:tgtid?', alias: ['/IM'] },
  [RootScreens.CONSUMPTION_SCREEN]: '/ma-conso/:contractId?',
  ContactUsScreen: '/contact',
  [RootScreens.EQUIPMENT_RESTITUTION_SCREEN]: '/restitution-equipement/:contractId?/:brId?',
  EquipmentScreen: '/mes-equipements/:contractId?/:screen?',
  EsimInstallScreen: '/esim-install',
  FavoriteShopSelectionScreen: '/boutique-favorite',
  GigaDonHub: '/don-giga-start',
  HomeShopScreen: '/shopping',
  [RootScreens.INVOICES_SCREEN]: { path: '/mes-factures', alias: ['/mes-factures-tab'] },
  ManageAndSetupLineScreen: '/mes-lignes/:contractId?/gestion-ligne',
  ManageLineScreen: '/gerer-ma-ligne/:contractId?',
  MobileMigrationLineSelector: '/selecteur-ligne-migration-mobile',
  [RootScreens.MOBILE_MIGRATION_SCREEN]: '/changement-forfaits/:contractId/:route?',
  MobileNetwork: '/test-debit-mobile',
  MyContactDetailsScreen: '/mes-coordonnees',
  // The form that replaces a login opens by itself, for those who must choose one, and no link leads to it: any web
  // page could send a customer there.
  MyCredentialsScreen: { path: '/mes-identifiants', alias: ['/id-unique'] },
  MyMeansOfPaymentScreen: '/mes-moyens-paiement',
  [NavigationScreens.Notifications]: '/journal-activite',
  OfferScreen: '/offres/:contractId?/:screen?',
  OptionsScreen: '/options/:contractId?/:screen?',
  [RootScreens.ORDER_TRACKING_SCREEN]: '/mes-commandes',
  PackageOverrun: '/depassement-forfait/:contractId?',
  RenameAllLinesScreen: '/renommer-mes-lignes',
  RenameMyLineScreen: '/renommer-ma-ligne/:contractId?',
  Settings: '/parametres',
  [RootScreens.BOTTOM_TAB_NAVIGATOR]: { screens: tabs },
  UberizationScreen: '/uberisation',
  [RootScreens.WEBVIEW_SCREEN]: '/webview/:title/:uri',
};

const linking = {
  prefixes: [...ownSchemes, `https://${buildSettings.LINK_HOST}`],
  config: {
    screens: {
      [RootScreens.AUTHENTICATED_NAVIGATOR]: { screens: signedIn },
      [RootScreens.UNAUTHENTICATED_NAVIGATOR]: {
        screens: {
          [RootScreens.LOGIN_SCREEN]: {
            screens: { [LoginScreens.INTERSTITIAL_SCREEN]: '/interstitial/:navigationPath?' },
          },
        },
      },
    } as PathConfigMap<Record<string, object>>,
  },
};

/** Which screen each path leads to, and what a link begins with before its path. */
export const getLinkingConfig = () => linking;

/**
 * What a link may tell a screen beside the parameters in its path. Anybody writes links: under other names, such as
 * `screen`, the navigators would open a page inside the screen, and some screens would return to any other one.
 */
export const toldByLinks: Record<string, readonly string[] | undefined> = {
  ChatScreen: ['key'],
  FavoriteShopSelectionScreen: ['isDetail'],
};

import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';
import { webviewRoute } from '@/screens/webviewRoute';

import { boxHandlerScreenList as screens } from '../boxHandlerScreenList';

const ruleScreen = lazyScreen(async () => (await import('../pauses/CreateRuleScreen')).CreateRuleScreen);

export const customizeWifiRoute: RouteRow = {
  name: screens.CUSTOMIZE_WIFI_SCREEN,
  screen: lazyScreen(async () => (await import('../wifi/CustomizeWifiScreen')).CustomizeWifiScreen),
};

/** What the box manager offers beside its home, while the customer is the box's administrator. */
export const managedRoutes: RouteRow[] = [
  webviewRoute,
  customizeWifiRoute,
  {
    name: screens.EQUIPMENTS,
    screen: lazyScreen(
      async () => (await import('../equipment/EquipmentsTopTabNavigator')).EquipmentsTopTabNavigator,
    ),
  },
  {
    name: screens.EQUIPMENTDETAIL,
    screen: lazyScreen(async () => (await import('../equipment/DetailScreen')).DetailScreen),
  },
  {
    name: screens.ACCESS_CONTROL,
    screen: lazyScreen(
      async () => (await import('../pauses/AccessControlTopTabNavigator')).AccessControlTopTabNavigator,
    ),
  },
  {
    name: screens.RESTRICTED_DEVICE,
    screen: lazyScreen(async () => (await import('../pauses/RestrictedDeviceScreen')).RestrictedDeviceScreen),
  },
  { name: screens.CREATE_RULE_BOX, screen: ruleScreen },
  { name: screens.CREATE_RULE_WIFI, screen: ruleScreen },
  { name: screens.MODIFY_RULE_BOX, screen: ruleScreen },
  { name: screens.MODIFY_RULE_WIFI, screen: ruleScreen },
];

import type { RouteRow } from '@/navigation/routes';

import { boxHandlerScreenList as screens } from '../boxHandlerScreenList';
import { KuboParameter } from '../setUp/KuboParameter';
import { MyApp } from '../setUp/MyApp';
import {
  AdminInterfaceConnectSuccess,
  GateOpenedSuccess,
  WifiPasswordChangeSuccess,
} from '../setUp/successSteps';
import { WifiPassword } from '../setUp/WifiPassword';
import { AdminInterface } from '../signIn/AdminInterface';
import { customizeWifiRoute } from './managedRoutes';
import { sharedRoutes } from './sharedRoutes';

/** The steps of the set-up, which opens on the first one. */
export const setUpRoutes: RouteRow[] = [
  { name: screens.ONBOARDING_START, screen: MyApp },
  { name: screens.ADMIN_HOME, screen: AdminInterface },
  ...sharedRoutes,
  { name: screens.ADMIN_SUCCESS_CONNECT, screen: AdminInterfaceConnectSuccess },
  { name: screens.GATE_OPENED_SUCCESS, screen: GateOpenedSuccess },
  { name: screens.WIFI_TUTO, screen: WifiPassword },
  customizeWifiRoute,
  { name: screens.WIFI_PASSWORD_CHANGE_SUCCESS, screen: WifiPasswordChangeSuccess },
  { name: screens.ONBOARDING_TUTO, screen: KuboParameter },
];

import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { AdjustEventValue } from '@/core/config/tables/adjust';
import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import type { RouteRow } from '@/navigation/routes';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAdjustEvent } from '@/screenHelpers/tags/useAdjustEvent';

import { boxHandlerScreenList as screens } from '../boxHandlerScreenList';
import { BoxHandlerHomeScreen } from '../home/BoxHandlerHomeScreen';
import { isBoxManaged } from '../reach';
import { useRefreshHalvaneSession, useRefreshOnDemand } from '../remote/useSessionRefresh';
import { useWifiRelease } from '../scan/useWifiRelease';
import { AdminInterface } from '../signIn/AdminInterface';
import { t } from '../signIn/wording.fr';
import { BoxStack } from './BoxStack';
import { LostBoxModal } from './LostBoxModal';
import { managedRoutes } from './managedRoutes';
import { sharedRoutes } from './sharedRoutes';
import { useOpenScreens } from './useOpenScreens';

const home: RouteRow = { name: screens.HOME, screen: BoxHandlerHomeScreen };
const administration: RouteRow = { name: screens.ADMIN_HOME, screen: AdminInterface };

const titleKeys: Record<string, string | undefined> = {
  [screens.ADMIN_HOME]: 'adminInterface',
  [screens.CUSTOMIZE_WIFI_SCREEN]: 'modules.boxHandler.myWifi',
  [screens.LOGIN]: 'modules.boxHandler.gateScreenTitle',
  [screens.GATE]: 'modules.boxHandler.gateScreenTitle',
  [screens.OAUTH]: 'modules.boxHandler.gateScreenTitle',
  [screens.KUBO_CONNECTION]: 'modules.boxHandler.handleMyKubo',
  [screens.CAMERA]: 'modules.boxHandler.handleMyKubo',
  [screens.KUBO_SUCCESS_CONNECT]: 'modules.boxHandler.handleMyKubo',
};

function titleOf(routeName: string) {
  const key = titleKeys[routeName];
  return key && t(key);
}

/** An open screen of a box that is lost stays: somebody may have typed in it. */
function routesFor(stores: RootStore, isLost: boolean): RouteRow[] {
  if (isLost) return [home, ...managedRoutes, administration, ...sharedRoutes];
  if (isBoxManaged(stores)) return [home, ...managedRoutes];
  return [stores.dataStore.isBoxAccessible ? administration : home, ...sharedRoutes];
}

/**
 * The box manager. The stores choose its routes: after a sign-in no screen navigates, the ways in simply leave the
 * stack, which goes on with the screen below them or opens on the box's home.
 */
export const RootNavigator = observer(function RootNavigator() {
  const stores = useStores();
  const { dataStore, lineSelectoreStore } = stores;
  const { parentScreen = 'unknown' } = useRouteParams<'BoxHandler'>() ?? {};
  const { isZolv } = lineSelectoreStore.boxInfo;
  const { onChange, ...open } = useOpenScreens();

  useRefreshHalvaneSession();
  useRefreshOnDemand();
  useWifiRelease();
  useAdjustEvent(AdjustEventValue.boxHandler);
  useEffect(() => dataStore.setZolvModelFromLine(isZolv), [dataStore, isZolv]);

  return (
    <>
      <BoxStack
        routes={routesFor(stores, open.isLost)}
        params={{ parentScreen }}
        titleOf={titleOf}
        onChange={onChange}
      />
      <LostBoxModal {...open} />
    </>
  );
});

RootNavigator.displayName = 'RootNavigatorBoxHandler';

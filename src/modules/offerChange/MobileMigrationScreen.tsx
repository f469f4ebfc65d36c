import { observer } from 'mobx-react-lite';
import { useEffect, useMemo } from 'react';

import { buildSettings } from '@/core/config/buildSettings';
import { getUrl } from '@/core/config/urls';
import { showLine } from '@/core/deepLinks/showLine';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import { useStores } from '@/core/stores';
import { getAppVersion } from '@/core/utils/device';
import { usePackageHost, usePackageLogger } from '@/modules/packageHost';
import { useRouteParams } from '@/navigation/useRouteParams';
import { App } from '@/packages/offerChange';
import type { LineChanges } from '@/packages/offerChange';
import { useEnv } from '@/screenHelpers/config/useEnv';

function useConfigureObject() {
  const { accessToken } = useStores().authStore;
  return {
    togvaneObject: {
      accessToken,
      appVersion: getAppVersion(),
      togvaneUrlArdex: getUrl({ key: 'togvane' }).url,
    },
  };
}

/** The line's buttons follow what an order changes, also once the package is closed. */
function useLineChanges(contractId: string): LineChanges {
  const stores = useStores();
  return useMemo(() => {
    const { myLinesStore } = stores;
    return {
      changes: [myLinesStore.details.packageChangeEligibility.at(contractId)],
      read: () =>
        myLinesStore.fetchSinglePackageChangeEligibilities(
          { stores, client: graphClientFor(stores) },
          contractId,
        ),
    };
  }, [stores, contractId]);
}

/** The gateway's test bench that belongs to an environment of a build for developers. Customers have none. */
const benchOf = (envType: string) =>
  buildSettings.DEVELOPER_MODE && envType !== 'PROD' ? `${envType}101` : '';

/**
 * Mounts the package for the line of the route, which becomes the current one if it is among the customer's. Whether
 * its plan can be changed is for the operator to say.
 */
export const MobileMigrationScreen = observer(function MobileMigrationScreen() {
  const { lineSelectoreStore } = useStores();
  const { currentEnvType } = useEnv();
  const params = useRouteParams<'MobileMigrationScreen'>();
  const contractId = params?.contractId ?? '';
  // The package's other screens need a chosen plan, which a link can't bring.
  const initialRouteName = params?.route === 'OrderDetailsScreen' ? params.route : undefined;
  const lineChanges = useLineChanges(contractId);
  const host = { ...usePackageHost(), ...useConfigureObject() };
  const kaleonLogger = usePackageLogger('mobile-migration');

  useEffect(() => showLine(lineSelectoreStore, contractId), [lineSelectoreStore, contractId]);

  return (
    <App
      key={`${contractId}:${initialRouteName}`}
      {...host}
      kaleonLogger={kaleonLogger}
      contractId={contractId}
      xBench={benchOf(currentEnvType)}
      initialRouteName={initialRouteName}
      fromPath={params?.fromPath}
      lineChanges={lineChanges}
    />
  );
});

import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { getUrl } from '@/core/config/urls';
import { useGraphClient } from '@/core/gateway/useGraphClient';
import { packageSession } from '@/core/session/packageSession';
import { useStores } from '@/core/stores';
import { getAppVersion } from '@/core/utils/device';
import { usePackageHost, usePackageLogger } from '@/modules/packageHost';
import { useRouteParams } from '@/navigation/useRouteParams';
import { App } from '@/packages/offerChange';

/** The back end needs this long before it knows of an order or of its cancellation. */
const eligibilityDelay = 10_000;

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

/** The line's buttons wait until its eligibility is known again, and no longer than that request lasts. */
function useEligibilityRefresh(contractId: string): () => void {
  const { authStore, myLinesStore, kaleon } = useStores();
  const clientFor = useGraphClient();

  async function refresh() {
    try {
      await myLinesStore.fetchSinglePackageChangeEligibilities(clientFor(authStore.authToken), contractId);
    } catch (error) {
      kaleon.traceError(error, 'fetchSinglePackageChangeEligibilities');
      runInAction(() => (myLinesStore.isEligibilityLoaded = true));
    }
  }

  return () => {
    const isSignedIn = packageSession.watch();
    runInAction(() => (myLinesStore.isEligibilityLoaded = false));
    setTimeout(() => isSignedIn() && void refresh(), eligibilityDelay);
  };
}

/** Mounts the package for the line of the route, which becomes the current one. */
export const MobileMigrationScreen = observer(function MobileMigrationScreen() {
  const { lineSelectoreStore } = useStores();
  const params = useRouteParams<'MobileMigrationScreen'>();
  const contractId = params?.contractId ?? '';
  // The package's other screens need a chosen plan, which a link can't bring.
  const initialRouteName = params?.route === 'OrderDetailsScreen' ? params.route : undefined;
  const onComplete = useEligibilityRefresh(contractId);

  useEffect(() => {
    if (contractId) runInAction(() => (lineSelectoreStore.currentContractId = contractId));
  }, [lineSelectoreStore, contractId]);

  return (
    <App
      key={`${contractId}:${initialRouteName}`}
      {...usePackageHost()}
      {...useConfigureObject()}
      kaleonLogger={usePackageLogger('mobile-migration')}
      contractId={contractId}
      initialRouteName={initialRouteName}
      fromPath={params?.fromPath}
      onComplete={onComplete}
    />
  );
});

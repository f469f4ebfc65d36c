import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { IneligibilityNotification } from '@/components/ineligibility/IneligibilityNotification';
import { reservedForHolder } from '@/components/ineligibility/reasons';
import { Screen } from '@/components/screen/Screen';
import { getUrl } from '@/core/config/urls';
import { showLine } from '@/core/deepLinks/showLine';
import { useGraphClient } from '@/core/gateway/useGraphClient';
import { packageSession } from '@/core/session/packageSession';
import { useStores } from '@/core/stores';
import { UserRight } from '@/core/UserRight';
import { getAppVersion } from '@/core/utils/device';
import { is4Gor5GKey, isBox } from '@/core/utils/lineTypes';
import { Button, Text } from '@/design/app';
import { usePackageHost, usePackageLogger } from '@/modules/packageHost';
import { navigate } from '@/navigation/navigate';
import { useRouteParams } from '@/navigation/useRouteParams';
import { App } from '@/packages/offerChange';
import { rightOn } from '@/screenHelpers/lineSelector/rights';

import { t } from './wording.fr';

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

/** Only a link leads here with such a line. Better told now than when the plans or the cart are refused. */
const NoChangeHere = ({ contractId, isReserved }: { contractId: string; isReserved: boolean }) => (
  <Screen title={t('modules.offerChange.title')}>
    {isReserved ? (
      <IneligibilityNotification contractId={contractId} message={{ code: reservedForHolder }} />
    ) : (
      <>
        <Text level="ONE">{t('modules.offerChange.elsewhere')}</Text>
        <Button variant="PRIMARY" onClick={() => navigate('OfferScreen')}>
          {t('modules.offerChange.showOffer')}
        </Button>
      </>
    )}
  </Screen>
);

/** Mounts the package for the line of the route, which becomes the current one if it is among the customer's. */
export const MobileMigrationScreen = observer(function MobileMigrationScreen() {
  const { lineSelectoreStore, myLinesStore } = useStores();
  const params = useRouteParams<'MobileMigrationScreen'>();
  const contractId = params?.contractId ?? '';
  // The package's other screens need a chosen plan, which a link can't bring.
  const initialRouteName = params?.route === 'OrderDetailsScreen' ? params.route : undefined;
  const onComplete = useEligibilityRefresh(contractId);
  const host = { ...usePackageHost(), ...useConfigureObject() };
  const kaleonLogger = usePackageLogger('mobile-migration');

  useEffect(() => showLine(lineSelectoreStore, contractId), [lineSelectoreStore, contractId]);

  const contract = myLinesStore.getContractFromContractId(contractId);
  const isReserved = rightOn(contract) === UserRight.RESTRICTED;
  if (!initialRouteName && (isReserved || isBox(contract) || is4Gor5GKey(contract))) {
    return <NoChangeHere contractId={contractId} isReserved={isReserved} />;
  }
  return (
    <App
      key={`${contractId}:${initialRouteName}`}
      {...host}
      kaleonLogger={kaleonLogger}
      contractId={contractId}
      initialRouteName={initialRouteName}
      fromPath={params?.fromPath}
      onComplete={onComplete}
    />
  );
});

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
import { askDetail } from '@/modules/myLines';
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

/** Nothing is known of the line's eligibility until it is asked about again, and its buttons wait for that. */
function useEligibilityRefresh(contractId: string): () => void {
  const stores = useStores();
  const clientFor = useGraphClient();

  return () => {
    const { authStore, myLinesStore } = stores;
    const contract = myLinesStore.getRawContractFromContractId(contractId);
    if (!contract) return;
    const isSignedIn = packageSession.watch();
    const eligibility = myLinesStore.details.planChange.at(contractId);
    eligibility.reset();
    void eligibility.reload(async () => {
      await new Promise((resolve) => setTimeout(resolve, eligibilityDelay));
      if (!isSignedIn()) throw new Error('The customer has left');
      return askDetail('planChange', contract, { stores, client: clientFor(authStore.authToken) });
    });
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

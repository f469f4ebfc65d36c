import { observer } from 'mobx-react-lite';
import { useEffect, useMemo } from 'react';

import { IneligibilityNotification } from '@/components/ineligibility/IneligibilityNotification';
import { reservedForHolder } from '@/components/ineligibility/reasons';
import { Screen } from '@/components/screen/Screen';
import { getUrl } from '@/core/config/urls';
import { showLine } from '@/core/deepLinks/showLine';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import { useStores } from '@/core/stores';
import { UserRight } from '@/core/UserRight';
import { getAppVersion } from '@/core/utils/device';
import { is4Gor5GKey, isBox } from '@/core/utils/lineTypes';
import { Button, Text } from '@/design/app';
import { usePackageHost, usePackageLogger } from '@/modules/packageHost';
import { navigate } from '@/navigation/navigate';
import { useRouteParams } from '@/navigation/useRouteParams';
import { App } from '@/packages/offerChange';
import type { LineChanges } from '@/packages/offerChange';
import { rightOn } from '@/screenHelpers/lineSelector/rights';

import { t } from './wording.fr';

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
      changes: [myLinesStore.details.planChange.at(contractId)],
      async read() {
        const client = graphClientFor(stores);
        const contract = myLinesStore.getRawContractFromContractId(contractId);
        if (contract) await myLinesStore.loadDetails({ stores, client }, ['planChange'], contract);
      },
    };
  }, [stores, contractId]);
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
  const lineChanges = useLineChanges(contractId);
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
      lineChanges={lineChanges}
    />
  );
});

import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { FixImpactCarbonModal } from './FixImpactCarbonModal';
import { FixImpactNotificationTitle } from './FixImpactNotificationTitle';
import { FixNoImpactNotificationTitle } from './FixNoImpactNotificationTitle';
import { t } from './wording.fr';

/** The current box's carbon footprint, once there is something to compare it with. */
export const FixImpactCarbon = observer(function FixImpactCarbon() {
  const { consumptionStore, kaleon } = useStores();
  const client = useProvidedGraphClient();
  const openPage = useWebView();
  const [isModalOpen, setModalOpen] = useState(false);
  const { impactCarbon } = consumptionStore;
  const grams = impactCarbon?.fixImpactEquivalentConsumption;

  const load = useCallback(
    () =>
      impactCarbon
        ?.fetchImpactCarbonBoxDetails(client)
        .catch((error: unknown) => kaleon.traceError(error, 'fetchImpactCarbonBoxDetails')),
    [impactCarbon, client, kaleon],
  );
  useEffect(() => void load(), [load, grams]);

  if (!impactCarbon?.boxDetails) {
    const title = t('modules.consumption.impactCarbone.unavailable');
    return impactCarbon?.hasFailed && <ErrorNotification title={title} onRetry={load} />;
  }
  const { boxDetails, fixImpactconsumptionDate: date, fixImpactCarbonConsumption: bytes } = impactCarbon;
  if (!date || grams == null || bytes == null) {
    return <FixNoImpactNotificationTitle impactCarbone={boxDetails} goToWebview={openPage} />;
  }
  return (
    <>
      <FixImpactNotificationTitle
        dateDebutConso={date}
        equivalentGrammeC02={grams}
        setIsImpactCarboneModalActive={setModalOpen}
      />
      <FixImpactCarbonModal
        averageConsumerImpactCarbone={boxDetails}
        consumptionDate={date}
        fixImpactEquivalentConsumption={grams}
        isOpen={isModalOpen}
        onClose={() => setModalOpen(false)}
        goToWebView={openPage}
      />
    </>
  );
});

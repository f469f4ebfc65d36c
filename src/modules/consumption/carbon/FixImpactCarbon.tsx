import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { FixImpactCarbonModal } from './FixImpactCarbonModal';
import { FixImpactNotificationTitle } from './FixImpactNotificationTitle';
import { FixNoImpactNotificationTitle } from './FixNoImpactNotificationTitle';

/** The current box's carbon footprint, once there is something to compare it with. */
export const FixImpactCarbon = observer(function FixImpactCarbon() {
  const { consumptionStore, kaleon } = useStores();
  const client = useProvidedGraphClient();
  const openPage = useWebView();
  const [isModalOpen, setModalOpen] = useState(false);
  const { impactCarbon } = consumptionStore;
  const grams = impactCarbon?.fixImpactEquivalentConsumption;

  useEffect(() => {
    impactCarbon
      ?.fetchImpactCarbonBoxDetails(client)
      .catch((error: unknown) => kaleon.traceError(error, 'fetchImpactCarbonBoxDetails'));
  }, [impactCarbon, grams, client, kaleon]);

  if (!impactCarbon?.boxDetails) return null;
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

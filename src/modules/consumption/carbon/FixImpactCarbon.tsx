/*
 * Chooses what the consumption page shows about a box's footprint. It asks for the comparison on
 * mount and whenever the grams change, then renders from the store: nothing, an error with a
 * retry, a skeleton, the averages alone, or the box's own card with its dialog.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { FixImpactCarbonModal } from './FixImpactCarbonModal';
import { FixImpactNotificationTitle } from './FixImpactNotificationTitle';
import { FixNoImpactNotificationTitle } from './FixNoImpactNotificationTitle';
import { t } from './wording.fr';

/** The current box's carbon footprint, if it was measured and there is something to compare it with. */
export const FixImpactCarbon = observer(function FixImpactCarbon() {
  const { impactCarbon } = useStores().consumptionStore;
  const client = useProvidedGraphClient();
  const openPage = useWebView();
  const [isModalOpen, setModalOpen] = useState(false);
  // May be 0, which counts as measured: the checks below leave out just null and undefined.
  const grams = impactCarbon?.fixImpactEquivalentConsumption;

  const load = useCallback(() => impactCarbon?.fetchImpactCarbonBoxDetails(client), [impactCarbon, client]);
  // The comparison is kept by grams, so a new amount needs a new load. The callback reads the
  // grams from the store and keeps its identity when they change, hence the extra dependency.
  useEffect(() => void load(), [load, grams]);

  const details = impactCarbon?.boxComparison.value;
  if (!impactCarbon || grams == null) return null;
  if (!details) {
    // Comes before the failure check, because an answer without averages is a failed load too, and
    // a retry button would be of no use there.
    if (impactCarbon.hasNoBoxComparison) return null;
    const title = t('modules.consumption.impactCarbone.unavailable');
    if (impactCarbon.boxComparison.hasFailed) return <ErrorNotification title={title} onRetry={load} />;
    return <SkeletonBoxes heights={[108]} />;
  }
  const { fixImpactconsumptionDate: date, fixImpactCarbonConsumption: bytes } = impactCarbon;
  // The bytes are tested for presence and not shown; 0 bytes still leads to the box's own card.
  if (!date || bytes == null) {
    return <FixNoImpactNotificationTitle impactCarbone={details} goToWebview={openPage} />;
  }
  return (
    <>
      <FixImpactNotificationTitle
        dateDebutConso={date}
        equivalentGrammeC02={grams}
        setIsImpactCarboneModalActive={setModalOpen}
      />
      <FixImpactCarbonModal
        averageConsumerImpactCarbone={details}
        consumptionDate={date}
        fixImpactEquivalentConsumption={grams}
        isOpen={isModalOpen}
        onClose={() => setModalOpen(false)}
        goToWebView={openPage}
      />
    </>
  );
});

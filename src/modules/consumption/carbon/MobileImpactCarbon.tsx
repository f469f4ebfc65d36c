/*
 * Shows a mobile line's footprint under its own heading and holds whether the dialog is open: the
 * card's link opens it, the dialog closes it. Without a start date or an amount it renders
 * nothing.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { Title, View } from '@/design/app';

import { stack } from '../components/stack';
import { FixImpactNotificationTitle } from './FixImpactNotificationTitle';
import { ImpactCarbonModal } from './ImpactCarbonModal';
import { t } from './wording.fr';

/** The carbon footprint of a phone or a data key, in the same card as a box's. */
export const ImpactCarbon = observer(function ImpactCarbon() {
  const store = useStores().consumptionStore.impactCarbon;
  const [isModalOpen, setModalOpen] = useState(false);
  const summary = store?.impactCarbon;
  // Taken from the contract because the summary's date is already formatted, as in 01/03/2026,
  // while the card formats a raw one.
  const start = store?.contract?.suiviConsoMobile?.dateDebutConso;
  if (!summary || !start) return null;
  return (
    <View style={stack.close}>
      <Title level="FIVE">{t('modules.consumption.impactCarbone.title')}</Title>
      <FixImpactNotificationTitle
        dateDebutConso={start}
        equivalentGrammeC02={summary.equivalentGrammeCO2}
        setIsImpactCarboneModalActive={setModalOpen}
      />
      <ImpactCarbonModal
        impactCarbon={summary}
        activatedModal={isModalOpen}
        onClosed={() => setModalOpen(false)}
      />
    </View>
  );
});

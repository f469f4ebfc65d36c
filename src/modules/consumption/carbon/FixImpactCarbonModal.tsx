/*
 * Fills the shared carbon dialog with a box's figures. The grams come from the line's record,
 * while the distance and the average come from the fetched details; an error takes the
 * comparison's place if both grams and distance are missing.
 */
import { ErrorNotification } from '@/components/errors/ErrorNotification';
import type { Maybe } from '@/core/types/Answered';
import { DATE } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import type { PageRequest } from '@/screenHelpers/webPages/PageRequest';

import { CarbonModal, Comparison, explanationTag } from './CarbonModal';
import type { BoxCarbonDetails } from './ImpactCarbon';

const explanationPage: PageRequest = {
  params: { uriKey: 'impactCarboneMobile', title: 'Economie Circulaire' },
  pageParams: explanationTag,
};

interface FixImpactCarbonModalProps {
  averageConsumerImpactCarbone: BoxCarbonDetails;
  consumptionDate: Maybe<string>;
  /** In grams. */
  fixImpactEquivalentConsumption: Maybe<number | string>;
  isOpen: boolean;
  onClose: () => void;
  goToWebView: (request: PageRequest) => Promise<void>;
}

/** Compares a box's footprint with a journey by car, and with that of other customers. */
export function FixImpactCarbonModal({
  isOpen,
  onClose,
  goToWebView,
  ...figures
}: FixImpactCarbonModalProps) {
  // The distance is null when the answer has no usable car converter; co2 is present in any
  // details that were kept.
  const { carEquivalentConsumption: distance, co2 } = figures.averageConsumerImpactCarbone;
  // Made text before it is tested: a measured 0 becomes "0", which is truthy, so it is still
  // compared.
  const grams = figures.fixImpactEquivalentConsumption?.toString();
  return (
    <CarbonModal
      isOpen={isOpen}
      date={formatDate(figures.consumptionDate, { format: DATE })}
      hasCompanionApp
      onClose={onClose}
      onExplain={() => goToWebView(explanationPage)}
    >
      {grams || distance ? (
        <Comparison grams={grams ?? ''} distance={distance ?? ''} average={co2} />
      ) : (
        <ErrorNotification />
      )}
    </CarbonModal>
  );
}

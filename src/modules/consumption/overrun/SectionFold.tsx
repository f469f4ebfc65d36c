import { amountOf } from '@/core/gateway/failedItems';

import { PricedFold } from '../components/PricedFold';
import { MobileExceededAccordeonList } from '../detail/MobileExceededAccordeonList';
import type { OverrunSection } from '../types';

interface SectionFoldProps {
  label: string;
  caption?: string;
  section: OverrunSection | undefined;
  isYourService: boolean;
  open?: boolean;
}

/** A section's total, which expands down to each usage when something was charged. */
export function SectionFold({ section, isYourService, ...fold }: SectionFoldProps) {
  const amount = amountOf(section, 'montantTotalSectionTTC');
  return (
    <PricedFold amount={amount} disabled={amount !== undefined && amount <= 0} {...fold}>
      <MobileExceededAccordeonList data={section} isYourService={isYourService} />
    </PricedFold>
  );
}

/*
 * Shows a section's priced total as a fold whose content is its list of usages, with any label,
 * caption or open state passed straight to the fold.
 */
import type { Maybe } from '@/core/types/Answered';

import { PricedFold } from '../components/PricedFold';
import { MobileExceededAccordeonList } from '../detail/MobileExceededAccordeonList';
import { costOfSection } from '../lookups';
import type { OverrunSection } from '../types';

interface SectionFoldProps {
  label: string;
  caption?: string;
  section: Maybe<OverrunSection>;
  isYourService: boolean;
  open?: boolean;
}

/** A section's total, which expands down to each usage when something was charged. */
export function SectionFold({ section, isYourService, ...fold }: SectionFoldProps) {
  // An undefined amount leaves the fold enabled as long as the section exists, whereas a missing
  // section or an amount of 0 or less disables it.
  const amount = costOfSection(section);
  return (
    <PricedFold amount={amount} disabled={!section || (amount !== undefined && amount <= 0)} {...fold}>
      <MobileExceededAccordeonList data={section} isYourService={isYourService} />
    </PricedFold>
  );
}

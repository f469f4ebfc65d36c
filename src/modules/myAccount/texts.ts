import type { Maybe } from '@/core/types/Answered';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';

import { t } from './wording.fr';

/** An absent part is left out with its space. */
export const joinWords = (...parts: Maybe<string>[]): string => parts.filter(Boolean).join(' ').trim();

/** "Mme Claire Fontanel". A civility that has no wording stays as the operator wrote it. */
export const nameWithCivility = ({ civility, fullName }: { civility?: string; fullName: string }): string =>
  joinWords(civility && (t(`modules.myAccount.civilities.${civility}`) || civility), fullName);

export const moreLines = (count: number): string =>
  t(`modules.myAccount.meansOfPayment.${count > 1 ? 'moreLinesLabel' : 'moreLineLabel'}`, {
    nbLines: String(count),
  });

/** The first number, and how many follow it. */
export const linesSummary = ([first, ...others]: string[]): string =>
  joinWords(nationalizeAndSpace(first), others.length > 0 ? moreLines(others.length) : '');

import type { Maybe } from '@/core/types/Answered';
import { formatDate as formatInParis } from '@/core/utils/dateTexts';
import { nationalize, nationalizeAndNormalize } from '@/core/utils/phoneNumbers';

import type { Address } from './types';
import { t } from './wording.fr';

export const nationalizeAndNormalizePhoneNumber = nationalizeAndNormalize;

export const internationalizePhoneNumber = (number: string): string =>
  nationalize(number).replace(/^0(?=[1-9])/, '+33');

/** No line ends between the day, the month and the year. */
export const formatDate = (date: Maybe<string>, pattern = 'do MMMM yyyy'): string =>
  formatInParis(date, { format: pattern }).replace(/(?<=\d\S*) | (?=\d{4})/g, '\u00a0');

/** "" without a date, so that callers can fall back to another text. */
export const displayIfHasDate = (key: string, date: Maybe<string>): string =>
  date ? t(key, { date: formatDate(date) }) : '';

/** Negative when the first date is the earlier one. A missing or unreadable date is the oldest. */
export const compareDate = (first: Maybe<string>, second: Maybe<string>): number =>
  (Date.parse(first ?? '') || 0) - (Date.parse(second ?? '') || 0);

/** The name, the street and the town on lines of their own. */
export function addressLines(address: Maybe<Address>): string {
  const { nom, prenom, numero, rue, complementAdresse1, complementAdresse2, codePostal, ville } =
    address ?? {};
  return [[nom, prenom], [numero, rue], [complementAdresse1], [complementAdresse2], [codePostal, ville]]
    .map((line) => line.filter(Boolean).join(' '))
    .filter(Boolean)
    .join('\n');
}

export const formatAddress = (address: Maybe<Address>): string => addressLines(address).replaceAll('\n', ' ');

import type { Answered, Maybe } from '@/core/types/Answered';
import { compareDates } from '@/core/utils/dates';
import type { DateLike } from '@/core/utils/dates';
import { addEuros } from '@/core/utils/money';
import { formatBytes } from '@/core/utils/quantities';

import { t } from './wording.fr';

/** Whether a date is still ahead, so that a commitment until then still runs. */
export const isDateBefore = (date: Maybe<DateLike>): boolean => !!date && compareDates(new Date(), date);

/** An offer's end is worth showing until it is past. */
export const shouldDisplayOffer = isDateBefore;

/** What the lines of a basket cost together; undefined when one has no price. */
export const sumOptionPrices = (lines: Maybe<Answered<{ price: number }>[]>): number | undefined =>
  addEuros(lines?.map(({ price }) => price) ?? []);

/** The word after the number of a duration: "mois", "an", "ans". */
export const durationString = ({
  uniteDuree,
  duree,
}: Answered<{ uniteDuree: string; duree: number | string }>): string =>
  t(`helpers.duration.${uniteDuree}.${Number(duree) > 1 ? 'many' : 'one'}`);

/** A plan's data, which the back end gives in gigabytes: "130 Go", "512 Mo". */
export const convertToMo = (gigabytes: number): string => formatBytes(gigabytes * 1024 ** 3);

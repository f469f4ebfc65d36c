import type { Maybe } from '@/core/types/Answered';
import { DATE } from '@/core/utils/datePatterns';
import { formatDate as formatInParis } from '@/core/utils/dateTexts';
import { nationalize, normalize, space } from '@/core/utils/phoneNumbers';

/** The day that a date is in Paris, wherever the customer is: "04/05/2026". Empty for one that can't be read. */
export const formatDate = (date: Maybe<Date | string>, pattern = DATE): string =>
  formatInParis(date, { format: pattern });

/** Two writings of one number come out alike. */
export const formatPhoneNumber = (number: string): string => space(nationalize(normalize(number)));

import type { Maybe } from '@/core/types/Answered';
import { DATE } from '@/core/utils/datePatterns';
import type { DateLike } from '@/core/utils/dates';
import { formatDateToString } from '@/core/utils/dateTexts';
import { nationalize, normalize, space } from '@/core/utils/phoneNumbers';

/** A date in the device's time, with French names: "04/05/2026". Empty for one that can't be read. */
export const formatDate = (date: Maybe<DateLike>, pattern = DATE): string =>
  formatDateToString(date, pattern);

/** Two writings of one number come out alike. */
export const formatPhoneNumber = (number: string): string => space(nationalize(normalize(number)));

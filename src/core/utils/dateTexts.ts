import { TZDate } from '@date-fns/tz';
import { format } from 'date-fns/format';
import { formatDistanceStrict } from 'date-fns/formatDistanceStrict';
import { fr } from 'date-fns/locale/fr';

import type { Maybe } from '@/core/types/Answered';

import { DATE_AND_TIME } from './datePatterns';
import { isCorrectDate, readDate } from './dates';
import type { DateLike } from './dates';
import { inParis } from './parisTime';

/** This file brings the French names of months and the time zones: import it only where dates are shown. */

/** Writes a date in its own zone, which is the device's unless it is a date of another one. */
export const inFrench = (date: Date, pattern: string): string =>
  isCorrectDate(date) ? format(date, pattern, { locale: fr }) : '';

const inParisTime = (date: DateLike, pattern: string): string => inFrench(inParis(date, pattern), pattern);

/** A date in Paris time, whatever the device's own. */
export const formatDate = (
  date: Maybe<Date | string>,
  { format = DATE_AND_TIME }: { format?: string } = {},
): string => (date ? inParisTime(date, format) : '');

/** "dd/MM" in Paris time. A number counts the seconds since 1970. */
export const formatDateToDayMonth = (date: Maybe<DateLike>): string =>
  date ? inParisTime(typeof date === 'number' ? date * 1000 : date, 'dd/MM') : '';

export const formatDateToISO = (date: Maybe<DateLike>): string =>
  date ? inFrench(readDate(date), 'yyyy-MM-dd') : '';

export const formatDateToString = (date: Maybe<DateLike>, pattern = 'dd.MM.yyyy'): string =>
  date == null ? '' : inFrench(readDate(date), pattern);

/** The day that a date is on the device, as a date that shows this day in the device's zone and in Paris. */
export const formatDayMonthYear = (date: DateLike): Date =>
  new TZDate(new Date(formatDateToISO(date)), 'Europe/Paris');

/** Today's name as the shops' opening hours have it: "LUNDI". */
export const currentDay = (): string => inFrench(new Date(), 'EEEE').toUpperCase();

export const rfc822CurrentDate = (): string => `${new Date().toISOString().slice(0, 19)}Z`;

/** How far a date is from another one, or from now: "3 jours". */
export const momentAgo = (date: DateLike, base: DateLike = new Date()): string =>
  isCorrectDate(date) && isCorrectDate(base)
    ? formatDistanceStrict(readDate(date), readDate(base), { locale: fr })
    : '';

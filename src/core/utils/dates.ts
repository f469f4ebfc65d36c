import { differenceInDays } from 'date-fns/differenceInDays';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { differenceInSeconds } from 'date-fns/differenceInSeconds';

import type { Maybe } from '@/core/types/Answered';

/** A date, or a text or a count of milliseconds that one is read from. */
export type DateLike = Date | string | number;

/**
 * Reads a date for use in the device's own time. A text with a day alone, such as a birth date, means that
 * day wherever the device is; read as an instant, it would be the day before in the Antilles.
 */
export const readDate = (value: DateLike): Date => {
  if (value instanceof Date) return value;
  const isDayAlone = typeof value === 'string' && /^\d{4}-\d{2}-\d{2}$/.test(value);
  return new Date(isDayAlone ? `${value}T00:00` : value);
};

export const isCorrectDate = (value: unknown): boolean =>
  value != null && !Number.isNaN(readDate(value as DateLike).getTime());

/**
 * For models, which load with the start: these write a date in Paris time, or "" without one. Unlike `dateTexts` they
 * bring no names of months, but have the system load its own when they first run.
 */
const inParis = (date: Maybe<DateLike>, fields: Intl.DateTimeFormatOptions): string =>
  date != null && isCorrectDate(date)
    ? new Date(date).toLocaleString('fr-FR', { timeZone: 'Europe/Paris', ...fields })
    : '';

/** "04/05/2026" */
export const formatDay = (date: Maybe<DateLike>): string =>
  inParis(date, { day: '2-digit', month: '2-digit', year: 'numeric' });

/** "04 mai" */
export const formatDayAndMonth = (date: Maybe<DateLike>): string =>
  inParis(date, { day: '2-digit', month: 'long' });

/** "09:30" */
export const formatTime = (date: Maybe<DateLike>): string =>
  inParis(date, { hour: '2-digit', minute: '2-digit' });

/** A time of the day that the operator writes "09:30", as the application writes all of them: "09h30". */
export const formatTimeOfDay = (time: Maybe<string>): string => (time ?? '').replace(':', 'h');

/** Whether the first date lies before the second one. */
export const compareDates = (first: DateLike, second: DateLike): boolean =>
  readDate(first).getTime() < readDate(second).getTime();

/** Nothing is ahead of a date that is missing, so it counts as past. */
export const isDatePassed = (date: Maybe<DateLike>): boolean => !date || compareDates(date, Date.now());

/** Whether now lies between two dates, both included; a missing one sets no limit. */
export const isDateBetween = (start?: Maybe<DateLike>, end?: Maybe<DateLike>): boolean => {
  const now = Date.now();
  return readDate(start || 0).getTime() <= now && (!end || now <= readDate(end).getTime());
};

const timeOfToday = (time: string): number => {
  const [hours = NaN, minutes = NaN] = time.split(':').map(Number);
  return new Date().setHours(hours, minutes, 0, 0);
};

/** Whether it is now between two times of the day ("HH:mm"), which may have midnight between them. */
export const isTimeBetween = (start: Maybe<string>, end: Maybe<string>): boolean => {
  if (start == null || end == null) return false;
  const now = Date.now();
  const [from, to] = [timeOfToday(start), timeOfToday(end)];
  return from <= to ? from <= now && now <= to : from > to && (from <= now || now <= to);
};

const differences = {
  minutes: differenceInMinutes,
  days: differenceInDays,
  seconds: differenceInSeconds,
};

/** The whole minutes, days or seconds since a date. */
export const diff = (date: DateLike, unit: keyof typeof differences): number => {
  if (!Object.hasOwn(differences, unit)) throw new Error(`Unsupported type: ${String(unit)}`);
  return differences[unit](new Date(), readDate(date));
};

export const getLastDayOfMonth = (date: DateLike): Date => {
  const day = readDate(date);
  return new Date(day.getFullYear(), day.getMonth() + 1, 0);
};

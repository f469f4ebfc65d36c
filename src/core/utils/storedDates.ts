import { add } from 'date-fns/add';

import { getConfigNotifications } from '@/core/config/appConfig';

import { readDate } from './dates';
import type { DateLike } from './dates';

/**
 * Dates that are stored as texts, in the device's time with its distance from Greenwich: "Mon May 04 2026
 * 09:30:00 GMT+0200". Older versions wrote this form and read it too.
 */

type Unit = 'years' | 'months' | 'weeks' | 'days' | 'hours' | 'minutes' | 'seconds';
type Amounts = Partial<Record<Unit, number>>;

/** Cuts off the name of the zone, which not every device can read back. */
export const removeGMTfromString = (text: string): string => {
  const end = text.indexOf(' (');
  return end > 0 ? text.slice(0, end) : text;
};

const toText = (date: Date) => removeGMTfromString(date.toString());

export const currentDate = (): string => toText(new Date());

export const addDurations = (date: Date, unit: string, amount = 0): Date => add(date, { [unit]: amount });

/** Adds each amount in turn, since a month added before some days may end elsewhere than after them. */
export const dateInDuration = (date: DateLike, amounts: Amounts): Date =>
  Object.entries(amounts).reduce((end, [unit, amount]) => addDurations(end, unit, amount), readDate(date));

export const addDuration = (date: DateLike, amounts: Amounts): string =>
  toText(dateInDuration(date, amounts));

const units = { d: 'days', M: 'months' } as const;

export const getFuturDate = (count: number, unit: keyof typeof units = 'd'): string => {
  if (!Object.hasOwn(units, unit)) throw new Error(`Unsupported unit: ${String(unit)}`);
  return addDuration(new Date(), { [units[unit]]: count });
};

export const getPastDate = (count: number, unit?: keyof typeof units): string => getFuturDate(-count, unit);

/** When a notice comes, or goes, unless it says so itself. */
export const getDefaultNotificationDates = (
  keyWording: string,
  kind: 'appearance' | 'disappearance' = 'appearance',
): string | undefined => {
  const notices = getConfigNotifications();
  const delays = Object.hasOwn(notices, keyWording) ? notices[keyWording]?.secondsUntil : undefined;
  const seconds = kind === 'disappearance' ? delays?.nextDisappearance : delays?.nextAppearance;
  return seconds ? toText(new Date(Date.now() + seconds * 1000)) : undefined;
};

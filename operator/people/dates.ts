import { TZDate } from '@date-fns/tz';
import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { formatISO } from 'date-fns/formatISO';
import { startOfDay } from 'date-fns/startOfDay';

/** The operator's clock: by that of the machine, some of its days would be others. */
const now = () => TZDate.tz('Europe/Paris');

/** A date as the gateway writes it; the operator's people grow older with whoever uses them. */
export const monthsFromNow = (months: number): string => formatISO(addMonths(now(), months));

/** The day on which accounts are billed, at its start: all accounts' bills of a month are equally old. */
export const billingDay = (monthsAgo: number): string => formatISO(startOfDay(addMonths(now(), -monthsAgo)));

export const daysFromNow = (days: number): string => formatISO(addDays(now(), days));

/** The start of a day in Paris, which is when periods begin and counters are reset. */
export const midnightIn = (days: number): string => formatISO(startOfDay(addDays(now(), days)));

import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { formatISO } from 'date-fns/formatISO';

/** A date as the gateway writes it; the operator's people grow older with whoever uses them. */
export const monthsFromNow = (months: number): string => formatISO(addMonths(new Date(), months));

export const daysFromNow = (days: number): string => formatISO(addDays(new Date(), days));

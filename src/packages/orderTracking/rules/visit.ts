import { TZDate } from '@date-fns/tz';

import type { Maybe } from '@/core/types/Answered';

import { formatDate } from '../formats';
import type { AppointmentInfo } from '../types';

/** An hour of a day in France, as an instant; "" when either is missing or unreadable. */
function instantOf(date: Maybe<string>, time: Maybe<string>): string {
  const fields = /^(\d+)-(\d+)-(\d+) (\d\d?)[:h](\d\d)/.exec(`${formatDate(date, 'yyyy-MM-dd')} ${time}`);
  if (!fields) return '';
  const [year = 0, month = 0, day = 0, hours = 0, minutes = 0] = fields.slice(1).map(Number);
  return new Date(new TZDate(year, month - 1, day, hours, minutes, 'Europe/Paris').getTime()).toISOString();
}

export const getVisitDates = ({ dateRdv, heureRdvDebut, heureRdvFin }: AppointmentInfo) => ({
  dateStart: instantOf(dateRdv, heureRdvDebut),
  dateEnd: instantOf(dateRdv, heureRdvFin),
});

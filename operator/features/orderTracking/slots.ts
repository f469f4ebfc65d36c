import { TZDate } from '@date-fns/tz';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { formatISO } from 'date-fns/formatISO';
import { set } from 'date-fns/set';

import type { Slot } from './records';

/** Four hours of a day in Paris. */
export function slotAt(days: number, hours: number): Slot {
  const day = addDays(TZDate.tz('Europe/Paris'), days);
  const at = (hour: number) => formatISO(set(day, { hours: hour, minutes: 0, seconds: 0 }));
  return {
    idCreneau: `${format(day, 'yyyyMMdd')}-${hours}`,
    debutCreneau: at(hours),
    finCreneau: at(hours + 4),
    idPrestataire: 'FIBRE-SERVICES',
  };
}

export const freeSlots = (): Slot[] =>
  [11, 12, 13, 14].flatMap((days) => [slotAt(days, 8), slotAt(days, 13)]);

import { withTexts } from '@/core/wording/t';

/** The one text that the store needs. It stands apart, so that the start loads none of the screens' texts. */
export const t = withTexts({ modules: { uberization: { timeSlot: 'entre {startHour} et\u00a0{endHour}' } } });

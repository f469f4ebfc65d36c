import { TZDate } from '@date-fns/tz';

import type { DateLike } from './dates';

/** A date whose year, month, day and time are those of UTC in every zone. Its setters aren't. */
export class UtcDate extends Date {
  override getFullYear(): number {
    return this.getUTCFullYear();
  }
  override getMonth(): number {
    return this.getUTCMonth();
  }
  override getDate(): number {
    return this.getUTCDate();
  }
  override getDay(): number {
    return this.getUTCDay();
  }
  override getHours(): number {
    return this.getUTCHours();
  }
  override getMinutes(): number {
    return this.getUTCMinutes();
  }
  override getSeconds(): number {
    return this.getUTCSeconds();
  }
}

const hour = 3_600_000;
const [march, october] = [2, 9];

/** When the clocks change in March and in October: at 01:00 UTC on the last Sunday. */
function clockChange(year: number, month: number): number {
  const lastDay = new Date(Date.UTC(year, month, 31, 1));
  return lastDay.getTime() - lastDay.getUTCDay() * 24 * hour;
}

/** Patterns of a day and a time. Others, for weeks or the zone itself, need more than the date's fields. */
const isOfDayAndTime = (pattern: string) => /^('[^']*'|[^a-zA-Z']|[dyEHMms])*$/.test(pattern);

/** A date that `format` writes in Paris time. */
export function inParis(date: DateLike, pattern: string): Date {
  const instant = new Date(date);
  const [year, time] = [instant.getUTCFullYear(), instant.getTime()];
  // The browser knows all zones, but loads them and its languages for a tenth of a second, just when the home opens.
  // Before 1996 the clocks changed on other days.
  if (year < 1996 || !isOfDayAndTime(pattern)) return new TZDate(instant, 'Europe/Paris');
  const isSummer = clockChange(year, march) <= time && time < clockChange(year, october);
  return new UtcDate(time + (isSummer ? 2 : 1) * hour);
}

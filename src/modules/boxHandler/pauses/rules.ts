import type { Rule } from '../types';
import { t } from './wording.fr';

export const texts = 'modules.boxHandler.accessControl';

/** As the box names them, in the order of the week. */
export const weekDays = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

export const hours = Array.from({ length: 24 }, (_, hour) => String(hour).padStart(2, '0'));

/** A pause as its form holds it: days in the order of the week, hours in two digits. */
export interface Pause {
  days: string[];
  start: string;
  end: string;
}

/** Takes a day in lower case; whatever else counts as Sunday. */
export const translateWeekDays = (day: string): string =>
  t(`common.weekDays.${day}`) || t('common.weekDays.sunday');

export const listDays = (days: string[]): string =>
  days.map((day) => translateWeekDays(day.toLowerCase())).join(', ');

export const pauseOf = (rules: Rule[] = []): Pause => ({
  days: weekDays.filter((day) => rules.some(({ start }) => start.day.toLowerCase() === day.toLowerCase())),
  start: hours[rules[0]?.start.hour ?? 0] ?? '00',
  end: hours[rules[0]?.end.hour ?? 0] ?? '00',
});

export const rulesOf = ({ days, start, end }: Pause): Rule[] =>
  days.map((day) => ({ start: { day, hour: Number(start) }, end: { hour: Number(end) } }));

export const toggleDay = (pause: Pause, toggled: string): Pause => ({
  ...pause,
  days: weekDays.filter((day) => pause.days.includes(day) !== (day === toggled)),
});

/** What a form has changed of a pause stays changed; the other days are as the box has them now. */
export function onCurrentDays(pause: Pause, opened: Rule[], now: Rule[]): Pause {
  const [daysBefore, daysNow] = [pauseOf(opened).days, pauseOf(now).days];
  const isTouched = (day: string) => pause.days.includes(day) !== daysBefore.includes(day);
  return { ...pause, days: weekDays.filter((day) => (isTouched(day) ? pause.days : daysNow).includes(day)) };
}

/** Why the box can't hold a pause, by the key of its texts. A pause lies within one day. */
export function problemOf({ days, start, end }: Pause): 'noDay' | 'noTime' | 'notWithinDay' | undefined {
  if (days.length === 0) return 'noDay';
  if (start === end) return 'noTime';
  return start < end ? undefined : 'notWithinDay';
}

export function summaryOf({ days, start, end }: Pause, isWifi: boolean): string {
  const key = days.length === weekDays.length ? 'everyDays' : 'toast';
  return t(`${texts}.createRules.${key}${isWifi ? '' : 'Box'}`, { days: listDays(days), start, end });
}

export function getRestrictedDeviceNumberWording(count: number): string {
  const key = ['noDevice', 'deviceNumber'][count] ?? 'devicesNumber';
  return t(`${texts}.box.manageConnectedDevices.${key}`, { deviceNumber: String(count) });
}

import type { Maybe } from '@/core/types/Answered';

import { TIMER } from './datePatterns';
import { inFrench } from './dateTexts';
import { UtcDate } from './parisTime';

const hour = 3600;
const twoDigits = (count: number) => String(count).padStart(2, '0');

/** Lays a duration out by a date pattern, as a time on the first day of 1970; its hours go on beyond that day. */
const layOut = (seconds: number, pattern: string) =>
  inFrench(new UtcDate(seconds * 1000), pattern.replace('HH', twoDigits(Math.floor(seconds / hour))));

/** "01h30m" or "30m", with seconds "01h30m00s" or "30m00s", or by a pattern of the caller's. */
export function formatTimeDuration(seconds: unknown, withSeconds = false, pattern?: string): string {
  if (typeof seconds !== 'number' || Number.isNaN(seconds)) return '';
  const usual = `${seconds >= hour ? "HH'h'" : ''}mm'm'${withSeconds ? "ss's'" : ''}`;
  return layOut(seconds, pattern ?? usual);
}

/** What is left of a countdown: "01 h 05 min 00 sec", without the parts that it no longer has. */
export function secondsToTimer(seconds: Maybe<number>): string | undefined {
  if (typeof seconds !== 'number' || !seconds) return undefined;
  if (seconds >= hour) return layOut(seconds, `HH 'h' ${TIMER}`);
  return layOut(seconds, seconds >= 60 ? TIMER : "ss 'sec'");
}

/** The length of calls: "1h01", "1h", "5min" or "59sec". */
export function formatSeconds(seconds: number): string {
  const hours = Math.floor(seconds / hour);
  const minutes = Math.floor((seconds % hour) / 60);
  if (hours) return `${hours}h${minutes ? twoDigits(minutes) : ''}`;
  return minutes || !seconds ? `${minutes}min` : `${seconds}sec`;
}

/** "1h 30min". The separator goes between a number and its unit. */
export function formatMinute(minutes: number, separator = ''): string {
  const hours = Math.floor(minutes / 60);
  const rest = minutes % 60;
  const parts = [hours && `${hours}${separator}h`, (rest || !hours) && `${rest}${separator}min`];
  return parts.filter(Boolean).join(' ');
}

export const formatMinToHour = (minutes: number | string): string =>
  typeof minutes === 'string' ? minutes : formatMinute(minutes);

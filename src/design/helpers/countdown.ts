/** Names the units that are always shown. */
export const CountdownFormat = {
  DAY_HOUR_MIN_SEC: 'dd-hh-mm-ss',
  HOUR_MIN_SEC: 'hh-mm-ss',
  MIN_SEC: 'mm-ss',
  SEC: 'ss',
  DAY: 'dd',
  DAY_HOUR: 'dd-hh',
  DAY_HOUR_MIN: 'dd-hh-mm',
} as const;
export type CountdownFormat = (typeof CountdownFormat)[keyof typeof CountdownFormat];

/** The places of the units in `TimeLeft`. */
export enum CountdownUnite {
  DAY = 0,
  HOUR = 1,
  MIN = 2,
  SEC = 3,
}

/** Days, hours, minutes and seconds. */
export type TimeLeft = readonly [number, number, number, number];

const widths: Record<string, string> = {
  'hh-mm-ss': '60%',
  'dd-hh-mm': '60%',
  'mm-ss': '40%',
  'dd-hh': '40%',
  ss: '20%',
  dd: '20%',
};

/** The share of a line that a countdown of this format takes. */
export const getFormatWidth = (format?: string) => widths[format ?? ''] ?? '80%';

const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;
const day = 24 * hour;

/** What is left of a time in milliseconds, in whole units. */
export function timeLeft(rest: number): TimeLeft {
  const left = Math.max(0, rest);
  return [
    Math.floor(left / day),
    Math.floor((left % day) / hour),
    Math.floor((left % hour) / minute),
    Math.floor((left % minute) / second),
  ];
}

const lastUnits = new Map([
  ['dd', day],
  ['dd-hh', hour],
  ['dd-hh-mm', minute],
]);

/**
 * What is left in the units of a format. A format without seconds counts a begun last unit as a whole one, so
 * it shows zero only when the time is over.
 */
export function roundedTimeLeft(rest: number, format?: string): TimeLeft {
  const unit = lastUnits.get(format ?? '');
  return timeLeft(unit ? Math.ceil(rest / unit) * unit : rest);
}

export const isOver = (time: TimeLeft) => time.every((value) => value === 0);

const tokens = ['dd', 'hh', 'mm', 'ss'];

/** Which units are shown: those of the format, and all that still count. */
export const shownUnits = (time: TimeLeft, format?: string) =>
  time.map(
    (value, unit) =>
      !format ||
      value !== 0 ||
      String(format)
        .split('-')
        .includes(tokens[unit] ?? ''),
  );

import type { Maybe } from '@/core/types/Answered';

/** The digits of a number, with the plus that may begin it. What is no number keeps its other characters. */
export const normalize = (number: string): string => number.replace(/\(0\)/g, '').replace(/[\s.()/-]/g, '');

const frenchPrefix = /^(?:\+33|0033|33(?=\d{9}$))0?/;

/** A French number as it is dialled in France: ten digits, the first one 0. */
export function nationalize(number: string): string;
export function nationalize(number: Maybe<string>): string | undefined;
export function nationalize(number: Maybe<string>): string | undefined {
  return number == null ? undefined : normalize(number).replace(frenchPrefix, '0');
}

export const nationalizeAndNormalize = (number: string): string => nationalize(normalize(number));

/** Groups digits in pairs: "06 12 34 56 78". */
export const space = (number: string): string => number.replace(/\s/g, '').replace(/\d{2}(?=\d)/g, '$& ');

/** A line's number as it is shown everywhere, so that two of them can be compared. */
export function nationalizeAndSpace(number: string): string;
export function nationalizeAndSpace(number: Maybe<string>): string | undefined;
export function nationalizeAndSpace(number: Maybe<string>): string | undefined {
  return number == null ? undefined : space(nationalize(number));
}

export const isPhoneNumber = (text: string, kind?: 'mobile'): boolean =>
  (kind === 'mobile' ? /^0[67]\d{8}$/ : /^0[1-9]\d{8}$/).test(nationalize(text));

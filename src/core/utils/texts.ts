import type { Maybe } from '@/core/types/Answered';

export const upperCase = (text: string): string => text.toUpperCase();

export const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

export const capitalizeFirstLetterAndMinimize = (text: string): string => capitalize(text.toLowerCase());

/** A full name as people write theirs: "Jean-Pierre D'Artagnan". */
export const capitalizeEachFirstLetterAndMinimize = (text: string): string =>
  text.replace(/[^\s'’-]+/g, capitalizeFirstLetterAndMinimize);

/** An absent text stays absent, here and below. */
export function removeSpaces(text: string): string;
export function removeSpaces(text: Maybe<string>): Maybe<string>;
export function removeSpaces(text: Maybe<string>): Maybe<string> {
  return text?.replace(/\s/g, '');
}

export function removeStartEndSpaces(text: string): string;
export function removeStartEndSpaces(text: Maybe<string>): Maybe<string>;
export function removeStartEndSpaces(text: Maybe<string>): Maybe<string> {
  return text?.trim();
}

export const replaceSpacesByUnderscore = (text: string): string => text.replace(/\s/g, '_');

export const removeAccentDiacritic = (text: string): string =>
  text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

/** Only letters have two cases. */
export const hasLetter = (text: string): boolean => text.toLowerCase() !== text.toUpperCase();

export const alphabeticOrder = (a: string, b: string): number => a.localeCompare(b, 'fr');

export const matchAll = (text: string, pattern: RegExp): RegExpMatchArray[] => [...text.matchAll(pattern)];

/** A notice's wording key in the words of tags: "alerte_reseau" gives "Alerte" and "Reseau". */
export const formatLabel = (keyWording: string): string[] =>
  removeAccentDiacritic(keyWording)
    .split(/[^A-Za-z0-9]+/)
    .filter(Boolean)
    .map(capitalize);

export const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text);

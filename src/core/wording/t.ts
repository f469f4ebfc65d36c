import { reportMissingKey } from '@/core/utils/missingKeys';

import { addTexts, findText } from './dictionary';
import type { Texts } from './dictionary';
import { frenchDictionary } from './frenchDictionary.fr';

export type Parameters = Record<string, string>;

export enum Locale {
  en = 'en',
  fr = 'fr',
}

export const Locales = Object.values(Locale);
export const defaultLocale = Locale.fr;

let locale: string = defaultLocale;

export const currentLocale = (): string => locale;

export function setLocale(next: string): void {
  locale = next;
}

addTexts(frenchDictionary);

const fill = (text: string, parameters: Parameters) =>
  text.replace(/\{(\w+)\}/g, (placeholder, name: string) => parameters[name] ?? placeholder);

/** The text of a key in the current language, with its placeholders filled; "" when there is none. */
export function t(key: string, parameters?: Parameters): string {
  const text = findText(`${locale}.${key}`);
  if (text === undefined) {
    if (locale === 'fr') reportMissingKey(`text ${key}`);
    return '';
  }
  return parameters ? fill(text, parameters) : text;
}

/** One of the two texts that stand under a key as "true" and "false". */
export function tWithConditions(key: string, condition: unknown, parameters?: Parameters): string {
  return t(`${key}.${condition ? 'true' : 'false'}`, parameters);
}

/**
 * Adds a feature's texts and gives back `t`. A feature's files import `t` from the file that calls this, so
 * its texts are there whenever one of them draws.
 */
export function withTexts(texts: Texts): typeof t {
  addTexts(texts);
  return t;
}

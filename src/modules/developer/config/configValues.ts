import { fuzzySearch } from '@/core/utils/fuzzySearch';
import { alphabeticOrder } from '@/core/utils/texts';

export type ConfigSection = Record<string, unknown>;

/** The keys that look like what was typed, the closest first; all of them when none does. */
export function keysToShow(section: ConfigSection, typed: string): string[] {
  const keys = Object.keys(section).sort(alphabeticOrder);
  const found = typed ? fuzzySearch(keys, typed) : [];
  return found.length > 0 ? found : keys;
}

export const valueText = (value: unknown): string =>
  typeof value === 'string' ? value : (JSON.stringify(value) ?? '');

/** What a typed text stands for in the place of `current`, whose kind it keeps. Throws when it can't. */
export function readValue(text: string, current: unknown): unknown {
  if (typeof current === 'object') return JSON.parse(text);
  if (typeof current !== 'number') return text;
  const number = Number.parseInt(text, 10);
  if (Number.isNaN(number)) throw new Error(`"${text}" is not a number`);
  return number;
}

/** Keys and secrets, which a build carries encrypted or not. */
export const isSecret = (key: string): boolean => /secret|encr?yptionKey|accessKey|api_?key/i.test(key);

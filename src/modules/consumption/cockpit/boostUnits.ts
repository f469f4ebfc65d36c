/*
 * Turns unit codes into French labels and works out the day on which a boost ends. Labels come
 * from a table that also holds volumes and money, while durations have their own map of calendar
 * steps, so a code can have a label and still be refused as a duration.
 */
import { DATE } from '@/core/utils/datePatterns';
import type { DateLike } from '@/core/utils/dates';
import { formatDate } from '@/core/utils/dateTexts';

/**
 * For symbols, and for a word such as "mois" that already ends in s.
 */
const same = (label: string) => ({ singular: label, plural: label });
const counted = (singular: string) => ({ singular, plural: `${singular}s` });

/** The units of boosts and refills, by the gateway's codes. */
export const stringConversionMap: Readonly<Record<string, { singular: string; plural: string }>> = {
  ANNEE: counted('an'),
  CTS: counted('ct'),
  EURO: same('€'),
  GO: same('Go'),
  HEURE: counted('heure'),
  JOUR: counted('jour'),
  KO: same('Ko'),
  MINUTE: counted('minute'),
  MO: same('Mo'),
  MOIS: same('mois'),
  O: same('o'),
  SECONDE: counted('seconde'),
  SEMAINE: counted('semaine'),
  TO: same('To'),
  UNITE: counted('unité'),
};

/**
 * The caller chooses the plural, as no count is looked at here. An unknown code comes back
 * unchanged, so "XX" reads "XX".
 */
export const getBoostUnite = (code: string, plural = false): string =>
  stringConversionMap[code]?.[plural ? 'plural' : 'singular'] ?? code;

/** A day that the month lacks rolls into the next one. */
const additions = new Map<string, (date: Date, count: number) => number>([
  ['ANNEE', (date, count) => date.setFullYear(date.getFullYear() + count)],
  ['MOIS', (date, count) => date.setMonth(date.getMonth() + count)],
  ['SEMAINE', (date, count) => date.setDate(date.getDate() + 7 * count)],
  ['JOUR', (date, count) => date.setDate(date.getDate() + count)],
  ['HEURE', (date, count) => date.setHours(date.getHours() + count)],
  ['MINUTE', (date, count) => date.setMinutes(date.getMinutes() + count)],
  ['SECONDE', (date, count) => date.setSeconds(date.getSeconds() + count)],
]);

function addDuration(count: number, unit: string, start: DateLike): Date {
  const add = additions.get(unit);
  if (!add) throw new Error('Invalid unit of duration');
  // The setters change their date in place and return its timestamp. Working on a copy leaves a
  // Date passed by the caller as it was.
  return new Date(add(new Date(start), count));
}

export const getBoostExpirationDate = (count: number, unit: string, start: DateLike): string =>
  formatDate(addDuration(count, unit, start), { format: DATE });

import { isRecord } from '@/core/persistence/readRecord';

/** What a property can be given of a value from outside; nothing, where it would not understand it. */
export type Reading = (value: unknown) => unknown;

const isNumeric = (value: unknown) =>
  Number.isFinite(typeof value === 'string' && value.trim() ? Number(value) : value);

export const number: Reading = (value) => (isNumeric(value) ? Number(value) : undefined);
/** Points, a share such as "50%", or a named size. */
export const measure: Reading = (value) => number(value) ?? (typeof value === 'string' ? value : undefined);
export const text: Reading = (value) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

/** Reads a record by a table of names. What the table does not name is left out. */
export function readBy(namesBy: [Reading, string][]): (record: unknown) => Record<string, unknown> {
  const readings = new Map(
    namesBy.flatMap(([reading, names]) => names.split(/\s+/).map((name) => [name, reading] as const)),
  );
  return (record) =>
    Object.fromEntries(
      Object.entries(isRecord(record) ? record : {})
        .map(([name, value]) => [name, readings.get(name)?.(value)] as const)
        .filter(([, value]) => value !== undefined),
    );
}

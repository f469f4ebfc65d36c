import type { Maybe } from '@/core/types/Answered';

export const isNotNullNorUndefined = <Value>(value: Value): value is NonNullable<Value> => value != null;

/** Whether there is a list, even an empty one. */
export const isNotNullNorUndefinedArray = <Item>(list: Maybe<Item[]>): list is Item[] => list != null;

export const returnNotNullNorUndefinedArray = <Item>(list: Maybe<Item[]>): NonNullable<Item>[] =>
  list?.filter(isNotNullNorUndefined) ?? [];

export const isNotNullNorUndefinedOrWithoutWhiteSpaces = (text: Maybe<string>): text is string =>
  !!text?.trim();

export const isTruthy = (value: unknown): boolean => Boolean(value);

export const isRecordStringString = (value: unknown): value is Record<string, string> =>
  typeof value === 'object' &&
  value !== null &&
  !Array.isArray(value) &&
  Object.values(value).every((field) => typeof field === 'string');

export const arrayHasKey = (record: object, key: PropertyKey): boolean => Object.hasOwn(record, key);

/** The entries of a list under the key that each gives, in the list's order. */
export function group<Item>(list: Item[], keyOf: (item: Item) => string): Record<string, Item[]> {
  const groups = new Map<string, Item[]>();
  for (const item of list) {
    const key = keyOf(item);
    groups.set(key, [...(groups.get(key) ?? []), item]);
  }
  return Object.fromEntries(groups);
}

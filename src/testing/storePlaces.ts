import isEmpty from 'lodash/isEmpty';
import mapValues from 'lodash/mapValues';
import { isBoxedObservable, isObservableMap, isObservableSet } from 'mobx';

import { storeRows } from '@/app/stores';
import type { RootStore } from '@/core/stores';

type Fields = Record<string, unknown>;

/** A field of a store, or of an object that the store holds. */
interface Place {
  read(): unknown;
  write(value: unknown): void;
}

/** What these objects are built with, and never change. */
const constants = ['kept', 'keptAt', 'key', 'tracer', 'traceName'];
const isContainer = (value: unknown) =>
  isObservableMap(value) || isObservableSet(value) || isBoxedObservable(value);
const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;
/** Data, which is replaced as a whole. */
const isPlain = (value: object): boolean =>
  (Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype) &&
  Object.values(value).every((inner) => !isObject(inner) || isPlain(inner));

function placeOf(owner: Fields, name: string): Place {
  const value = owner[name];
  if (isObservableMap(value)) return { read: () => [...value], write: (left) => value.set('', left) };
  if (isObservableSet(value))
    return { read: () => [...value] as unknown[], write: (left) => value.add(left) };
  if (isBoxedObservable(value))
    return { read: () => value.get() as unknown, write: (left) => value.set(left) };
  return { read: () => owner[name], write: (left) => (owner[name] = left) };
}

function placesIn(owner: object, path: string, shared: Set<unknown>, exempt: Set<string>): [string, Place][] {
  if (shared.has(owner) || exempt.has(path)) return [];
  shared.add(owner);
  const fields = owner as Fields;
  return Object.keys(owner).flatMap((name): [string, Place][] => {
    const value = fields[name];
    const at = `${path}.${name}`;
    if (typeof value === 'function' || shared.has(value) || constants.includes(name) || exempt.has(at))
      return [];
    if (isObject(value) && !isContainer(value) && !isPlain(value)) return placesIn(value, at, shared, exempt);
    return [[at, placeOf(fields, name)]];
  });
}

/** Every place where the stores keep something, by its path, but for the exempt paths and what is below them. */
export function placesOf(root: RootStore, exempt: Set<string>): [string, Place][] {
  const shared = new Set<unknown>([root, root.kaleon, root.httpClient, root.signOuts]);
  return storeRows.flatMap(({ member }) => placesIn(root[member], member, shared, exempt));
}

/** Something else of the same kind. */
export function changed(value: unknown): unknown {
  if (typeof value === 'boolean') return !value;
  if (typeof value === 'number') return value + 1;
  if (typeof value === 'string') return `${value}left behind`;
  if (Array.isArray(value)) return [...(value as unknown[]), 'left behind'];
  if (isObject(value)) return isEmpty(value) ? { left: 'behind' } : mapValues(value, changed);
  // It may be data or a callback.
  return () => {};
}

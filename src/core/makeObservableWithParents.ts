import { makeObservable } from 'mobx';
import type { AnnotationsMap } from 'mobx';

/** The names of all members, those of the parents too. */
function memberNames(store: object): Set<PropertyKey> {
  const names = new Set<PropertyKey>();
  for (let level = store; level !== Object.prototype; level = Object.getPrototypeOf(level) as object) {
    Reflect.ownKeys(level).forEach((name) => names.add(name));
  }
  names.delete('constructor');
  return names;
}

/**
 * Does for a store whose class extends others what `makeAutoObservable` does for a class of its own: a store with
 * many members can then stand in several files. The last class calls it, at the end of its constructor.
 */
export function makeObservableWithParents<Store extends object, Hidden extends PropertyKey = never>(
  store: Store,
  overrides: AnnotationsMap<Store, NoInfer<Hidden>>,
): void {
  const all = Object.fromEntries([...memberNames(store)].map((name) => [name, true]));
  makeObservable(store, { ...all, ...overrides } as AnnotationsMap<Store, never>, { autoBind: true });
}

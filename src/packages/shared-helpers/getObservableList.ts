import { actionBound, computed, observable } from 'mobx';
import type { AnnotationsMap } from 'mobx';

/** A setter without a getter is left as it is. */
const kindOf = ({ get, value }: PropertyDescriptor) => {
  if (get) return computed;
  return typeof value === 'function' && actionBound;
};

/**
 * What each member of a store is to MobX: `makeObservable(this, getObservableList(this))` at the end of its
 * constructor observes its fields, derives its getters and binds its methods.
 */
export function getObservableList<Store extends object>(store: Store): AnnotationsMap<Store, never> {
  const fields = Object.keys(store).map((name) => [name, observable]);
  const members = Object.entries(Object.getOwnPropertyDescriptors(Object.getPrototypeOf(store) as object))
    .filter(([name]) => name !== 'constructor')
    .map(([name, descriptor]) => [name, kindOf(descriptor)]);
  return Object.fromEntries([...members, ...fields]) as AnnotationsMap<Store, never>;
}

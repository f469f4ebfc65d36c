import { actionBound, computed, observable } from 'mobx';
import type { AnnotationsMap } from 'mobx';

/** A setter without a getter is left as it is. */
const kindOf = ({ get, value }: PropertyDescriptor) => {
  if (get) return computed;
  return typeof value === 'function' && actionBound;
};

/** The getters and methods of an object's class and of its parents; a child's replace its parent's. */
function inheritedMembers(object: object): PropertyDescriptorMap {
  const prototype = Object.getPrototypeOf(object) as object | null;
  if (!prototype || prototype === Object.prototype) return {};
  return { ...inheritedMembers(prototype), ...Object.getOwnPropertyDescriptors(prototype) };
}

/**
 * What each member of a store is to MobX: `makeObservable(this, getObservableList(this))` at the end of its
 * constructor observes its fields, derives its getters and binds its methods.
 */
export function getObservableList<Store extends object>(store: Store): AnnotationsMap<Store, never> {
  const fields = Object.keys(store).map((name) => [name, observable]);
  const members = Object.entries(inheritedMembers(store))
    .filter(([name]) => name !== 'constructor')
    .map(([name, descriptor]) => [name, kindOf(descriptor)]);
  return Object.fromEntries([...members, ...fields]) as AnnotationsMap<Store, never>;
}

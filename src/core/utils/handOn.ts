/**
 * Gives a store members of one of its parts as its own, so that whoever asks needn't know where they are kept:
 *
 *     const store = new LinesStore(root);
 *     return handOn(store, store.boosts, ['availableBoostVolume', 'createOrder']);
 *
 * They are read, observed and set there. A field that the store's record holds is listed in `persisted` too.
 */
export function handOn<Store extends object, Part extends object, Name extends keyof Part & string>(
  store: Store,
  part: Part,
  names: readonly Name[],
): Store & Pick<Part, Name> {
  for (const name of names) {
    Object.defineProperty(store, name, {
      get: () => part[name],
      set: (value: Part[Name]) => void (part[name] = value),
    });
  }
  return store as Store & Pick<Part, Name>;
}

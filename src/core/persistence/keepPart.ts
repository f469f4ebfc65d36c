/**
 * Has a store's record hold fields of one of its parts, under the names that installed applications know:
 * `keepPart(this, this.ratings, ['openModalDate'])`. List them in `persisted` too.
 */
export function keepPart<Part extends object>(
  store: object,
  part: Part,
  names: readonly (keyof Part & string)[],
): void {
  for (const name of names) {
    Object.defineProperty(store, name, {
      get: () => part[name],
      set: (value: Part[typeof name]) => void (part[name] = value),
    });
  }
}

/**
 * An enumeration whose values are its names: `members('ONE', 'TWO')` is `{ ONE: 'ONE', TWO: 'TWO' }`. Beside it
 * stands the type `keyof typeof …`, so callers may write a member or its bare text.
 */
export const members = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };

/** Joins sets of fields. Spreading them would let a later field replace an earlier one, unnoticed. */
export function joinFields<Field>(...sets: Record<string, Field>[]): Record<string, Field> {
  const joined: Record<string, Field> = {};
  for (const [name, field] of sets.flatMap((set) => Object.entries(set))) {
    if (Object.hasOwn(joined, name)) throw new Error(`The field ${name} is defined twice`);
    joined[name] = field;
  }
  return joined;
}

import { useState } from 'react';

/** The value; while it is frozen, the one that it had before. */
export function useFrozen<Value>(value: Value, frozen?: boolean) {
  const [kept, setKept] = useState(value);
  if (frozen) return kept;
  if (!Object.is(kept, value)) setKept(() => value);
  return value;
}

import { useState } from 'react';

/**
 * State of a control that moves by itself and still follows its property: a new `value` from the screen
 * replaces what the control holds.
 */
export function useFollowed<Value>(value: Value) {
  const [held, setHeld] = useState(value);
  const [seen, setSeen] = useState(value);
  if (!Object.is(seen, value)) {
    setSeen(() => value);
    setHeld(() => value);
    return [value, setHeld] as const;
  }
  return [held, setHeld] as const;
}

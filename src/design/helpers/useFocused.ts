import { useState } from 'react';
import type { BlurEvent, FocusEvent } from 'react-native';

/**
 * Whether a field has the focus: `const [focused, followFocus] = useFocused()`, then
 * `<TextInput {...followFocus(onFocus, onBlur)} />`.
 */
export function useFocused() {
  const [focused, setFocused] = useState(false);
  const followFocus = (onFocus?: (event: FocusEvent) => void, onBlur?: (event: BlurEvent) => void) => ({
    onFocus(event: FocusEvent) {
      setFocused(true);
      onFocus?.(event);
    },
    onBlur(event: BlurEvent) {
      setFocused(false);
      onBlur?.(event);
    },
  });
  return [focused, followFocus] as const;
}

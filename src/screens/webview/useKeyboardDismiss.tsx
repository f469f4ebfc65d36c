import { useRef } from 'react';
import { Keyboard, StyleSheet, TextInput } from 'react-native';

/**
 * The keyboard goes first: while it is shown, `hideKeyboard(action)` hides it and leaves the action out. A
 * field of a web page gives the keyboard up only to a field of ours, which `KeyboardHelperJSX` is.
 */
export function useKeyboardDismiss() {
  const field = useRef<TextInput>(null);

  function hideKeyboard(action: () => void): void {
    if (!Keyboard.isVisible()) return action();
    field.current?.focus();
    Keyboard.dismiss();
  }

  const KeyboardHelperJSX = (
    <TextInput ref={field} aria-hidden tabIndex={-1} showSoftInputOnFocus={false} style={styles.field} />
  );
  return { KeyboardHelperJSX, hideKeyboard };
}

const styles = StyleSheet.create({
  // Android gives the focus to nothing that has no size.
  field: { position: 'absolute', width: 1, height: 1, padding: 0, opacity: 0 },
});

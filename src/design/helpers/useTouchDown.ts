import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/**
 * For a `Pressable` that acts as soon as it is touched. A screen reader presses without touching: that counts
 * too, while the release of a touch does not count again.
 */
export function useTouchDown(act?: (event: GestureResponderEvent) => void) {
  const touched = useRef(false);
  return {
    onPressIn(event: GestureResponderEvent) {
      touched.current = true;
      act?.(event);
    },
    onClick(event: GestureResponderEvent) {
      if (!touched.current) act?.(event);
      touched.current = false;
    },
  };
}

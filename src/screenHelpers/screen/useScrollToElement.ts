import { useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView, View } from 'react-native';

import { useFocusEffect } from './useFocusEffect';

/** How long an element must stand still before the view moves to it, in milliseconds. */
const settlingTime = 300;
/** What still loads above the element pushes it away. After so many looks it is shown where it stands. */
const mostLooks = 10;
/** How far beyond the upper edge of the element the view moves, in points. */
const beyond = 80;

/** Brings one element of a scroll view into view while `shouldScroll` holds, and otherwise starts at the top. */
export function useScrollToElement(shouldScroll: boolean, onScrolled?: () => void) {
  const scrollViewRef = useRef<ScrollView>(null);
  const elementChildRef = useRef<View>(null);
  const [position, setPosition] = useState(0);

  // At each visit alone: the view stays where it is when the element moves, or once it has been shown.
  useFocusEffect((isFocused) => {
    if (isFocused && !shouldScroll) scrollViewRef.current?.scrollTo({ y: 0, animated: false });
  }, []);

  function measure(take: (y: number) => void) {
    // A browser reports a layout when the size changes, but not when the element only moves.
    if (elementChildRef.current) elementChildRef.current.measure((_, y) => take(y));
    else take(position);
  }

  useFocusEffect(
    (isFocused) => {
      if (!isFocused || !shouldScroll || position <= 0) return undefined;
      let timer: ReturnType<typeof setTimeout>;
      let isOver = false;
      const look = (count: number, last?: number) =>
        measure((y) => {
          if (isOver) return;
          if (y !== last && count < mostLooks) {
            timer = setTimeout(() => look(count + 1, y), settlingTime);
            return;
          }
          scrollViewRef.current?.scrollTo({ y: y + beyond, animated: true });
          onScrolled?.();
        });
      const frame = requestAnimationFrame(() => look(0));
      return () => {
        isOver = true;
        cancelAnimationFrame(frame);
        clearTimeout(timer);
      };
    },
    [shouldScroll, position],
  );

  return {
    scrollViewRef,
    elementChildRef,
    onChildLayout: ({ nativeEvent }: LayoutChangeEvent) => setPosition(nativeEvent.layout.y),
  };
}

import { useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView, View } from 'react-native';

import { useFocusEffect } from './useFocusEffect';

/** How long a screen has to settle before it moves, in milliseconds. */
const settlingTime = 300;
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

  function show() {
    const scrollTo = (y: number) => scrollViewRef.current?.scrollTo({ y: y + beyond, animated: true });
    // A browser reports a layout when the size changes, but not when the element only moves.
    if (elementChildRef.current) elementChildRef.current.measure((_, y) => scrollTo(y));
    else scrollTo(position);
    onScrolled?.();
  }

  useFocusEffect(
    (isFocused) => {
      if (!isFocused || !shouldScroll || position <= 0) return undefined;
      let timer: ReturnType<typeof setTimeout>;
      const frame = requestAnimationFrame(() => {
        timer = setTimeout(show, settlingTime);
      });
      return () => {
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

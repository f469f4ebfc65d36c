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

  useFocusEffect(
    (isFocused) => {
      if (!isFocused) return undefined;
      if (!shouldScroll) {
        scrollViewRef.current?.scrollTo({ y: 0, animated: false });
        return undefined;
      }
      if (position <= 0) return undefined;
      let timer: ReturnType<typeof setTimeout>;
      const frame = requestAnimationFrame(() => {
        timer = setTimeout(() => {
          scrollViewRef.current?.scrollTo({ y: position + beyond, animated: true });
          onScrolled?.();
        }, settlingTime);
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

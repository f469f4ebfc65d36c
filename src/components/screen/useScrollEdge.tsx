import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { getColorStyle } from '@/design/app';

type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/**
 * A hairline at the top of a scrolling view, drawn while some of its content is hidden above: otherwise a title that
 * stays there seems to cut through texts and figures. Draw `edge` after the view, in the same parent.
 */
export function useScrollEdge(onScroll?: ScrollHandler | null) {
  const [isScrolled, setScrolled] = useState(false);
  const follow: ScrollHandler = (event) => {
    setScrolled(event.nativeEvent.contentOffset.y > 0);
    onScroll?.(event);
  };
  return {
    edge: isScrolled && <View testID="scrollEdge" style={styles.edge} />,
    scrolling: { onScroll: follow, scrollEventThrottle: 16 },
  };
}

const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 1,
    backgroundColor: getColorStyle('STROKE'),
    pointerEvents: 'none',
  },
});

import type { Animated } from 'react-native';

import { nativeDriver } from '@/design/helpers/nativeDriver';
import { usePresence } from '@/design/helpers/usePresence';

const pace = { enter: 250, leave: 200, useNativeDriver: nativeDriver };

/** Lifts a tab's disc over the edge of the bar while the tab is on view; `rest` is how far it is off otherwise. */
export function useTabAnimation(isFocused: boolean, rest: number) {
  const { progress } = usePresence(isFocused, { ...pace, start: isFocused });
  const between = (from: number, to: number): Animated.AnimatedInterpolation<number> =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return { transform: [{ translateY: between(rest, -17) }, { scale: between(1, 1.08) }] };
}

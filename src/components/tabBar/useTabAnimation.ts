import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { nativeDriver } from '@/design/helpers/nativeDriver';

/** Lifts a tab's disc over the edge of the bar while the tab is on view; `rest` is how far it is off otherwise. */
export function useTabAnimation(isFocused: boolean, rest: number) {
  const toValue = isFocused ? 1 : 0;
  const [lift] = useState(() => new Animated.Value(toValue));

  useEffect(() => {
    const animation = Animated.timing(lift, { toValue, duration: 200, useNativeDriver: nativeDriver });
    animation.start();
    return () => animation.stop();
  }, [lift, toValue]);

  const between = (from: number, to: number) =>
    lift.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return { transform: [{ translateY: between(rest, -17) }, { scale: between(1, 1.08) }] };
}

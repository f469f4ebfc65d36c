import { useEffect, useRef, useState } from 'react';
import { Animated, Dimensions, PanResponder, type GestureResponderEvent } from 'react-native';

import { nativeDriver } from './nativeDriver';

const enough = { distance: 100, speed: 0.5 };

/** Lets a finger pull a sheet down: `progress` falls from 1 to 0 with it, and `onSwipe` ends the pull. */
export function useSwipeDown(
  progress: Animated.Value,
  mayStart: () => boolean,
  onSwipe: (event: GestureResponderEvent) => void,
) {
  // A sheet may be drawn again in the middle of a pull, which must go on.
  const latest = useRef({ mayStart, onSwipe });
  useEffect(() => {
    latest.current = { mayStart, onSwipe };
  });
  const [responder] = useState(() => {
    const goBack = () =>
      Animated.spring(progress, { toValue: 1, bounciness: 0, useNativeDriver: nativeDriver }).start();
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        dy > 8 && dy > 2 * Math.abs(dx) && latest.current.mayStart(),
      onPanResponderMove: (_event, { dy }) =>
        progress.setValue(1 - Math.max(0, dy) / Dimensions.get('window').height),
      onPanResponderRelease: (event, { dy, vy }) =>
        dy > enough.distance || vy > enough.speed ? latest.current.onSwipe(event) : goBack(),
      onPanResponderTerminate: goBack,
    });
  });
  return responder.panHandlers;
}

import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';

import { nativeDriver } from './nativeDriver';

/** A pull this many times as long as the action is wide does what the action does. */
const longPull = 4;

/** Lets a finger pull a row to the left, off an action of that `width`: it comes to rest open or shut. */
export function useSwipeLeft(width: number, onLongPull: () => void) {
  const latest = useRef(onLongPull);
  useEffect(() => {
    latest.current = onLongPull;
  });
  const [swipe] = useState(() => {
    const offset = new Animated.Value(0);
    let resting = 0;
    function setOpen(open: boolean) {
      resting = open ? -width : 0;
      Animated.spring(offset, { toValue: resting, bounciness: 0, useNativeDriver: nativeDriver }).start();
    }
    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > Math.max(8, 2 * Math.abs(dy)),
      onPanResponderMove: (_event, { dx }) => offset.setValue(Math.min(0, resting + dx)),
      onPanResponderRelease(_event, { dx }) {
        const progress = -(resting + dx) / width;
        setOpen(progress > 0.5 && progress <= longPull);
        if (progress > longPull) latest.current();
      },
      onPanResponderTerminate: () => setOpen(resting < 0),
    });
    return { offset, setOpen, panHandlers };
  });
  return swipe;
}

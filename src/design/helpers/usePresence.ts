import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

interface Pace {
  /** How long it takes to appear and to leave, in milliseconds. */
  enter: number;
  leave: number;
  useNativeDriver: boolean;
  /** Whether it is there from the start; otherwise it appears even when it is first drawn. */
  start?: boolean;
}

/**
 * Follows `shown` with a value that moves between 0 and 1. Draw while it is `present`, which lasts until the
 * way out has ended. `hold(true)` stops it on its way, until `hold(false)` or a change of `shown`.
 */
export function usePresence(shown: boolean, { enter, leave, useNativeDriver, start = false }: Pace) {
  const [progress] = useState(() => new Animated.Value(start ? 1 : 0));
  const [seen, setSeen] = useState(start);
  const [moving, setMoving] = useState(false);
  const [held, setHeld] = useState(false);
  if (seen !== shown) {
    setSeen(shown);
    setHeld(false);
    setMoving(true);
  }
  useEffect(() => {
    if (!moving || held) return undefined;
    const animation = Animated.timing(progress, {
      toValue: shown ? 1 : 0,
      duration: shown ? enter : leave,
      useNativeDriver,
    });
    let isReplaced = false;
    // A finger that pulls the sheet ends it early: what was on its way out must go all the same.
    animation.start(() => !isReplaced && setMoving(false));
    return () => {
      isReplaced = true;
      animation.stop();
    };
  }, [shown, moving, held, progress, enter, leave, useNativeDriver]);
  return { progress, moving, present: shown || moving, hold: setHeld };
}

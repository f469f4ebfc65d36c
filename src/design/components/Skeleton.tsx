import { useEffect, type ReactNode } from 'react';
import { Animated, Easing, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import { getColorStyle } from '../theme';

/** All placeholders pulse together on one value, which moves only while one of them is shown. */
const opacity = new Animated.Value(1);
const fade = (toValue: number) =>
  Animated.timing(opacity, {
    toValue,
    duration: 700,
    easing: Easing.inOut(Easing.ease),
    useNativeDriver: true,
    isInteraction: false,
  });
const pulse = Animated.loop(Animated.sequence([fade(0.4), fade(1)]), { isInteraction: false } as object);
let shown = 0;

function usePulse() {
  useEffect(() => {
    if (shown++ === 0) pulse.start();
    return () => {
      if (--shown > 0) return;
      pulse.stop();
      // A loop that was stopped doesn't start again without this.
      pulse.reset();
    };
  }, []);
}

export interface SkeletonProps extends Omit<ViewProps, 'children' | 'style'> {
  /** Gives the placeholder its size, and is not seen. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Stands for content that is still loading. */
export function Skeleton({ children, style, ...rest }: SkeletonProps) {
  usePulse();
  return (
    <Animated.View aria-hidden {...rest} style={[look, style, { opacity }]}>
      {children}
    </Animated.View>
  );
}

const look = { overflow: 'hidden', backgroundColor: getColorStyle('TERTIARY20') } as const;

/*
 * Draws a horizontal bar whose filled part grows to a share of its track. `Progress` turns its
 * value into a share once, and uses it both for what is announced and for the fill. `ProgressFill`
 * and `progressTrack` are exported, so the same track and animation can be combined elsewhere.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type ViewProps } from 'react-native';

import { percentage, sayShare } from '../helpers/percentage';
import { getColorStyle, type ColorToken } from '../theme';

interface ProgressProps extends ViewProps {
  /** In per cent. */
  value?: number;
  /** The colour of the filled part. */
  status?: ColorToken;
}

export function Progress({ value, status = 'MAIN', style, ...rest }: ProgressProps) {
  const share = percentage(value);
  return (
    <View {...sayShare(share)} style={[progressTrack, style]} {...rest}>
      <ProgressFill share={share} color={getColorStyle(status)} />
    </View>
  );
}

Progress.displayName = 'Progress';

/** The filled part of a track: it grows to its share. */
export function ProgressFill({
  share,
  color,
  children,
}: {
  share: number;
  color: string;
  children?: ReactNode;
}) {
  // The initializer creates a single animated value for the component's lifetime; it begins at 0,
  // so a new bar grows from empty.
  const [filled] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The native driver can't animate `width`, so this runs in JavaScript.
    const growth = Animated.timing(filled, { toValue: share, duration: 1000, useNativeDriver: false });
    growth.start();
    // Stopping leaves the value where it is, so a new share continues from the width already
    // reached.
    return () => growth.stop();
  }, [filled, share]);
  // A share of 30 becomes a width of `'30%'`.
  const width = filled.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return (
    <Animated.View testID="progress-fill" style={[styles.filled, { width, backgroundColor: color }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  track: {
    width: '100%',
    height: 6,
    flexDirection: 'row',
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: getColorStyle('GREY20'),
  },
  filled: { height: '100%', borderRadius: 15 },
});

export const progressTrack = styles.track;

import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type ViewProps } from 'react-native';

import { fill } from '../helpers/fill';
import { percentage } from '../helpers/percentage';
import { getColorStyle, type ColorToken } from '../theme';

export interface ProgressProps extends ViewProps {
  /** In per cent. */
  value?: number;
  /** The colour of the filled part. */
  status?: ColorToken;
}

export function Progress({ value, status = 'MAIN', style, ...rest }: ProgressProps) {
  const share = percentage(value);
  const [filled] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const growth = Animated.timing(filled, { toValue: share, duration: 1000, useNativeDriver: false });
    growth.start();
    return () => growth.stop();
  }, [filled, share]);
  const width = filled.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share)}
      style={[styles.track, style]}
      {...rest}
    >
      <Animated.View style={[styles.filled, fill(status), { width }]} />
    </View>
  );
}

Progress.displayName = 'Progress';

const styles = StyleSheet.create({
  track: {
    width: '100%',
    height: 6,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: getColorStyle('GREY20'),
  },
  filled: { height: '100%', borderRadius: 15 },
});

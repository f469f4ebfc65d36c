import { StyleSheet, View, type ViewStyle } from 'react-native';

import { getColorStyle } from '../theme';
import type { SkeletonProps } from './Skeleton';

/** Browsers pulse by style sheet, without a line of code at work. */
export function Skeleton({ children, style, ...rest }: SkeletonProps) {
  return (
    <View aria-hidden {...rest} style={[styles.look, style]}>
      {children}
    </View>
  );
}

const pulse = {
  animationKeyframes: [{ '0%': { opacity: 1 }, '50%': { opacity: 0.4 }, '100%': { opacity: 1 } }],
  animationDuration: '1.4s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as ViewStyle;

const styles = StyleSheet.create({
  look: { overflow: 'hidden', backgroundColor: getColorStyle('TERTIARY20'), ...pulse },
});

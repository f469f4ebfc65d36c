import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { nativeDriver } from '../helpers/nativeDriver';
import { fonts, getColorStyle, grayscale } from '../theme';

const between = (from: number, to: number) => ({ inputRange: [0, 1], outputRange: [from, to] });

interface FloatingLabelProps {
  children: string;
  disabled?: boolean;
  /** Whether it comes from the text's place. Otherwise it stands at the top at once. */
  rises: boolean;
}

/** A field's placeholder, on its way from the text's place to the top of the field. */
export function FloatingLabel({ children, disabled, rises }: FloatingLabelProps) {
  const [rise] = useState(() => new Animated.Value(rises ? 0 : 1));
  useEffect(() => {
    const animation = Animated.timing(rise, { toValue: 1, duration: 200, useNativeDriver: nativeDriver });
    animation.start();
    return () => animation.stop();
  }, [rise]);
  return (
    <Animated.Text
      aria-hidden
      numberOfLines={1}
      maxFontSizeMultiplier={1.3}
      style={[
        styles.label,
        disabled && styles.onGrey,
        {
          transform: [
            { translateY: rise.interpolate(between(22, 0)) },
            { scale: rise.interpolate(between(20 / 12, 1)) },
          ],
        },
      ]}
    >
      {children}
    </Animated.Text>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 3,
    left: 0,
    right: 0,
    transformOrigin: 'left top',
    fontFamily: fonts.regular,
    fontSize: 12,
    color: grayscale(getColorStyle('FONT')),
    pointerEvents: 'none',
  },
  onGrey: { color: getColorStyle('GREY80') },
});

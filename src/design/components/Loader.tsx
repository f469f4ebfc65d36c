import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { nativeDriver } from '../helpers/nativeDriver';
import { getColorStyle } from '../theme';
import { t } from '../wording.fr';
import { Drawing } from './Drawing';
import { Headline } from './Headline';

const mark = [{ d: 'M54 30 78 77H67L54 50.5 41 77H30Z', fill: getColorStyle('MAIN') }];

/** Runs from 0 to 1, again and again. */
function useLoop(duration: number) {
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turn = Animated.timing(time, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
      isInteraction: false,
    });
    const loop = Animated.loop(turn);
    loop.start();
    return () => loop.stop();
  }, [time, duration]);
  return time;
}

/** The house's mark at work; with a `title` it is larger and bears the name. */
export function Loader({ title }: { title?: unknown }) {
  const time = useLoop(2400);
  const beat = time.interpolate({
    inputRange: [0, 0.1, 0.2, 0.3, 0.45, 1],
    outputRange: [1, 1.1, 1, 1.1, 1, 1],
  });
  const dot = time.interpolate({
    inputRange: [0, 0.4, 0.55, 0.65, 0.9, 1],
    outputRange: [0, 0, 1.4, 1, 1, 0],
  });
  return (
    <View
      role="progressbar"
      aria-label={t('design.loading')}
      style={[styles.box, title ? styles.large : styles.small]}
    >
      <Animated.View style={{ transform: [{ scale: beat }] }}>
        <Drawing size={size} viewBox="18 18 72 72" shapes={mark} />
        <Animated.View style={[styles.dot, { transform: [{ scale: dot }] }]} />
      </Animated.View>
      {!!title && (
        <Headline level={5} typo="has-text-centered" role="none">
          {t('common.appName')}
        </Headline>
      )}
    </View>
  );
}

Loader.displayName = 'Loader';

const size = 80;

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  small: { width: 90, height: 90 },
  large: { width: 120, height: 120 },
  // Between the feet of the mark.
  dot: {
    position: 'absolute',
    left: 35,
    top: 55,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: getColorStyle('ACCENT'),
  },
});

import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import {
  framesPerSecond,
  steadyLogoAnimation,
  type LogoAnimation,
  type Track,
} from '../helpers/logoAnimations';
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

export interface LoaderProps {
  /** With any, it is larger and bears the name. */
  title?: unknown;
  animation?: LogoAnimation;
}

/** The house's mark at work. */
export function Loader({ title, animation = steadyLogoAnimation }: LoaderProps) {
  const { frames, beat, spread, dot, markOpacity, dotOpacity, nameOpacity } = animation;
  const time = useLoop((frames * 1000) / framesPerSecond);
  const play = (track?: Track) =>
    track
      ? time.interpolate({
          inputRange: Object.keys(track).map((frame) => Number(frame) / frames),
          outputRange: Object.values(track),
          extrapolate: 'clamp',
        })
      : 1;
  return (
    <View
      role="progressbar"
      aria-label={t('design.loading')}
      style={[styles.box, title ? styles.large : styles.small]}
    >
      <Animated.View style={{ transform: [{ scale: play(beat) }] }}>
        <Animated.View style={{ opacity: play(markOpacity), transform: [{ scaleX: play(spread) }] }}>
          <Drawing size={size} viewBox="18 18 72 72" shapes={mark} />
        </Animated.View>
        <Animated.View
          style={[styles.dot, { opacity: play(dotOpacity), transform: [{ scale: play(dot) }] }]}
        />
      </Animated.View>
      {!!title && (
        <Animated.View style={{ opacity: play(nameOpacity) }}>
          <Headline level={5} typo="has-text-centered" role="none">
            {t('common.appName')}
          </Headline>
        </Animated.View>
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

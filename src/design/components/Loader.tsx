import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';

import { steadyLogoAnimation } from '../helpers/logoAnimations';
import { frameOf, type Lottie } from '../helpers/lottie';
import { t } from '../wording.fr';
import { Drawing } from './Drawing';

/** The frame that is due, again and again from the first to the last. */
function useFrame({ fr, ip, op }: Lottie): number {
  const [frame, setFrame] = useState(ip);
  useEffect(() => {
    const time = new Animated.Value(ip);
    time.addListener(({ value }) => setFrame(Math.min(Math.floor(value), op - 1)));
    const turn = Animated.timing(time, {
      toValue: op,
      duration: ((op - ip) * 1000) / fr,
      easing: Easing.linear,
      useNativeDriver: false,
      isInteraction: false,
    });
    const loop = Animated.loop(turn);
    loop.start();
    return () => loop.stop();
  }, [fr, ip, op]);
  return frame;
}

interface LoaderProps {
  animation?: Lottie;
  /** How wide and high it is. */
  size?: number;
}

/** The house's mark at work. */
export function Loader({ animation = steadyLogoAnimation, size = 90 }: LoaderProps) {
  const shapes = frameOf(animation, useFrame(animation));
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t('design.loading')}
      style={{ width: size, height: size }}
    >
      <Drawing size={size} viewBox={`0 0 ${animation.w} ${animation.h}`} shapes={shapes} />
    </View>
  );
}

Loader.displayName = 'Loader';

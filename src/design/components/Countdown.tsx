import { Fragment, useEffect, useRef, useState, type Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useEffectEvent } from '@/core/utils/useEffectEvent';

import { callable } from '../helpers/callable';
import {
  isOver,
  roundedTimeLeft,
  shownUnits,
  timeLeft,
  type CountdownFormat,
  type TimeLeft,
} from '../helpers/countdown';
import { fonts, getColorStyle } from '../theme';
import { Text } from './Text';

interface CountdownProps extends ViewProps {
  /** A date, or its text as content from outside writes it; without one there is no time left. */
  deadline: Date | string;
  /** The units that are always shown; without it, all four. */
  format?: CountdownFormat;
  /** Called once, when the time has run out. */
  event?: (nothing: null) => void;
  small?: boolean;
  /** It stands on a dark background. */
  inverted?: boolean;
  /** Stands in the middle of its parent instead of at its start. */
  centered?: boolean;
  /** Larger and lighter figures, in a wider frame. */
  roomy?: boolean;
  /** It shows zeros until its first tick. */
  startsEmpty?: boolean;
  ref?: Ref<View>;
}

const letters = ['j', 'h', 'm', 's'];
const separatorIds = ['hour-day-id', 'hour-min-id', 'sec-min-id'];

export function Countdown({ deadline, format, event, startsEmpty, ...props }: CountdownProps) {
  const { small, inverted, centered, roomy, ...rest } = props;
  const time = useTimeLeft({ deadline, format, event, startsEmpty });
  const large = roomy && !small;
  const shown = shownUnits(time, format);
  const color = getColorStyle(inverted ? 'BACKGROUND' : 'MAIN');
  return (
    <View
      role="timer"
      accessible
      style={[
        styles.frame,
        large && styles.wide,
        small && styles.small,
        centered && styles.centered,
        { borderColor: color },
      ]}
      {...rest}
    >
      {time.map((value, unit) => (
        <Fragment key={letters[unit]}>
          {shown[unit] && shown[unit - 1] && (
            <View testID={separatorIds[unit - 1]} style={[styles.separator, { backgroundColor: color }]} />
          )}
          {shown[unit] && (
            <Text
              level="ONE"
              typo={roomy ? 'has-text-weight-normal' : 'has-text-weight-semibold'}
              testId={unit === 0 ? 'day-id' : undefined}
              style={[large && styles.largeValue, { color }]}
            >
              {value}
              <Text style={[!roomy && styles.letter, small && styles.smallLetter, { color }]}>
                {letters[unit]}
              </Text>
            </Text>
          )}
        </Fragment>
      ))}
    </View>
  );
}

Countdown.displayName = 'Countdown';

const remaining = (deadline: Date | string) => new Date(deadline).getTime() - Date.now() || 0;

/**
 * One timer runs for as long as the countdown is shown. Screens hand over a new date for the same instant each
 * time they are drawn, every second perhaps: that must not hold it up.
 */
function useTimeLeft({ deadline, format, event, startsEmpty }: CountdownProps): TimeLeft {
  const [time, setTime] = useState(() => timeLeft(startsEmpty ? 0 : remaining(deadline)));
  const running = useRef(!isOver(timeLeft(remaining(deadline))));
  const tick = useEffectEvent(() => {
    const next = roundedTimeLeft(remaining(deadline), format);
    setTime(next);
    if (isOver(next) && running.current) callable(event)?.(null);
    running.current = !isOver(next);
  });
  useEffect(() => {
    const timer = setInterval(() => tick(), 1000);
    return () => clearInterval(timer);
  }, []);
  return time;
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  small: { padding: 8, borderRadius: 4 },
  wide: { paddingHorizontal: 16 },
  largeValue: { fontSize: 24, lineHeight: 30 },
  centered: { alignSelf: 'center' },
  separator: { width: 1, alignSelf: 'stretch', marginHorizontal: 8 },
  letter: { fontFamily: fonts.bold, fontSize: 14 },
  smallLetter: { fontSize: 12 },
});

import clamp from 'lodash/clamp';
import { useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

export const thumbSize = 20;

interface RangeThumbProps {
  label: string;
  /** The value, as it is spoken. */
  said: string;
  value: number;
  /** How far it may go. */
  from: number;
  to: number;
  /** The length of one step on the track, in points. */
  stepWidth: number;
  onMove: (value: number) => void;
  style: ViewStyle;
}

const stepsByKey = new Map([
  ['ArrowLeft', -1],
  ['ArrowDown', -1],
  ['ArrowRight', 1],
  ['ArrowUp', 1],
  ['Home', -Infinity],
  ['End', Infinity],
]);

const actions = [{ name: 'increment' }, { name: 'decrement' }];

/** A thumb of a range: a finger moves it, and so do the arrow keys and a screen reader. */
export function RangeThumb({ label, said, value, from, to, stepWidth, onMove, style }: RangeThumbProps) {
  const grip = useRef({ x: 0, value });

  function moveTo(wanted: number) {
    const next = clamp(Math.round(wanted), from, to);
    if (next !== value) onMove(next);
  }

  /** Only browsers call this. */
  const keys: object = {
    onKeyDown(event: { key: string; preventDefault(): void }) {
      const steps = stepsByKey.get(event.key);
      if (!steps) return;
      event.preventDefault();
      moveTo(value + steps);
    },
  };

  return (
    <View
      accessible
      tabIndex={0}
      role="slider"
      aria-label={label}
      aria-valuemin={from}
      aria-valuemax={to}
      aria-valuenow={value}
      aria-valuetext={said}
      accessibilityActions={actions}
      onAccessibilityAction={({ nativeEvent }) =>
        moveTo(value + (nativeEvent.actionName === 'increment' ? 1 : -1))
      }
      onStartShouldSetResponder={() => true}
      onResponderGrant={({ nativeEvent }) => {
        grip.current = { x: nativeEvent.pageX, value };
        // Keeps the page around it from scrolling.
        return true;
      }}
      onResponderMove={({ nativeEvent }) => {
        if (stepWidth > 0) moveTo(grip.current.value + (nativeEvent.pageX - grip.current.x) / stepWidth);
      }}
      onResponderTerminationRequest={() => false}
      {...keys}
      style={[styles.area, noScrolling, style]}
    >
      <View style={styles.disc} />
    </View>
  );
}

/** A browser would take the finger's way for scrolling, and the mouse's for selecting text. */
const noScrolling = { touchAction: 'none', userSelect: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    width: 44,
    height: 44,
    marginLeft: -22,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    width: thumbSize,
    height: thumbSize,
    borderRadius: thumbSize / 2,
    backgroundColor: '#fff',
    boxShadow: '0 2px 4px rgba(0,0,0,0.25), 0 0 1px rgba(0,0,0,0.4)',
  },
});

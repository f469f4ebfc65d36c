/*
 * Draws a track with two thumbs and reports the chosen pair on each move. State holds only the
 * ends that were moved; the low and high values are derived from it on each render and clamped to
 * the current bounds. The measured track width turns into a step width, which the thumbs need to
 * translate a drag into a value.
 */
import clamp from 'lodash/clamp';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getColorStyle } from '../theme';
import { t } from '../wording.fr';
import { RangeThumb, thumbSize } from './RangeThumb';
import { Text } from './Text';

interface RangeChange {
  inputName: 'range';
  inputValue: [low: number, high: number];
}

interface RangeProps {
  min?: number;
  max?: number;
  label?: string;
  /** They stand behind the low and the high value: a unit, say. */
  labelValueCursorMin?: string;
  labelValueCursorMax?: string;
  /** Puts a blank before them. */
  spaced?: boolean;
  onChange?: (change: RangeChange) => void;
}

/** Two thumbs that choose whole numbers between two bounds; they start at the bounds, and never meet. */
export function Range({ min = 0, max = 100, label, spaced, onChange, ...units }: RangeProps) {
  // An end that was never moved stays undefined and so follows its bound when `min` or `max`
  // changes.
  const [moved, setMoved] = useState<{ low?: number; high?: number }>({});
  const [width, setWidth] = useState(0);
  // Keeps at least one step between the bounds, so the divisions below never divide by zero: 5 and
  // 5 give a top of 6.
  const top = Math.max(max, min + 1);
  // Stops one step short of the top to leave room for the high value, which is clamped from `low +
  // 1` next.
  const low = clamp(moved.low ?? min, min, top - 1);
  const high = clamp(moved.high ?? top, low + 1, top);
  // It is 0 until the track has been laid out; 200 points over 100 steps then give 2 points a
  // step.
  const stepWidth = width / (top - min);
  const say = (value: number, unit?: string) => `${value}${unit ? `${spaced ? ' ' : ''}${unit}` : ''}`;
  const said = { low: say(low, units.labelValueCursorMin), high: say(high, units.labelValueCursorMax) };
  // Takes a number of steps, not a value: between 20 and 60, the value 30 is 10 steps and gives
  // `'25%'`.
  const share = (steps: number) => `${(steps / (top - min)) * 100}%` as const;

  const thumb = (end: 'low' | 'high', value: number, from: number, to: number) => (
    <RangeThumb
      label={[label, t(`design.range.${end}`)].filter(Boolean).join(', ')}
      said={said[end]}
      {...{ value, from, to, stepWidth }}
      // Close to a bound the thumbs cover each other: the one that can leave lies on top.
      style={{ left: share(value - min), zIndex: end === 'low' && low - min > top - high ? 1 : 0 }}
      onMove={(next) => {
        // Only the moved end is stored, but the caller gets both, the other one as it is currently
        // shown.
        setMoved({ ...moved, [end]: next });
        onChange?.({ inputName: 'range', inputValue: end === 'low' ? [next, high] : [low, next] });
      }}
    />
  );
  return (
    <View style={styles.outer}>
      {!!label && <Text level="THREE">{label}</Text>}
      <View
        testID="range-track"
        style={styles.lane}
        onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
      >
        <View style={styles.track}>
          <View style={[styles.chosen, { left: share(low - min), width: share(high - low) }]} />
        </View>
        {thumb('low', low, min, high - 1)}
        {thumb('high', high, low + 1, top)}
      </View>
      <View aria-hidden style={styles.values}>
        <Text level="THREE" typo="has-text-weight-semibold">
          {said.low}
        </Text>
        <Text level="THREE" typo="has-text-weight-semibold">
          {said.high}
        </Text>
      </View>
    </View>
  );
}

Range.displayName = 'Range';

/**
 * The lane's side margins are half a thumb wide, so a thumb at either bound doesn't stick out.
 */
const styles = StyleSheet.create({
  outer: { width: '100%' },
  lane: { height: 44, justifyContent: 'center', marginHorizontal: thumbSize / 2, marginTop: -4 },
  track: { height: 4, borderRadius: 2, backgroundColor: getColorStyle('GREY30') },
  chosen: { position: 'absolute', height: 4, backgroundColor: getColorStyle('SECONDARY') },
  values: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -6, pointerEvents: 'none' },
});

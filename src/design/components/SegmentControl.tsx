/*
 * Lays out a bar of tabs in which one segment is active. `SegmentControl` owns the held index and
 * passes it, with the shared settings, to `Places`; each `SegmentControlItem` reads its place back
 * through `usePlace`. A press goes through the place's handler, which was given the item's own
 * `onClick`. The look of an item follows from whether it is active and whether the bar is
 * inverted.
 */
import { Children, useState, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';

import { textOf, wrapText } from '../helpers/content';
import { getColorStyle } from '../theme';
import { isActive, Places, usePlace, type BarProps } from './Places';
import { Pressable, type PressableProps } from './Pressable';
import { Text } from './Text';

/**
 * Further segments are cut off without notice. `Children.toArray` drops null children before the
 * cut, so a conditional segment that is absent doesn't use up one of the five.
 */
const mostSegments = 5;

interface SegmentControlProps extends ViewProps, BarProps {
  /** The segment that is active at first; then the control follows the presses. */
  activeIndex?: number;
  marginless?: boolean;
}

export function SegmentControl({
  activeIndex = 0,
  disabled,
  onClick,
  inverted,
  ...props
}: SegmentControlProps) {
  const { marginless, children, style, ...rest } = props;
  // The whole pair of value and setter is handed on. Since `useState` reads its argument only on
  // the first render, a later change of `activeIndex` moves nothing.
  const holding = useState(activeIndex);
  return (
    <View style={[styles.frame, marginless && styles.marginless]}>
      <View role="tablist" style={[styles.bar, style]} {...rest}>
        <Places holding={holding} Item={SegmentControlItem} {...{ disabled, inverted, onClick }}>
          {Children.toArray(children).slice(0, mostSegments)}
        </Places>
      </View>
    </View>
  );
}

SegmentControl.displayName = 'SegmentControl';

interface SegmentControlItemProps extends Omit<PressableProps, 'children'> {
  children?: ReactNode;
  /** Decides for as long as the control holds its first place. */
  active?: boolean;
  onClick?: (event: GestureResponderEvent) => void;
}

export function SegmentControlItem({
  children,
  active: own,
  onClick,
  style,
  ...rest
}: SegmentControlItemProps) {
  // Must be called inside a `SegmentControl`'s places for the item to take part in the shared
  // choice.
  const place = usePlace(onClick);
  // Combines the held place with the item's own `active`, which can decide only under the rule
  // given at that prop.
  const active = isActive(place, own);
  // True gives the main colour with inverted text; an active segment in an inverted bar gets a
  // white, shadowed background and normal text instead.
  const filled = active && !place.inverted;
  return (
    <Pressable
      role="tab"
      aria-selected={active}
      aria-label={textOf(children)}
      slop={4}
      onClick={place.press}
      style={[styles.segment, active && (filled ? styles.active : styles.invertedActive), style]}
      {...rest}
    >
      {wrapText(children, (text) => (
        <Text
          inverted={filled}
          typo={[
            'has-text-centered',
            active ? 'has-text-weight-semibold' : 'has-text-weight-normal',
            !!rest.disabled && !active && 'has-text-disabled',
          ]}
          style={styles.label}
        >
          {text}
        </Text>
      ))}
    </Pressable>
  );
}

SegmentControlItem.displayName = 'SegmentControlItem';

/**
 * Segments share the bar's width equally through `flex: 1`, so fewer segments are wider ones.
 */
const styles = StyleSheet.create({
  frame: { width: '100%', paddingHorizontal: 10 },
  marginless: { paddingHorizontal: 0 },
  bar: {
    width: '100%',
    flexDirection: 'row',
    padding: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: getColorStyle('GREY30'),
    backgroundColor: getColorStyle('GREY10'),
  },
  segment: { flex: 1, minHeight: 36, justifyContent: 'center', padding: 6, borderRadius: 3 },
  active: { backgroundColor: getColorStyle('MAIN') },
  invertedActive: { backgroundColor: getColorStyle('WHITE'), boxShadow: '0 1px 3px rgba(0,0,0,0.3)' },
  label: { alignSelf: 'center' },
});

import { Children, createContext, useContext, useState, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';

import { textOf, wrapText } from '../helpers/content';
import { getColorStyle } from '../theme';
import { Pressable, type PressableProps } from './Pressable';
import { Text } from './Text';

const mostSegments = 5;

/** What the control tells the segment at one of its places. */
interface Place {
  index: number;
  held: number;
  choose: (event: GestureResponderEvent) => void;
}

const PlaceContext = createContext<Place>({ index: 0, held: 0, choose: () => undefined });

export interface SegmentControlProps extends ViewProps {
  /** The segment that is active at first; then the control follows the presses. */
  activeIndex?: number;
  /** Presses choose nothing; the segments' own handlers still hear of them. */
  disabled?: boolean;
  onClick?: (event: GestureResponderEvent) => void;
  marginless?: boolean;
}

export function SegmentControl({
  activeIndex = 0,
  disabled,
  onClick,
  marginless,
  ...props
}: SegmentControlProps) {
  const { children, style, ...rest } = props;
  const [held, setHeld] = useState(activeIndex);
  const segments = Children.toArray(children).slice(0, mostSegments);
  const chooseAt = (index: number) => (event: GestureResponderEvent) => {
    if (disabled) return;
    setHeld(index);
    onClick?.(event);
  };
  return (
    <View style={[styles.frame, marginless && styles.marginless]}>
      <View role="tablist" style={[styles.bar, style]} {...rest}>
        {segments.map((segment, index) => (
          <PlaceContext key={index} value={{ index, held, choose: chooseAt(index) }}>
            {wrapText(segment, (text) => (
              <SegmentControlItem>{text}</SegmentControlItem>
            ))}
          </PlaceContext>
        ))}
      </View>
    </View>
  );
}

SegmentControl.displayName = 'SegmentControl';

export interface SegmentControlItemProps extends Omit<PressableProps, 'children'> {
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
  const { index, held, choose } = useContext(PlaceContext);
  const active = own !== undefined && held === 0 ? own : index === held;
  return (
    <Pressable
      role="tab"
      aria-selected={active}
      aria-label={textOf(children)}
      slop={4}
      onClick={(event) => {
        choose(event);
        onClick?.(event);
      }}
      style={[styles.segment, active && styles.active, style]}
      {...rest}
    >
      {wrapText(children, (text) => (
        <Text
          inverted={active}
          typo={['has-text-centered', active ? 'has-text-weight-semibold' : 'has-text-weight-normal']}
          style={styles.label}
        >
          {text}
        </Text>
      ))}
    </Pressable>
  );
}

SegmentControlItem.displayName = 'SegmentControlItem';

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
  label: { alignSelf: 'center' },
});

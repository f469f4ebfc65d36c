import { createContext, useContext, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';

import { alignSelf, type Alignable } from '../helpers/alignment';
import { callable } from '../helpers/callable';
import { textOf, wrapText } from '../helpers/content';
import { fill } from '../helpers/fill';
import { slopFor } from '../helpers/touch';
import { useFollowed } from '../helpers/useFollowed';
import { getColorStyle, type ColorToken } from '../theme';
import { isActive, Places, usePlace, type BarProps } from './Places';
import { Pressable, type PressableProps } from './Pressable';
import { Text } from './Text';

const GrowingContext = createContext(false);

interface SelectorProps extends ViewProps, BarProps {
  /** The active pill; presses move it, and so does a later change of this. */
  activeIndex?: number;
  align?: Alignable;
  /** A last pill, which is an action and no choice. */
  end?: { message?: string; onClick?: (event: GestureResponderEvent) => void };
  /** The pills share the room that they leave in the row. */
  growing?: boolean;
  testId?: string;
  /** Makes the row one element for screen readers, which then do not reach its pills. */
  accessibilityActivate?: boolean;
}

/** A row of pills, of which one is active. */
export function Selector({ activeIndex = 0, disabled, inverted, onClick, end, ...props }: SelectorProps) {
  const { align, growing = false, testId, accessibilityActivate, children, ...rest } = props;
  const holding = useFollowed(activeIndex);
  return (
    <View
      role="radiogroup"
      testID={testId}
      accessible={accessibilityActivate}
      style={[styles.outer, alignSelf(align)]}
      {...rest}
    >
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        <GrowingContext value={growing}>
          <Places holding={holding} Item={SelectorItem} {...{ disabled, inverted, onClick }}>
            {children}
          </Places>
          {!!end?.message && (
            <SelectorItem end onClick={callable(end.onClick)}>
              {end.message}
            </SelectorItem>
          )}
        </GrowingContext>
      </ScrollView>
    </View>
  );
}

Selector.displayName = 'Selector';

interface SelectorItemProps extends Omit<PressableProps, 'children'> {
  children?: ReactNode;
  /** Decides for as long as the selector holds its first place. */
  active?: boolean;
  inverted?: boolean;
  /** Looks like the action at the end of a selector. */
  end?: boolean;
  testId?: string;
  accessibilityActivate?: boolean;
}

export function SelectorItem({ children, active: own, inverted, end, onClick, ...props }: SelectorItemProps) {
  const { testId, accessibilityActivate, ...rest } = props;
  const place = usePlace(onClick);
  const growing = useContext(GrowingContext);
  const active = isActive(place, own);
  const [back, front] = end ? endColors : colorsOf(active, place.inverted ?? inverted);
  return (
    <Pressable
      {...(!end && { role: 'radio', 'aria-checked': active })}
      aria-label={rest.accessibilityLabel ?? textOf(children)}
      accessible={accessibilityActivate}
      testID={testId}
      slop={slopFor(36)}
      onClick={place.press}
      style={[styles.pill, growing && styles.growing, fill(back), { borderColor: getColorStyle(front) }]}
      {...rest}
    >
      {wrapText(children, (text) => (
        <Text level="TWO" typo="has-text-centered" style={{ color: getColorStyle(front) }}>
          {text}
        </Text>
      ))}
    </Pressable>
  );
}

SelectorItem.displayName = 'SelectorItem';

/** Text and edge have one colour. */
type Colors = [back: ColorToken, front: ColorToken];

const endColors: Colors = ['WHITE', 'SECONDARY'];

function colorsOf(active: boolean, inverted?: boolean): Colors {
  if (active) return inverted ? ['WHITE', 'TERTIARY'] : ['TERTIARY', 'WHITE'];
  return ['transparent', inverted ? 'WHITE' : 'TERTIARY'];
}

const styles = StyleSheet.create({
  outer: { width: '100%' },
  // What scrolls cuts off touch areas at its edges: it keeps room for them.
  row: { flexGrow: 1, gap: 8, paddingLeft: 15, paddingRight: 8, paddingVertical: slopFor(36) },
  pill: {
    minWidth: 75,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 16,
  },
  growing: { flexGrow: 1, paddingVertical: 7 },
});

/*
 * Draws selectable chips and the sideways scrolling list around them. The list hands its choice
 * mode down through a context, and each chip reads it to pick its role and to decide on a check
 * mark. No chip keeps a state: what is chosen comes in through `active`.
 */
import { createContext, useContext, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type GestureResponderEvent, type ScrollViewProps } from 'react-native';

import { fill } from '../helpers/fill';
import { slopFor } from '../helpers/touch';
import { IconName } from '../icons/iconNames';
import { getColorStyle } from '../theme';
import { Icon } from './Icon';
import { Pressable, type PressableProps } from './Pressable';
import { Text } from './Text';

/** Whether several chips of the list may be chosen. */
export const ChipsContext = createContext({ isMultiple: false });

interface ChipsProps extends Omit<PressableProps, 'children' | 'disabled'> {
  /** The text. */
  children?: ReactNode;
  /** Whether it is chosen: the screen decides. A chip without it is a plain button. */
  active?: boolean;
  disabled?: boolean;
  /** It stands on a coloured background. */
  inverted?: boolean;
  onClick?: (event: GestureResponderEvent) => void;
}

/**
 * An unchosen chip of a choice needs `active={false}`: left undefined, it gets the role of a
 * button even inside a list.
 */
export function Chips({ children, active, disabled, inverted, style, ...rest }: ChipsProps) {
  // Outside a ChipsList the context's default applies, so a chip with `active` is a radio.
  const multiple = useContext(ChipsContext).isMultiple;
  // The first match wins, so disabled beats active: a chip that is both is GREY30 with GREY_DARK
  // text, yet keeps its semibold label and, in a multiple list, its check mark.
  const background = disabled ? 'GREY30' : active ? 'INFO' : inverted ? 'WHITE' : 'GREY_LIGHT';
  const front = disabled ? 'GREY_DARK' : active ? 'WHITE' : 'FONT';
  return (
    <Pressable
      role={active === undefined ? 'button' : multiple ? 'checkbox' : 'radio'}
      aria-checked={active}
      disabled={disabled}
      slop={slopFor(36)}
      style={[styles.chip, active && styles.active, fill(background), style]}
      {...rest}
    >
      {active && multiple && <Icon name={IconName.CHECK} color="WHITE" />}
      <Text
        level="ONE"
        typo={active ? 'has-text-weight-semibold' : 'has-text-weight-normal'}
        style={[styles.label, { color: getColorStyle(front) }]}
      >
        {children}
      </Text>
    </Pressable>
  );
}

Chips.displayName = 'Chips';

interface ChipsListProps extends ScrollViewProps {
  /** Several chips may be chosen: each chosen one shows a check mark. */
  multiple?: boolean;
}

/**
 * `style` is taken out of `rest` to be merged with the list's own; left in, it would replace
 * `styles.list`.
 */
export function ChipsList({ multiple = false, children, style, ...rest }: ChipsListProps) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={[styles.list, style]} {...rest}>
      <View role="group" style={styles.row}>
        <ChipsContext value={{ isMultiple: multiple }}>{children}</ChipsContext>
      </View>
    </ScrollView>
  );
}

ChipsList.displayName = 'ChipsList';

/**
 * A chosen chip's border turns transparent but keeps its width of 1, so the border takes the same
 * room in both states.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    margin: 6,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 30,
    borderWidth: 1,
    borderColor: '#dce1e5',
  },
  active: { borderColor: 'transparent' },
  label: { alignSelf: 'center' },
  list: { flexGrow: 0 },
  row: { flexDirection: 'row' },
});

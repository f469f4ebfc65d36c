/*
 * Draws a small pill around a count, optionally with a text beside it and a press on the whole.
 * The result is built from the inside out: the pill, then the row with the text, then the
 * pressable, and each outer layer is left out when its prop is missing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';

import { wrapText } from '../helpers/content';
import { fill } from '../helpers/fill';
import { slopFor } from '../helpers/touch';
import { members } from '../members';
import type { ColorToken } from '../theme';
import { Pressable } from './Pressable';
import { Text } from './Text';

/**
 * The constant and the type share one name, so a single import serves both as value and as type.
 */
export const BadgeTextDirection = members('LEFT', 'RIGHT');
export type BadgeTextDirection = keyof typeof BadgeTextDirection;

interface CounterProps extends ViewProps {
  /** What the pill shows; its children stand in for it. */
  content?: string | number;
  children?: ReactNode;
  /** A text beside the pill. */
  textContent?: string;
  /** The side of that text. */
  direction?: BadgeTextDirection;
  color?: ColorToken;
  onClick?: (event: GestureResponderEvent) => void;
}

/** A small pill that holds a count. */
export function Counter({ content, children, textContent, direction = 'LEFT', ...props }: CounterProps) {
  // `style` and the remaining props land on the pill itself, not on the row or the pressable
  // around it.
  const { color = 'SECONDARY', onClick, style, ...rest } = props;
  // A filled `content` wins over children. With 0 or an empty text the children are taken, and
  // without children `content` comes back, so a plain 0 is still handed on to be shown.
  const count = content || (children ?? content);
  const pill = (
    <View style={[styles.pill, fill(color), style]} {...rest}>
      {wrapText(count, (text) => (
        <Text inverted typo="has-text-centered" style={styles.count}>
          {text}
        </Text>
      ))}
    </View>
  );
  const badge = textContent ? (
    <View style={[styles.row, direction === 'RIGHT' && styles.reversed]}>
      <Text style={styles.text}>{textContent}</Text>
      {pill}
    </View>
  ) : (
    pill
  );
  if (!onClick) return badge;
  return (
    <Pressable onClick={onClick} slop={slopFor(20)} style={styles.pressed}>
      {badge}
    </Pressable>
  );
}

Counter.displayName = 'Badge';

/**
 * With 4 points of padding at each side, a count up to 12 points wide fits the minimum width of
 * 20; a wider one stretches the pill.
 */
const styles = StyleSheet.create({
  pill: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    paddingHorizontal: 4,
    borderRadius: 30,
  },
  count: { alignSelf: 'center', fontSize: 10, lineHeight: 14 },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 5 },
  reversed: { flexDirection: 'row-reverse' },
  text: { fontSize: 15, lineHeight: 20 },
  pressed: { alignSelf: 'flex-start' },
});

import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { asText } from '../helpers/asText';
import { members } from '../members';
import { getColorStyle } from '../theme';
import { Text } from './Text';
import { Tip, type TipDirection } from './Tip';

export const PopoverDirection = members('LEFT', 'RIGHT', 'BOTTOM');
export type PopoverDirection = keyof typeof PopoverDirection;

interface PopoverProps {
  /** What the bubble points at. */
  children?: ReactNode;
  active?: boolean;
  content?: string;
  /** On which side the bubble stands; without it, above. */
  direction?: PopoverDirection;
}

/** Each side says where the tip points, and in which direction the bubble follows the children. */
const sides = new Map<string, [points: TipDirection, flow: ViewStyle['flexDirection']]>([
  ['', ['down', 'column-reverse']],
  ['BOTTOM', ['up', 'column']],
  ['LEFT', ['right', 'row-reverse']],
  ['RIGHT', ['left', 'row']],
]);

/** A few words in a bubble beside something. It takes its own room, and covers nothing. */
export function Popover({ children, active, content, direction }: PopoverProps) {
  const [points, flexDirection] = (active && content && sides.get(direction ?? '')) || [];
  const beside = points === 'left' || points === 'right';
  // The children keep their place in the tree, and so their state and the focus, when the bubble appears.
  return (
    <View style={[{ flexDirection }, beside && styles.centered]}>
      {asText(children)}
      {points && (
        <View style={[styles.centered, styles.shrinking, { flexDirection }]}>
          <Tip points={points} />
          <View role="tooltip" aria-live="polite" style={[styles.bubble, styles.shrinking]}>
            <Text level="FOUR" typo={['has-text-centered', 'has-text-white']}>
              {content}
            </Text>
          </View>
        </View>
      )}
    </View>
  );
}

Popover.displayName = 'Popover';

const styles = StyleSheet.create({
  centered: { alignItems: 'center', justifyContent: 'center' },
  shrinking: { flexShrink: 1 },
  bubble: {
    minWidth: 50,
    minHeight: 30,
    justifyContent: 'center',
    padding: 5,
    borderRadius: 6,
    backgroundColor: getColorStyle('TERTIARY'),
  },
});

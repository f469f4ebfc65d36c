import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { testIdOf, wrapText } from '../helpers/content';
import { fill } from '../helpers/fill';
import { SpacerSize } from '../helpers/spacing';
import { getColorStyle } from '../theme';
import type { Typo } from '../typography';
import { Icon } from './Icon';
import { Pressable, type PressableProps } from './Pressable';
import { Text } from './Text';

/** What the tiles of all kinds of choices share. */
export interface TileProps extends Omit<PressableProps, 'children' | 'disabled' | 'onClick' | 'id' | 'role'> {
  checked?: boolean;
  disabled?: boolean;
  label?: string;
  /** A text, or any content. */
  description?: ReactNode;
  icon?: string;
  /** As wide as its parent, with the mark at its end. */
  horizontal?: boolean;
  testId?: string;
  ref?: Ref<View>;
}

interface MarkedTileProps extends TileProps {
  role: 'radio' | 'checkbox';
  mark: ReactNode;
  onClick?: () => void;
}

/** A framed choice with a mark. */
export function Tile({ checked, disabled, label, description, icon, horizontal, ...props }: MarkedTileProps) {
  const { mark, testId, ...rest } = props;
  const typo: Typo = [!horizontal && 'has-text-centered', disabled && 'has-text-disabled'];
  const front = disabled ? 'DISABLED' : 'MAIN';
  const placedMark = <View style={styles.mark}>{mark}</View>;
  return (
    <Pressable
      aria-checked={!!checked}
      disabled={disabled}
      testID={testIdOf(testId, label)}
      style={[
        styles.tile,
        horizontal ? styles.horizontal : styles.vertical,
        checked && styles.checked,
        fill(disabled ? 'DISABLED_FADE' : 'BACKGROUND'),
        { borderColor: getColorStyle(disabled || checked ? front : 'NEUTRAL') },
      ]}
      {...rest}
    >
      {!horizontal && placedMark}
      {icon && <Icon name={icon} size="small" color={front} />}
      <View style={[styles.content, horizontal && styles.horizontalContent]}>
        {!!label && (
          <Text level="ONE" typo={[...typo, 'has-text-weight-semibold']}>
            {label}
          </Text>
        )}
        {wrapText(description, (text) => (
          <Text level="TWO" typo={typo}>
            {text}
          </Text>
        ))}
      </View>
      {horizontal && placedMark}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Border and padding are together always 17 wide, so that nothing moves when it is checked.
  tile: {
    alignItems: 'center',
    gap: SpacerSize.TWO,
    padding: SpacerSize.FOUR,
    borderWidth: 1,
    borderRadius: 6,
  },
  checked: { padding: SpacerSize.FOUR - 1, borderWidth: 2 },
  horizontal: { flexDirection: 'row', width: '100%' },
  // Two of them stand side by side with a space between.
  vertical: { maxWidth: '48%' },
  content: { gap: SpacerSize.ONE },
  horizontalContent: { flexShrink: 1, maxWidth: '80%' },
  mark: { marginLeft: 'auto' },
});

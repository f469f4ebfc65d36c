import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { testIdOf, wrapText } from '../helpers/content';
import { fill } from '../helpers/fill';
import { SpacerSize } from '../helpers/spacing';
import { getColorStyle, type ColorToken } from '../theme';
import type { Typo } from '../typography';
import { Icon, type IconSize } from './Icon';
import { Pressable, type PressableProps } from './Pressable';
import { Sticker } from './Sticker';
import { Text } from './Text';

/** What an edition draws otherwise, over the tile's own look. */
export interface TileLook {
  frame?: StyleProp<ViewStyle>;
  label?: StyleProp<TextStyle>;
  description?: StyleProp<TextStyle>;
  iconSize?: IconSize;
  iconColor?: ColorToken;
  /** The mark stands before the content: above its middle, or at the start of a horizontal tile. */
  markFirst?: boolean;
}

/** What the tiles of all kinds of choices share. */
export interface TileProps extends Omit<PressableProps, 'children' | 'disabled' | 'onClick' | 'id' | 'role'> {
  checked?: boolean;
  disabled?: boolean;
  label?: string;
  /** A text, or any content but a control: a screen reader could not reach that here. */
  description?: ReactNode;
  icon?: string;
  /** As wide as its parent, with the mark at its end. */
  horizontal?: boolean;
  /** A word on the upper edge. */
  sticker?: string;
  stickerVariant?: ColorToken;
  look?: TileLook;
  testId?: string;
  ref?: Ref<View>;
}

interface MarkedTileProps extends TileProps {
  role: 'radio' | 'checkbox';
  mark: ReactNode;
  onClick?: () => void;
  /** Stands in place of icon, label and description. */
  children?: ReactNode;
}

/** A framed choice with a mark. */
export function Tile({ checked, disabled, label, description, icon, horizontal, ...props }: MarkedTileProps) {
  const { mark, sticker, stickerVariant = 'ACCENT', look = {}, children, testId, ...rest } = props;
  const typo: Typo = [!horizontal && 'has-text-centered', disabled && 'has-text-disabled'];
  const front = disabled ? 'DISABLED' : 'MAIN';
  const placedMark = look.markFirst ? mark : <View style={styles.mark}>{mark}</View>;
  const markLast = horizontal && !look.markFirst;
  const texts = (
    <>
      {!!label && (
        <Text level="ONE" typo={[...typo, 'has-text-weight-semibold']} style={look.label}>
          {label}
        </Text>
      )}
      {wrapText(description, (text) => (
        <Text level="TWO" typo={typo} style={look.description}>
          {text}
        </Text>
      ))}
    </>
  );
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
        look.frame,
      ]}
      {...rest}
    >
      {!markLast && placedMark}
      {!!icon && !children && (
        <Icon name={icon} size={look.iconSize} color={disabled ? front : (look.iconColor ?? front)} />
      )}
      <View style={[styles.content, horizontal && styles.horizontalContent]}>
        {children ? wrapText(children, (text) => <Text>{text}</Text>) : texts}
      </View>
      {markLast && placedMark}
      {!!sticker && (
        <View style={[styles.sticker, checked && styles.stickerWhenChecked]}>
          <Sticker small label={sticker} variant={stickerVariant} />
        </View>
      )}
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
  horizontalContent: { flexShrink: 1 },
  mark: { marginLeft: 'auto' },
  // Its middle lies on the edge, whatever the size of its text.
  sticker: {
    position: 'absolute',
    top: -20,
    right: 16,
    height: 40,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  stickerWhenChecked: { top: -21, right: 15 },
});

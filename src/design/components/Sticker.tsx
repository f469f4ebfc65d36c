import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { wrapText } from '../helpers/content';
import { fill } from '../helpers/fill';
import { readable } from '../helpers/readable';
import { getColorStyle, type ColorToken } from '../theme';
import { Icon } from './Icon';
import { Text } from './Text';

interface StickerProps extends ViewProps {
  /** A text, or any other content. */
  label?: ReactNode;
  /** A member of `TagVariant` or `VariantState`, or any other colour. */
  variant?: ColorToken;
  small?: boolean;
  iconName?: string;
  id?: string;
  /** The colour of label and icon. */
  front?: ColorToken;
}

/** A label on a strong colour. */
export function Sticker({ label, variant = 'MAIN', small, iconName, id, ...props }: StickerProps) {
  const { front = 'WHITE', style, ...rest } = props;
  return (
    <View
      testID={id}
      nativeID={id}
      style={[
        styles.sticker,
        small && styles.small,
        fill(getColorStyle(variant) ? readable(variant) : 'MAIN'),
        style,
      ]}
      {...rest}
    >
      {!!iconName && <Icon name={iconName} size={small ? 'smaller' : 'small'} color={front} />}
      {wrapText(label, (text) => (
        <Text
          typo={['has-text-weight-semibold', 'has-text-centered']}
          style={[styles.label, small && styles.smallLabel, { color: getColorStyle(front) }]}
        >
          {text}
        </Text>
      ))}
    </View>
  );
}

Sticker.displayName = 'Sticker';

const styles = StyleSheet.create({
  sticker: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 24,
  },
  small: { gap: 4, paddingVertical: 4, paddingHorizontal: 8, borderRadius: 16 },
  label: { flexShrink: 1, alignSelf: 'center', fontSize: 16, lineHeight: 20 },
  smallLabel: { fontSize: 12, lineHeight: 15 },
});

import { StyleSheet, View, type ViewProps } from 'react-native';

import { fill } from '../helpers/fill';
import { readable } from '../helpers/readable';
import type { ColorToken } from '../theme';
import { Icon } from './Icon';
import { Text } from './Text';

export interface StickerProps extends ViewProps {
  label?: string;
  /** A member of `TagVariant` or `VariantState`, or any other colour. */
  variant?: ColorToken;
  small?: boolean;
  iconName?: string;
  id?: string;
}

/** A label on a strong colour. */
export function Sticker({ label, variant = 'MAIN', small, iconName, id, style, ...rest }: StickerProps) {
  return (
    <View
      testID={id}
      nativeID={id}
      style={[styles.sticker, small && styles.small, fill(readable(variant)), style]}
      {...rest}
    >
      {!!iconName && <Icon name={iconName} size={small ? 'smaller' : 'small'} color="WHITE" />}
      <Text
        inverted
        typo={['has-text-weight-semibold', 'has-text-centered']}
        style={[styles.label, small && styles.smallLabel]}
      >
        {label}
      </Text>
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

import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { fill } from '../helpers/fill';
import { members } from '../members';
import { getColorStyle, type ColorToken } from '../theme';

export const BadgePositionEnum = members('TOP_RIGHT');
export type BadgePositionEnum = keyof typeof BadgePositionEnum;

interface BadgeProps extends ViewProps {
  /** The badge stands on their corner; without them it is the mark of a legend. */
  children?: ReactNode;
  /** There is one corner so far. */
  position?: BadgePositionEnum;
  /** Its colour; `variant` says the same. */
  status?: ColorToken;
  variant?: ColorToken;
}

/** A coloured dot. */
export function Badge({ children, position: _position, status, variant, style, ...rest }: BadgeProps) {
  const color = fill(status ?? variant ?? 'INFO');
  if (!children) return <View style={[styles.mark, color, style]} {...rest} />;
  return (
    <View style={[styles.holder, style]} {...rest}>
      {children}
      <View testID="badge" style={[styles.mark, styles.corner, color]} />
    </View>
  );
}

Badge.displayName = 'Badge';

const styles = StyleSheet.create({
  holder: { alignSelf: 'flex-start' },
  mark: { width: 10, height: 10, borderRadius: 5 },
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: getColorStyle('BACKGROUND'),
  },
});

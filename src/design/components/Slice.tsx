import { StyleSheet, View, type ViewProps } from 'react-native';

import type { ColorToken } from '../theme';
import { Icon, type IconSize } from './Icon';

interface SliceProps extends ViewProps {
  /** The action is long: it stands under the content instead of beside it. */
  longCta?: boolean;
}

/** A content with its action. */
export function Slice({ longCta, style, ...rest }: SliceProps) {
  return <View style={[styles.slice, longCta && styles.stacked, style]} {...rest} />;
}

Slice.displayName = 'Slice';

export function SliceContent({ style, ...rest }: ViewProps) {
  return <View style={[styles.content, style]} {...rest} />;
}

SliceContent.displayName = 'SliceContent';

export function SliceCta({ style, ...rest }: ViewProps) {
  return <View style={[styles.action, style]} {...rest} />;
}

SliceCta.displayName = 'SliceCta';

interface SliceIconProps extends ViewProps {
  iconName?: string;
  iconSize?: IconSize;
  iconColor?: ColorToken;
}

export function SliceIcon({ iconName, iconSize, iconColor, style, ...rest }: SliceIconProps) {
  return (
    <View style={[styles.icon, style]} {...rest}>
      <Icon name={iconName} size={iconSize} color={iconColor} />
    </View>
  );
}

SliceIcon.displayName = 'SliceIcon';

const styles = StyleSheet.create({
  slice: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 16 },
  stacked: { flexDirection: 'column', alignItems: 'stretch' },
  content: { flex: 1 },
  action: { flexShrink: 0, maxWidth: '100%' },
  icon: { margin: 15 },
});

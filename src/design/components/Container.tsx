import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { fill } from '../helpers/fill';
import { pageMargin } from '../helpers/spacing';
import type { ColorToken } from '../theme';

interface ContainerProps extends ViewProps {
  /** Where the children stand from side to side: the first of the three that is set. */
  centered?: boolean;
  pulledLeft?: boolean;
  pulledRight?: boolean;
  /** Fills the parent, and centres the children from top to bottom. */
  verticalCentered?: boolean;
  paddingless?: boolean;
  verticalPaddingless?: boolean;
  /** Stays at an edge of the parent, above the rest. */
  sticky?: 'TOP' | 'BOTTOM';
  stickyOffSetTop?: number;
  stickyOffSetBottom?: number;
  /** The colour behind a sticky block. */
  background?: ColorToken;
}

export function Container({ sticky, stickyOffSetTop = 0, stickyOffSetBottom = 0, ...props }: ContainerProps) {
  const { centered, pulledLeft, pulledRight, verticalCentered, background, ...others } = props;
  const { paddingless, verticalPaddingless, ...rest } = others;
  const alignItems = centered ? 'center' : pulledLeft ? 'flex-start' : pulledRight ? 'flex-end' : 'stretch';
  const edge: ViewStyle = sticky === 'TOP' ? { top: stickyOffSetTop } : { bottom: stickyOffSetBottom };
  const look = sticky
    ? [styles.sticky, edge, fill(background ?? 'BACKGROUND')]
    : [
        { alignItems } as const,
        !paddingless && styles.padded,
        verticalPaddingless && styles.verticalPaddingless,
        verticalCentered && styles.verticalCentered,
      ];
  return <View style={[styles.full, look]} {...rest} />;
}

Container.displayName = 'Container';

const styles = StyleSheet.create({
  full: { width: '100%' },
  padded: { padding: pageMargin },
  verticalPaddingless: { paddingVertical: 0 },
  verticalCentered: { flex: 1, justifyContent: 'center' },
  sticky: { position: 'absolute', zIndex: 999 },
});

import { StyleSheet, View, type ViewProps } from 'react-native';

import {
  BoxContent as SharedContent,
  Box as SharedBox,
  type BoxProps as SharedProps,
} from '../../components/Box';
import { Skeleton } from '../../components/Skeleton';
import { renamed } from '../../renamed';
import { getColorStyle, type ColorToken } from '../../theme';

/** What the box is on a web page; one that is a link says so on a phone too. */
export const BoxMarkup = { A: 'a', DIV: 'div' } as const;
export type BoxMarkup = (typeof BoxMarkup)[keyof typeof BoxMarkup];

interface BoxProps extends Omit<SharedProps, 'backgroundColor' | 'active'> {
  background?: ColorToken;
  /** Colours the left edge. */
  leftBorder?: ColorToken;
  /** Draws a placeholder as large as the content. */
  skeleton?: boolean;
  markup?: BoxMarkup;
}

export function Box({ background, leftBorder, skeleton, markup, style, children, ...rest }: BoxProps) {
  const edge = !!leftBorder && [styles.edge, { borderLeftColor: getColorStyle(leftBorder) }];
  return (
    <SharedBox
      backgroundColor={background}
      role={markup === 'a' ? 'link' : undefined}
      style={[edge, style]}
      {...rest}
    >
      {skeleton ? (
        <Skeleton style={styles.placeholder}>
          <View style={styles.unseen}>{children}</View>
        </Skeleton>
      ) : (
        children
      )}
    </SharedBox>
  );
}

Box.displayName = 'Box';

export const BoxContent = renamed(SharedContent, { background: 'backgroundColor' });

/** The heights of items, so that those of neighbouring boxes stand on one line. */
export enum BoxItemSize {
  MEDIUM = 48,
  LARGE = 72,
  HUGE = 96,
}

interface BoxItemProps extends ViewProps {
  size?: BoxItemSize;
}

export function BoxItem({ size, style, ...rest }: BoxItemProps) {
  return <View style={[styles.item, { minHeight: size }, style]} {...rest} />;
}

BoxItem.displayName = 'BoxItem';

const styles = StyleSheet.create({
  edge: { borderLeftWidth: 4 },
  placeholder: { borderRadius: 6 },
  unseen: { opacity: 0 },
  item: { width: '100%', justifyContent: 'center' },
});

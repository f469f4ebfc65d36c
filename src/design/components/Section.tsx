/*
 * Draws a full-width block with a background colour, page padding and an optional picture behind
 * its content. The picture is rendered before the children, so they are painted over it. The style
 * list runs from general to specific, and the caller's style comes last and wins.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { fill } from '../helpers/fill';
import { pageMargin } from '../helpers/spacing';
import type { ColorToken } from '../theme';
import { BackgroundImage, type ImageSource } from './BackgroundImage';

export interface SectionProps extends ViewProps {
  backgroundColor?: ColorToken;
  backgroundSrc?: ImageSource;
  /**
   * Removes the padding on all sides, whereas `verticalPaddingless` sets only top and bottom to
   * zero and keeps the side margins.
   */
  paddingless?: boolean;
  verticalPaddingless?: boolean;
}

export function Section({ backgroundColor = 'BACKGROUND', backgroundSrc, ...props }: SectionProps) {
  const { paddingless, verticalPaddingless, style, children, ...rest } = props;
  return (
    <View
      style={[
        styles.full,
        !paddingless && styles.padded,
        verticalPaddingless && styles.verticalPaddingless,
        fill(backgroundColor),
        !!backgroundSrc && styles.pictured,
        style,
      ]}
      {...rest}
    >
      {backgroundSrc && <BackgroundImage source={backgroundSrc} />}
      {children}
    </View>
  );
}

Section.displayName = 'Section';

const styles = StyleSheet.create({
  full: { width: '100%' },
  padded: { padding: pageMargin },
  verticalPaddingless: { paddingVertical: 0 },
  pictured: { minHeight: 100 },
});

import { useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';

import { getVariantStyle, type VariantState } from '../helpers/variant';
import { getColorStyle, type ColorToken } from '../theme';
import { BackgroundImage, type ImageSource } from './BackgroundImage';
import { Box } from './Box';
import { Pressable } from './Pressable';

export interface HeroProps extends ViewProps {
  children?: ReactNode;
  backgroundSrc?: ImageSource;
  /** Without it the block is as high as its content, between 100 and 300. */
  backgroundHeight?: number;
  /**
   * One element that rides over the lower edge; with a second one, that straddles the top of the first. They
   * bring their own margins at the sides. `true` only keeps the room for one.
   */
  overlap?: ReactElement[] | boolean;
  /** A plain colour instead of a picture: by variant, or any. */
  variant?: VariantState;
  backgroundColor?: ColorToken;
  onClick?: (event: GestureResponderEvent) => void;
}

export function Hero({ children, backgroundSrc, backgroundHeight, overlap, variant, ...props }: HeroProps) {
  const { backgroundColor, onClick, style, ...rest } = props;
  const color = getColorStyle(backgroundColor) || getVariantStyle(variant);
  const [first, second] = Array.isArray(overlap) && !onClick ? overlap : [];
  const block = (
    <View
      style={[styles.block, { height: backgroundHeight }, !!color && { backgroundColor: color }, style]}
      {...rest}
    >
      {!color && backgroundSrc && <BackgroundImage source={backgroundSrc} />}
      <View style={[styles.content, !!overlap && { marginBottom: second ? 70 : 60 }]}>{children}</View>
    </View>
  );
  if (onClick) return <Pressable onClick={onClick}>{block}</Pressable>;
  if (!first) return block;
  const rise = backgroundHeight ? backgroundHeight / 2 : 60;
  return (
    <View style={styles.full}>
      {block}
      {second ? (
        <Straddled upper={second} lower={first} />
      ) : (
        <View style={[styles.full, { marginTop: -rise, minHeight: rise }]}>{first}</View>
      )}
    </View>
  );
}

Hero.displayName = 'Hero';

/** The upper element is centred on the top edge of the box that holds the lower one. */
function Straddled({ upper, lower }: { upper: ReactElement; lower: ReactElement }) {
  const [height, setHeight] = useState(0);
  return (
    <View style={[styles.full, styles.risen]}>
      <Box backgroundColor="NEUTRAL_FADE">
        <View style={{ height: height / 2 }} />
        {lower}
      </Box>
      <View
        style={[styles.upper, { top: -height / 2 }]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {upper}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  full: { width: '100%' },
  block: { width: '100%', minHeight: 100, maxHeight: 300 },
  content: { padding: 15 },
  risen: { marginTop: -40 },
  upper: { position: 'absolute', width: '100%', alignItems: 'center' },
});

import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { lineWidth } from '../helpers/lineWidth';
import { findGlyph } from '../icons/glyphs';

export interface GlyphProps extends Omit<ViewProps, 'children' | 'hitSlop' | 'style'> {
  name?: string;
  size: number;
  color: string;
  testID?: string;
  /** What it says to those who do not see it; without it the picture is decoration. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** The picture of an icon's name; an unknown name leaves its place empty. */
export function Glyph({ name, size, color, testID, label, style, ...rest }: GlyphProps) {
  const glyph = findGlyph(name);
  const speech = label
    ? ({ accessible: true, accessibilityRole: 'image', accessibilityLabel: label } as const)
    : {};
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" testID={testID} style={style} {...speech} {...rest}>
      {glyph?.lines && (
        <Path
          d={glyph.lines}
          fill="none"
          stroke={color}
          strokeWidth={lineWidth(size)}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
      {glyph?.areas && <Path d={glyph.areas} fill={color} />}
    </Svg>
  );
}

import { StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';

import { alignSelf, type Alignable } from '../helpers/alignment';
import { fill } from '../helpers/fill';
import { slopFor } from '../helpers/touch';
import { members } from '../members';
import { getColorStyle, type ColorToken } from '../theme';
import { Glyph } from './Glyph';
import { Pressable } from './Pressable';
import { Skeleton } from './Skeleton';

export const IconSize = {
  HUGE: 'huge',
  LARGE: 'large',
  MEDIUM: 'medium',
  SMALL: 'small',
  SMALLER: 'smaller',
} as const;
export type IconSize = (typeof IconSize)[keyof typeof IconSize];

export const IconColor = members('ERROR', 'INFO', 'MAIN', 'SUCCESS', 'WARNING', 'WHITE', 'NEUTRAL');
export type IconColor = keyof typeof IconColor;

export const IconStatus = members('SUCCESS', 'INFO', 'WARNING', 'ERROR');
export type IconStatus = keyof typeof IconStatus;

interface Measures {
  glyph: number;
  disc: number;
  /** The corner of the placeholder. */
  corner: number;
}

const measures: Record<IconSize, Measures> = {
  huge: { glyph: 66, disc: 99, corner: 50 },
  large: { glyph: 44, disc: 66, corner: 35 },
  medium: { glyph: 30, disc: 48, corner: 25 },
  small: { glyph: 20, disc: 32, corner: 15 },
  smaller: { glyph: 16, disc: 38, corner: 10 },
};

/** What it doesn't name goes to the plain picture, or to its placeholder. */
export interface IconProps extends Omit<ViewProps, 'children' | 'hitSlop'> {
  /** A member of `IconName`, or its text; an unknown name leaves its place empty. */
  name?: string;
  size?: IconSize;
  color?: ColorToken;
  /** Draws the picture in a disc. */
  circled?: boolean;
  /** The colour of the disc. */
  backgroundColor?: ColorToken;
  align?: Alignable;
  onClick?: (event: GestureResponderEvent) => void;
  /** Draws a placeholder of the same size. */
  skeleton?: boolean;
  testId?: string;
  /** What the picture says; without it, it is decoration. An icon that can be pressed needs it. */
  accessibilityLabel?: string;
}

export const iconMeasures = (size: IconSize = 'small') => measures[size] ?? measures.small;

export function Icon({
  name,
  size,
  color,
  circled,
  backgroundColor,
  align,
  onClick,
  skeleton,
  testId,
  accessibilityLabel,
  style,
  ...rest
}: IconProps) {
  const { glyph, disc, corner } = iconMeasures(size);
  if (skeleton) {
    return <Skeleton testID={testId} {...rest} style={{ width: disc, height: disc, borderRadius: corner }} />;
  }
  const standard = circled && !backgroundColor ? 'WHITE' : 'MAIN';
  const look = { name, size: glyph, color: getColorStyle(color) || getColorStyle(standard) };
  // What can be pressed has the place, the test id and the label of the whole.
  const testID = onClick ? undefined : testId;
  const label = onClick ? undefined : accessibilityLabel;
  const place = [!onClick && alignSelf(align), style];
  const picture = circled ? (
    <View testID={testID} style={[discStyle(disc, backgroundColor), place]}>
      <Glyph {...look} label={label} />
    </View>
  ) : (
    <Glyph {...look} label={label} testID={testID} style={place} {...rest} />
  );
  if (!onClick) return picture;
  return (
    <Pressable
      onClick={onClick}
      slop={slopFor(circled ? disc : glyph)}
      testID={testId}
      aria-label={accessibilityLabel}
      style={alignSelf(align)}
    >
      {picture}
    </Pressable>
  );
}

Icon.displayName = 'Icon';

export const discStyle = (width: number, background: ColorToken = 'MAIN') => [
  styles.disc,
  { width, height: width, borderRadius: width / 2 },
  fill(background),
];

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    margin: 4,
    boxShadow: '0 1px 2px rgba(0,0,0,0.1)',
  },
});

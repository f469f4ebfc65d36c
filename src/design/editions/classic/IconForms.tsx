/*
 * Draws the forms that combine a picture with a corner mark or a text. `StatusIcon` lays its mark
 * over the picture by absolute position. `CircleIcon` and `TextIcon` choose the gap, text level
 * and look, then leave the arrangement to `Labelled`. Sizes and colours arrive here already
 * resolved, except for the disc's background, which is still a token.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Glyph } from '../../components/Glyph';
import { discStyle } from '../../components/Icon';
import { Text } from '../../components/Text';
import { alignItems, type Alignable } from '../../helpers/alignment';
import { IconName } from '../../icons/iconNames';
import { members } from '../../members';
import { getColorStyle, type ColorToken } from '../../theme';
import type { TextLevels } from '../../typography';

export const IconStatus = members('SUCCESS', 'WARNING', 'INFO');
export type IconStatus = keyof typeof IconStatus;

export const IconStatusPosition = members('TOP', 'BOTTOM');
export type IconStatusPosition = keyof typeof IconStatusPosition;

/**
 * The values are the keys of `directions`, so a new one needs an entry there.
 */
export const IconPosition = { UP: 'up', DOWN: 'down', LEFT: 'left', RIGHT: 'right' } as const;
export type IconPosition = (typeof IconPosition)[keyof typeof IconPosition];

/** The forms among which `Icon` chooses take a size in points, and a colour itself in place of its token. */
interface Picture {
  name?: string;
  size?: number;
  color?: string;
}

/**
 * Resolved once, when the module loads, and used wherever a picture gets no colour.
 */
const standard = getColorStyle('TERTIARY');

export interface Marking {
  /** Marks a corner of the picture. */
  status?: IconStatus;
  /**
   * Without it, the mark stands at the bottom.
   */
  statusPosition?: IconStatusPosition;
}

/** A picture with a dot or a sign at its right edge. */
export function StatusIcon({ name, size = 20, color = standard, status, statusPosition }: Picture & Marking) {
  // The dot for WARNING is half as large as the picture, so 10 points for one of 20. A sign keeps
  // its 20 points whatever the picture's size.
  const top = statusPosition === 'TOP';
  const sign = status === 'SUCCESS' ? IconName.CHECK_CIRCLE : IconName.TIMES_CIRCLE;
  return (
    <View style={styles.marked}>
      <Glyph name={name} size={size} color={color} />
      {status === 'WARNING' ? (
        <View
          style={[
            styles.mark,
            top ? styles.top : styles.bottom,
            styles.dot,
            { width: size / 2, height: size / 2 },
          ]}
        />
      ) : (
        <View style={[styles.mark, styles.sign, top ? styles.above : styles.below]}>
          <Glyph name={sign} size={20} color={color} />
        </View>
      )}
    </View>
  );
}

StatusIcon.displayName = 'StatusIcon';

export interface Labelling {
  /** A text beside the picture. */
  content?: string;
  /** Where the picture stands beside its text. */
  position?: IconPosition;
  /** The text stands below the picture, as with UP. */
  stacked?: boolean;
  /**
   * Works across the direction of the layout: with the text above or below the picture, it moves
   * both sideways. Absent, it centres them.
   */
  verticalAlign?: Alignable;
}

interface CircleIconProps extends Picture, Labelling {
  /**
   * Also decides the picture's colour where none is given: the standard one on a disc with a
   * background, white on one without.
   */
  backgroundColor?: ColorToken;
  circledWidth?: number;
}

/** A picture in a disc, with its text. */
export function CircleIcon({
  name,
  size = 20,
  color,
  backgroundColor,
  circledWidth = 32,
  ...text
}: CircleIconProps) {
  // The text may be 32 points wider than the disc, so up to 64 for the usual disc of 32. It takes
  // the standard colour even where the picture turns white.
  const look = { color: color ?? standard, maxWidth: circledWidth + 32 };
  const beside = text.position === 'left' || text.position === 'right';
  return (
    <Labelled {...text} gap={beside ? 5 : 3} level="TWO" look={look}>
      <View style={discStyle(circledWidth, backgroundColor)}>
        <Glyph
          name={name}
          size={size}
          color={color ?? (backgroundColor ? standard : getColorStyle('WHITE'))}
        />
      </View>
    </Labelled>
  );
}

CircleIcon.displayName = 'CircleIcon';

/** A picture with its text. */
export function TextIcon({ name, size = 20, color = standard, ...text }: Picture & Labelling) {
  // A text that was given a place gets a gap of 10 and level THREE; otherwise it touches the
  // picture and keeps the default level of `Text`.
  const placed = !!text.position || text.stacked;
  return (
    <Labelled {...text} gap={placed ? 10 : 0} level={placed ? 'THREE' : undefined} look={{ color }}>
      <Glyph name={name} size={size} color={color} />
    </Labelled>
  );
}

TextIcon.displayName = 'TextIcon';

/**
 * The picture comes first among the children, so `column` puts it on top and the reversed
 * directions put it after the text.
 */
const directions = { up: 'column', down: 'column-reverse', left: 'row', right: 'row-reverse' } as const;

interface LabelledProps extends Labelling {
  children: ReactNode;
  gap: number;
  level?: TextLevels;
  /**
   * Applied after the label's own style, so it wins where both set the same property.
   */
  look: StyleProp<TextStyle>;
}

function Labelled({ children, content, position, stacked, gap, level, look, ...props }: LabelledProps) {
  // An explicit `position` wins over `stacked`. With neither, the picture stands to the right of
  // its text.
  const flexDirection = directions[position ?? (stacked ? 'up' : 'right')];
  return (
    <View style={[alignItems(props.verticalAlign ?? 'ALIGNED_CENTER'), { flexDirection, gap }]}>
      {children}
      {!!content && (
        <Text level={level} typo="has-text-centered" style={[styles.label, look]}>
          {content}
        </Text>
      )}
    </View>
  );
}

/**
 * `marked` shrinks to the picture, so that `right: 0` of a mark means the picture's edge and not
 * that of a stretched parent. Signs reach 3 points beyond the top or bottom, while dots stay
 * flush.
 */
const styles = StyleSheet.create({
  marked: { alignSelf: 'flex-start' },
  mark: { position: 'absolute', right: 0 },
  // The picture's lines would show through the sign's.
  sign: { borderRadius: 10, backgroundColor: getColorStyle('WHITE') },
  top: { top: 0 },
  bottom: { bottom: 0 },
  above: { top: -3 },
  below: { bottom: -3 },
  dot: { borderRadius: 30, backgroundColor: getColorStyle('WARNING') },
  label: { flexShrink: 1, alignSelf: 'auto' },
});

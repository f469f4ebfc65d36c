import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { iconMeasures, Icon as Shared, type IconProps as SharedProps } from '../../components/Icon';
import { Pressable } from '../../components/Pressable';
import { Text } from '../../components/Text';
import { alignSelf } from '../../helpers/alignment';
import { fill } from '../../helpers/fill';
import { slopFor } from '../../helpers/touch';
import { IconName } from '../../icons/iconNames';
import { members } from '../../members';
import { getColorStyle } from '../../theme';

export { IconSize } from '../../components/Icon';

export const IconColor = members(
  'PRIMARY',
  'TERTIARY',
  'WHITE',
  'GREY',
  'SUCCESS',
  'INFO',
  'WARNING',
  'DANGER',
  'ERROR',
);
export type IconColor = keyof typeof IconColor;

export const IconStatus = members('SUCCESS', 'WARNING', 'INFO');
export type IconStatus = keyof typeof IconStatus;

export const IconStatusPosition = members('TOP', 'BOTTOM');
export type IconStatusPosition = keyof typeof IconStatusPosition;

export const IconPosition = { UP: 'up', DOWN: 'down', LEFT: 'left', RIGHT: 'right' } as const;
export type IconPosition = (typeof IconPosition)[keyof typeof IconPosition];

export interface IconProps extends SharedProps {
  /** Marks a corner of the picture. */
  status?: IconStatus;
  statusPosition?: IconStatusPosition;
  /** Draws the picture in white on a coloured tab. */
  stretched?: boolean;
  /** A text beside the picture. */
  content?: string;
  /** Where the picture stands beside its text. */
  position?: IconPosition;
  /** The text stands below the picture, as with UP. */
  stacked?: boolean;
  /** With it, the text is not drawn beside a plain picture. */
  badgeContent?: ReactNode;
}

export function Icon(props: IconProps) {
  const { status, circled, skeleton, stretched, content, badgeContent, ...rest } = props;
  const color = getColorStyle(props.color) ? props.color : status;
  const Form = circled
    ? content && Labelled
    : stretched
      ? Tab
      : status
        ? Marked
        : content && !badgeContent && Labelled;
  if (!Form || skeleton) return <Shared {...rest} circled={circled} skeleton={skeleton} color={color} />;

  const { align, onClick, testId, accessibilityLabel, ...picture } = rest;
  const form = <Form {...picture} circled={circled} content={content} status={status} color={color} />;
  if (!onClick) {
    return (
      <View testID={testId} style={alignSelf(align)}>
        {form}
      </View>
    );
  }
  return (
    <Pressable
      onClick={onClick}
      slop={slopFor(iconMeasures(props.size).glyph)}
      testID={testId}
      aria-label={accessibilityLabel ?? content}
      style={alignSelf(align)}
    >
      {form}
    </Pressable>
  );
}

Icon.displayName = 'Icon';

/** A white picture on a block that is rounded at one corner. */
function Tab({ name, size, color = 'TERTIARY' }: IconProps) {
  const { disc } = iconMeasures(size);
  return (
    <View style={[styles.tab, { width: disc + 15, height: disc }, fill(color)]}>
      <Shared name={name} size={size} color="WHITE" />
    </View>
  );
}

/** A picture with a dot or a sign at its right edge. */
function Marked({ name, size, color, status, statusPosition }: IconProps) {
  const { glyph } = iconMeasures(size);
  const top = statusPosition === 'TOP';
  const dot = { width: glyph / 2, height: glyph / 2 };
  return (
    <View style={styles.marked}>
      <Shared name={name} size={size} color={color} />
      {status === 'WARNING' ? (
        <View style={[styles.mark, top ? styles.top : styles.bottom, styles.dot, dot]} />
      ) : (
        <View style={[styles.mark, top ? styles.above : styles.below]}>
          <Shared name={status === 'SUCCESS' ? IconName.CHECK_CIRCLE : IconName.TIMES_CIRCLE} color={color} />
        </View>
      )}
    </View>
  );
}

const directions = { up: 'column', down: 'column-reverse', left: 'row', right: 'row-reverse' } as const;

/** A picture, in a disc or not, with its text. */
function Labelled({ content, position, stacked, ...picture }: IconProps) {
  const { circled, size, color } = picture;
  const side = position ?? (stacked ? 'up' : undefined);
  const gap = circled ? 4 : side ? 10 : 0;
  return (
    <View style={[styles.labelled, { flexDirection: directions[side ?? 'right'], gap }]}>
      <Shared {...picture} />
      <Text
        level={circled ? 'TWO' : side && 'THREE'}
        typo="has-text-centered"
        style={[
          styles.label,
          { color: getColorStyle(color) || getColorStyle('TERTIARY') },
          circled && { maxWidth: iconMeasures(size).disc + 32 },
        ]}
      >
        {content}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { alignItems: 'center', justifyContent: 'center', borderTopRightRadius: 10 },
  marked: { alignSelf: 'flex-start' },
  mark: { position: 'absolute', right: 0 },
  top: { top: 0 },
  bottom: { bottom: 0 },
  above: { top: -3 },
  below: { bottom: -3 },
  dot: { borderRadius: 30, backgroundColor: getColorStyle('WARNING') },
  labelled: { alignItems: 'center' },
  label: { flexShrink: 1, alignSelf: 'center' },
});

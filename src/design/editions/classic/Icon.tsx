/*
 * Chooses between the shared icon and the richer forms with text, a status mark or a coloured tab.
 * `formOf` returns something falsy when no richer form applies, and the shared icon then draws
 * everything. Otherwise the form is wrapped in a pressable if there is an `onClick`, else in a
 * plain view.
 */
import omit from 'lodash/omit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { iconMeasures, Icon as Shared, type IconProps as SharedProps } from '../../components/Icon';
import { Pressable } from '../../components/Pressable';
import { alignSelf } from '../../helpers/alignment';
import { fill } from '../../helpers/fill';
import { slopFor } from '../../helpers/touch';
import { members } from '../../members';
import { getColorStyle } from '../../theme';
import { CircleIcon, StatusIcon, TextIcon, type Labelling, type Marking } from './IconForms';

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

interface IconProps extends SharedProps, Marking, Labelling {
  /** Draws the picture in white on a coloured tab. */
  stretched?: boolean;
  /** With it, the text is not drawn beside a plain picture. */
  badgeContent?: ReactNode;
}

export function Icon(props: IconProps) {
  const { align, onClick, testId, size, content, accessibilityLabel } = props;
  // A colour that `getColorStyle` cannot resolve gives way to the status, whose name then serves
  // as the colour.
  const color = getColorStyle(props.color) ? props.color : props.status;
  const form = !props.skeleton && formOf({ ...props, color });
  if (!form) {
    // `circled` is kept, as a circled icon without content ends here too.
    return <Shared {...omit(props, 'content', 'status', 'stretched', 'badgeContent')} color={color} />;
  }
  if (!onClick) {
    // Only a label turns the view into one accessible image; without it, a text inside stays
    // readable by itself.
    const speech = !!accessibilityLabel && ({ accessible: true, role: 'img', accessibilityLabel } as const);
    return (
      <View testID={testId} style={alignSelf(align)} {...speech}>
        {form}
      </View>
    );
  }
  return (
    <Pressable
      onClick={onClick}
      slop={slopFor(iconMeasures(size).glyph)}
      testID={testId}
      aria-label={accessibilityLabel ?? content}
      style={alignSelf(align)}
    >
      {form}
    </Pressable>
  );
}

Icon.displayName = 'Icon';

/** What is drawn beyond a plain picture, or one in a disc. */
function formOf({ size, color, circled, stretched, badgeContent, ...props }: IconProps) {
  // The tab is 15 points wider than the disc is: a disc of 32 gives a tab of 47 by 32.
  const { glyph, disc } = iconMeasures(size);
  // `undefined` matters here, as the forms' default colours replace nothing else.
  const picture = { ...props, size: glyph, color: getColorStyle(color) || undefined };
  // Tested first, so a circled icon shows neither tab nor status mark.
  if (circled) return !!props.content && <CircleIcon {...picture} circledWidth={disc} />;
  if (stretched) {
    return (
      <View style={[styles.tab, { width: disc + 15, height: disc }, fill(color ?? 'TERTIARY')]}>
        <Shared name={props.name} size={size} color="WHITE" />
      </View>
    );
  }
  if (props.status) return <StatusIcon {...picture} />;
  return !!props.content && !badgeContent && <TextIcon {...picture} />;
}

const styles = StyleSheet.create({
  tab: { alignItems: 'center', justifyContent: 'center', borderTopRightRadius: 10 },
});

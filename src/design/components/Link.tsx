import { StyleSheet, type FlexAlignType } from 'react-native';

import { testIdOf, textOf } from '../helpers/content';
import { followLink } from '../helpers/followLink';
import { slopFor } from '../helpers/touch';
import { drawWords, type WordsProps } from '../helpers/words';
import { fonts, getColorStyle } from '../theme';
import { setTypographyAlign, type TextLevels } from '../typography';
import { Icon } from './Icon';
import { Pressable } from './Pressable';

/** What it doesn't name goes to its text. */
interface LinkProps extends Omit<WordsProps, 'skeleton'> {
  /** An address that a press opens. */
  to?: string;
  /** It stands in a sentence: inside a `Text`, it flows with the words. */
  inline?: boolean;
  /** The size of an inline link. */
  level?: TextLevels;
  iconName?: string;
  /** What is spoken in place of the text. */
  title?: string;
  /** In the colour of the texts around it. */
  tertiary?: boolean;
}

const inlineSizes: Record<TextLevels, number> = { ONE: 16, TWO: 14, THREE: 12, FOUR: 10 };
const places: Record<string, FlexAlignType | 'auto'> = {
  center: 'center',
  left: 'flex-start',
  right: 'flex-end',
  justify: 'auto',
};

export function Link({ to, inline, level, iconName, title, tertiary, ...props }: LinkProps) {
  const { children, typo, inverted, testId, accessibilityActivate, accessibilityLabel, style, ...rest } =
    props;
  const label = accessibilityLabel ?? title;
  const onClick = followLink(to, props.onClick);
  const size = (inline && level && inlineSizes[level]) || 14;
  const face = {
    family: fonts.regular,
    size,
    lineHeight: inline && level ? size * 1.5 : 20,
    color: getColorStyle(inverted ? 'WHITE' : tertiary ? 'TERTIARY' : 'INFO_TEXT'),
    underlined: true,
  };
  if (inline && !iconName) return drawWords(face, 0, { ...props, onClick, accessibilityLabel: label });

  const text = textOf(children);
  return (
    <Pressable
      role="link"
      onClick={onClick}
      slop={slopFor(size)}
      testID={testIdOf(testId, children)}
      accessible={accessibilityActivate}
      aria-label={label ?? text}
      style={[styles.row, { alignSelf: typo ? places[setTypographyAlign(typo)] : 'baseline' }]}
    >
      {text === undefined
        ? children
        : drawWords(face, 0, {
            ...rest,
            onClick: undefined,
            children,
            typo,
            style: [styles.text, style],
            testId: 'link-text',
          })}
      {iconName && <Icon name={iconName} size="small" color="INFO" style={styles.icon} />}
    </Pressable>
  );
}

Link.displayName = 'Link';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  // The line takes 14 of height; capitals with accents need more room than that.
  text: { flexShrink: 1, alignSelf: 'center', marginVertical: -3 },
  icon: { marginLeft: 8, marginRight: 4 },
});

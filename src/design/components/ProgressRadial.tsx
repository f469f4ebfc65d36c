import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { alignSelf, type Alignable } from '../helpers/alignment';
import { wrapText } from '../helpers/content';
import { percentage, sayShare } from '../helpers/percentage';
import { useTextScale } from '../helpers/useTextScale';
import { getColorStyle, type ColorToken } from '../theme';
import { Drawing } from './Drawing';
import { Text } from './Text';

const size = 90;
const strokeWidth = 7;
const radius = (size - strokeWidth) / 2;
const length = 2 * Math.PI * radius;
/** A circle that starts at its top. */
const circle = `M${size / 2} ${strokeWidth / 2}a${radius} ${radius} 0 0 1 0 ${2 * radius}a${radius} ${radius} 0 0 1 0 ${-2 * radius}`;

export interface ProgressRadialProps extends ViewProps {
  /** In per cent. */
  value?: number;
  status?: ColorToken;
  /** A second share, drawn on the same ring. */
  secondValue?: number;
  secondValueColor?: ColorToken;
  /** Colours that no token names, in place of the two above. */
  colors?: [first: string, second: string];
  /** Both stand in the middle. */
  label?: ReactNode;
  description?: ReactNode;
  align?: Alignable;
}

export function ProgressRadial(props: ProgressRadialProps) {
  const { value, status = 'MAIN', secondValue, secondValueColor = 'INFO', ...others } = props;
  const { label, description, colors, align, style, ...rest } = others;
  const side = size * useTextScale();
  const arcs = [
    { share: percentage(value), color: colors?.[0] ?? getColorStyle(status) },
    { share: percentage(secondValue), color: colors?.[1] ?? getColorStyle(secondValueColor) },
  ];
  // Both start at the top: the shorter one lies on the longer one, so that both are seen.
  const shapes = arcs
    .filter(({ share }) => share > 0)
    .sort((one, other) => other.share - one.share)
    .map(({ share, color }) => ({
      d: circle,
      strokeWidth,
      stroke: color,
      strokeDasharray: `${(length * share) / 100} ${length}`,
    }));
  const track = { d: circle, strokeWidth, stroke: getColorStyle('GREY20') };
  return (
    <View
      {...sayShare(percentage(value))}
      style={[{ width: side, height: side }, alignSelf(align), style]}
      {...rest}
    >
      <Drawing size={side} viewBox={`0 0 ${size} ${size}`} shapes={[track, ...shapes]} />
      <View style={styles.middle}>
        <RadialWords label={label} description={description} />
      </View>
    </View>
  );
}

ProgressRadial.displayName = 'ProgressRadial';

type RadialWordsProps = Pick<ProgressRadialProps, 'label' | 'description'> & { inverted?: boolean };

/** What stands in the middle of a ring or a disk. */
export const RadialWords = ({ label, description, inverted }: RadialWordsProps) => (
  <>
    {wrapText(label, (text) => (
      <Text typo={['has-text-centered', 'has-text-weight-medium']} inverted={inverted} style={styles.label}>
        {text}
      </Text>
    ))}
    {wrapText(description, (text) => (
      <Text level="FOUR" typo="has-text-centered" inverted={inverted}>
        {text}
      </Text>
    ))}
  </>
);

const styles = StyleSheet.create({
  middle: {
    position: 'absolute',
    top: 0,
    right: strokeWidth,
    bottom: 0,
    left: strokeWidth,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { alignSelf: 'center', fontSize: 20, lineHeight: 26 },
});

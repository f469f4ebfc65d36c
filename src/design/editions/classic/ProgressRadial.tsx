/*
 * Draws one or two shares as a ring, or else a filled disk or a loading placeholder.
 * `ProgressRadial` turns alerts into colours and picks the form; the shared ring does the drawing.
 */
import { StyleSheet, View } from 'react-native';

import {
  RadialWords,
  ProgressRadial as Ring,
  type ProgressRadialProps as RingProps,
} from '../../components/ProgressRadial';
import { Skeleton } from '../../components/Skeleton';
import { alignSelf } from '../../helpers/alignment';
import { getColorStyle } from '../../theme';
import { getAlertStyle, type AlertState } from './alerts';
import { freeContent } from './freeContent';

interface ProgressRadialProps extends Omit<
  RingProps,
  'value' | 'status' | 'secondValue' | 'secondValueColor' | 'colors'
> {
  /** Two shares from 0 to 100, each with its colour. */
  percent?: number;
  alert?: AlertState;
  secondPercent?: number;
  secondAlert?: AlertState;
  /** The ring is closed, whatever `percent` says. */
  full?: boolean;
  /** A filled disk in place of the ring. */
  disk?: boolean;
  skeleton?: boolean;
}

export function ProgressRadial({
  percent,
  alert,
  secondPercent,
  secondAlert,
  ...props
}: ProgressRadialProps) {
  const { full, disk, skeleton, ...ring } = props;
  const { label, description, align, ...rest } = ring;
  const color = getAlertStyle(alert) || '#109db9';
  // The placeholder wins over `disk` and `full`. It has the size and alignment of the disk, and
  // keeps only the caller's `testID` and `style`.
  if (skeleton) return <Skeleton testID={rest.testID} style={[styles.disk, alignSelf(align), rest.style]} />;
  if (disk) {
    // The disk shows its words on the alert colour and ignores both shares.
    return (
      <View style={[styles.disk, alignSelf(align), { backgroundColor: color }]} {...rest}>
        <RadialWords label={label} description={description} inverted />
      </View>
    );
  }
  // The ring gets `ring` rather than `rest`, because it needs label, description and alignment
  // too. The colours stand in the order of the values: the first for `value`, the second for
  // `secondValue`.
  return (
    <Ring
      {...ring}
      value={full ? 100 : percent}
      secondValue={secondPercent}
      colors={[color, getAlertStyle(secondAlert) || getColorStyle('TERTIARY')]}
    />
  );
}

ProgressRadial.displayName = 'ProgressRadial';

/** Content that goes with a ring, such as its legend. */
export const ProgressRadialItem = freeContent('ProgressRadialItem');

const styles = StyleSheet.create({
  disk: { width: 100, height: 100, alignItems: 'center', justifyContent: 'center', borderRadius: 50 },
});

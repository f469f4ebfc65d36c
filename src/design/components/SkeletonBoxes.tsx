import { StyleSheet, View } from 'react-native';

import { SpacerSize } from '../helpers/spacing';
import { t } from '../wording.fr';
import { Skeleton } from './Skeleton';

interface SkeletonBoxesProps {
  heights: number[];
  /** What is loading, for those who don't see the boxes. */
  label?: string;
}

/** One pulsing box for each height, in place of blocks that are still loading. */
export const SkeletonBoxes = ({ heights, label = t('design.loading') }: SkeletonBoxesProps) => (
  <View role="progressbar" aria-label={label} style={styles.boxes}>
    {heights.map((height, place) => (
      <Skeleton key={place} style={[styles.box, { height }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({ boxes: { gap: SpacerSize.FOUR }, box: { borderRadius: 6 } });

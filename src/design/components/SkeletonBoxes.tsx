import { StyleSheet, View } from 'react-native';

import { SpacerSize } from '../helpers/spacing';
import { t } from '../wording.fr';
import { Box, BoxContent } from './Box';
import { Skeleton } from './Skeleton';

interface SkeletonBoxesProps {
  heights: number[];
  /** What is loading, for those who don't see the boxes. */
  label?: string;
}

const lineHeight = 14;
const lineLengths = ['45%', '70%', '60%', '35%'] as const;

/** A box with as many lines as it has room for. What is lower than a box is a line by itself. */
function Placeholder({ height, place }: { height: number; place: number }) {
  const room = height - 2 * SpacerSize.FOUR;
  if (room < lineHeight)
    return <Skeleton style={[styles.line, { height, width: lineLengths[place % lineLengths.length] }]} />;
  const count = Math.floor((room + SpacerSize.THREE) / (lineHeight + SpacerSize.THREE));
  return (
    <Box style={{ height }}>
      <BoxContent style={styles.lines}>
        {lineLengths.slice(0, count).map((width) => (
          <Skeleton key={width} style={[styles.line, { width }]} />
        ))}
      </BoxContent>
    </Box>
  );
}

/** One box for each height, in place of boxes that are still loading. */
export const SkeletonBoxes = ({ heights, label = t('design.loading') }: SkeletonBoxesProps) => (
  <View accessible role="progressbar" aria-label={label} style={styles.boxes}>
    {heights.map((height, place) => (
      <Placeholder key={place} height={height} place={place} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  boxes: { gap: SpacerSize.FOUR },
  lines: { gap: SpacerSize.THREE },
  line: { height: lineHeight, borderRadius: lineHeight / 2 },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/design/components/Skeleton';
import { Box, BoxContent, SpacerSize } from '@/design/editions/restitution';

import { t } from '../wording.fr';

interface StackProps {
  children: ReactNode;
  gap?: SpacerSize;
}

export const Stack = ({ children, gap = SpacerSize.MEDIUM }: StackProps) => (
  <View style={{ gap }}>{children}</View>
);

/** A picture, and what stands beside it. */
export const Row = ({ start, children }: { start: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    {start}
    <View style={styles.beside}>{children}</View>
  </View>
);

export const Card = (props: StackProps) => (
  <Box>
    <BoxContent>
      <Stack {...props} />
    </BoxContent>
  </Box>
);

export const GreyBox = (props: StackProps) => (
  <Box shadowless background="GREY_LIGHT">
    <BoxContent>
      <Stack gap={SpacerSize.SMALL} {...props} />
    </BoxContent>
  </Box>
);

/** One pulsing box for each height. */
export const Placeholder = ({ heights }: { heights: number[] }) => (
  <View role="progressbar" aria-label={t('components.loading')} style={styles.boxes}>
    {heights.map((height, index) => (
      <Skeleton key={index} style={[styles.box, { height }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  beside: { flex: 1 },
  boxes: { gap: SpacerSize.MEDIUM },
  box: { borderRadius: 6 },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Box, BoxContent, SpacerSize } from '@/design/editions/restitution';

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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  beside: { flex: 1 },
});

import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Box, BoxContent, SpacerSize } from '@/design/app';

/** A card on the dark ground of the discounts. */
export const PromoCard = ({ children, testId }: { children: ReactNode; testId?: string }) => (
  <Box shadowless testId={testId}>
    <BoxContent style={styles.content}>{children}</BoxContent>
  </Box>
);

const styles = StyleSheet.create({ content: { gap: SpacerSize.THREE, paddingTop: SpacerSize.FIVE } });

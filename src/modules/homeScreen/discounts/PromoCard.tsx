import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Box, BoxContent, SpacerSize } from '@/design/app';

interface PromoCardProps {
  children: ReactNode;
  testId?: string;
  /** Takes the height of its place, whatever it holds. */
  fills?: boolean | undefined;
}

/** A card on the dark ground of the discounts. */
export const PromoCard = ({ children, testId, fills }: PromoCardProps) => (
  <Box shadowless testId={testId} style={fills && styles.filling}>
    <BoxContent style={fills ? styles.fitted : styles.content}>{children}</BoxContent>
  </Box>
);

const styles = StyleSheet.create({
  content: { gap: SpacerSize.THREE, paddingTop: SpacerSize.FIVE },
  filling: { flex: 1 },
  fitted: { flex: 1, justifyContent: 'center', gap: SpacerSize.TWO },
});

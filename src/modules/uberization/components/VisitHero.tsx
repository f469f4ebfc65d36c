/*
 * Draws a hero picture with a column of boxes laid over it, and the box that goes into such a
 * column. The hero spaces the boxes, and each box spaces its own content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Box, BoxContent, Hero, SpacerSize } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { pageMargin } from '@/design/helpers/spacing';

const picture = require('@/assets/visit/arrivee-nv-logement.webp') as ImageSource;

/** A picture, with boxes that begin over its lower edge. */
export function VisitHero({ children }: { children: ReactNode }) {
  // `overlap` takes an array, and React tells the elements of an array apart by their `key`.
  const boxes = (
    <View key="boxes" style={styles.boxes}>
      {children}
    </View>
  );
  return <Hero backgroundSrc={picture} backgroundHeight={220} overlap={[boxes]} />;
}

export function VisitBox({ children }: { children: ReactNode }) {
  return (
    <Box>
      <BoxContent>
        <View style={styles.content}>{children}</View>
      </BoxContent>
    </Box>
  );
}

const styles = StyleSheet.create({
  boxes: { paddingHorizontal: pageMargin, paddingBottom: pageMargin, gap: SpacerSize.FOUR },
  content: { gap: SpacerSize.FOUR },
});

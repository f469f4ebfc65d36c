/*
 * Gives the shop's blocks a common background, spacing and optional title.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CustomSection } from '@/components/layout/CustomSection';
import { SpacerSize, TesseraColor, Title, TitleLevels } from '@/design/app';

/** The frame of each block of the shop. */
export function ShopSection({ title, children }: { title?: string; children: ReactNode }) {
  // The title may be left out: the skeletons do so, and put a grey bar first among the children
  // instead.
  return (
    <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE} paddingless={['TOP']} style={styles.section}>
      {!!title && <Title level={TitleLevels.FOUR}>{title}</Title>}
      {children}
    </CustomSection>
  );
}

const styles = StyleSheet.create({ section: { gap: SpacerSize.THREE } });

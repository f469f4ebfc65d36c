/*
 * Lays out a product as a picture beside a column with its name and whatever the caller adds
 * below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Maybe } from '@/core/types/Answered';
import { Image, SpacerSize, Title, TitleLevels, TypographyBold } from '@/design/app';

interface ProductRowProps {
  picture: Maybe<string>;
  name: Maybe<string>;
  /** What stands below the name. */
  children: ReactNode;
}

/**
 * Shared with the skeletons, so that a placeholder's picture is as large as the real one.
 */
export const pictureSize = 74;

/**
 * Either value may be missing. Without a picture its column still keeps its width of 74, so names
 * stay aligned from one card to the next; without a name no title is drawn.
 */
export function ProductRow({ picture, name, children }: ProductRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        {!!picture && <Image src={picture} width={pictureSize} height={pictureSize} />}
      </View>
      <View style={styles.details}>
        {!!name && (
          <Title level={TitleLevels.SIX} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
            {name}
          </Title>
        )}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
  picture: { width: pictureSize },
  details: { flex: 1, gap: SpacerSize.ONE },
});

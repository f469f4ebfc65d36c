import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { Box, BoxContent, IconName, SpacerSize, Tag, Text, View } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { pageMargin } from '@/design/helpers/spacing';

import { useOptionsChildMode } from './useOptionsChildMode';
import type { ChildOption } from './useOptionsChildMode';
import { childText } from './wording.fr';

const picture = require('@/assets/backgrounds/childMode.webp') as ImageSource;

interface FeatureItemProps {
  item: ChildOption;
  /** Where one card of the row is tagged, all keep room for a tag. */
  hasStateRow: boolean;
  onClick: (item: ChildOption) => void;
}

function FeatureItem({ item, hasStateRow, onClick }: FeatureItemProps) {
  // Half the row, less what lets the next card show.
  const width = Math.min(useWindowDimensions().width / 2 - SpacerSize.SIX, 220);
  return (
    <Box style={{ width }} chevron="corner" onClick={() => onClick(item)}>
      <BoxContent backgroundSrc={picture} style={styles.name}>
        <Text level="TWO" typo={['has-text-weight-semibold', 'has-text-centered']}>
          {item.libelleCommercial}
        </Text>
      </BoxContent>
      <View style={hasStateRow && styles.state}>
        {!!item.statut && (
          <Tag
            small
            variant="SUCCESS"
            iconName={IconName.CHECK_CIRCLE}
            label={childText('masteryOfUsage.options.tagLabel')}
          />
        )}
      </View>
    </Box>
  );
}

/** The first options of a child's line, in a row that runs to the screen's edges. */
export const BoxChildFeatures = observer(function BoxChildFeatures() {
  const { additionnalOfferItems, handleGoToWebview, hasFailed, retry } = useOptionsChildMode(true);
  const hasStateRow = additionnalOfferItems.some(({ statut }) => !!statut);
  return (
    <>
      {hasFailed && <ErrorNotification title={childText('masteryOfUsage.options.error')} onRetry={retry} />}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.toEdges}
        contentContainerStyle={styles.row}
      >
        {additionnalOfferItems.map((item, index) => (
          <FeatureItem
            key={`${item.idOffre}${index}`}
            item={item}
            hasStateRow={hasStateRow}
            onClick={handleGoToWebview}
          />
        ))}
      </ScrollView>
    </>
  );
});

const styles = StyleSheet.create({
  toEdges: { marginHorizontal: -pageMargin, flexGrow: 0 },
  row: { paddingHorizontal: pageMargin, gap: SpacerSize.THREE },
  // The picture keeps its star at the edge, clear of the name.
  name: { flexGrow: 1, minHeight: 88, justifyContent: 'center', paddingHorizontal: SpacerSize.SIX },
  state: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});

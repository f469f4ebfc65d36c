import { observer } from 'mobx-react-lite';
import { FlatList, StyleSheet } from 'react-native';

import { CustomSection } from '@/components/CustomSection';
import { useStores } from '@/core/stores';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { SpacerSize, TesseraColor, View as Area } from '@/design/app';
import { useProfileRights } from '@/screenHelpers/useProfileRights';

import { AttachSelector } from './AttachSelector';
import { BoxSelector } from './BoxSelector';
import { LineSelectorSkeleton } from './LineSelectorSkeleton';
import { useScrollToLine } from './useScrollToLine';

interface LineSelectorProps {
  /** Takes all the room that its parent gives. */
  isFlex?: boolean;
}

/** The person's lines side by side, one of which every screen is about. A holder can add another. */
export const LineSelector = observer(function LineSelector({ isFlex = false }: LineSelectorProps) {
  const { lineSelectoreStore } = useStores();
  const { isHolder } = useProfileRights();
  const { flatListRef, onScrollToIndexFailed } = useScrollToLine();
  const { getLineNameOrNumber, lineSelectorListAll } = lineSelectoreStore;
  if (lineSelectorListAll.length === 0) return <LineSelectorSkeleton />;

  const boxes = lineSelectorListAll.map((item) => ({
    item,
    label: getLineNameOrNumber(item, false) ?? nationalizeAndSpace(item.numeroTel) ?? '',
    title: getLineNameOrNumber(item, false, item.abonnement?.libelle) ?? '',
  }));
  return (
    <Area flexable={isFlex} backgroundColor={TesseraColor.NEUTRAL_FADE}>
      <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE} paddingless={['TOP', 'BOTTOM']}>
        <FlatList
          ref={flatListRef}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.boxes}
          data={boxes}
          keyExtractor={({ item }) => item.id}
          renderItem={({ item }) => <BoxSelector {...item} />}
          ListFooterComponent={isHolder ? <AttachSelector /> : null}
          onScrollToIndexFailed={onScrollToIndexFailed}
        />
      </CustomSection>
    </Area>
  );
});

const styles = StyleSheet.create({ boxes: { paddingVertical: 2, gap: SpacerSize.FOUR } });

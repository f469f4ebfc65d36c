import { observer } from 'mobx-react-lite';
import { FlatList, StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { Spacer, SpacerSize, TesseraColor, View } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

import { t } from '../wording.fr';
import { AttachSelector } from './AttachSelector';
import { BoxSelector } from './BoxSelector';
import type { BoxSelectorProps } from './BoxSelector';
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
  const { flatListRef, onScrollToIndexFailed } = useScrollToLine<BoxSelectorProps>();
  const { getLineNameOrNumber, lineSelectorList, storeStatus } = lineSelectoreStore;
  if (lineSelectorList.length === 0 && storeStatus !== StoreStatus.ONLINE) {
    return storeStatus === StoreStatus.ERROR ? null : <LineSelectorSkeleton />;
  }

  const boxes = lineSelectorList.map((item) => {
    const offer = item.abonnement?.libelle;
    const label = getLineNameOrNumber(item, false) ?? nationalizeAndSpace(item.numeroTel);
    // A line without a number goes by its offer, which stands below its name if it has one.
    const title = item.numeroTel ? getLineNameOrNumber(item, false, offer) : label && offer;
    return { item, label: label ?? offer ?? '', title: title ?? '' };
  });
  return (
    <View
      flexable={isFlex}
      backgroundColor={TesseraColor.NEUTRAL_FADE}
      role="radiogroup"
      aria-label={t('modules.myLinesNew.lineSelector')}
    >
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
    </View>
  );
});

/** The selector as a section above others, for holders alone. */
export const LinesSelector = observer(function LinesSelector() {
  const { isHolder } = useProfileRights();
  return (
    <>
      {isHolder && <LineSelector />}
      <Spacer size={SpacerSize.FOUR} />
    </>
  );
});

const styles = StyleSheet.create({
  // The boxes pass under the edges of the screen, and their shadows need room.
  boxes: { paddingVertical: 6, paddingHorizontal: pageMargin, gap: SpacerSize.FOUR },
});

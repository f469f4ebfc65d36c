import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { useInView } from '@/components/inView/InViewProvider';
import { useStores } from '@/core/stores';
import { SpacerSize, Title, TitleLevels } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';

import { DiscountCard } from './DiscountCard';
import { t } from './wording.fr';

/** What scrolls with the lines. */
interface DetailsSectionProps {
  above: ReactElement;
  below: ReactElement | null;
}

/** One card for each line. */
export const DetailsSection = observer(function DetailsSection({ above, below }: DetailsSectionProps) {
  const { lineSelectoreStore } = useStores();
  const { checkAllInView } = useInView();
  return (
    <FlatList
      data={lineSelectoreStore.lineSelectorListAll}
      renderItem={({ item }) => <DiscountCard contract={item} />}
      ListHeaderComponent={
        <>
          {above}
          <Title level={TitleLevels.FOUR} style={styles.title}>
            {t('common.solvantaHomeScreen.myDiscountDetails.content.title')}
          </Title>
        </>
      }
      ListFooterComponent={below}
      onLayout={checkAllInView}
      onScroll={checkAllInView}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
    />
  );
});

const styles = StyleSheet.create({ title: { margin: pageMargin, marginBottom: SpacerSize.THREE } });

/*
 * Shows the search form and a card for each line type found in the contracts, and passes on links
 * that name a type. With focus, contracts and a linked type all present, it goes home first and
 * then opens the matching topic.
 */
import { observer } from 'mobx-react-lite';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { AboveTabsContext } from '@/components/layout/useBottomInset';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { SpacerSize } from '@/design/app';
import { MeiliSearchForm } from '@/modules/meiliSearch';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { EquipementCard } from '../components/EquipementCard';
import { getTypeLinesData } from '../contents';
import { hubPage } from '../rules';
import { t } from '../wording.fr';

/** The hub: one card for each kind of line that the customer holds. */
export const AssistanceScreen = observer(function AssistanceScreen() {
  const { contracts } = useStores().lineSelectoreStore;
  const linkedType = useRouteParams<'AssistanceScreen'>()?.type;
  const isInTab = use(AboveTabsContext);
  const contents = getTypeLinesData(contracts);

  // No page is given to tag until the contracts are known.
  usePageTag(contracts ? hubPage : undefined, 'focus', [contracts]);
  useFocusEffect(
    (isFocused) => {
      // A link may arrive before the contracts do. The effect then stops here, and runs again when
      // `contracts` changes, so the link is still followed.
      if (!isFocused || !contracts || !linkedType) return;
      const content = contents.find(({ type }) => String(type) === linkedType);
      // The way back from a linked topic leads home, not through this screen.
      navigate(BottomTapScreens.HOME_SCREEN);
      // A linked type that the customer does not hold matches no content, and the visit ends on
      // the home screen.
      if (content) navigate('AssistanceItemScreen', { data: content.data, type: content.type });
    },
    [contracts, linkedType],
  );

  return (
    <Screen header={isInTab ? 'tab' : 'bar'} title={t('modules.assistance.title')}>
      <MeiliSearchForm />
      <View testID="mainAssistance" style={styles.cards}>
        {contents.map((content) => (
          <EquipementCard key={content.icon} {...content} />
        ))}
      </View>
    </Screen>
  );
});

const styles = StyleSheet.create({ cards: { gap: SpacerSize.FOUR } });

/*
 * Gathers what is known of the current line into a few facts and lets the section table decide
 * what to draw from them. The figures come from the consumption store, which the screen observes,
 * so a refresh or a change of line redraws it. Tags, line details and the refresh handler are set
 * up by hooks on the way. With no current contract it gives way to `NoFigures`, which can start
 * the first load.
 */
import { useScrollToTop } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import type { ScrollView as NativeScrollView } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import { drawSections } from '@/components/layout/sections';
import { useStores } from '@/core/stores';
import { isKubo, isMobile } from '@/core/utils/lineTypes';
import { View } from '@/design/app';
import { useInitGigaDon } from '@/modules/gigaDon';
import { useLineDetails } from '@/modules/myLines';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { FiguresError, IncompleteFigures } from '../components/MissingFigures';
import { stack } from '../components/stack';
import { useConsuPageTags } from '../hooks/tags';
import { useRefresh } from '../hooks/useRefresh';
import { hasLostFigures } from '../lookups';
import { ConsumptionNotificationsIncitation } from '../sections/ConsumptionNotificationsIncitation';
import { t } from '../wording.fr';
import { consumptionSections } from './consumptionSections';
import { NoFigures } from './NoFigures';

/** What the current line has used. The last known figures stand at once, so nothing is ever loading. */
export const ConsumptionScreen = observer(function ConsumptionScreen({ source }: { source?: string }) {
  const { contract, currentContract, isOutdated } = useStores().consumptionStore;
  const params = useRouteParams<'ConsumptionScreen'>()?.params;
  const { onRefresh } = useRefresh();
  // Each flag takes the side cards off one kind of line: the first for plain boxes, the second for
  // every other line.
  const removed = useFlag('ENABLE_REMOVE_FIX_CONSUMPTION', 'ENABLE_REMOVE_MOBILE_CONSUMPTION');
  const scrollView = useRef<NativeScrollView>(null);
  // Pressing the tab of the screen already in view scrolls this list back to the top.
  useScrollToTop(scrollView);
  useConsuPageTags();
  useInitGigaDon();
  useLineDetails(['packageChangeEligibility', 'calculateReconstructedData']);
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render, and the contract may arrive between two renders.
  if (!currentContract) return <NoFigures />;

  const isPlainBox = isKubo(currentContract);
  // Without a main gauge, a notice stands in its place.
  const hasNotice = isPlainBox || !!contract.mainCounterData;
  // A source in the route's parameters wins over the one given as a prop, so a link can choose the
  // counters even where the screen is embedded with its own source.
  const facts = {
    isPlainBox,
    isMobile: isMobile(currentContract),
    hasSideCards: !(isPlainBox
      ? removed.isRemoveFixConsumptionEnabled
      : removed.isRemoveMobileConsumptionEnabled),
    source: params?.source ?? source,
  };
  // The key on the inner view remounts the sections when the customer goes from a plain box to
  // another kind of line, so no local state carries over. Outdated figures and lost ones are never
  // reported together: the outdated notice takes precedence.
  return (
    <Screen
      header="page"
      title={t(`modules.consumption.myConsuSub.${isPlainBox}`)}
      scroll={{ id: 'consumptionScreenScrollView', ref: scrollView, refresh: true, onRefresh }}
    >
      <View key={String(isPlainBox)} style={stack.apart}>
        {hasNotice && isOutdated && <FiguresError title={t('modules.consumption.notRefreshed')} />}
        {hasNotice && !isOutdated && hasLostFigures(currentContract) && <IncompleteFigures />}
        {drawSections(consumptionSections, facts)}
      </View>
      <ConsumptionNotificationsIncitation />
    </Screen>
  );
});

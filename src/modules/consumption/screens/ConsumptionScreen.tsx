import { useScrollToTop } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import type { ScrollView as NativeScrollView } from 'react-native';

import { CustomSection } from '@/components/layout/CustomSection';
import { GreyBackground } from '@/components/layout/GreyBackground';
import { GreyPageHeader } from '@/components/headers/GreyPageHeader';
import { drawSections } from '@/components/layout/sections';
import { getConfigParameter } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { isKubo } from '@/core/utils/lineTypes';
import { ScrollView, Spacer, SpacerSize, TesseraColor } from '@/design/app';
import { useRouteParams } from '@/navigation/useRouteParams';

import { stack } from '../components/stack';
import { useConsuPageTags } from '../hooks/tags';
import { useRefresh } from '../hooks/useRefresh';
import { t } from '../wording.fr';
import { consumptionSections } from './consumptionSections';
import { NoFigures } from './NoFigures';

/** What the current line has used. The last known figures stand at once, so nothing is ever loading. */
export const ConsumptionScreen = observer(function ConsumptionScreen({ source }: { source?: string }) {
  const { currentContract } = useStores().consumptionStore;
  const params = useRouteParams<{ params: { source?: string } }>()?.params;
  const { onRefresh } = useRefresh();
  const scrollView = useRef<NativeScrollView>(null);
  useScrollToTop(scrollView);
  useConsuPageTags();
  if (!currentContract) return <NoFigures />;

  const isPlainBox = isKubo(currentContract);
  return (
    <GreyBackground safeBottom>
      <GreyPageHeader title={t(`modules.consumption.myConsuSub.${isPlainBox}`)} />
      <ScrollView
        id="consumptionScreenScrollView"
        ref={scrollView}
        bounce={!!getConfigParameter('scrollview_bounce')}
        refresh
        onRefresh={onRefresh}
      >
        <CustomSection
          key={String(isPlainBox)}
          backgroundColor={TesseraColor.NEUTRAL_FADE}
          paddingless={['TOP']}
          style={stack.apart}
        >
          {drawSections(consumptionSections, { isPlainBox, source: params?.source ?? source })}
        </CustomSection>
        <Spacer size={SpacerSize.EIGHT} />
      </ScrollView>
    </GreyBackground>
  );
});

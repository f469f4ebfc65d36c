import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { CustomSection } from '@/components/layout/CustomSection';
import { GreyBackground } from '@/components/layout/GreyBackground';
import { MainHeaderTitle } from '@/components/headers/MainHeaderTitle';
import { drawSections } from '@/components/layout/sections';
import { barOverlap } from '@/components/tabBar/tabPlaces';
import { TypeLine } from '@/core/enums';
import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { isMobile } from '@/core/utils/lineTypes';
import { ScrollView, SpacerSize, TesseraColor, View } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { pageMargin } from '@/design/helpers/spacing';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useInvoices } from '@/screenHelpers/customer/useInvoices';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';
import { useScrollToElement } from '@/screenHelpers/screen/useScrollToElement';
import { useTagChildLine } from '@/screenHelpers/tags/useTagChildLine';
import { useTags } from '@/screenHelpers/tags/useTags';

import { lineSections, titleSections } from '../cockpit/cockpitSections';
import { useIsRendering } from '../cockpit/useIsRendering';
import { t } from '../cockpit/wording.fr';
import { LineSelector } from '../lineSelector/LineSelector';
import { useRecommandedOptions } from '../recommendedOptions/useRecommandedOptions';

const childMode = require('@/assets/backgrounds/childMode.webp') as ImageSource;

const page = {
  page: 'Recapitulatif_info_sur_une_ligne',
  pageCategorie: 'Information',
  parcours: 'Hub',
  univers: 'Offre',
};

function usePageTag(): void {
  const { myLinesStore } = useStores();
  const { constructPageVariant, sendTags } = useTags();
  useFocusEffect((isFocused) => {
    if (!isFocused) return;
    const pageVariante = constructPageVariant({ typeLigne: String(myLinesStore.equipment.typeLine) });
    void sendTags(TagCoType.PAGE, { ...page, pageVariante });
  }, []);
}

/** What the sections about a line are created anew for, so that lists that were unfolded fold again. */
function useLineKey(): string {
  const { lineSelectoreStore, myLinesStore } = useStores();
  const { isRestricted } = useProfileRights();
  const { displayedInvoice } = useInvoices();
  return [
    isMobile(lineSelectoreStore.currentContract),
    myLinesStore.equipment.typeLine === TypeLine.FIXE,
    displayedInvoice?.id,
    isRestricted,
  ].join();
}

/** The cockpit: one line at a glance, and the way to everything about it. */
export const MyLinesNewScreen = observer(function MyLinesNewScreen() {
  const { isDelegatedOrRestricted, isRestricted } = useProfileRights();
  const { isChildLine } = useTagChildLine();
  const { scrollViewRef } = useScrollToElement(false);
  const { currentContract } = useStores().lineSelectoreStore;
  const facts = { isRendering: useIsRendering(), isMobileLine: isMobile(currentContract) };
  const lineKey = useLineKey();
  useRecommandedOptions();
  usePageTag();

  return (
    <GreyBackground>
      <MainHeaderTitle title={t(`modules.myLines.${isDelegatedOrRestricted ? 'titleSingular' : 'title'}`)} />
      <ScrollView ref={scrollViewRef}>
        <View key={`${isRestricted}${isDelegatedOrRestricted}`}>
          {!isDelegatedOrRestricted && <LineSelector isFlex />}
          <CustomSection
            backgroundColor={TesseraColor.NEUTRAL_FADE}
            backgroundSrc={isChildLine ? childMode : undefined}
            style={[styles.sections, styles.aboveTabs]}
          >
            {drawSections(titleSections, facts)}
            <View key={lineKey} style={styles.sections}>
              {drawSections(lineSections, facts)}
            </View>
          </CustomSection>
        </View>
      </ScrollView>
    </GreyBackground>
  );
});

const styles = StyleSheet.create({
  sections: { gap: SpacerSize.FOUR },
  aboveTabs: { paddingBottom: pageMargin + barOverlap },
});

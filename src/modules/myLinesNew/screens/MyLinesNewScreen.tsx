import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { NamesAndOrderNotice } from '@/components/errors/NamesAndOrderNotice';
import { CustomSection } from '@/components/layout/CustomSection';
import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { drawSections } from '@/components/layout/sections';
import { barOverlap } from '@/components/tabBar/tabPlaces';
import { TypeLine } from '@/core/enums';
import { useStores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { isMobile } from '@/core/utils/lineTypes';
import { objectToString } from '@/core/utils/tags';
import { SpacerSize, TesseraColor, View } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { pageMargin } from '@/design/helpers/spacing';
import { useRedirectToLines } from '@/modules/customizeMyLines';
import { LinesError, useLineDetails } from '@/modules/myLines';
import { useInvoices } from '@/screenHelpers/customer/useInvoices';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';
import { useIsRendering } from '@/screenHelpers/screen/useIsRendering';
import { useScrollToElement } from '@/screenHelpers/screen/useScrollToElement';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';
import { useTagChildLine } from '@/screenHelpers/tags/useTagChildLine';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { ChildMasteryUsage } from '../childMode/ChildMasteryUsage';
import { ChildModeModal } from '../childMode/ChildModeModal';
import { closingSections, lineSections, titleSections } from '../cockpit/cockpitSections';
import { t } from '../cockpit/wording.fr';
import { LineSelector } from '../lineSelector/LineSelector';

const childMode = require('@/assets/backgrounds/childMode.webp') as ImageSource;

const page = {
  page: 'Recapitulatif_info_sur_une_ligne',
  pageCategorie: 'Information',
  parcours: 'Hub',
  univers: 'Offre',
};

/** What the sections about a line are created anew for, so that lists that were expanded fold again. */
function useLineKey(): string {
  const { dataStore, lineSelectoreStore, myLinesStore } = useStores();
  const { isRestricted } = useProfileRights();
  const { displayedInvoice } = useInvoices();
  return [
    dataStore.isZolv,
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
  const { lineSelectoreStore, myLinesStore } = useStores();
  const { currentContract, scrollToChildModeSection } = lineSelectoreStore;
  const { cleanParamAfterScroll } = useRedirectToLines();
  const { scrollViewRef, elementChildRef, onChildLayout } = useScrollToElement(
    scrollToChildModeSection,
    cleanParamAfterScroll,
  );
  const facts = {
    isRendering: useIsRendering(),
    isMobileLine: isMobile(currentContract),
    isDelegatedOrRestricted,
    equipment: myLinesStore.equipment,
    isHomeBox: myLinesStore.equipment.typeLine === TypeLine.FIXE,
  };
  const lineKey = useLineKey();
  useLineDetails(['products', 'calculateReconstructedData']);
  const reload = useSessionReload();
  usePageTag(
    { ...page, pageVariante: objectToString({ typeLigne: String(myLinesStore.equipment.typeLine) }) },
    'focus',
  );

  return (
    <Screen
      header="tab"
      title={t(`modules.myLines.${isDelegatedOrRestricted ? 'titleSingular' : 'title'}`)}
      scroll={{ ref: scrollViewRef }}
      padded={false}
    >
      <View key={`${isRestricted}${isDelegatedOrRestricted}`}>
        {!isDelegatedOrRestricted && <LineSelector isFlex />}
        <CustomSection
          backgroundColor={TesseraColor.NEUTRAL_FADE}
          backgroundSrc={isChildLine ? childMode : undefined}
          // Without the selector, the section follows the title.
          paddingless={isDelegatedOrRestricted ? ['TOP'] : []}
          style={[styles.sections, !isChildLine && styles.aboveTabs]}
        >
          <LoadSwitch
            hasFailed={lineSelectoreStore.hasFailed}
            isLoading={lineSelectoreStore.storeStatus === StoreStatus.OFFLINE}
            isEmpty={!currentContract}
            errorTitle={t('common.solvantaHomeScreen.myLines.lostLines')}
            onRetry={reload}
          >
            {(myLinesStore.isError || myLinesStore.hasLostPrice) && !lineSelectoreStore.hasFailed && (
              <LinesError />
            )}
            <NamesAndOrderNotice />
            {drawSections(titleSections, facts)}
            <View key={lineKey} style={styles.sections}>
              {drawSections(lineSections, facts)}
            </View>
            {!isChildLine && drawSections(closingSections, facts)}
          </LoadSwitch>
        </CustomSection>
        {isChildLine && (
          <>
            <ChildMasteryUsage
              isRendering={facts.isRendering}
              refView={elementChildRef}
              onChildLayout={onChildLayout}
            />
            <CustomSection
              backgroundColor={TesseraColor.NEUTRAL_FADE}
              style={[styles.sections, styles.aboveTabs]}
            >
              {drawSections(closingSections, facts)}
            </CustomSection>
          </>
        )}
      </View>
      <ChildModeModal />
    </Screen>
  );
});

const styles = StyleSheet.create({
  sections: { gap: SpacerSize.FOUR },
  aboveTabs: { paddingBottom: pageMargin + barOverlap },
});

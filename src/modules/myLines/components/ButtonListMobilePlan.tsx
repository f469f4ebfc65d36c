/*
 * Draws a button to change a mobile plan, one to see its details, and the messages that come with
 * the eligibility answer. The id and the line type come from props, but the eligibility and the
 * commercial characteristic belong to the current contract of `myLinesStore`, so the props must
 * describe that same contract. As an observer, the component follows the store from loading to
 * loaded.
 */
import { observer } from 'mobx-react-lite';

import { IneligibilitySlider } from '@/components/ineligibility/IneligibilitySlider';
import type { LineKind } from '@/core/enums';
import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { UserRight } from '@/core/UserRight';
import { getTypeLineForTracking } from '@/core/wording/lineTypeWords';
import { Button } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { getMyLinesPageParams } from '../helpers/tags';
import { EnumPricePackage, myLineNavigationScreenList } from '../routeNames';
import { t } from '../wording.fr';

interface ButtonListMobilePlanProps {
  contractId: Maybe<string>;
  typeLine: LineKind;
  /** The line is a data key's. */
  isKey4Gor5G?: boolean;
}

const pageParams = getMyLinesPageParams('Detail_ligne');

/**
 * `CardDetails` opens the same screen on its price segment.
 */
const showPackage = () =>
  navigate(myLineNavigationScreenList.MODAL_PRICE_SCREEN, { activeIndex: EnumPricePackage.SEGMENT_PACKAGE });

/** What can be done about the plan of a phone or a data key, and why it can't be changed. */
export const ButtonListMobilePlan = observer(function ButtonListMobilePlan(props: ButtonListMobilePlanProps) {
  const { contractId, typeLine, isKey4Gor5G = false } = props;
  const { lineSelectoreStore, myLinesStore } = useStores();
  const { isMobileMigrationEnabled } = useFlag('ENABLE_MOBILE_MIGRATION');
  const openPage = useWebView();
  const tagClick = useClickTag(pageParams);
  // A restricted user gets no button and no message. This return comes after the hooks, whose
  // order must not change between renders.
  if (lineSelectoreStore.userRight === UserRight.RESTRICTED) return null;

  const { currentContract, isEligibilityLoaded } = myLinesStore;
  const eligibility = myLinesStore.currentContractChangeEligibility?.consulterEligibiliteMaintenanceOffres;
  const title = t('modules.myLines.offer.cta.changeMobilePackage');

  function changePackage() {
    tagClick({
      categorieclic: 'Mes_lignes_offre',
      nomclic: `Changer_de_forfait_${getTypeLineForTracking(typeLine)}`,
    });
    // Only a phone plan with the flag on goes to the native screen. The return keeps the web page
    // from opening as well; a data key goes on to its own web page whatever the flag.
    if (!isKey4Gor5G && isMobileMigrationEnabled) {
      navigate(RootScreens.MOBILE_MIGRATION_SCREEN, { contractId });
      return;
    }
    const uriKey = isKey4Gor5G ? 'changePackageKey4Gor5G' : 'changePackageMobile';
    void openPage({ params: { title, uriKey, uriParams: { id: contractId ?? '' } }, pageParams });
  }

  // Until the answer is loaded, the button shows as loading. Once loaded, it is enabled only if
  // `eligible` is truthy; with no eligibility at all it is disabled, and no slider explains it, as
  // there are no messages to show.
  return (
    <>
      <Button
        variant="CONVERSION"
        disabled={isEligibilityLoaded && !eligibility?.eligible}
        loading={!isEligibilityLoaded}
        accessibilityLabel={title}
        onClick={changePackage}
      >
        {title}
      </Button>
      {currentContract.commercialCharacteristic && (
        <Button variant="SECONDARY" onClick={showPackage}>
          {t('modules.myLines.offer.cta.showDetailOfPackage')}
        </Button>
      )}
      {isEligibilityLoaded && eligibility && (
        <IneligibilitySlider contractId={contractId} messages={eligibility.messages} />
      )}
    </>
  );
});

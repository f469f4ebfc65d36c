/*
 * Draws the card that leads to another plan, and decides whether its button can be pressed. The
 * contract comes from the consumption store, while the type of line and its eligibility come from
 * the lines store, whose details the consumption screen asks for. A press is tagged first, then
 * goes to the app's own migration screen or to a web page. For a phone, the card also shows the
 * messages that came with the eligibility answer.
 */
import { observer } from 'mobx-react-lite';

import { IneligibilitySlider } from '@/components/ineligibility/IneligibilitySlider';
import { TypeLine } from '@/core/enums';
import { useStores } from '@/core/stores';
import { ActionClic } from '@/core/tags/enums';
import { UserRight } from '@/core/UserRight';
import { isMobile } from '@/core/utils/lineTypes';
import { getTypeLineForTracking } from '@/core/wording/lineTypeWords';
import { Button } from '@/design/app';
import { LinesError } from '@/modules/myLines';
import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { consumptionPage, useConsumptionClick } from '../hooks/tags';
import { getPackageAdapterUrl } from '../models/packageChange';
import { SideCard } from './SideCard';
import { t } from './wording.fr';

const texts = 'modules.consumption.adaptForfait';

/** The way to another plan, and why a phone's can't be changed now. */
export const ClientPackageAdapter = observer(function ClientPackageAdapter() {
  const { consumptionStore, lineSelectoreStore, myLinesStore } = useStores();
  const { isMobileMigrationEnabled } = useFlag('ENABLE_MOBILE_MIGRATION');
  const openPage = useWebView();
  const sendClick = useConsumptionClick();
  const contract = consumptionStore.contract.data;
  // Restricted users don't get the card, and neither does a line whose contract isn't known yet.
  if (!contract || lineSelectoreStore.userRight === UserRight.RESTRICTED) return null;

  const { isEligibilityLoaded } = myLinesStore;
  const { id: contractId, typeLine } = myLinesStore.currentContract;
  const eligibility = myLinesStore.currentContractChangeEligibility?.consulterEligibiliteMaintenanceOffres;
  const isPhone = typeLine === TypeLine.MOBILE;
  // Only phones can be refused. A missing answer counts as a refusal, so the button stays disabled
  // while eligibility is unknown or when reading it failed; the error below the button tells the
  // second case apart.
  const isRefused = isPhone && !eligibility?.eligible;
  // Chooses the wording only, and is wider than `isPhone`: a data key gets the mobile texts
  // without needing to be eligible.
  const kind = isMobile(contract) ? 'mobile' : 'fix';
  const label = t(`${texts}.${kind}.btnCTAAdaptPackage`);

  const changePackage = () => {
    sendClick(ActionClic.REDIRECTION, `Changer_de_forfait_${getTypeLineForTracking(typeLine)}`);
    if (isPhone && isMobileMigrationEnabled) {
      navigate(RootScreens.MOBILE_MIGRATION_SCREEN, { contractId, fromPath: 'ConsumptionScreen' });
      return;
    }
    // The address depends on both the contract and the type of line. When there is none, the press
    // is tagged but no page opens.
    const page = getPackageAdapterUrl(contract, typeLine);
    if (page) void openPage({ params: { ...page, title: label }, pageParams: consumptionPage });
  };

  return (
    <SideCard title={t(`${texts}.${kind}.adaptMyPackage`)} description={t(`${texts}.description`)}>
      <Button variant="PRIMARY" loading={!isEligibilityLoaded} disabled={isRefused} onClick={changePackage}>
        {label}
      </Button>
      {isEligibilityLoaded && isRefused && myLinesStore.hasLost('packageChangeEligibility') && (
        <LinesError title={t(`${texts}.unavailable`)} />
      )}
      {isEligibilityLoaded && isPhone && (
        <IneligibilitySlider contractId={contractId} messages={eligibility?.messages} />
      )}
    </SideCard>
  );
});

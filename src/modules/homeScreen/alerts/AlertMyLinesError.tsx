import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { getConfigParameter } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { SpacerSize, View } from '@/design/app';
import { useEsimEligibity } from '@/modules/esim';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';

import { getAllAlertConfigs, hasUnpayedNotificationForContract } from './rules';
import { SectionAlertBox } from './SectionAlertBox';
import { getEsimAlert, getUnpayedErrorAlert } from './sectionAlerts';
import { useUnpayedError } from './useUnpayedError';

function useEsimAlert() {
  const { handleEsimNavigation, isEsimEligibilityLoading, shouldDisplayCard } = useEsimEligibity();
  const { localizedValue } = useLocalizedValue();
  const install = () => handleEsimNavigation(BottomTapScreens.MY_NEW_LINES_NAVIGATOR);
  return {
    handleEsimNavigation,
    esimDescription: localizedValue('modules.myLinesNew.eSIM.description', {}, install),
    isEsimEligibleToInstall: shouldDisplayCard && !isEsimEligibilityLoading,
  };
}

function useMyLinesAlertErrorConfig() {
  const { lineSelectoreStore, notificationsStore } = useStores();
  const { esimDescription, handleEsimNavigation, isEsimEligibleToInstall } = useEsimAlert();
  const { description, handleNavigation } = useUnpayedError();
  const contractId = lineSelectoreStore.currentContractId ?? '';
  const isUnpaid = hasUnpayedNotificationForContract(notificationsStore.notifications, contractId);
  const allAlertsToDisplay = getAllAlertConfigs(getConfigParameter('alertMyLinesOrder'), {
    EsimAvailableToDownloadAlert: getEsimAlert(
      isEsimEligibleToInstall,
      esimDescription,
      handleEsimNavigation,
    ),
    UnpayedError: getUnpayedErrorAlert(isUnpaid, description, handleNavigation),
  });
  return { allAlertsToDisplay, hasAnyAlert: allAlertsToDisplay.length > 0 };
}

/** Every alert about the current line. The cockpit keeps its sections apart by itself. */
export const AlertMyLinesError = observer(function AlertMyLinesError() {
  const { allAlertsToDisplay, hasAnyAlert } = useMyLinesAlertErrorConfig();
  if (!hasAnyAlert) return null;
  return (
    <View style={styles.alerts}>
      {allAlertsToDisplay.map((alert, place) => (
        <SectionAlertBox key={place} {...alert} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ alerts: { gap: SpacerSize.THREE } });

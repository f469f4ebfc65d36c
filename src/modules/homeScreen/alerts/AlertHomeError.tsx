import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { getConfigParameter } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { Spacer, SpacerSize } from '@/design/app';
import { Skeleton } from '@/design/components/Skeleton';
import { useHomeSkeleton } from '@/screenHelpers/customer/useHomeSkeleton';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';
import { useHealing } from '@/screenHelpers/screen/useHealing';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';

import { KeptPlace } from '../components/KeptPlace';
import { getAllAlertConfigs } from './rules';
import { SectionAlertBox } from './SectionAlertBox';
import { getIncidentOccuringAlert, getUnpayedErrorAlert } from './sectionAlerts';
import { useUnpayedError } from './useUnpayedError';

function useHomeAlertErrorConfig(isAlertError: boolean) {
  const { description, handleNavigation, isHomeUnpayedNotification } = useUnpayedError();
  const { amountDue } = useStores().invoicesStore;
  const { isDelegatedOrRestricted } = useProfileRights();
  const reload = useSessionReload();
  // Also when the configuration doesn't list the incident alert.
  useHealing(isAlertError, reload);
  const incident = getIncidentOccuringAlert(isAlertError, reload);
  const applicable = getAllAlertConfigs(getConfigParameter('alertHomeLinesOrder'), {
    IncidentOccuringError: incident,
    UnpayedError: getUnpayedErrorAlert(isHomeUnpayedNotification, description, handleNavigation, amountDue),
  });
  const alertToDisplay = applicable[0];
  // No other alert may hide a failure.
  const incidentBelow = applicable.slice(1).find((alert) => alert === incident);
  return { alertToDisplay, incidentBelow, isDelegatedOrRestricted };
}

/** The most pressing alert about the account. `isAlertError` says that the lines lack some of their data. */
export const AlertHomeError = observer(function AlertHomeError({ isAlertError }: { isAlertError: boolean }) {
  const { alertToDisplay, incidentBelow, isDelegatedOrRestricted } = useHomeAlertErrorConfig(isAlertError);
  const areNoticesAwaited = useHomeSkeleton();
  const spaced = (alert: ReactNode) => (
    <>
      {isDelegatedOrRestricted && <Spacer size={SpacerSize.FIVE} />}
      {alert}
      <Spacer size={SpacerSize.THREE} />
    </>
  );
  return (
    <>
      <KeptPlace
        name="alert"
        isAwaited={!alertToDisplay && areNoticesAwaited}
        placeholder={spaced(<Skeleton style={styles.placeholder} />)}
      >
        {alertToDisplay && spaced(<SectionAlertBox {...alertToDisplay} />)}
      </KeptPlace>
      {incidentBelow && (
        <>
          <SectionAlertBox {...incidentBelow} />
          <Spacer size={SpacerSize.THREE} />
        </>
      )}
    </>
  );
});

const styles = StyleSheet.create({ placeholder: { flex: 1, borderRadius: 6 } });

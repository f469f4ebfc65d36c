import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { getConfigParameter } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { Spacer, SpacerSize } from '@/design/app';
import { Skeleton } from '@/design/components/Skeleton';
import { useHomeSkeleton } from '@/screenHelpers/customer/useHomeSkeleton';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';
import { useHealing } from '@/screenHelpers/screen/useHealing';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';

import { KeptPlace } from '../components/KeptPlace';
import { getAlertConfig } from './rules';
import { SectionAlertBox } from './SectionAlertBox';
import { getIncidentOccuringAlert, getUnpayedErrorAlert } from './sectionAlerts';
import { useUnpayedError } from './useUnpayedError';

function useHomeAlertErrorConfig(isAlertError: boolean) {
  const { description, handleNavigation, isHomeUnpayedNotification } = useUnpayedError();
  const { isDelegatedOrRestricted } = useProfileRights();
  const haveNoticesFailed = useStores().notificationsStore.storeStatus === StoreStatus.ERROR;
  const reload = useSessionReload();
  // Also while an unpaid invoice takes the alert's place, and for the notices, which tell of such an invoice.
  useHealing(isAlertError || haveNoticesFailed, reload);
  const alertToDisplay = getAlertConfig(getConfigParameter('alertHomeLinesOrder'), {
    IncidentOccuringError: getIncidentOccuringAlert(isAlertError, reload),
    UnpayedError: getUnpayedErrorAlert(isHomeUnpayedNotification, description, handleNavigation),
  });
  return { alertToDisplay, isDelegatedOrRestricted };
}

/** The most pressing alert about the account. `isAlertError` says that the lines lack some of their data. */
export const AlertHomeError = observer(function AlertHomeError({ isAlertError }: { isAlertError: boolean }) {
  const { alertToDisplay, isDelegatedOrRestricted } = useHomeAlertErrorConfig(isAlertError);
  const areNoticesAwaited = useHomeSkeleton();
  const spaced = (alert: ReactNode) => (
    <>
      {isDelegatedOrRestricted && <Spacer size={SpacerSize.FIVE} />}
      {alert}
      <Spacer size={SpacerSize.THREE} />
    </>
  );
  return (
    <KeptPlace
      name="alert"
      isAwaited={!alertToDisplay && areNoticesAwaited}
      placeholder={spaced(<Skeleton style={styles.placeholder} />)}
    >
      {alertToDisplay && spaced(<SectionAlertBox {...alertToDisplay} />)}
    </KeptPlace>
  );
});

const styles = StyleSheet.create({ placeholder: { flex: 1, borderRadius: 6 } });

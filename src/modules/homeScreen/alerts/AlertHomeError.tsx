import { observer } from 'mobx-react-lite';

import { getConfigParameter } from '@/core/config/appConfig';
import { Spacer, SpacerSize } from '@/design/app';
import { useProfileRights } from '@/screenHelpers/useProfileRights';

import { getAlertConfig } from './rules';
import { SectionAlertBox } from './SectionAlertBox';
import { getIncidentOccuringAlert, getUnpayedErrorAlert } from './sectionAlerts';
import { useUnpayedError } from './useUnpayedError';

function useHomeAlertErrorConfig(isAlertError: boolean) {
  const { description, handleNavigation, isHomeUnpayedNotification } = useUnpayedError();
  const { isDelegatedOrRestricted } = useProfileRights();
  const alertToDisplay = getAlertConfig(getConfigParameter('alertHomeLinesOrder'), {
    IncidentOccuringError: getIncidentOccuringAlert(isAlertError),
    UnpayedError: getUnpayedErrorAlert(isHomeUnpayedNotification, description, handleNavigation),
  });
  return { alertToDisplay, isDelegatedOrRestricted };
}

/** The most pressing alert about the account. `isAlertError` says that the lines lack some of their data. */
export const AlertHomeError = observer(function AlertHomeError({ isAlertError }: { isAlertError: boolean }) {
  const { alertToDisplay, isDelegatedOrRestricted } = useHomeAlertErrorConfig(isAlertError);
  if (!alertToDisplay) return null;
  return (
    <>
      {isDelegatedOrRestricted && <Spacer size={SpacerSize.FIVE} />}
      <SectionAlertBox {...alertToDisplay} />
      <Spacer size={SpacerSize.THREE} />
    </>
  );
});

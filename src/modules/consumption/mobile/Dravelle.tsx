import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { Alert, Link, StatusState } from '@/design/app';

import { t } from '../alerts/wording.fr';
import { DravelleModal } from './DravelleModal';

/** The current line's alert about data outside its plan. */
export const Dravelle = observer(function Dravelle() {
  const { consumptionStore, eligibiliteDeblocageStore } = useStores();
  const { dravelle, fetchEligibiliteDeblocage, hasAlertFailed } = eligibiliteDeblocageStore;
  const { currentContractId } = consumptionStore;
  const client = useProvidedGraphClient();
  const [isOpen, setOpen] = useState(false);

  useEffect(
    () => void fetchEligibiliteDeblocage(client),
    [client, currentContractId, fetchEligibiliteDeblocage],
  );

  if (!dravelle) {
    const title = t('modules.consumption.dravelle.unavailable');
    return (
      hasAlertFailed && <ErrorNotification title={title} onRetry={() => fetchEligibiliteDeblocage(client)} />
    );
  }
  return (
    <>
      <Alert
        status={StatusState.INFO}
        title={dravelle.title}
        description={
          <Link onClick={() => setOpen(true)}>{t('modules.consumption.dravelle.dravelleEnSavoirPlus')}</Link>
        }
      />
      <DravelleModal dravelleData={dravelle} activatedModal={isOpen} onClosed={() => setOpen(false)} />
    </>
  );
});

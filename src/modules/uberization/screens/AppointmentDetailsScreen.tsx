import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { useTraces } from '@/screenHelpers/tags/useTraces';

import { OverlapBottomBox } from '../components/details/OverlapBottomBox';
import { OverlapHeaderBox } from '../components/details/OverlapHeaderBox';
import { VisitHero } from '../components/VisitHero';
import { t } from '../wording.fr';

/** A visit that is still to come. All that it shows is from the notice, and stays when the vendor fails. */
export const AppointmentDetailsScreen = observer(function AppointmentDetailsScreen() {
  useTraces('AppointmentDetailsScreen');
  const { uberizationStore: store } = useStores();
  return (
    <VisitHero>
      <OverlapHeaderBox />
      <OverlapBottomBox />
      {store.isError && (
        <ErrorNotification title={t('modules.uberization.errors.vendor')} onRetry={() => store.fetchInfo()} />
      )}
    </VisitHero>
  );
});

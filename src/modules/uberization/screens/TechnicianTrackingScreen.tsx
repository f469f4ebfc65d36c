import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { getColorStyle, SpacerSize, TesseraColor } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';
import { useTraces } from '@/screenHelpers/tags/useTraces';

import { LateContent } from '../components/tracking/LateContent';
import { RdvConfirmation } from '../components/tracking/RdvConfirmation';
import { RDVDetails } from '../components/tracking/RDVDetails';
import { TrackingMap } from '../components/tracking/TrackingMap';
import { useTracking } from '../components/tracking/useTracking';
import { goHome } from '../goHome';
import { dayOf, timeSlotOf } from '../rules';
import { AppointmentState, LateRdvStatus } from '../types';
import { t } from '../wording.fr';

const BelowMap = observer(function BelowMap({ status }: { status: string }) {
  const { uberizationStore: store } = useStores();
  const { dateRdv, dateFinRdv } = store.routeParams;

  function followAgain() {
    store.setRouteParams({ statut: AppointmentState.ASSISTANT_ON_THE_WAY_WITH_ACCEPTABLE_DELAYED });
    store.lateRdv.sending.dismiss();
  }

  if (store.lateRdv.isPostponed) return <RdvConfirmation decision="report" onButtonClicked={goHome} />;
  if (status === AppointmentState.CANCELED) {
    const slot = dateRdv && ` ${dayOf(dateRdv)} ${timeSlotOf(dateRdv, dateFinRdv)}`;
    return <RdvConfirmation decision="cancel" slot={slot} onButtonClicked={goHome} />;
  }
  if (store.lateRdv.status === LateRdvStatus.KEPT)
    return <RdvConfirmation decision="keep" onButtonClicked={followAgain} />;
  return status === AppointmentState.DELAYED && !store.appointment?.isStarted ? (
    <LateContent />
  ) : (
    <RDVDetails />
  );
});

/** The technician on the way: a map, and below it the slot or what to do about a delay. */
export const TechnicianTrackingScreen = observer(function TechnicianTrackingScreen({
  status,
}: {
  status: string;
}) {
  useTraces('TechnicianTrackingScreen');
  const { appointment, lateRdv, isError } = useStores().uberizationStore;
  // Nobody is to wait for a technician who won't come.
  const isCalledOff = lateRdv.isPostponed || status === AppointmentState.CANCELED;
  const hasLostTechnician = isError && !isCalledOff;
  const { home, position, hasFailed, retry } = useTracking(isCalledOff);
  return (
    <View style={styles.screen}>
      <TrackingMap
        position={position}
        coordinates={home}
        isStarted={!!appointment?.isStarted}
        isCalledOff={isCalledOff}
      />
      <View style={styles.panel}>
        <BelowMap status={status} />
        {(hasLostTechnician || hasFailed) && (
          <ErrorNotification
            title={t(`modules.uberization.errors.${hasLostTechnician ? 'vendor' : 'position'}`)}
            onRetry={retry}
          />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flexGrow: 1, backgroundColor: getColorStyle(TesseraColor.BACKGROUND) },
  panel: { padding: pageMargin, gap: SpacerSize.FOUR },
});

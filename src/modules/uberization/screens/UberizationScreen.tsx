import { compareStructural, reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { pageMargin } from '@/design/helpers/spacing';
import { useRouteParams } from '@/navigation/useRouteParams';
import { isRenewalOwed, useSessionReload } from '@/screenHelpers/session/useSessionReload';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { isTracked, paramsOfNotice } from '../rules';
import { AppointmentStateTagCo, getPageParams, kindWord } from '../tags';
import { AppointmentState } from '../types';
import { t } from '../wording.fr';
import { AppointmentDetailsScreen } from './AppointmentDetailsScreen';
import { TechnicianNotationScreen } from './TechnicianNotationScreen';
import { TechnicianTrackingScreen } from './TechnicianTrackingScreen';

const ScreenOfState = observer(function ScreenOfState({ statut }: { statut: string }) {
  const { appointment } = useStores().uberizationStore;
  const page = getPageParams(AppointmentStateTagCo[statut], kindWord(appointment?.isSAV));
  usePageTag(statut ? page : undefined, 'mount');

  if (isTracked(statut)) return <TechnicianTrackingScreen status={statut} />;
  return statut === AppointmentState.COMPLETED ? <TechnicianNotationScreen /> : <AppointmentDetailsScreen />;
});

/** The notices can't be read, such as without a session, and the visit may have been moved since they were. */
const OutdatedNotice = observer(function OutdatedNotice() {
  const stores = useStores();
  const reload = useSessionReload();
  const isOwed = isRenewalOwed(stores);
  const { hasLostFresh, refetchNotifications } = stores.notificationsStore;
  if (!isOwed && !hasLostFresh) return null;
  return (
    <View style={styles.notice}>
      <ErrorNotification
        title={t('modules.uberization.errors.outdated')}
        onRetry={isOwed ? reload : refetchNotifications}
      />
    </View>
  );
});

/** Follows the visit that the notice is about, and shows the screen of its state: a new one for each state. */
export const UberizationScreen = observer(function UberizationScreen() {
  const { uberizationStore, notificationsStore } = useStores();
  const params = useRouteParams<'UberizationScreen'>();
  const [isReady, setReady] = useState(false);
  const { idRdv, statut = '' } = uberizationStore.routeParams;

  useEffect(() => {
    uberizationStore.setRouteParams(params ?? {});
    const unfollow = reaction(
      () => paramsOfNotice(notificationsStore.uberizationNotification),
      (told) => uberizationStore.setRouteParams(told),
      // A notice that was only read again says nothing new, and the customer may have decided since.
      { fireImmediately: true, equals: compareStructural },
    );
    setReady(true);
    return unfollow;
  }, [params, uberizationStore, notificationsStore]);

  useEffect(() => {
    if (isReady) void uberizationStore.fetchInfo();
  }, [isReady, idRdv, uberizationStore]);

  return (
    <Screen title={t('modules.uberization.screenTitle')} padded={false}>
      <OutdatedNotice />
      {isReady && <ScreenOfState key={`${idRdv} ${statut}`} statut={statut} />}
    </Screen>
  );
});

const styles = StyleSheet.create({ notice: { padding: pageMargin } });

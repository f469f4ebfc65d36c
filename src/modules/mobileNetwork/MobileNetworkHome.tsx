/*
 * Shows either the start of a network test or the test itself in the same card, with the network's
 * notifications below. `Home` sets the flag that brings up `TestScreen`, and `onWifi` clears it
 * again.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackgroundHeight } from '@/components/layout/BackgroundHeight';
import { HeroCards } from '@/components/layout/HeroCards';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { pageMargin } from '@/design/helpers/spacing';
import { NotificationsSlider } from '@/modules/notifications';

import { Home } from './components/Home';
import { TestScreen } from './components/TestScreen';
import { t } from './wording.fr';

/** The box that starts a test, which then takes its place. */
export const MobileNetworkHome = observer(function MobileNetworkHome() {
  const { mobileNetworkNotifications } = useStores().notificationsStore;
  // Changing this unmounts one of the two views, so a test started again begins with fresh
  // component state.
  const [hasStarted, setStarted] = useState(false);
  // Stays the same function between renders, so an effect in the test screen can depend on it
  // without running again.
  const returnToStart = useCallback(() => setStarted(false), []);
  return (
    <Screen title={t('modules.mobileNetwork.home.headerTitle')} padded={false}>
      <HeroCards height={BackgroundHeight.HUGE} title={t('modules.mobileNetwork.home.title')}>
        {hasStarted ? (
          <TestScreen onWifi={returnToStart} />
        ) : (
          <Home goToNextScreen={() => setStarted(true)} />
        )}
      </HeroCards>
      <View style={styles.notices}>
        <NotificationsSlider notifications={mobileNetworkNotifications} />
      </View>
    </Screen>
  );
});

const styles = StyleSheet.create({ notices: { paddingBottom: pageMargin } });

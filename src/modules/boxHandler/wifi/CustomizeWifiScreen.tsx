import { StackActions } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Alert, Button, Hero, Icon, IconName, IconSize, StatusState } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { pageMargin } from '@/design/helpers/spacing';
import { navigationRef } from '@/navigation/navigate';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTracking1499 } from '@/screenHelpers/tags/tagPlan';

import type { BoxResult } from '../api/attempt';
import { getWifiGuestInfo, updateGuestWifiInfo } from '../api/guestWifi';
import { getWireless } from '../api/wireless';
import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { BoxScreen } from '../components/BoxScreen';
import { CenteredTitle, Panel } from '../components/pieces';
import { ReadSwitch } from '../components/ReadSwitch';
import { useApiCall } from '../hooks/useApiCall';
import { useBoxWrite } from '../hooks/useBoxWrite';
import { leaveSetUp } from '../setUp/leaveSetUp';
import { WifiBand } from '../wifiBands';
import { CustomizeWifiInput, problemOf } from './CustomizeWifiInput';
import { ConfirmationModal, ProposeBandModal } from './questions';
import { isWifiReported, saveWifi } from './saveWifi';
import type { WifiChange } from './saveWifi';
import { accessOf } from './sharing';
import { t } from './wording.fr';

const picture = require('@/assets/kuboMDP/visuel.webp') as ImageSource;

/** A link may have opened the form without the home beneath it: the home then takes its place. */
const returnToHome = () => navigationRef.dispatch(StackActions.popTo(boxHandlerScreenList.HOME));

/** Mounted once the Wi-Fi was read, so that it starts from the box's own name and key. */
const WifiForm = observer(function WifiForm() {
  const stores = useStores();
  const { bands, newConfigUnified, wifiGuestData, wifiUnified: isBoxUnified } = stores.wirelessStore;
  const params = useRouteParams<'CustomizeWifiScreen'>();
  const { isOnboarding, isWifiGuestOpen, selectedWifiInfo, wifiUnified = isBoxUnified } = params ?? {};
  const edited = bands.find(({ band }) => band === selectedWifiInfo?.band) ?? bands[0];
  const editedBand = edited?.band ?? WifiBand.BAND_2_4;
  const allBands = bands.map(({ band }) => band);

  const [form, setForm] = useState(isWifiGuestOpen ? accessOf(wifiGuestData) : (edited ?? accessOf({})));
  const [dialog, setDialog] = useState<'warning' | 'proposal'>();
  const { send, isThere, ...order } = useBoxWrite(isWifiGuestOpen ? 'guests' : 'wifi');
  const [sent, setSent] = useState<WifiChange>();
  const { ssid, password } = form;
  const problem = problemOf(form);

  const leave = () => (isOnboarding ? leaveSetUp() : returnToHome());

  async function save(write: () => Promise<BoxResult>) {
    setDialog(undefined);
    if (await send(write)) leave();
  }

  function saveBands(change: Omit<WifiChange, 'ssid' | 'password'>) {
    const whole = { ssid, password, ...change };
    setSent(whole);
    void save(() => saveWifi(stores, whole));
  }

  // The response was lost with the Wi-Fi. Back on it, the phone learns from the box that the change was made.
  const isDoneAfterAll = order.isUnanswered && !!sent && isWifiReported(stores, sent);
  const leaveAfterAll = useEffectEvent(() => {
    if (isThere()) leave();
  });
  useEffect(() => {
    if (isDoneAfterAll) leaveAfterAll();
  }, [isDoneAfterAll]);

  function changeCurrentBand() {
    const changed = wifiUnified && newConfigUnified ? allBands : [editedBand];
    saveBands({ bands: changed });
  }

  const changeAllBands = () => saveBands({ bands: allBands, withSuffix: true });

  function confirmCustomizeWifi() {
    if (isWifiGuestOpen) void save(() => updateGuestWifiInfo(stores, ssid, password, 'WPA2'));
    else if (wifiUnified) changeCurrentBand();
    else setDialog('proposal');
  }

  return (
    <>
      <Alert status={StatusState.INFO} title={t('modules.boxHandler.customWifiNotification')} />
      <CustomizeWifiInput
        state={form}
        setState={setForm}
        problem={problem}
        hasFailed={order.hasFailed}
        isUnanswered={order.isUnanswered}
      />
      <Button
        variant="PRIMARY"
        disabled={!!problem}
        loading={order.isBusy}
        onClick={() => setDialog('warning')}
      >
        {t('common.validate')}
      </Button>
      <ConfirmationModal
        openModal={dialog === 'warning'}
        onValidate={confirmCustomizeWifi}
        onCancel={() => setDialog(undefined)}
      />
      <ProposeBandModal
        openModal={dialog === 'proposal'}
        wifiInfo={bands.find(({ band }) => band !== editedBand)}
        problem={problemOf(form, allBands, true)}
        onValidate={changeAllBands}
        onCancel={changeCurrentBand}
      />
    </>
  );
});

/** Changes the name and the key of one band, of all of them, or of the guests' network. */
export const CustomizeWifiScreen = observer(function CustomizeWifiScreen() {
  const { isWifiGuestOpen } = useRouteParams<'CustomizeWifiScreen'>() ?? {};
  const call = useApiCall(isWifiGuestOpen ? getWifiGuestInfo : getWireless);
  useTracking1499(useStores().wirelessStore.wifiUnified);

  const card = (
    <View style={styles.card}>
      <Panel>
        <Icon name={IconName.WIFI_COGS} size={IconSize.LARGE} align="ALIGNED_CENTER" />
        <CenteredTitle level="TWO">{t('modules.boxHandler.customWifiTitle')}</CenteredTitle>
        <ReadSwitch call={call}>
          <WifiForm />
        </ReadSwitch>
      </Panel>
    </View>
  );
  return (
    <BoxScreen padded={false}>
      <Hero backgroundSrc={picture} backgroundHeight={160} overlap={[card]} />
    </BoxScreen>
  );
});

const styles = StyleSheet.create({ card: { padding: pageMargin } });

import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { Alert, Button, Icon, IconName, IconSize, SpacerSize, StatusState, Title } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useTracking1542, useTracking1544 } from '@/screenHelpers/tags/tagPlan';

import { getWireless } from '../api/wireless';
import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { SignalIcon } from '../components/DeviceAddress';
import { CenteredText, CenteredTitle, IconRow, Panel } from '../components/pieces';
import { ReadSwitch } from '../components/ReadSwitch';
import { Fact, Strong } from '../components/rows';
import { forceSignalTextFrom } from '../forceSignal';
import { joinCalls, useApiCall } from '../hooks/useApiCall';
import { useGetData } from '../hooks/useGetData';
import { openWay } from '../reach';
import type { Host } from '../types';
import { WifiStatus } from '../wifi/WifiStatus';
import { getWifiBand } from '../wifiBands';
import { AccessControlAlert } from './AccessControlAlert';
import { RebootBoxModal } from './RebootBoxModal';
import { boxIconOf } from './rules';
import { t } from './wording.fr';

const texts = 'modules.boxHandler.equipmentDetail';

const Heading = ({ icon, title, isAwaited }: { icon: string; title?: string; isAwaited?: boolean }) => (
  <>
    <Icon circled name={icon} size={IconSize.LARGE} align="ALIGNED_CENTER" />
    {!!title && <CenteredTitle level="TWO">{title}</CenteredTitle>}
    {!title && isAwaited && (
      <Title skeleton level="TWO" typo="has-text-centered">
        Kubo-000000
      </Title>
    )}
  </>
);

interface AddressesProps {
  title: string;
  ip?: string;
  mac?: string;
  isAwaited?: boolean;
}

const Addresses = ({ title, ip, mac, isAwaited }: AddressesProps) => (
  <Panel>
    <Strong>{title}</Strong>
    <Fact label={t(`${texts}.ipAddress`)} value={ip} isAwaited={isAwaited} />
    <Fact label={t(`${texts}.macAddress`)} value={mac} isAwaited={isAwaited} />
  </Panel>
);

const AccessControlEntry = observer(function AccessControlEntry() {
  if (useStores().dataStore.restrictedWifiEquipmentList.length === 0) {
    return (
      <AccessControlAlert
        title={t(`${texts}.accessControlAlertTitleFromBox`)}
        text={t(`${texts}.accessControlAlertDescriptionFromBox`)}
        link={t(`${texts}.accessControlAlertCtaFromBox`)}
      />
    );
  }
  return (
    <Panel onClick={() => navigate(boxHandlerScreenList.RESTRICTED_DEVICE)}>
      <IconRow icon={IconName.SHIELD}>
        <Strong>{t(`${texts}.accessRestrictedEquipmentList`)}</Strong>
      </IconRow>
    </Panel>
  );
});

/** Reads the box's state itself: a link leads to the devices without passing by the box's home. */
const BoxDetailScreen = observer(function BoxDetailScreen() {
  const stores = useStores();
  const { dataStore, wirelessStore } = stores;
  const { isAccessControlEnabled } = useFlag('ENABLE_ACCESS_CONTROL');
  const call = joinCalls(useGetData(), useApiCall(getWireless));
  // Whoever comes from the box's home knows its address already.
  const isAwaited = !call.wasRead && !call.hasFailed && !dataStore.wanIp;
  const [isAsking, setAsking] = useState(false);
  useTracking1542();
  return (
    <>
      <Heading icon={boxIconOf(dataStore)} title={wirelessStore.bands[0]?.ssid} isAwaited={isAwaited} />
      <ReadSwitch
        call={call}
        isKnown={call.wasRead || (!isAwaited && dataStore.internetState !== undefined)}
        skeleton={<WifiStatus loading />}
      >
        <WifiStatus />
      </ReadSwitch>
      <Addresses
        title={t(`${texts}.boxInfo`)}
        ip={dataStore.wanIp || '–'}
        mac={dataStore.boxMacAddress || '–'}
        isAwaited={isAwaited}
      />
      {isAccessControlEnabled && <AccessControlEntry />}
      {openWay(stores) === null && (
        <Button variant="SECONDARY" onClick={() => setAsking(true)}>
          {t(`${texts}.reboot`)}
        </Button>
      )}
      <RebootBoxModal openModal={isAsking} onCancel={() => setAsking(false)} />
    </>
  );
});

const DeviceDetailScreen = observer(function DeviceDetailScreen({ opened }: { opened: Host }) {
  const { dataStore } = useStores();
  // The devices are read again every few seconds, and the box may forget one.
  const device = dataStore.hostsList.find(({ id }) => id === opened.id) ?? opened;
  const { isAccessControlEnabled } = useFlag('ENABLE_ACCESS_CONTROL');
  const band = getWifiBand(device.wireless?.band);
  useTracking1544();
  return (
    <>
      <Heading icon={IconName.LAPTOP_TABLET_MOBILE} title={dataStore.getEquipmentName(device)} />
      <Panel>
        <View style={styles.columns}>
          <View style={styles.column}>
            <CenteredText level="TWO">{t(`${texts}.connectedByWifi`)}</CenteredText>
          </View>
          {!!band && (
            <View style={styles.column}>
              <CenteredText level="TWO">{band}</CenteredText>
            </View>
          )}
          <View style={styles.column}>
            <View aria-hidden>
              <SignalIcon device={device} size={IconSize.SMALL} />
            </View>
            <CenteredText level="TWO">
              {forceSignalTextFrom(dataStore.getEquipmentForceSignal(device))}
            </CenteredText>
          </View>
        </View>
      </Panel>
      <Addresses title={t(`${texts}.deviceInfo`)} ip={device.ipaddress} mac={device.macaddress} />
      <Alert
        display={isAccessControlEnabled && dataStore.isRestrictedEquipment(device)}
        status={StatusState.INFO}
        title={t(`${texts}.accessControlAlertTitleFromEquipment`)}
        description={t(`${texts}.accessControlAlertDescriptionFromEquipment`)}
        onClick={() => navigate(boxHandlerScreenList.ACCESS_CONTROL)}
      />
    </>
  );
});

/** The sheet of the box, or of one of its devices. */
export function DetailScreen() {
  const { isBox, device } = useRouteParams<'DetailScreen'>() ?? {};
  return (
    <Screen title={t(`${texts}.title`)} background="white">
      {isBox || !device ? <BoxDetailScreen /> : <DeviceDetailScreen opened={device} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.TWO },
  column: { flex: 1, alignItems: 'center' },
});

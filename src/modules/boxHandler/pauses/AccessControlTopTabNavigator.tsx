import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { ReactNode } from 'react';

import { Screen } from '@/components/screen/Screen';
import { TopTabs } from '@/components/screen/TopTabs';
import { useStores } from '@/core/stores';
import { Button, IconName, IconSize, Text, Title } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { NavigationScreens } from '@/navigation/routeNames';
import { useTracking12, useTracking197 } from '@/screenHelpers/tags/tagPlan';

import { getHosts } from '../api/boxData';
import { getParentalControlStatus, getRules, getWifiControlStatus } from '../api/pauses';
import { boxHandlerScreenList as screens } from '../boxHandlerScreenList';
import { IconRow, Panel } from '../components/pieces';
import { ReadSwitch } from '../components/ReadSwitch';
import { Strong } from '../components/rows';
import { joinCalls, useApiCall } from '../hooks/useApiCall';
import type { ApiCall } from '../hooks/useApiCall';
import { WifiModal } from '../wifi/WifiModal';
import { ActivationSwitch } from './ActivationSwitch';
import { ManageBreaks } from './ManageBreaks';
import { getRestrictedDeviceNumberWording, texts } from './rules';
import { t } from './wording.fr';

const ManageConnectedDevices = observer(function ManageConnectedDevices() {
  const { areHostsKnown, restrictedDeviceNumber } = useStores().dataStore;
  const section = `${texts}.box.manageConnectedDevices`;
  return (
    <>
      <Title level="FOUR">{t(`${section}.title`)}</Title>
      <Text>{t(`${section}.description`)}</Text>
      <Panel onClick={() => navigate(screens.RESTRICTED_DEVICE)}>
        <IconRow icon={IconName.BOX_MOBILE} size={IconSize.MEDIUM}>
          <Strong>{t(`${section}.cta`)}</Strong>
          {areHostsKnown && (
            <Text typo="has-text-warning-dark">
              {getRestrictedDeviceNumberWording(restrictedDeviceNumber)}
            </Text>
          )}
        </IconRow>
      </Panel>
    </>
  );
});

function ShareWifi() {
  const { boxLoginStore } = useStores();
  const [isSharing, setSharing] = useState(false);
  useTracking197(isSharing);

  function share() {
    if (boxLoginStore.isWirelessInfoLoaded) setSharing(true);
    else navigate(NavigationScreens.BoxHandler, { screen: screens.HOME, parentScreen: 'Partage_wifi' });
  }

  return (
    <Panel>
      <IconRow icon={IconName.WIFI}>
        <Strong>{t(`${texts}.wifi.cta`)}</Strong>
      </IconRow>
      <Button variant="SECONDARY" iconName={IconName.LINK} onClick={share}>
        {t('common.wifiShare')}
      </Button>
      <WifiModal openModal={isSharing} onClose={() => setSharing(false)} />
    </Panel>
  );
}

interface AccessTabProps {
  isWifi?: boolean;
  /** What the last section reads. One notice speaks for all the reads of the tab. */
  otherCalls?: ApiCall[];
  children: ReactNode;
}

function AccessTab({ isWifi = false, otherCalls = [], children }: AccessTabProps) {
  const status = useApiCall(isWifi ? getWifiControlStatus : getParentalControlStatus);
  const rules = useApiCall((stores) => getRules(stores, isWifi));
  useTracking12(isWifi ? 'Wifi' : 'Kubo');
  return (
    <Screen header="none">
      <ReadSwitch call={joinCalls(status, rules, ...otherCalls)} isKnown={status.wasRead || rules.wasRead}>
        {status.wasRead && <ActivationSwitch isWifi={isWifi} />}
        {rules.wasRead && <ManageBreaks isWifi={isWifi} />}
      </ReadSwitch>
      {children}
    </Screen>
  );
}

const BoxAccessScreen = () => (
  <AccessTab otherCalls={[useApiCall(getHosts)]}>
    <ManageConnectedDevices />
  </AccessTab>
);

const WifiAccessScreen = () => (
  <AccessTab isWifi>
    <ShareWifi />
  </AccessTab>
);

export const AccessControlTopTabNavigator = () => (
  <TopTabs
    title={t('modules.boxHandler.manageMyKubo.accessControl')}
    tabs={[
      { name: 'BoxAccessScreen', title: t(`${texts}.box.title`), screen: <BoxAccessScreen /> },
      { name: 'WifiAccessScreen', title: t(`${texts}.wifi.title`), screen: <WifiAccessScreen /> },
    ]}
  />
);

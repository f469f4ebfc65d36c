import { observer } from 'mobx-react-lite';

import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { Icon, IconName, Tag, Text } from '@/design/app';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useTracking1539 } from '@/screenHelpers/tags/tagPlan';

import { DeviceAddress } from '../components/DeviceAddress';
import { Panel } from '../components/pieces';
import { Divided, Folding, foldingTypo, Line, Strong } from '../components/rows';
import type { Host } from '../types';
import { getWifiBand } from '../wifiBands';
import { AccessControlAlert } from './AccessControlAlert';
import { EquipmentSwitch } from './LoadingEquipmentContext';
import { PortLine } from './PortLine';
import { deviceCountText, devicesBehind, firstDeviceOn, portsOf } from './rules';
import { t } from './wording.fr';

const texts = 'modules.boxHandler.equipments';

const NoDevice = () => <Text>{t(`${texts}.noDevice`)}</Text>;

const DeviceLine = observer(function DeviceLine({ device, band }: { device: Host; band?: string }) {
  return (
    <Line end={!!band && <Tag small label={band} />}>
      <Strong>{useStores().dataStore.getEquipmentName(device)}</Strong>
      <DeviceAddress device={device} />
    </Line>
  );
});

const RepeaterList = observer(function RepeaterList({ repeater }: { repeater: Host }) {
  const { dataStore } = useStores();
  const devices = devicesBehind(dataStore, repeater);
  const header = (isOpen: boolean) => (
    <Line start={<Icon name={IconName.BOX_4G} color={isOpen ? 'INFO' : 'MAIN'} />}>
      <Strong typo={['has-text-weight-semibold', foldingTypo(isOpen)]}>
        {dataStore.getEquipmentName(repeater)}
      </Strong>
      <Text typo={foldingTypo(isOpen)}>{deviceCountText(devices.length)}</Text>
    </Line>
  );
  return (
    <Folding isNested header={header}>
      {devices.length === 0 ? (
        <NoDevice />
      ) : (
        <Panel shadowless backgroundColor="NEUTRAL_FADE">
          {devices.map((device) => device && <DeviceLine key={device.id} device={device} />)}
        </Panel>
      )}
    </Folding>
  );
});

const WifiItem = observer(function WifiItem() {
  const { dataStore } = useStores();
  if (dataStore.sortedWifiEquipmentList.length === 0) return <NoDevice />;
  return (
    <Divided>
      {dataStore.sortedWifiEquipmentList.map((device) =>
        dataStore.isRepeater(device) ? (
          <RepeaterList key={device.id} repeater={device} />
        ) : (
          <DeviceLine key={device.id} device={device} band={getWifiBand(device.wireless?.band)} />
        ),
      )}
    </Divided>
  );
});

const EthernetItem = observer(function EthernetItem() {
  const { dataStore } = useStores();
  return (
    <Divided>
      {portsOf(dataStore.boxType).map((port) => {
        const device = firstDeviceOn(dataStore, port);
        return device && dataStore.isRepeater(device) ? (
          <RepeaterList key={port} repeater={device} />
        ) : (
          <PortLine key={port} port={port} />
        );
      })}
    </Divided>
  );
});

const ListViewSkeleton = () =>
  ['wifi', 'ethernet'].map((section) => (
    <Panel key={section}>
      <Strong skeleton>{t(`${texts}.${section}`)}</Strong>
    </Panel>
  ));

export const ListViewScreen = observer(function ListViewScreen() {
  const { isAccessControlEnabled } = useFlag('ENABLE_ACCESS_CONTROL');
  useTracking1539();
  return (
    <Screen header="none">
      <EquipmentSwitch skeleton={<ListViewSkeleton />}>
        {isAccessControlEnabled && (
          <AccessControlAlert
            title={t(`${texts}.accessControlAlertTitle`)}
            link={t(`${texts}.accessControlAlertDescription`)}
          />
        )}
        <Folding startsOpen header={t(`${texts}.wifi`)}>
          <WifiItem />
        </Folding>
        <Folding header={t(`${texts}.ethernet`)}>
          <EthernetItem />
        </Folding>
      </EquipmentSwitch>
    </Screen>
  );
});

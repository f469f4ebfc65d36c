import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { ActionClic } from '@/core/tags/enums';
import { IconName, IconSize, Switch, Text } from '@/design/app';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { navigate } from '@/navigation/navigate';
import { useTracking196 } from '@/screenHelpers/tags/tagPlan';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { getHosts } from '../api/boxData';
import { setRestrictedEquipement } from '../api/pauses';
import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { DeviceAddress } from '../components/DeviceAddress';
import { IconRow, Panel } from '../components/pieces';
import { ReadSwitch } from '../components/ReadSwitch';
import { Divided, Folding, Line, Strong } from '../components/rows';
import { useApiCall } from '../hooks/useApiCall';
import { useBoxWrite, useWriteToasts } from '../hooks/useBoxWrite';
import type { Host } from '../types';
import { t } from './wording.fr';

const texts = 'modules.boxHandler.accessControl.restrictedDevice';

const page = {
  page: 'Kubo_liste_appareils',
  pageCategorie: 'Information',
  parcours: 'Gestion_appareils',
  univers: 'Offre',
};

const GoToEquipmentBox = () => (
  <Panel onClick={() => navigate(boxHandlerScreenList.EQUIPMENTS)}>
    <IconRow icon={IconName.BOX_MOBILE} size={IconSize.LARGE}>
      <Strong typo={['has-text-weight-semibold', 'has-text-info']}>
        {t(`${texts}.goToEquipment.title`)}
      </Strong>
      <Text>{t(`${texts}.goToEquipment.description`)}</Text>
      <Text typo="has-text-info">{t(`${texts}.goToEquipment.cta`)}</Text>
    </IconRow>
  </Panel>
);

const DevicesItems = observer(function DevicesItems({
  device,
  isRecently,
}: {
  device: Host;
  isRecently?: boolean;
}) {
  const stores = useStores();
  const toasts = useWriteToasts();
  const tagClick = useClickTag(page);
  const name = stores.dataStore.getEquipmentName(device);
  const isRestricted = stores.dataStore.isRestrictedEquipment(device);
  const { send, isBusy, sayAccepted } = useBoxWrite('pause', device.macaddress);

  async function toggle() {
    tagClick({
      actionclic: isRestricted ? ActionClic.DESELECTION : ActionClic.SELECTION,
      categorieclic: 'Pause_appareils_connectes',
      nomclic: 'Appareil_connecte',
    });
    const end = await send(() =>
      setRestrictedEquipement(stores, isRestricted ? 0 : 1, device.macaddress ?? ''),
    );
    if (end === 'accepted') sayAccepted();
    if (end === 'refused' || end === 'unanswered') toasts.reportRefusal();
  }

  return (
    <Line
      end={
        <Switch aria-label={name} checked={isRestricted} disabled={isBusy} onChange={() => void toggle()} />
      }
    >
      <Strong>{name}</Strong>
      {!isRecently && <DeviceAddress device={device} />}
    </Line>
  );
});

function DevicesAccordion({ devices, isRecently }: { devices: Host[]; isRecently?: boolean }) {
  const key = `${isRecently ? 'recentlyConnectedDevice' : 'connectedDevice'}${devices.length > 1 ? 's' : ''}`;
  return (
    <Folding startsOpen={!isRecently} header={t(`${texts}.${key}`, { deviceNumber: String(devices.length) })}>
      <Divided>
        {devices.map((device, index) => (
          <DevicesItems key={device.id ?? index} device={device} isRecently={isRecently} />
        ))}
      </Divided>
    </Folding>
  );
}

/** Counts this visit, and tells whether it is one of those that offer the shortcut. */
function useIsShortcutDue(): boolean {
  const { dataStore } = useStores();
  const [visitsBefore] = useState(dataStore.displayGoToEquipmentBox);
  useEffect(() => {
    dataStore.displayGoToEquipmentBox = visitsBefore + 1;
  }, [dataStore, visitsBefore]);
  return dataStore.displayGoToEquipmentBox > visitsBefore && dataStore.needToDisplayGoToEquipmentBox;
}

/** Chooses the devices that the box's pauses concern. */
export const RestrictedDeviceScreen = observer(function RestrictedDeviceScreen() {
  const { areHostsKnown, connectedDevices, deviceRecentlyConnected } = useStores().dataStore;
  const call = useApiCall(getHosts);
  const isShortcutDue = useIsShortcutDue();
  useTracking196();
  return (
    <Screen title={t(`${texts}.title`)}>
      {isShortcutDue && <GoToEquipmentBox />}
      <Text>{t(`${texts}.description`)}</Text>
      <ReadSwitch call={call} isKnown={areHostsKnown} skeleton={<SkeletonBoxes heights={[320]} />}>
        <DevicesAccordion devices={connectedDevices} />
        <DevicesAccordion isRecently devices={deviceRecentlyConnected} />
      </ReadSwitch>
    </Screen>
  );
});

import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { Icon, IconName, Tag, Text } from '@/design/app';

import { Line, Strong } from '../components/rows';
import { deviceCountText, firstDeviceOn } from './rules';
import { t } from './wording.fr';

function PortNumber({ port }: { port: number }) {
  const label = t('modules.boxHandler.equipments.port', { number: String(port) });
  return (
    <View accessible role="img" aria-label={label} style={styles.port}>
      <Icon name={IconName.ETHERNET_MALE} />
      <Text level="THREE" typo="has-text-centered">
        {port}
      </Text>
    </View>
  );
}

/** What is plugged into a port. Where room is scarce, `isCompact` keeps it to two lines. */
export const PortLine = observer(function PortLine({
  port,
  isCompact,
}: {
  port: number;
  isCompact?: boolean;
}) {
  const { dataStore } = useStores();
  const device = firstDeviceOn(dataStore, port);
  const count = dataStore.getEquipmentsNumberFromPort(port);
  const start = <PortNumber port={port} />;
  if (!device || count > 1) {
    return (
      <Line start={start}>
        <Text>{device ? deviceCountText(count) : t('modules.boxHandler.equipments.noDevice')}</Text>
      </Line>
    );
  }

  const tag = dataStore.isRepeater(device)
    ? `+ ${dataStore.getDeviceNumberConnectedToRepeater(device)}`
    : dataStore.getFormatedEquipmentSpeed(device);
  return (
    <Line start={start} end={!!tag && <Tag small label={tag} />}>
      <Strong {...(isCompact && { level: 'TWO', numberOfLines: 1 })}>
        {dataStore.getEquipmentName(device)}
      </Strong>
      <Text level={isCompact ? 'THREE' : 'TWO'}>{device.ipaddress}</Text>
    </Line>
  );
});

const styles = StyleSheet.create({ port: { alignItems: 'center' } });

import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { Icon, IconName, SpacerSize, Tag, Text } from '@/design/app';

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

/** What is plugged into a port. Where room is scarce, `isCompact` keeps it to two lines, and its name whole. */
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

  const fact = dataStore.isRepeater(device)
    ? `+ ${dataStore.getDeviceNumberConnectedToRepeater(device)}`
    : dataStore.getFormatedEquipmentSpeed(device);
  const name = dataStore.getEquipmentName(device);
  const tag = !!fact && <Tag small label={fact} />;
  if (isCompact) {
    return (
      <Line start={start}>
        <Strong level="TWO" numberOfLines={1}>
          {name}
        </Strong>
        <View style={styles.facts}>
          <Text level="THREE" style={styles.address}>
            {device.ipaddress}
          </Text>
          {tag}
        </View>
      </Line>
    );
  }
  return (
    <Line start={start} end={tag}>
      <Strong>{name}</Strong>
      <Text level="TWO">{device.ipaddress}</Text>
    </Line>
  );
});

const styles = StyleSheet.create({
  port: { alignItems: 'center' },
  address: { alignSelf: 'center' },
  facts: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: SpacerSize.ONE,
  },
});

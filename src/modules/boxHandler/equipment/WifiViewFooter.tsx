import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { getColorStyle, Icon, IconName, IconSize, SpacerSize, Tag, Text } from '@/design/app';
import { navigate } from '@/navigation/navigate';

import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { SignalIcon } from '../components/DeviceAddress';
import { Panel } from '../components/pieces';
import { Line, Strong } from '../components/rows';
import type { Host } from '../types';
import { getWifiBand } from '../wifiBands';
import { useBoxTitle } from './chips';
import { boxIconOf, deviceCountText } from './rules';

interface CardProps {
  icon?: string;
  title: string;
  onClick?: () => void;
  children: ReactNode;
}

const Card = ({ icon, title, onClick, children }: CardProps) => (
  <Panel backgroundColor="INFO" chevron={false} testId="wifiViewFooter" onClick={onClick}>
    <Line
      start={!!icon && <Icon name={icon} size={IconSize.MEDIUM} color="WHITE" />}
      end={onClick && <Icon name={IconName.ARROW_RIGHT} color="WHITE" />}
    >
      <Strong inverted>{title}</Strong>
      {children}
    </Line>
  </Panel>
);

/** What is selected on the map: a device, or else the box. */
export const WifiViewFooter = observer(function WifiViewFooter({ device }: { device?: Host }) {
  const { dataStore } = useStores();
  const boxTitle = useBoxTitle();
  const openSheet = () => navigate(boxHandlerScreenList.EQUIPMENTDETAIL, { isBox: !device, device });

  if (!device) {
    return (
      <Card icon={boxIconOf(dataStore)} title={boxTitle} onClick={openSheet}>
        {!!dataStore.wanIp.trim() && <Text inverted>{dataStore.wanIp}</Text>}
      </Card>
    );
  }

  const title = dataStore.getEquipmentName(device);
  if (dataStore.isRepeater(device)) {
    return (
      <Card icon={IconName.BOX_4G} title={title}>
        <Text inverted>{deviceCountText(dataStore.getDeviceNumberConnectedToRepeater(device))}</Text>
      </Card>
    );
  }

  const band = getWifiBand(device.wireless?.band);
  return (
    <Card title={title} onClick={openSheet}>
      <View style={styles.facts}>
        <View style={styles.disc}>
          <SignalIcon device={device} />
        </View>
        <View>
          <Text inverted>{device.ipaddress}</Text>
        </View>
        {!!band && <Tag small inverted label={band} />}
      </View>
    </Card>
  );
});

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SpacerSize.TWO },
  disc: { padding: 4, borderRadius: 12, backgroundColor: getColorStyle('WHITE') },
});

import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { Icon, IconName, IconSize, Text } from '@/design/app';

import { forceSignalColorFrom, forceSignalIconFrom, forceSignalTextFrom } from '../forceSignal';
import type { Host } from '../types';
import { Line } from './rows';

export const SignalIcon = observer(function SignalIcon({
  device,
  size = IconSize.SMALLER,
}: {
  device: Host;
  size?: IconSize;
}) {
  const signal = useStores().dataStore.getEquipmentForceSignal(device);
  return (
    <Icon
      name={forceSignalIconFrom(signal)}
      color={forceSignalColorFrom(signal)}
      size={size}
      accessibilityLabel={forceSignalTextFrom(signal)}
    />
  );
});

/** A device's address, after the sign of its cable or of its signal. */
export function DeviceAddress({ device }: { device: Host }) {
  const isWired = device.link?.startsWith('Ethernet');
  const icon = isWired ? (
    <Icon name={IconName.ETHERNET_MALE} size={IconSize.SMALLER} />
  ) : (
    <SignalIcon device={device} />
  );
  return (
    <Line start={icon}>
      <Text>{device.ipaddress}</Text>
    </Line>
  );
}

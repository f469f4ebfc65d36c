import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo';
import type { NetInfoState } from '@react-native-community/netinfo';

import type { ConnectionType, Network, NetworkState } from './types';

const known: readonly string[] = [
  'wifi',
  'cellular',
  'ethernet',
  'none',
  'unknown',
] satisfies ConnectionType[];

const asState = (state: NetInfoState): NetworkState => ({
  type: known.includes(state.type) ? (state.type as ConnectionType) : 'other',
  isConnected: state.isConnected ?? false,
  isInternetReachable: state.isInternetReachable,
  cellularGeneration: state.type === NetInfoStateType.cellular ? state.details.cellularGeneration : null,
});

export const network: Network = {
  state: async () => asState(await NetInfo.fetch()),
  onChange: (listener) => NetInfo.addEventListener((state) => listener(asState(state))),
};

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

const isRead = ({ type }: NetInfoState) => type !== NetInfoStateType.unknown;

/** Of a VPN that doesn't tell its bandwidth, such as an ad blocker's, the library says that it leads nowhere. */
const isReachKnown = (state: NetInfoState) =>
  isRead(state) && (state.type !== NetInfoStateType.vpn || !!state.isInternetReachable);

const asState = (state: NetInfoState): NetworkState => ({
  type: known.includes(state.type) ? (state.type as ConnectionType) : 'other',
  isConnected: state.isConnected ?? false,
  isInternetReachable: isReachKnown(state) ? state.isInternetReachable : null,
  cellularGeneration: state.type === NetInfoStateType.cellular ? state.details.cellularGeneration : null,
});

/** In milliseconds. A rare kind of network stays unknown for good. */
const patience = 500;

/** Android's first reading may come after the first call. Until then the library says "not connected". */
function firstReading(): Promise<NetInfoState> {
  let end = () => {};
  return new Promise<NetInfoState>((resolve) => {
    const timer = setTimeout(() => resolve(NetInfo.fetch()), patience);
    const unsubscribe = NetInfo.addEventListener((state) => isRead(state) && resolve(state));
    end = () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }).finally(end);
}

export const network: Network = {
  async state() {
    const state = await NetInfo.fetch();
    return asState(isRead(state) ? state : await firstReading());
  },
  onChange: (listener) => NetInfo.addEventListener((state) => listener(asState(state))),
};

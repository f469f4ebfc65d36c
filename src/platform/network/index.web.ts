import { connection } from '../standIn/connection';
import { kept } from '../standIn/kept';
import { createListeners } from '../standIn/listeners';
import { note, offer } from '../standIn/outsideWorld';
import { cutRequests } from './cutRequests';
import type { Network, NetworkState } from './types';

type Played = Pick<NetworkState, 'type' | 'cellularGeneration'> & { isInternetReachable: boolean };

const played = kept<Played>('network', { type: 'wifi', isInternetReachable: true, cellularGeneration: null });
const changes = createListeners<NetworkState>();

function state(): NetworkState {
  const { type, isInternetReachable, cellularGeneration } = played.read();
  if (type === 'none' || globalThis.navigator?.onLine === false) {
    return { type: 'none', isConnected: false, isInternetReachable: false, cellularGeneration: null };
  }
  return {
    type,
    isConnected: true,
    isInternetReachable,
    cellularGeneration: type === 'cellular' ? (cellularGeneration ?? '4g') : null,
  };
}

connection.isOffline = () => !state().isInternetReachable;
cutRequests(connection.isOffline);

export const network: Network = {
  state: async () => state(),
  onChange(listener) {
    const end = changes.add(listener);
    void Promise.resolve().then(() => listener(state()));
    return end;
  },
};

for (const event of ['online', 'offline']) {
  globalThis.addEventListener?.(event, () => changes.tell(state()));
}

/**
 * Puts the phone on another network: `window.device.network({ type: 'cellular' })`, or on none with
 * `{ type: 'none' }`: requests then fail too. It stays so after a reload.
 */
offer('network', (change: Partial<Played>) => {
  note('network', 'network', change);
  played.change(change);
  changes.tell(state());
});

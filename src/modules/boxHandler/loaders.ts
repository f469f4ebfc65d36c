import type { Loader } from '@/core/gateway/Loader';
import type { RootStore } from '@/core/stores';

export const loadPfsIds: Loader = async (request) => {
  const code = await import('./loadPfsIds');
  return request.isLasting?.() === false ? false : code.loadPfsIds(request);
};

/** Finds out whether the phone is at home, on each Wi-Fi that it meets. */
export async function followNetwork(stores: RootStore, networkType: string): Promise<void> {
  const { initBoxHandler, stopProbe } = await import('./api/initBoxHandler');
  if (networkType === 'wifi') return initBoxHandler(stores);
  stopProbe();
  stores.dataStore.isBoxAccessible = false;
}

export { isBoxReachable } from './reach';

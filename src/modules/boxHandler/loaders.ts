import type { Loader } from '@/core/gateway/Loader';
import type { RootStore } from '@/core/stores';

export const loadPfsIds: Loader = async (request) => {
  const code = await import('./loadPfsIds');
  return request.isLasting?.() === false ? false : code.loadPfsIds(request);
};

export const followNetwork = async (stores: RootStore, networkType: string): Promise<void> =>
  (await import('./api/initBoxHandler')).followNetwork(stores, networkType);

export { isBoxReachable, untilBoxAnswers } from './reach';

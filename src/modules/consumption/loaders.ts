import type { Loader } from '@/core/gateway/Loader';

export const loadConsumption: Loader = async (request) =>
  (await import('./loadConsumption')).loadConsumption(request);

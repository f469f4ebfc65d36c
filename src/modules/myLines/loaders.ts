import type { Loader } from '@/core/gateway/Loader';

export const loadMyLines: Loader = async (request) =>
  (await import('./requests/requests')).loadMyLines(request);

import type { Loader } from '@/core/gateway/Loader';

export const loadCancelledCustomers: Loader = async (request) =>
  (await import('./loadCancelledCustomers')).loadCancelledCustomers(request);

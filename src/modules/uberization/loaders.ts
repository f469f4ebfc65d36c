import { loadInto } from '@/core/gateway/Loader';
import type { Loader } from '@/core/gateway/Loader';

/** The contracts, by which the vendor of the technicians' visits knows a customer. */
export const loadUberization: Loader = (request) =>
  loadInto(request, request.stores.uberizationStore.contracts, async () =>
    (await import('./requests')).askContracts(request),
  );

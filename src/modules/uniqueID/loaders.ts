import { loadInto } from '@/core/gateway/Loader';
import type { Loader } from '@/core/gateway/Loader';

/** The numbers that the form for a single login proposes. */
export const loadContactNumbers: Loader = (request) =>
  loadInto(request, request.stores.uniqueIdStore.numbers, async () =>
    (await import('./requests')).askContactNumbers(request),
  );

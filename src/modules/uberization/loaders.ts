import { AnswerError } from '@/core/gateway/ask';
import type { Loader } from '@/core/gateway/Loader';

/** The contracts, by which the vendor of the technicians' visits knows a customer. */
export const loadUberization: Loader = async (request) => {
  if (request.isLasting?.() === false) return false;
  const { contracts } = request.stores.uberizationStore;
  const isLoaded = await contracts.reload(async () => (await import('./requests')).askContracts(request));
  if (contracts.error instanceof Error && !(contracts.error instanceof AnswerError)) throw contracts.error;
  return isLoaded;
};

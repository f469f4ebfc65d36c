import { AnswerError } from '@/core/gateway/ask';
import type { Loader } from '@/core/gateway/Loader';

/** The numbers that the form for a single login proposes. Rejects, like every loader, when no response came. */
export const loadContactNumbers: Loader = async (request) => {
  if (request.isLasting?.() === false) return false;
  const { numbers } = request.stores.uniqueIdStore;
  await numbers.reload(async () => (await import('./requests')).askContactNumbers(request));
  if (numbers.error instanceof Error && !(numbers.error instanceof AnswerError)) throw numbers.error;
  return numbers.isLoaded;
};

import { AnswerError } from '@/core/gateway/ask';
import type { Loader } from '@/core/gateway/Loader';

/** Takes the person from the global data, or asks for them. Rejects, like every loader, when no response came. */
export const loadAccount: Loader = async (request) => {
  const { myAccountStore } = request.stores;
  if (request.isLasting?.() === false) return false;
  const isLoaded = await myAccountStore.fetchAccount(request);
  const { error } = myAccountStore.account;
  if (error instanceof Error && !(error instanceof AnswerError)) throw error;
  return isLoaded;
};

import { throwIfUnanswered } from '@/core/gateway/Loader';
import type { Loader } from '@/core/gateway/Loader';

/** Takes the person from the global data, or asks for them. Rejects, like every loader, when no response came. */
export const loadAccount: Loader = async (request) => {
  const { myAccountStore } = request.stores;
  if (request.isLasting?.() === false) return false;
  const isLoaded = await myAccountStore.fetchAccount(request);
  throwIfUnanswered(myAccountStore.account);
  return isLoaded;
};

/** After a page on which any of it may have changed. */
export const readAccountAgain: Loader = async (request) => {
  await request.stores.myAccountStore.readAgain(request);
  return true;
};

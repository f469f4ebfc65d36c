import { Refusal } from '@/core/gateway/ask';
import type { RootStore } from '@/core/stores';

import type { RenewalGrant } from '../store/keptAccess';
import { apiList } from './addresses';
import { isDenied } from './apiClient';
import type { BoxAnswer } from './apiClient';
import { refreshTokenOAuth } from './buttonGrant';
import { getToken } from './localSignIn';
import { sendRequest } from './sendRequest';
import type { BoxRequest } from './sendRequest';

const exchange = <Data>(stores: RootStore, request: BoxRequest) =>
  sendRequest<Data>(stores, request, request.withBoxToken ? stores.boxLoginStore.boxToken : '');

/** Any administrator may read the Wi-Fi. As long as that goes well, the box refuses a request, and not the phone. */
async function isStillLetIn(stores: RootStore): Promise<boolean> {
  try {
    await exchange(stores, { path: apiList.WIRELESS, withBoxToken: true });
    return true;
  } catch (error) {
    return !isDenied(error);
  }
}

/** Another token for the same sign-in. */
const renew = (stores: RootStore, { code, cookie, refreshToken }: RenewalGrant) =>
  refreshToken || code ? refreshTokenOAuth(stores, refreshToken, code) : getToken(stores, cookie);

/**
 * Takes back an access that a box has refused, if this box takes it: it may be another one. It is asked first, since a
 * form in which somebody signs in there anew would be closed.
 */
export const retakeAccess = (stores: RootStore): Promise<void> =>
  stores.boxLoginStore.restoreAccess(async (kept) => {
    const result = await renew(stores, kept);
    if (!result.success) return undefined;
    const { token: boxToken, expirationDate: expiry, refreshToken } = result;
    return { ...kept, boxToken, expiry, refreshToken: refreshToken || kept.refreshToken };
  });

/** Whether there is another token to try. When the box refuses to give one, the sign-in has mostly ended. */
async function requestToken(stores: RootStore): Promise<boolean> {
  const { boxLoginStore: login } = stores;
  const { boxToken } = login;
  const result = await renew(stores, login.renewalGrant);
  const hasEnded = !result.success && result.isDenied && !(await isStillLetIn(stores));
  // The customer may have signed in or out meanwhile.
  if (login.boxToken !== boxToken) return login.isAuthenticatedAsAdmin;
  if (result.success) login.renewToken(result.token, result.expirationDate, result.refreshToken);
  if (hasEnded) login.setAccessAside();
  return result.success;
}

let renewal: { token: string; result: Promise<boolean> } | undefined;

/** Requests are refused together: one renewal serves them all. */
function renewToken(stores: RootStore, token: string): Promise<boolean> {
  const { boxLoginStore: login } = stores;
  if (login.boxToken !== token) return Promise.resolve(login.isAuthenticatedAsAdmin);
  if (renewal?.token === token) return renewal.result;
  const result = requestToken(stores).finally(() => (renewal = undefined));
  renewal = { token, result };
  return result;
}

/**
 * Sends a request to the box at home. One that it refuses has changed nothing: it is sent again with the token of the
 * sign-in, and then with a renewed one.
 */
export async function sendAtHome<Data>(stores: RootStore, request: BoxRequest): Promise<BoxAnswer<Data>> {
  const { boxLoginStore: login } = stores;
  const { boxToken } = login;
  // Another request may have had the token renewed before this one was refused.
  const withLatestToken = () => ({
    ...request,
    withBoxToken: true,
    btoken: request.btoken === boxToken ? login.boxToken : request.btoken,
  });
  try {
    return await exchange<Data>(stores, request);
  } catch (error) {
    if (!isDenied(error) || !boxToken) throw error;
    if (!request.withBoxToken) return sendAtHome<Data>(stores, withLatestToken());
    const isRefusedAlone = !request.btoken && (await isStillLetIn(stores));
    if (isRefusedAlone || !(await renewToken(stores, boxToken))) throw error;
    return exchange<Data>(stores, withLatestToken());
  }
}

/** A new token for a write. The box gives one to its sessions alone: a paired phone has that of its pairing. */
export async function fetchTokenAtHome(stores: RootStore): Promise<string> {
  const result = await getToken(stores);
  if (result.success) return result.token;
  const { boxToken } = stores.boxLoginStore;
  if (result.isDenied && boxToken) return boxToken;
  throw new Refusal('The box gave no token');
}

import { Refusal } from '@/core/gateway/ask';
import type { RootStore } from '@/core/stores';

import { openWay } from '../reach';
import type { Way } from '../reach';
import { apiList } from './addresses';
import { BoxRefusal, isDenied } from './apiClient';
import type { BoxAnswer } from './apiClient';
import { fetchTokenAtHome, sendAtHome } from './atHome';
import { reportOf, required } from './attempt';
import type { TokenReport } from './localSignIn';
import { refreshSession } from './remoteSession';
import { sendRequest } from './sendRequest';
import type { BoxRequest } from './sendRequest';

/** The operator may also refuse one request alone, which is no matter of the session. */
async function isSessionRefused(stores: RootStore, bearer: string): Promise<boolean> {
  try {
    await sendRequest(stores, { path: apiList.SUMMARY }, bearer, true);
    return false;
  } catch (error) {
    return isDenied(error);
  }
}

async function exchangeRemotely<Data>(stores: RootStore, request: BoxRequest) {
  const { boxLoginStore } = stores;
  const { identityFederationToken: bearer, jsonWebToken } = boxLoginStore;
  if (boxLoginStore.isIdentityFederationTokenExpired()) {
    boxLoginStore.update({ shouldRefreshIdentityFederation: true });
  }
  // A late response says nothing about the session that has replaced its own.
  const isSameSession = () => boxLoginStore.jsonWebToken === jsonWebToken;
  try {
    const answer = await sendRequest<Data>(stores, request, bearer, true);
    if (isSameSession()) boxLoginStore.noteSessionAccepted();
    return answer;
  } catch (error) {
    const isRefused = isDenied(error) && (await isSessionRefused(stores, bearer));
    if (isRefused && isSameSession()) boxLoginStore.noteSessionRefused();
    throw error;
  }
}

/** What an expired session was refused has changed nothing: it is sent again with the renewed one. */
async function sendRemotely<Data>(stores: RootStore, request: BoxRequest, way: Way) {
  const { boxLoginStore } = stores;
  async function awaitSession() {
    if (openWay(stores) === way && !boxLoginStore.isDistantAvailable) await refreshSession(stores);
    if (openWay(stores) !== way || !boxLoginStore.isDistantAvailable)
      throw new Refusal('The way to the box is closed');
  }
  await awaitSession();
  const { jsonWebToken } = boxLoginStore;
  try {
    return await exchangeRemotely<Data>(stores, request);
  } catch (error) {
    if (!isDenied(error) || boxLoginStore.jsonWebToken === jsonWebToken) throw error;
    await awaitSession();
    return exchangeRemotely<Data>(stores, request);
  }
}

/** A new token, which a write takes along. Without one the write is not sent. */
export async function fetchBoxToken(stores: RootStore, way: Way, signal?: AbortSignal): Promise<string> {
  if (way === null) return fetchTokenAtHome(stores);
  try {
    const answer = await sendRemotely<TokenReport[]>(stores, { path: apiList.TOKEN, signal }, way);
    return required(reportOf(answer).device?.token);
  } catch (error) {
    throw error instanceof BoxRefusal ? error : new Refusal('The box gave no token', { cause: error });
  }
}

/** Sends one request to the box: through the operator while a remote session is open, otherwise at home. */
export async function boxIhmApiHandler<Data>(
  stores: RootStore,
  { way = openWay(stores), ...request }: BoxRequest,
): Promise<BoxAnswer<Data>> {
  const { method = 'get', signal } = request;
  const needsToken = request.btoken === true || (way !== null && !request.btoken);
  const btoken = method !== 'get' && needsToken ? await fetchBoxToken(stores, way, signal) : request.btoken;
  return way === null
    ? sendAtHome<Data>(stores, { ...request, btoken })
    : sendRemotely<Data>(stores, { ...request, btoken }, way);
}

/** Reads one report. One that was under way while the way changed may be another box's, and is dropped. */
export async function readBox<Report>(
  stores: RootStore,
  path: string,
  { way = openWay(stores), ...options }: Pick<BoxRequest, 'way' | 'withBoxToken'> = {},
): Promise<Report> {
  const answer = await boxIhmApiHandler<Report[]>(stores, { path, way, ...options });
  if (openWay(stores) !== way) throw new Error('The way to the box has changed');
  return reportOf(answer);
}

import { Refusal } from '@/core/gateway/ask';
import type { RootStore } from '@/core/stores';

import { openWay } from '../reach';
import type { Way } from '../reach';
import { apiList, withBtoken } from './addresses';
import { apiClient, BoxRefusal, refusedStatusOf } from './apiClient';
import type { BoxAnswer, BoxClient, BoxOptions, Form } from './apiClient';
import { reportOf, required } from './attempt';
import { refreshSession } from './remoteSession';

export interface BoxRequest {
  path: string;
  method?: 'get' | 'post' | 'put';
  body?: Form;
  /** At home, sends the stored box token as the bearer. */
  withBoxToken?: boolean;
  /** A token to send with it, or true to fetch one for a write. Remotely, every write has one. */
  btoken?: boolean | string;
  signal?: AbortSignal;
  /** The way that a change has taken from its first request on. By default, the one that is open now. */
  way?: Way;
}

export type TokenReport = { device?: { token?: string; expires?: string | number } };

function headersFor(bearer: string, { configStore }: RootStore): BoxOptions['headers'] {
  if (!bearer) return undefined;
  const userAgent = configStore.getUserAgent();
  return { Authorization: `Bearer ${bearer}`, 'User-Agent': userAgent, 'x-user-agent': userAgent };
}

function send<Data>(client: BoxClient, request: BoxRequest, options: BoxOptions) {
  const { path, method = 'get', body, btoken } = request;
  const url = typeof btoken === 'string' && btoken ? withBtoken(path, btoken) : path;
  return method === 'get' ? client.get<Data>(url, options) : client[method]<Data>(url, body, options);
}

async function exchangeRemotely<Data>(stores: RootStore, request: BoxRequest) {
  const { boxLoginStore } = stores;
  const { identityFederationToken, jsonWebToken } = boxLoginStore;
  if (boxLoginStore.isIdentityFederationTokenExpired()) {
    boxLoginStore.update({ shouldRefreshIdentityFederation: true });
  }
  const options = { headers: headersFor(identityFederationToken, stores), signal: request.signal };
  // A late response says nothing about the session that has replaced its own.
  const isSameSession = () => boxLoginStore.jsonWebToken === jsonWebToken;
  try {
    const answer = await send<Data>(apiClient(stores, true), request, options);
    if (isSameSession()) boxLoginStore.noteSessionAccepted();
    return answer;
  } catch (error) {
    if (refusedStatusOf(error) === 401 && isSameSession()) boxLoginStore.noteSessionRefused();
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
  try {
    return await exchangeRemotely<Data>(stores, request);
  } catch (error) {
    if (refusedStatusOf(error) !== 401) throw error;
    await awaitSession();
    return exchangeRemotely<Data>(stores, request);
  }
}

/** When the box no longer knows the session, the customer has to become its administrator again. */
async function sendLocally<Data>(stores: RootStore, request: BoxRequest) {
  const { boxLoginStore } = stores;
  const { boxToken } = boxLoginStore;
  const options = {
    headers: headersFor(request.withBoxToken ? boxToken : '', stores),
    signal: request.signal,
  };
  try {
    return await send<Data>(apiClient(stores), request, options);
  } catch (error) {
    const isRevoked = refusedStatusOf(error) === 401 && !!boxToken && boxLoginStore.boxToken === boxToken;
    if (isRevoked) boxLoginStore.forgetLocalAccess();
    throw error;
  }
}

/** The token that a write takes along. The one of the sign-in ends after a day, long before its session. */
export async function fetchBoxToken(stores: RootStore, request: Partial<BoxRequest> = {}): Promise<string> {
  const asked = { ...request, path: apiList.TOKEN, method: 'get', btoken: false } as const;
  try {
    return required(reportOf(await boxIhmApiHandler<TokenReport[]>(stores, asked)).device?.token);
  } catch (error) {
    throw error instanceof BoxRefusal ? error : new Refusal('The box gave no token', { cause: error });
  }
}

/** Sends one request to the box: through the operator while a remote session is open, otherwise at home. */
export async function boxIhmApiHandler<Data>(
  stores: RootStore,
  { way = openWay(stores), ...request }: BoxRequest,
): Promise<BoxAnswer<Data>> {
  const needsToken = request.btoken === true || (way !== null && !request.btoken);
  const isWrite = !!request.method && request.method !== 'get';
  const btoken = isWrite && needsToken ? await fetchBoxToken(stores, { ...request, way }) : request.btoken;
  return way === null
    ? sendLocally<Data>(stores, { ...request, btoken })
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

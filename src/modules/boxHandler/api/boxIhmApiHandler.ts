import { flag } from '@/core/config/tables/flag';
import type { RootStore } from '@/core/stores';

import { apiList, withBtoken } from './addresses';
import { apiClient, refusedStatusOf } from './apiClient';
import type { BoxAnswer, BoxClient, BoxOptions, Form } from './apiClient';
import { reportOf, required } from './attempt';

export interface BoxRequest {
  path: string;
  method?: 'get' | 'post' | 'put';
  body?: Form;
  /** At home, sends the stored box token as the bearer. */
  withBoxToken?: boolean;
  /** A token to send with it, or true to fetch one for a write. From afar every write fetches its own. */
  btoken?: boolean | string;
  signal?: AbortSignal;
}

export type TokenReport = { device?: { token?: string; expires?: string | number } };

const isRemoteRoute = ({ boxLoginStore, distantConfigStore }: RootStore) =>
  distantConfigStore.isToggleActive(flag.ENABLE_DISTANT_BOX_HANDLER) && boxLoginStore.isDistantAvailable;

function headersFor(bearer: string, { configStore }: RootStore): BoxOptions['headers'] {
  if (!bearer) return undefined;
  const userAgent = configStore.getUserAgent();
  return { Authorization: `Bearer ${bearer}`, 'User-Agent': userAgent, 'x-user-agent': userAgent };
}

async function send<Data>(client: BoxClient, request: BoxRequest, options: BoxOptions) {
  const { path, method = 'get', body, btoken } = request;
  const fetchToken = async () =>
    required(reportOf(await client.get<TokenReport[]>(apiList.TOKEN, options)).device?.token);
  const token = btoken === true && method !== 'get' ? await fetchToken() : btoken;
  const url = token && token !== true ? withBtoken(path, token) : path;
  return method === 'get' ? client.get<Data>(url, options) : client[method]<Data>(url, body, options);
}

async function sendRemotely<Data>(stores: RootStore, request: BoxRequest) {
  const { boxLoginStore } = stores;
  const { identityFederationToken, jsonWebToken } = boxLoginStore;
  if (boxLoginStore.isIdentityFederationTokenExpired()) {
    boxLoginStore.update({ shouldRefreshIdentityFederation: true });
  }
  const options = { headers: headersFor(identityFederationToken, stores), signal: request.signal };
  // A late response says nothing about the session that has replaced its own.
  const isSameSession = () => boxLoginStore.jsonWebToken === jsonWebToken;
  try {
    const answer = await send<Data>(apiClient(stores, true), { ...request, btoken: true }, options);
    if (isSameSession()) boxLoginStore.noteSessionAccepted();
    return answer;
  } catch (error) {
    if (refusedStatusOf(error) === 401 && isSameSession()) boxLoginStore.noteSessionRefused();
    throw error;
  }
}

/** When the box no longer knows the session, the customer has to become its administrator again. */
export async function sendLocally<Data>(stores: RootStore, request: BoxRequest) {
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

/** Sends one request to the box: through the operator while a remote session is open, otherwise at home. */
export const boxIhmApiHandler = <Data>(stores: RootStore, request: BoxRequest): Promise<BoxAnswer<Data>> =>
  isRemoteRoute(stores) ? sendRemotely<Data>(stores, request) : sendLocally<Data>(stores, request);

/** Reads one report. One that was under way while the route changed may be another box's, and is dropped. */
export async function readBox<Report>(
  stores: RootStore,
  path: string,
  withBoxToken = false,
): Promise<Report> {
  const wasRemote = isRemoteRoute(stores);
  const answer = await boxIhmApiHandler<Report[]>(stores, { path, withBoxToken });
  if (isRemoteRoute(stores) !== wasRemote) throw new Error('The route to the box has changed');
  return reportOf(answer);
}

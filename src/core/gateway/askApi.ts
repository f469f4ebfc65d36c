import type { HttpOptions } from '@/core/http/httpClient';
import type { IsLasting } from '@/core/session/SignOuts';
import type { RootStore } from '@/core/stores';

import { Refusal } from './ask';
import { ResponseError } from './httpLink';
import { sendWithToken } from './sendWithToken';

interface ApiRequest extends HttpOptions {
  /** What an earlier response leads to, below the address. An id that you put into it must be encoded. */
  path?: string;
  /** Makes it a POST. */
  body?: object;
}

/**
 * Asks the operator's REST interface as the person who is signed in, and resolves to the body of the response:
 *
 *     this.shops.load(() => askApi<Shop[]>(stores, getUrl({ key: 'shops' }).url));
 *     this.booking.send(() => askApi<Receipt>(stores, getEnvConfig('api_base'), { path, body }), { … });
 *
 * It rejects when it fails, when no response comes for long, and after a sign-out. What takes several requests gives
 * each of them the `isLasting` of its beginning, so that none is sent for the next person.
 */
export async function askApi<Data>(
  root: RootStore,
  address: string,
  { isLasting = root.signOuts.watch(), ...request }: ApiRequest & { isLasting?: IsLasting } = {},
): Promise<Data> {
  if (!isLasting() || !root.authStore.authToken) throw new Refusal('The request came after the sign-out');
  const data = await sendWithToken(root, isLasting, (accessToken) =>
    askApiAs<Data>(root, accessToken, address, request),
  );
  if (!isLasting()) throw new Error('The response came after the sign-out');
  return data;
}

/** The same in the name of an access token's owner, who need not be signed in: it knows nothing of sign-outs. */
export async function askApiAs<Data>(
  { httpClient }: Pick<RootStore, 'httpClient'>,
  accessToken: string,
  address: string,
  { path = '', body, headers, ...options }: ApiRequest = {},
): Promise<Data> {
  // Otherwise it would change the host, and with it who gets the token.
  if (path && !path.startsWith('/')) throw new Refusal('The path has no slash before it');
  const signed = {
    ...options,
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${accessToken}`, ...headers },
  };
  const { data, status } = await (body
    ? httpClient.post<Data>(address + path, body, signed)
    : httpClient.get<Data>(address + path, signed));
  // Somebody else may respond in its place, such as the sign-in page of a public Wi-Fi.
  if (typeof data === 'string' && data) throw new ResponseError('The response is no JSON', status);
  return data;
}

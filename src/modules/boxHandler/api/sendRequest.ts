import type { RootStore } from '@/core/stores';

import type { Way } from '../reach';
import { withBtoken } from './addresses';
import { apiClient } from './apiClient';
import type { Form } from './apiClient';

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

function headersFor(bearer: string, { configStore }: RootStore): Record<string, string> | undefined {
  if (!bearer) return undefined;
  const userAgent = configStore.getUserAgent();
  return { Authorization: `Bearer ${bearer}`, 'User-Agent': userAgent, 'x-user-agent': userAgent };
}

export function sendRequest<Data>(
  stores: RootStore,
  { path, method = 'get', body, btoken, signal }: BoxRequest,
  bearer: string,
  isRemote = false,
) {
  const client = apiClient(stores, isRemote);
  const url = typeof btoken === 'string' ? withBtoken(path, btoken) : path;
  const options = { headers: headersFor(bearer, stores), signal };
  return method === 'get' ? client.get<Data>(url, options) : client[method]<Data>(url, body, options);
}

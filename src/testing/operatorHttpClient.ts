import type { HttpAnswer, HttpClient, HttpOptions } from '@/core/http/httpClient';
import { reachable } from '@/platform/addresses';

import { createApp } from '../../operator/app';
import type { Operator } from '../../operator/operator';

/** The application's HTTP client, answered by a local operator without any network. */
export function operatorHttpClient(operator: Operator): HttpClient {
  const app = createApp(operator);

  async function send<Data>(url: string, init: RequestInit, params: HttpOptions['params'] = {}) {
    const given = Object.entries(params).filter((param): param is [string, string] => param[1] !== undefined);
    const response = await app.request(`${reachable(url)}?${String(new URLSearchParams(given))}`, init);
    if (!response.ok && response.status !== 304) throw new Error(`Status ${response.status}`);
    const text = await response.text();
    const headers = Object.fromEntries(response.headers.entries());
    return { status: response.status, data: text && JSON.parse(text), headers } as HttpAnswer<Data>;
  }

  return {
    get: (url, { headers = {}, params } = {}) => send(url, { headers }, params),
    post: (url, body, { headers = {}, params } = {}) =>
      send(url, { method: 'POST', headers, body: JSON.stringify(body) }, params),
  };
}

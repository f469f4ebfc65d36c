import type { HttpAnswer, HttpClient, HttpOptions } from '@/core/http/httpClient';
import { refusePage } from '@/core/http/refusePage';
import { reachable } from '@/platform/addresses';

import { createApp } from '../../operator/app';
import type { Operator } from '../../operator/operator';

const toText = (body: unknown) => (typeof body === 'string' ? body : JSON.stringify(body));

/** The application's HTTP client, answered by a local operator without any network. */
export function operatorHttpClient(operator: Operator): HttpClient & { idle(): Promise<void> } {
  const app = createApp(operator);
  const underWay = new Set<Promise<unknown>>();

  async function ask(url: string, init: RequestInit, params: HttpOptions['params'] = {}) {
    const given = Object.entries(params).filter((param): param is [string, string] => param[1] !== undefined);
    const joint = url.includes('?') ? '&' : '?';
    const response = await app.request(
      `${reachable(url)}${joint}${String(new URLSearchParams(given))}`,
      init,
    );
    const { ok, status } = response;
    if (!ok && status !== 304) throw Object.assign(new Error(`Status ${status}`), { response: { status } });
    const text = await response.text();
    refusePage(text, status, new Headers(init.headers).get('Accept') ?? '');
    const headers = Object.fromEntries(response.headers.entries());
    const isJson = text && headers['content-type']?.includes('json');
    return { status: response.status, data: isJson ? JSON.parse(text) : text, headers };
  }

  function send<Data>(...request: Parameters<typeof ask>) {
    const answer = ask(...request).finally(() => underWay.delete(answer));
    underWay.add(answer);
    return answer as Promise<HttpAnswer<Data>>;
  }

  return {
    get: (url, { headers = {}, params } = {}) => send(url, { headers }, params),
    post: (url, body, { headers = {}, params } = {}) =>
      send(url, { method: 'POST', headers, body: toText(body) }, params),
    /** Settles once everything that was asked is answered and dealt with. */
    async idle() {
      while (underWay.size > 0) await Promise.allSettled(underWay);
      await new Promise((resolve) => setTimeout(resolve));
    },
  };
}

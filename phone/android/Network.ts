import { createApp } from '../../operator/app';
import type { Operator } from '../../operator/operator';
import type { Clock } from './Clock';
import { CookieJar } from './CookieJar';

/** The development machine, as an emulator reaches it. scripts/lib/build.mjs builds the bundle for it. */
const operatorOrigin = 'http://10.0.2.2:8790';

const latency = 30;

export interface HttpRequest {
  url: string;
  method?: string;
  headers?: [string, string][];
  body?: string | Uint8Array | null | undefined;
  /** Where cookies come from and go to. Without a jar there are none. */
  jar?: CookieJar | undefined;
  /** Asked before each redirect; by default, those to web addresses are followed. */
  follows?: (url: string) => boolean;
}

export interface HttpResponse {
  url: string;
  status: number;
  headers: [string, string][];
  body: Buffer;
  /** Where a redirect leads that was not followed. */
  location?: string;
}

/** The way from the phone to the local operator, which answers in this process. Nothing else is reachable. */
export class Network {
  isConnected = true;
  /** Addresses without their parameters that a walk has lead elsewhere. */
  readonly redirects = new Map<string, string>();
  /** What would have gone to hosts that are not the operator's. */
  readonly sentAbroad: Pick<HttpRequest, 'headers' | 'url'>[] = [];
  /** The application's requests and its web views share these. The phone's browser has its own. */
  readonly cookies = new CookieJar();
  private readonly server;

  constructor(
    operator: Operator,
    private readonly clock: Clock,
  ) {
    this.server = createApp(operator);
  }

  async fetch(request: HttpRequest): Promise<HttpResponse> {
    await new Promise<void>((resolve) => this.clock.after(latency, resolve));
    const { host, origin } = new URL(request.url);
    if (origin !== operatorOrigin) this.sentAbroad.push({ url: request.url, headers: request.headers ?? [] });
    if (!this.isConnected || origin !== operatorOrigin) throw new Error(`Unable to resolve host "${host}"`);
    const exchange = this.exchange(request);
    this.clock.holdFor(exchange);
    const response = await exchange;

    const { follows = (url) => url.startsWith('http'), jar } = request;
    const location = this.redirects.get(request.url.replace(/\?.*/, '')) ?? response.location;
    if (!location || !follows(location)) return response;
    // OkHttp takes the headers along to whatever host. Only an `Authorization` stays behind.
    const headers = request.headers?.filter(([name]) => !/^authorization$/i.test(name));
    return this.fetch({ url: location, jar, follows, ...(headers && { headers }) });
  }

  private async exchange({ url, method = 'GET', headers = [], body, jar }: HttpRequest): Promise<HttpResponse> {
    const sent = new Headers(headers);
    const cookies = jar?.for(url).map(({ name, value }) => `${name}=${value}`) ?? [];
    if (cookies.length > 0) sent.set('Cookie', cookies.join('; '));
    const response = await this.server.request(url, {
      method,
      headers: sent,
      body: body ? Buffer.from(body) : null,
    });
    for (const cookie of response.headers.getSetCookie()) jar?.receive(cookie);
    const location = response.headers.get('Location');
    const isRedirect = location && response.status >= 300 && response.status < 400;
    return {
      url,
      status: response.status,
      headers: [...response.headers],
      body: Buffer.from(await response.arrayBuffer()),
      ...(isRedirect && { location: new URL(location, url).href }),
    };
  }
}

/** OkHttp refuses a header that is no text, or has a character outside of ASCII. */
export function checkHeaders(headers: [string, unknown][]): void {
  const refused = headers.find(([, value]) => typeof value !== 'string' || /[^\t -~]/.test(value));
  if (refused) throw new Error(`Unexpected value of the header ${refused[0]}`);
}

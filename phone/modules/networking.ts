import type { Android } from '../android/Android';
import { checkHeaders } from '../android/Network';

type Headers = [string, string][];
type Body = { string?: string; base64?: string } | null;
type Options = [data: Body, type: string, isIncremental: boolean, timeout: number, withCredentials: boolean];

function bodyOf(method: string, headers: Headers, data: Body) {
  if (/^(GET|HEAD)$/i.test(method)) return undefined;
  const body = data?.base64 === undefined ? data?.string : Buffer.from(data.base64, 'base64');
  if (body !== undefined && !headers.some(([name]) => /^content-type$/i.test(name)))
    throw new Error('Payload is set but no content-type header specified');
  return body;
}

/** What stands behind `XMLHttpRequest`. It reports by events: the head, the body, the end. */
export function networking(android: Android) {
  const { clock, network } = android;

  // Blobs are not played: without this module, libraries don't use them.
  android.turboModule('BlobModule', null);
  android.turboModule('FileReaderModule', () => ({}));
  android.turboModule('Networking', () => {
    const running = new Set<number>();
    const tell = (id: number, event: string, ...values: unknown[]) =>
      clock.after(1, () => running.has(id) && android.emit(event, [id, ...values]));

    function end(id: number, error: string | null) {
      tell(id, 'didCompleteNetworkResponse', error);
      clock.after(1, () => running.delete(id));
    }

    return {
      abortRequest: (id: number) => running.delete(id),
      async sendRequest(method: string, url: string, id: number, headers: Headers, ...options: Options) {
        const [data, type, , timeout, withCredentials] = options;
        running.add(id);
        // It limits the whole call, and JavaScript hears of it as of any error: only a socket's timeout is flagged.
        if (timeout > 0) clock.after(timeout, () => end(id, 'timeout'));
        try {
          checkHeaders(headers);
          const jar = withCredentials ? network.cookies : undefined;
          const response = await network.fetch({
            url,
            method,
            headers,
            body: bodyOf(method, headers, data),
            jar,
          });
          tell(
            id,
            'didReceiveNetworkResponse',
            response.status,
            Object.fromEntries(response.headers),
            response.url,
          );
          tell(id, 'didReceiveNetworkData', response.body.toString(type === 'base64' ? 'base64' : 'utf8'));
          end(id, null);
        } catch (error) {
          end(id, (error as Error).message);
        }
      },
    };
  });
}

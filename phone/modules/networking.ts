import type { Android } from '../android/Android';
import { checkHeaders } from '../android/Network';

type Headers = [string, string][];

/** What stands behind `XMLHttpRequest`. It reports by events: the head, the body, the end. */
export function networking(android: Android) {
  const { network } = android;

  // Blobs are not played: without this module, libraries don't use them.
  android.turboModule('BlobModule', null);
  android.turboModule('FileReaderModule', () => ({}));
  android.turboModule('Networking', () => {
    const aborted = new Set<number>();
    return {
      abortRequest: (id: number) => aborted.add(id),
      async sendRequest(method: string, url: string, id: number, headers: Headers, ...rest: unknown[]) {
        const [data, type, , , withCredentials] = rest as [{ string?: string }?, string?, ...unknown[]];
        const tell = (event: string, ...values: unknown[]) =>
          android.clock.after(1, () => aborted.has(id) || android.emit(event, [id, ...values]));
        try {
          checkHeaders(headers);
          const jar = withCredentials ? network.cookies : undefined;
          const response = await network.fetch({ url, method, headers, body: data?.string, jar });
          tell(
            'didReceiveNetworkResponse',
            response.status,
            Object.fromEntries(response.headers),
            response.url,
          );
          tell('didReceiveNetworkData', response.body.toString(type === 'base64' ? 'base64' : 'utf8'));
          tell('didCompleteNetworkResponse', null);
        } catch (error) {
          tell('didCompleteNetworkResponse', (error as Error).message, false);
        }
      },
    };
  });
}

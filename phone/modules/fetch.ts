import type { Android } from '../android/Android';
import { SharedObject } from '../android/expoClasses';
import { checkHeaders } from '../android/Network';
import type { HttpResponse } from '../android/Network';

interface RequestInit {
  method: string;
  headers: [string, string][];
  credentials?: string;
  redirect?: string;
}

/** Expo's `fetch`, which takes the place of React Native's. */
export function fetch(android: Android) {
  const { network } = android;
  /** How many of the next responses break off on the way: what came of them counts as the whole. */
  const connection = { breaksOff: 0 };

  function receive(response: HttpResponse): HttpResponse {
    if (connection.breaksOff === 0) return response;
    connection.breaksOff--;
    return { ...response, body: response.body.subarray(0, response.body.length / 2) };
  }

  const createClasses = () => {
    class NativeResponse extends SharedObject {
      received?: HttpResponse;
      get status() {
        return this.received?.status ?? -1;
      }
      get statusText() {
        return '';
      }
      get url() {
        return this.received?.url ?? '';
      }
      get _rawHeaders() {
        return android.copyIn(this.received?.headers ?? []);
      }
      text() {
        return android.respond(() => this.received?.body.toString());
      }
      arrayBuffer() {
        return android.respond(() => Uint8Array.from(this.received?.body ?? []).buffer);
      }
      /** A body that is complete already comes in one piece. */
      startStreaming() {
        return android.respond(() => this.received?.body);
      }
      cancelStreaming() {}
    }

    class NativeRequest extends SharedObject {
      private abort?: (error: Error) => void;
      constructor(private readonly response: NativeResponse) {
        super();
      }
      start(
        url: string,
        { method, headers, credentials, redirect = 'follow' }: RequestInit,
        body?: Uint8Array,
      ) {
        const aborted = new Promise<never>((_, reject) => (this.abort = reject));
        aborted.catch(() => {});
        return android.respond(async () => {
          checkHeaders(headers);
          const jar = credentials === 'omit' ? undefined : network.cookies;
          const request = {
            url,
            method,
            headers,
            body,
            jar,
            ...(redirect !== 'follow' && { follows: () => false }),
          };
          this.response.received = receive(await Promise.race([network.fetch(request), aborted]));
        });
      }
      cancel() {
        this.abort?.(new Error('Fetch request has been canceled'));
      }
    }
    return { NativeRequest, NativeResponse };
  };

  android.expoModule('ExpoFetchModule', createClasses);

  return { connection };
}

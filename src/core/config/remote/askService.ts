import type { HttpClient, HttpOptions } from '@/core/http/httpClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';

interface ServiceRequest extends HttpOptions {
  url: string;
  /** What the traces call the document, and where they say that it was asked for. */
  name: string;
  context?: string;
  onNew(body: object, etag: string): void;
  /** For a document that is kept with its entity tag: what is kept still holds. */
  onUnchanged?(): void;
}

/** Asks the operator's configuration service for a document. A failure is traced and changes nothing. */
export async function askService(
  { kaleon, httpClient }: { kaleon: KaleonHandler; httpClient: HttpClient },
  { url, name, context = 'DistantConfigStore', onNew, onUnchanged, ...options }: ServiceRequest,
): Promise<void> {
  try {
    const { status, data, headers } = await httpClient.get<unknown>(url, options);
    if (status === 304) {
      onUnchanged?.();
      kaleon.traceInfo(`${name} not changed statusCode ${status}`, context);
    } else if (data) {
      if (typeof data !== 'object') throw new Error('The answer is no document');
      const { etag = '' } = headers;
      onNew(data, etag);
      if (onUnchanged) kaleon.traceInfo(`${name} changed etag`, context, { etag });
    }
  } catch (error) {
    kaleon.traceError(error, context, { description: `${name} get error` });
  }
}

export const noCache = { 'Cache-Control': 'no-cache' };

export const ifNoneMatch = (etag: string): Record<string, string> => (etag ? { 'If-None-Match': etag } : {});

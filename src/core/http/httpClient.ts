import type { AxiosInstance } from 'axios';

import { whenIdle } from '@/core/utils/whenIdle';

export interface HttpAnswer<Data = unknown> {
  status: number;
  data: Data;
  headers: Record<string, string>;
}

export interface HttpOptions {
  headers?: Record<string, string>;
  params?: Record<string, string | undefined>;
  /** In milliseconds. */
  timeout?: number;
}

/** Requests to absolute addresses. An answer outside 2xx rejects, except 304: what the caller has still holds. */
export interface HttpClient {
  get<Data>(url: string, options?: HttpOptions): Promise<HttpAnswer<Data>>;
  post<Data>(url: string, body?: unknown, options?: HttpOptions): Promise<HttpAnswer<Data>>;
}

/** What sends the requests is loaded with the first of them, and never while the first screen is being drawn. */
export function createHttpClient(): HttpClient {
  let loading: Promise<AxiosInstance> | undefined;
  const load = () =>
    (loading ??= whenIdle()
      .then(() => import('./axiosClient'))
      .then(({ createAxiosClient }) => createAxiosClient())
      .catch((error: unknown) => {
        loading = undefined;
        throw error;
      }));
  return {
    get: async <Data>(url: string, options?: HttpOptions) =>
      (await load()).get<Data, HttpAnswer<Data>>(url, options),
    post: async <Data>(url: string, body?: unknown, options?: HttpOptions) =>
      (await load()).post<Data, HttpAnswer<Data>>(url, body, options),
  };
}

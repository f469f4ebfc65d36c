import { Refusal } from '@/core/gateway/ask';
import type { RootStore } from '@/core/stores';
import { refusePage } from '@/core/http/refusePage';
import { isStatusCodeSuccess } from '@/core/utils/isStatusCodeSuccess';
import { reachable } from '@/platform/addresses';
import { sessionHeaders } from '@/platform/sessionHeaders';

import { BOX_ROUTES } from './addresses';

export type Form = Record<string, string | number>;

export interface BoxAnswer<Data = unknown> {
  status: number;
  data: Data | undefined;
  /** By their names in lower case. */
  headers: Record<string, string | undefined>;
}

export interface BoxOptions {
  headers?: Record<string, string>;
  /** Cancels the request. */
  signal?: AbortSignal;
}

/** The box responded, with a status outside 2xx. */
export class BoxRefusal extends Error {
  constructor(readonly answer: BoxAnswer) {
    super(`The box responded with status ${answer.status}`);
  }
}

export const refusedStatusOf = (error: unknown) =>
  error instanceof BoxRefusal ? error.answer.status : undefined;

/** The box asks who is there, or doesn't believe it. */
export const isDenied = (error: unknown): boolean => [401, 403].includes(refusedStatusOf(error) ?? 0);

/** Neither the box nor, remotely, the operator in its place has said what became of what was sent. */
export const isUnanswered = (error: unknown): boolean =>
  error instanceof BoxRefusal ? [502, 503, 504].includes(error.answer.status) : !(error instanceof Refusal);

/** In milliseconds. Away from home the box never responds, so its limit is short. */
const timeouts = { local: 5000, remote: 15_000 };
const usualWait = 60;

let localBase = BOX_ROUTES.BASE_URL();

export function updateBaseURL(url: string): void {
  localBase = url;
}

export const isTooManyError = (status: number | undefined): boolean => status === 429;

/** In seconds, and never 0: a wait that doesn't run would never unlock the button. */
export function tooManyErrorTime({ headers }: BoxAnswer): number {
  const seconds = Math.ceil(Number(headers['retry-after']));
  return seconds > 0 ? seconds : usualWait;
}

export const encodeForm = (form: Form = {}): string =>
  Object.entries(form)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');

async function readAnswer(response: Response): Promise<BoxAnswer & { text: string }> {
  const text = await response.text();
  const headers: BoxAnswer['headers'] = {};
  response.headers.forEach((value, name) => (headers[name.toLowerCase()] = value));
  headers['set-cookie'] = response.headers.get(sessionHeaders.setCookie) ?? undefined;
  let data: unknown;
  try {
    data = JSON.parse(text);
  } catch {
    // Writes respond without a body; a read without data fails where its fields are missed.
  }
  return { status: response.status, data, headers, text };
}

async function exchange(url: string, init: RequestInit, timeout: number, signal?: AbortSignal) {
  const controller = new AbortController();
  const abort = () => controller.abort();
  const timer = setTimeout(abort, timeout);
  signal?.addEventListener('abort', abort);
  const aborted = new Promise<never>((_, reject) =>
    controller.signal.addEventListener('abort', () => reject(new Error('The box did not respond in time'))),
  );
  try {
    if (signal?.aborted) throw new Error('The request was cancelled');
    const sent = fetch(reachable(url), { ...init, credentials: 'omit', signal: controller.signal });
    return await Promise.race([sent.then(readAnswer), aborted]);
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
  }
}

/** The box's cookie, as a request brings it along. */
export function sessionOf(cookie: string): Record<string, string> {
  const [session] = cookie.split(';');
  return session ? { [sessionHeaders.cookie]: session } : {};
}

/**
 * The client of the box at home, or of the operator's remote API. It keeps the box's cookie in the store: the
 * phone's own jar is emptied whenever the customer's sign-in is renewed.
 */
export function apiClient({ boxLoginStore, signOuts }: RootStore, isRemote = false) {
  const isLasting = signOuts.watch();

  async function send<Data>(method: string, path: string, form: Form | undefined, options: BoxOptions = {}) {
    const isWrite = method !== 'GET';
    const headers = {
      'Cache-Control': 'no-store',
      ...(isWrite && { 'Content-Type': 'application/x-www-form-urlencoded' }),
      ...(!isRemote && sessionOf(boxLoginStore.cookie)),
      ...options.headers,
    };
    const { text, ...answer } = await exchange(
      (isRemote ? BOX_ROUTES.IHM_BASE_URL() : localBase) + path,
      { method, headers, body: isWrite ? encodeForm(form) : undefined },
      isRemote ? timeouts.remote : timeouts.local,
      options.signal,
    );
    if (!isLasting()) throw new Error('The response came after the sign-out');
    if (!isStatusCodeSuccess(answer.status)) throw new BoxRefusal(answer);
    if (isRemote) refusePage(text, answer.status);
    const cookie = answer.headers['set-cookie'];
    if (cookie && !isRemote) boxLoginStore.setCookie(cookie);
    return answer as BoxAnswer<Data>;
  }

  return {
    get: <Data>(path: string, options?: BoxOptions) => send<Data>('GET', path, undefined, options),
    post: <Data>(path: string, form?: Form, options?: BoxOptions) => send<Data>('POST', path, form, options),
    put: <Data>(path: string, form?: Form, options?: BoxOptions) => send<Data>('PUT', path, form, options),
  };
}

export type BoxClient = ReturnType<typeof apiClient>;

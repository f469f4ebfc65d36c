import { Refusal } from './ask';
import type { Settled } from './settle';

/** How a sending ended. `error` may come with an acceptance, when a part of the confirmation is missing. */
export type SendingEnd<Value> =
  | { outcome: 'accepted'; value: Value; error?: object | undefined }
  /** The operator said no, or nothing was sent. */
  | { outcome: 'refused'; error: object }
  /** No response came, or none that can be read: it may stand. */
  | { outcome: 'unanswered'; error: object };

/** The status of a response, where the HTTP clients put it. */
export function statusOf(error: object): number {
  const { status, statusCode, response } = error as Record<string, unknown> & {
    response?: { status?: unknown };
  };
  return Number(response?.status ?? statusCode ?? status ?? 0);
}

/** Whether sending it again would change nothing. A proxy answers with 408 when it has waited in vain. */
export const isRefusal = (error: object): boolean => {
  const status = statusOf(error);
  return error instanceof Refusal || (status >= 400 && status < 500 && status !== 408);
};

/**
 * By its response alone. Null and false are refusals. A confirmation with errors beside it is accepted, or the
 * customer would order again.
 */
export function judge<Value>(settled: Settled<Value>): SendingEnd<Value> {
  const { error } = settled;
  const value = settled.value as Value;
  if ('value' in settled && value !== null && value !== false) return { outcome: 'accepted', value, error };
  if (!error) return { outcome: 'refused', error: new Refusal('The sending was refused') };
  return { outcome: isRefusal(error) ? 'refused' : 'unanswered', error };
}

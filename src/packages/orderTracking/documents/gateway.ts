import { AnswerError, confirmationOf } from '@/core/gateway/ask';
import type { GraphAnswer, GraphError } from '@/core/gateway/GraphClient';
import { graphDocument } from '@/core/gateway/graphDocument';
import type { Following, Sending, SendingResult } from '@/core/gateway/Sending';
import type { Maybe } from '@/core/types/Answered';

import type { Received, Relations } from '../types';

/** A document whose data may lack any field, at any depth. */
export const document = <Data, Variables>(text: string) => graphDocument<Received<Data>, Variables>(text);

export const hasRel = (relations: Maybe<Relations>, wanted: string): boolean =>
  !!relations?.some(({ rel }) => rel === wanted);

/** The data of a response that has no error at all. Throws otherwise. */
export function withoutErrors<Data>({ data, errors }: GraphAnswer<Data>): Data {
  if (errors?.length || !data) throw new AnswerError(errors);
  return data;
}

/** Whether an error is about one of these fields, or about something in it. */
export const isAt = ({ path }: GraphError, fields: readonly string[]): boolean =>
  !!path?.some((step) => fields.includes(String(step)));

/** The refusal by which the back end says that an order needs no payment. It is no failure. */
export function isWithoutPayment({ errors }: GraphAnswer<unknown>): boolean {
  const body = errors?.[0]?.extensions?.raw_body as Maybe<{ error?: string; error_description?: string }>;
  return body?.error === 'NOTFOUND' && body.error_description === 'Commande sans paiement';
}

/** It went through, and what it changes doesn't show that yet. */
export const isAwaited = ({ isAccepted, isChecking }: Pick<Sending, 'isAccepted' | 'isChecking'>): boolean =>
  isAccepted && isChecking;

/** How whoever has left the screen hears of the end. */
export type Telling<Value = void> = Pick<Following<Value>, 'isThere' | 'news'>;

/** Sends a mutation whose response says only whether the act itself failed: without an error, it went through. */
export const perform = <About>(
  sending: Sending<void, About>,
  send: () => Promise<GraphAnswer<unknown>>,
  following: Following<void, About>,
): Promise<SendingResult<void>> =>
  sending.send(async () => void confirmationOf(await send(), (data) => data), following);

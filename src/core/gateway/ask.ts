import type { GraphAnswer, GraphClient, GraphError, GraphRequest } from './GraphClient';

/** Nothing was done: the operator said no, or what was to be sent never left. */
export class Refusal extends Error {}

const textOf = (errors: readonly GraphError[]) => errors.map(({ message }) => message).join('; ');

/** The gateway responded, but not with what was asked for. */
export class AnswerError extends Refusal {
  constructor(readonly errors: readonly GraphError[] = []) {
    super(textOf(errors) || 'The response lacks what was asked for');
  }
}

/** The response neither confirms a sending nor refuses it, so it may stand. */
export class Unconfirmed extends Error {
  constructor(readonly errors: readonly GraphError[] = []) {
    super(textOf(errors) || 'The response lacks the confirmation');
  }
}

/** A value that came with errors: it is worth showing, but a part of it is missing. */
export class Incomplete<Value> {
  constructor(
    readonly value: Value,
    readonly error: unknown,
  ) {}
}

/** What `Fetched` and `Sending` run: `ask(…)`, a REST call, or anything else that rejects when it fails. */
export type Request<Value> = () => Promise<Value | Incomplete<Value>>;

/** True of null, of an empty text or list, and of a record that has only these. */
export function holdsNothing(value: unknown): boolean {
  if (value === null || value === undefined || value === '') return true;
  if (Array.isArray(value)) return value.length === 0;
  const isRecord = typeof value === 'object' && Object.getPrototypeOf(value) === Object.prototype;
  return isRecord && Object.values(value).every(holdsNothing);
}

/**
 * Picks a value from a response of the gateway. Of a list, pick the list itself rather than the record around it.
 *
 * - No data, or null picked: throws. Where the operator says "none" with a null, pick `data.x?.items ?? []`.
 * - Errors, and nothing in what was picked: throws, because a list that errors left empty is not "none".
 * - Errors beside a value, as when a list lost an item: the value is `Incomplete`.
 */
export function readAnswer<Data, Value>(
  { data, errors }: GraphAnswer<Data>,
  pick: (data: Data) => Value | null | undefined,
): Value | Incomplete<Value> {
  const value = data ? pick(data) : undefined;
  if (value === null || value === undefined) throw new AnswerError(errors);
  if (!errors?.length) return value;
  if (holdsNothing(value)) throw new AnswerError(errors);
  return new Incomplete(value, new AnswerError(errors));
}

/** Sends a query or a mutation, and picks a value from its response as `readAnswer` does. */
export async function ask<Data, Variables, Value>(
  client: GraphClient,
  request: GraphRequest<Data, Variables>,
  pick: (data: Data) => Value | null | undefined,
): Promise<Value | Incomplete<Value>> {
  return readAnswer(await client.query(request), pick);
}

/**
 * Reads the confirmation of a sending from a response. What counts as one differs from one to the next: `pick` says it,
 * and any error beside it speaks against it. Errors and no data are a refusal; whatever else lacks the confirmation
 * may stand, so that what is read afterwards decides.
 */
export function confirmationOf<Data, Value>(
  { data, errors }: GraphAnswer<Data>,
  pick: (data: Data) => Value | null | undefined,
): Value {
  const value = data && !errors?.length ? pick(data) : undefined;
  if (value !== null && value !== undefined) return value;
  throw errors?.length && holdsNothing(data) ? new AnswerError(errors) : new Unconfirmed(errors);
}

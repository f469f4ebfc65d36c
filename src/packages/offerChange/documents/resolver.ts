import { AnswerError } from '@/core/gateway/ask';
import type { GraphAnswer } from '@/core/gateway/GraphClient';
import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered, Maybe } from '@/core/types/Answered';

import { kit } from '../kit';

export interface Benched {
  xBench: string;
}

/** Has the gateway route a root field to the test bench that the variable names. */
export const onBench = '@headers(input: [{ key: "X-banc", value: $xBench }])';

/** A value for a document's text. JSON's escapes are GraphQL's. */
export const quoted = (value = ''): string => JSON.stringify(value);

export const resolverOf = <Data, Variables>(text: string) =>
  kit.resolver(graphDocument<Answered<Data>, Variables>(text));

/** Picks a value from a response without errors: a part of a price or of a warning would mislead. */
export async function whole<Data, Value>(
  response: Promise<GraphAnswer<Data>>,
  pick: (data: Data) => Maybe<Value>,
): Promise<Value> {
  const { data, errors } = await response;
  const value = data && !errors?.length ? pick(data) : undefined;
  if (value === null || value === undefined) throw new AnswerError(errors);
  return value;
}

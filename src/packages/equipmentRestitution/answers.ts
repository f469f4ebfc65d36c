import { Incomplete, readAnswer } from '@/core/gateway/ask';
import type { GraphAnswer } from '@/core/gateway/GraphClient';
import type { Maybe } from '@/core/types/Answered';

type Reader = <Data, Value>(answer: GraphAnswer<Data>, pick: (data: Data) => Maybe<Value>) => Value;

/** Errors beside a value don't count. Errors in its place do. */
export const readLeniently: Reader = (answer, pick) => {
  const result = readAnswer(answer, pick);
  return result instanceof Incomplete ? result.value : result;
};

/** Any error is a failure, and nothing of that response is kept. */
export const readStrictly: Reader = (answer, pick) => {
  const result = readAnswer(answer, pick);
  if (result instanceof Incomplete) throw result.error;
  return result;
};

/** Fails a request before it is sent with an empty id. */
export function required(id: string, failure: string): string {
  if (!id) throw new Error(failure);
  return id;
}

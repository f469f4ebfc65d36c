import { AnswerError, holdsNothing } from '@/core/gateway/ask';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { GraphDocument } from '@/core/gateway/graphDocument';

import type { MyLinesStore } from '../store/MyLinesStore';
import type { ByContract } from '../types';

/** The data of an answer. A record that is missing in it is none, unless errors say why: then it is a failure. */
export async function ask<Data, Variables>(
  client: GraphClient,
  query: GraphDocument<Data, Variables>,
  variables?: NoInfer<Variables>,
): Promise<Data> {
  const { data, errors } = await client.query({ query, ...(variables && { variables }) });
  if (!data || (errors?.length && holdsNothing(data))) throw new AnswerError(errors);
  return data;
}

interface Keeping<Answer, Value> {
  arrange(answers: Answer[]): ByContract<Value>;
  known: ByContract<Value> | undefined;
  write(values: ByContract<Value>): void;
}

/**
 * Asks about each item at once and keeps what came by contract, unless the lines were replaced since. Of the
 * contracts whose question failed, it keeps what was known; then it throws the first failure.
 */
export async function askEach<Item, Answer, Value>(
  store: MyLinesStore,
  items: Item[],
  askAbout: (item: Item) => Promise<Answer>,
  { arrange, known, write }: Keeping<Answer, Value>,
): Promise<void> {
  const { edition } = store;
  const outcomes = await Promise.allSettled(items.map(askAbout));
  const answers = outcomes.flatMap((outcome) => (outcome.status === 'fulfilled' ? [outcome.value] : []));
  const failure = outcomes.find((outcome) => outcome.status === 'rejected');
  const isWorthKeeping = edition === store.edition && (answers.length > 0 || !failure);
  if (isWorthKeeping) write({ ...(failure && known), ...arrange(answers) });
  if (failure) throw failure.reason;
}

import { Incomplete } from './ask';
import { settle } from './settle';

/** Several requests' lists in one, which lacks those that failed. Rejects when nothing else came. */
export async function joinAnswers<Item>(
  answers: Promise<Item[] | Incomplete<Item[]>>[],
): Promise<Item[] | Incomplete<Item[]>> {
  const settled = await Promise.all(answers.map((answer) => settle(() => answer)));
  const items = settled.flatMap(({ value = [] }) => value);
  const error = settled.find((one) => one.error)?.error;
  if (error && items.length === 0) throw error as Error;
  return error ? new Incomplete(items, error) : items;
}

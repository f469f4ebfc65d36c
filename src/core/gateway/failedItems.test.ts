import { createGraphClient } from './createGraphClient';
import { hasFailedField, readFailures, withFailuresOf, writeFailures } from './failedItems';
import type { GraphAnswer } from './GraphClient';

const answered = (response: GraphAnswer<object>) =>
  createGraphClient([async () => response]).query({ query: 'query Lines { lines }' });

test('an answer in which no item failed is left as it is', async () => {
  const data = { lines: [{ id: 1, name: null, options: [], figures: [0, false, ''] }] };
  expect(await answered({ data })).toStrictEqual({ data });
});

test('items that failed are dropped at any depth, and the errors keep their paths', async () => {
  const errors = [
    { message: 'Down', path: ['lines', 0, 'id'] },
    { message: 'Down', path: ['lines', 1, 'options', 1] },
  ];
  const answer = await answered({ data: { lines: [null, { options: ['a', null] }] }, errors });
  expect(answer).toEqual({ data: { lines: [{ options: ['a'] }] }, errors });
});

const hasLostItems = (record: { items?: unknown }) => hasFailedField(record, 'items');

test('a null without an error is an item that nobody misses', async () => {
  const data = { lines: ['a', null], orders: { items: [null, null] } };
  const answer = await answered({ data });
  expect(answer).toStrictEqual({ data: { lines: ['a'], orders: { items: [] } } });
  expect(Object.values(answer.data!).map(hasLostItems)).toEqual([false, false]);
});

test('a list that errors left empty is a field that failed', async () => {
  const errors = [{ message: 'Down', path: ['lines', 'items', 1] }];
  const answer = await answered({ data: { lines: { items: [null, null] } }, errors });
  expect(answer).toEqual({ data: { lines: { items: null } }, errors });
});

test('a record tells whether one of its lists lost items', async () => {
  const { data } = await answered({
    data: { whole: { items: ['a', null] }, some: { items: ['a', null] }, all: { items: [null] } },
    errors: [
      { message: 'Down', path: ['some', 'items', 1] },
      { message: 'Down', path: ['all', 'items', 0] },
    ],
  });
  expect(Object.values(data as Record<string, { items?: unknown }>).map(hasLostItems)).toEqual([
    false,
    true,
    true,
  ]);
});

test('a record tells which of its fields failed, and which have no value', async () => {
  const errors = [
    { message: 'Down', path: ['line', 'price'] },
    { message: 'Down', path: ['line', 'options', 1] },
  ];
  const data = { line: { price: null, name: null, options: ['a', null] } };
  const { line } = (await answered({ data, errors })).data as typeof data;
  expect((['price', 'name', 'options'] as const).map((name) => hasFailedField(line, name))).toEqual([
    true,
    false,
    true,
  ]);
  const text = JSON.stringify({ lines: [line] }, writeFailures);
  const stored = (JSON.parse(text, readFailures) as { lines: [typeof line] }).lines[0];
  for (const copy of [withFailuresOf(line, { ...line }), stored]) {
    expect(copy).toStrictEqual(line);
    expect([
      hasFailedField(copy, 'price'),
      hasFailedField(copy, 'name'),
      hasFailedField(copy, 'options'),
    ]).toEqual([true, false, true]);
  }
});

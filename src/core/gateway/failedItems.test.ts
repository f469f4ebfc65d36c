import { createGraphClient } from './createGraphClient';
import { hasFailedField, hasLostItems, isEmptiedList } from './failedItems';
import type { GraphAnswer } from './GraphClient';

const answered = (response: GraphAnswer<object>, document = 'query Lines { lines }') =>
  createGraphClient([async () => response]).query({ query: document });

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

test('an item that is missing without an error gets one', async () => {
  const { data, errors } = await answered({ data: { lines: ['a', null] } });
  expect(data).toEqual({ lines: ['a'] });
  expect(errors).toMatchObject([{ path: ['lines', 1] }]);
  expect(errors?.some(isEmptiedList)).toBe(false);
});

test('a list that is left empty is a field that failed', async () => {
  const { data, errors } = await answered({ data: { lines: { items: [null, null] } } });
  expect(data).toEqual({ lines: { items: null } });
  expect(errors?.filter(isEmptiedList)).toMatchObject([{ path: ['lines', 'items'] }]);
});

test('a record tells whether one of its lists lost items', async () => {
  const { data } = await answered({
    data: { whole: { items: ['a'] }, some: { items: ['a', null] }, all: { items: [null] } },
  });
  expect(Object.values(data as Record<string, object>).map(hasLostItems)).toEqual([false, true, true]);
});

test('a record tells which of its fields failed, and which have no value', async () => {
  const errors = [{ message: 'Down', path: ['line', 'price'] }];
  const data = { line: { price: null, name: null, options: ['a', null] } };
  const { line } = (await answered({ data, errors })).data as typeof data;
  expect((['price', 'name', 'options'] as const).map((name) => hasFailedField(line, name))).toEqual([
    true,
    false,
    true,
  ]);
});

test('an order that the gateway accepted gets no error of ours', async () => {
  const answer = await answered({ data: { order: { lines: ['a', null] } } }, 'mutation Order { order }');
  expect(answer).toStrictEqual({ data: { order: { lines: ['a'] } } });
});

import { readAnswer } from './ask';
import type { Request } from './ask';
import { Order } from './Order';

const traceError = jest.fn();
const createOrder = () => new Order<unknown>({ traceError }, 'buy');
beforeEach(() => traceError.mockClear());

const errors = [{ message: 'Service indisponible' }];
const answering =
  (order: unknown, rest = {}) =>
  async () =>
    readAnswer({ data: { order }, ...rest }, (data) => data.order);

test('an order is sent once, and is busy until its response', async () => {
  const order = createOrder();
  const request = jest.fn(answering('C1'));
  const first = order.send(request);
  order.dismiss();
  expect(order.isBusy).toBe(true);
  expect(await Promise.all([first, order.send(request)])).toEqual([
    { outcome: 'accepted', value: 'C1' },
    { outcome: 'ignored' },
  ]);
  expect(request).toHaveBeenCalledTimes(1);
  expect(order).toMatchObject({ isBusy: false, isAccepted: true, value: 'C1' });
});

test.each<[string, Request<unknown>, string, number]>([
  ['no response', () => Promise.reject(new Error('No network')), 'failed', 1],
  ['an error', answering(null, { errors }), 'failed', 1],
  ['no confirmation', answering(null), 'failed', 1],
  ['a refusal', answering(false), 'failed', 1],
  ['a confirmation with errors beside it', answering('C2', { errors }), 'accepted', 1],
  ['a success without a body', async () => {}, 'accepted', 0],
])('an order that gets %s is judged by that alone', async (_name, request, outcome, traces) => {
  const order = createOrder();
  await order.send(answering('C1'));
  expect(await order.send(request)).toMatchObject({ outcome });
  expect(order.hasFailed).toBe(outcome === 'failed');
  expect(order.value).not.toBe('C1');
  expect(traceError).toHaveBeenCalledTimes(traces);
});

test('a response that comes after a reset confirms nothing', async () => {
  const order = createOrder();
  const sent = order.send(answering('C1'));
  order.reset();
  expect(await sent).toEqual({ outcome: 'ignored' });
  expect(order.isAccepted).toBe(false);
});

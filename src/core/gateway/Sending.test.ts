import { untold } from '@/core/session/news';
import { packageSession } from '@/core/session/packageSession';
import { announceRenewal } from '@/core/session/recoveries';

import { confirmationOf, readAnswer, Refusal } from './ask';
import type { Request } from './ask';
import { Fetched } from './Fetched';
import { Sending } from './Sending';
import type { Following, SendingResult } from './Sending';
import { SendingByKey } from './SendingByKey';

const traceError = jest.fn();
const createSending = () => new Sending<unknown, string>({ traceError }, 'buy');
beforeEach(() => traceError.mockClear());
afterEach(() => packageSession.end());

const errors = [{ message: 'Service indisponible' }];
const answering =
  (order: unknown, rest = {}) =>
  async () =>
    readAnswer({ data: { order }, ...rest }, (data) => data.order);
const confirming =
  (order: unknown, rest = {}) =>
  async () =>
    confirmationOf({ data: { order }, ...rest }, (data) => data.order);
const failing = (error: Error) => () => Promise.reject(error);
const withStatus = (status: number) => failing(Object.assign(new Error('Status'), { response: { status } }));
const lost = failing(new Error('No network'));

/** A response that the test gives when it likes. */
function slow() {
  let answer: (value: unknown) => void = () => {};
  return { request: () => new Promise((resolve) => (answer = resolve)), answer: () => answer('C1') };
}

test('a sending is sent once, and is busy until its response', async () => {
  const sending = createSending();
  const request = jest.fn(answering('C1'));
  const first = sending.send(request);
  sending.dismiss();
  expect(sending.isBusy).toBe(true);
  expect(await Promise.all([first, sending.send(request)])).toMatchObject([
    { outcome: 'accepted', value: 'C1' },
    { outcome: 'ignored' },
  ]);
  expect(request).toHaveBeenCalledTimes(1);
  expect(sending).toMatchObject({ isBusy: false, isAccepted: true, value: 'C1' });
});

test.each<[string, Request<unknown>, SendingResult<unknown>['outcome'], number]>([
  ['no response', lost, 'unanswered', 1],
  ['a status that nobody can read anything from', withStatus(504), 'unanswered', 1],
  ['a status that says no', withStatus(409), 'refused', 1],
  ['nothing, since it was never sent', failing(new Refusal('Incomplete')), 'refused', 1],
  ['an error', answering(null, { errors }), 'refused', 1],
  ['no confirmation', answering(null), 'refused', 1],
  ['a refusal', answering(false), 'refused', 1],
  ['a confirmation with errors beside it', answering('C2', { errors }), 'accepted', 1],
  ['a success without a body', async () => {}, 'accepted', 0],
  ['what confirms it', confirming({ id: 'C2' }), 'accepted', 0],
  ['a response without what confirms it', confirming(null), 'unanswered', 1],
  ['errors beside what confirms it', confirming({ id: 'C2' }, { errors }), 'unanswered', 1],
  ['errors in place of what confirms it', confirming(null, { errors }), 'refused', 1],
])('a sending that gets %s is judged by that alone', async (_name, request, outcome, traces) => {
  const sending = createSending();
  await sending.send(answering('C1'));
  expect(await sending.send(request)).toMatchObject({ outcome });
  expect(sending).toMatchObject({
    hasFailed: outcome !== 'accepted',
    isUnanswered: outcome === 'unanswered',
  });
  expect(sending.value).not.toBe('C1');
  expect(traceError).toHaveBeenCalledTimes(traces);
});

test.each(['reset', 'sign-out'])('a response that comes after a %s confirms nothing', async (what) => {
  const sending = createSending();
  const sent = sending.send(answering('C1'), { about: '06', changes: [], read: async () => {} });
  if (what === 'reset') sending.reset();
  else packageSession.end();
  expect(await sent).toEqual({ outcome: 'ignored' });
  expect(sending).toMatchObject({ isAccepted: false, about: undefined });
});

describe('what a sending changes', () => {
  /** A line's volume, of which 10 are given. `read` is what any visit does. */
  function volume(read = jest.fn(async () => 0)) {
    const left = new Fetched<number>({ traceError }, 'volume');
    left.set(10);
    const following: Following<unknown, string> = { changes: [left], read: () => left.load(read) };
    return { left, read, following };
  }

  test.each([
    ['accepted', answering('C1')],
    ['refused', answering(null)],
    ['unanswered', lost],
  ])('is read again once it is %s, before anything can be sent', async (outcome, request) => {
    const sending = createSending();
    const reading = slow();
    const { left, following } = volume(jest.fn(reading.request as () => Promise<number>));
    expect(await sending.send(request, following)).toMatchObject({ outcome });
    expect(sending.isChecking).toBe(true);
    expect(left.value).toBe(10);
    expect(await sending.send(request, following)).toEqual({ outcome: 'ignored' });
    reading.answer();
    await left.load(async () => 1);
    expect(sending.isChecking).toBe(false);
    expect(sending.end?.outcome).toBe(outcome);
    expect(await sending.send(request, following)).toMatchObject({ outcome });
  });

  test('is still to be checked when it could not be read, until that succeeds', async () => {
    const sending = createSending();
    const { read, left, following } = volume();
    read.mockRejectedValueOnce(new Error('No network'));
    await sending.send(answering('C1'), following);
    await new Promise((resolve) => setTimeout(resolve));
    sending.dismiss();
    expect(sending).toMatchObject({ isChecking: true, isAccepted: false });
    announceRenewal();
    await new Promise((resolve) => setTimeout(resolve));
    expect([left.value, sending.isChecking]).toEqual([0, false]);
  });

  test('is read until it shows what the operator books later than it accepts', async () => {
    const sending = createSending();
    const { read, left, following } = volume();
    read.mockResolvedValueOnce(10);
    await sending.send(answering('C1'), { ...following, isBooked: () => left.value === 0 });
    await new Promise((resolve) => setTimeout(resolve));
    expect([left.value, sending.isChecking]).toEqual([10, true]);
    announceRenewal();
    await new Promise((resolve) => setTimeout(resolve));
    expect([left.value, sending.isChecking]).toEqual([0, false]);

    // Somebody gives the volume back: that is not the sending's matter any more.
    left.set(10);
    left.markStale();
    expect(sending.isChecking).toBe(false);
  });

  /** Ends the pause between two readings, and waits for the next one. */
  async function readAgain() {
    announceRenewal();
    await new Promise((resolve) => setTimeout(resolve));
  }

  test('is read on after no response came, since the operator may book it late, and holds nobody up', async () => {
    const sending = createSending();
    const { read, left, following } = volume();
    read.mockResolvedValueOnce(10);
    await sending.send(lost, { ...following, isBooked: () => left.value === 0 });
    await new Promise((resolve) => setTimeout(resolve));
    expect([left.value, sending.isChecking]).toEqual([10, false]);
    await readAgain();
    expect(left.value).toBe(0);
    await readAgain();
    expect(read).toHaveBeenCalledTimes(2);
  });

  test('shows elsewhere too: that is read until it succeeds, and holds nobody up', async () => {
    const sending = createSending();
    const { read, left, following } = volume();
    const notices = new Fetched<number>({ traceError }, 'notices');
    const readNotices = jest.fn(async () => 0).mockRejectedValueOnce(new Error('No network'));
    await sending.send(answering('C1'), {
      changes: [left],
      alsoShownBy: [notices],
      read: () => Promise.all([following.read(), notices.load(readNotices)]),
    });
    await new Promise((resolve) => setTimeout(resolve));
    expect([left.value, notices.value, sending.isChecking]).toEqual([0, undefined, false]);
    await readAgain();
    await readAgain();
    expect(notices.value).toBe(0);
    expect([read, readNotices].map(({ mock }) => mock.calls.length)).toEqual([1, 2]);
  });

  test('is read whenever there is hope, however long that failed', async () => {
    const sending = createSending();
    const { read, left, following } = volume();
    read.mockRejectedValue(new Error('No network'));
    await sending.send(answering('C1'), following);
    for (let reading = 0; reading < 12; reading += 1) await readAgain();
    expect(sending.isChecking).toBe(true);
    read.mockResolvedValue(0);
    await readAgain();
    expect([left.value, sending.isChecking]).toEqual([0, false]);
  });
});

test('what may stand is sought once more before the same is sent again', async () => {
  const left = new Fetched<number>({ traceError }, 'volume');
  const read = jest.fn(async () => 10);
  const sending = createSending();
  const soon = () => new Promise((resolve) => setTimeout(resolve));
  const following = { changes: [left], read: () => left.load(read), isBooked: () => left.value === 0 };
  await sending.send(lost, following);
  await soon();
  expect(sending).toMatchObject({ isChecking: false, mayStand: true });

  read.mockResolvedValue(0);
  sending.checkAgain();
  expect(sending.isChecking).toBe(true);
  await soon();
  expect(sending).toMatchObject({ isChecking: false, mayStand: false });
});

test('a refusal says nothing of the one before it, which may still stand', async () => {
  const left = new Fetched<number>({ traceError }, 'volume');
  const read = jest.fn(async () => 10);
  const sending = createSending();
  const soon = () => new Promise((resolve) => setTimeout(resolve));
  const give = (request: Request<unknown>, about: string, given: number) =>
    sending.send(request, {
      about,
      changes: [left],
      read: () => left.load(read),
      isBooked: () => left.value === 10 - given,
    });
  await give(lost, 'the first', 1);
  await soon();
  for (const about of ['the second', 'the third']) {
    expect(await give(answering(false), about, 2)).toMatchObject({ outcome: 'refused' });
    await soon();
    expect(sending).toMatchObject({ about, isUnanswered: false, hasFailed: true, mayStand: true });
  }

  read.mockResolvedValue(9);
  sending.checkAgain();
  await soon();
  expect(sending.mayStand).toBe(false);
  await give(answering(false), 'the fourth', 2);
  expect(sending.mayStand).toBe(false);
});

test('who has left is told once of the end, and nothing moves them', async () => {
  const sending = createSending();
  const following = { changes: [], read: async () => {}, news: () => ({ title: 'Fait' }) };
  await sending.send(answering('C1'), { ...following, isThere: () => true });
  expect(untold).toHaveLength(0);
  expect(await sending.send(lost, { ...following, isThere: () => false })).toEqual({ outcome: 'ignored' });
  expect(untold).toEqual([{ title: 'Fait', outcome: 'unanswered' }]);
  packageSession.end();
  expect(untold).toHaveLength(0);
});

test('each thing has its own sending, and every screen the same one', async () => {
  const gifts = new SendingByKey<unknown>({ traceError }, 'give');
  const sent = gifts.at('A').send(answering('C1'));
  expect([gifts.at('A').isBusy, gifts.at('B').isBusy]).toEqual([true, false]);
  expect(await gifts.at('A').send(answering('C2'))).toEqual({ outcome: 'ignored' });
  expect(await sent).toMatchObject({ value: 'C1' });
});

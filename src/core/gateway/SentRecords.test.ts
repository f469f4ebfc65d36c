import { packageSession } from '@/core/session/packageSession';
import { openForm } from '@/core/webview/openForm';

import { Fetched } from './Fetched';
import { Sending } from './Sending';
import { keptAs, SentRecords, sentRecords } from './SentRecords';

const day = 24 * 60 * 60 * 1000;
const isAny = () => true;

afterEach(() => {
  jest.useRealTimers();
  packageSession.end();
});

test('what was sent counts until the operator can have booked it', () => {
  jest.useFakeTimers();
  const records = new SentRecords<{ id: string }>();
  const ids = () => records.which(isAny).map(({ id }) => id);
  openForm(records, { id: '1' }).send();
  jest.advanceTimersByTime(day / 2);
  openForm(records, { id: '2' }).send();
  expect(ids()).toEqual(['1', '2']);
  jest.advanceTimersByTime(day / 2 + 1);
  expect(ids()).toEqual(['2']);
});

test('a refusal ends the form that it is about, and no earlier one for the same', () => {
  const forms = new SentRecords<{ id: string }>();
  openForm(forms, { id: '1' }).send();
  const second = openForm(forms, { id: '1' });
  expect([second.isSent(), forms.which(isAny).length]).toEqual([false, 1]);
  second.accept();
  expect(forms.which(isAny).map(({ isAccepted }) => !!isAccepted)).toEqual([false, true]);
  second.refuse();
  expect(forms.which(isAny)).toMatchObject([{ id: '1' }]);
});

describe('a sending that is kept', () => {
  const soon = () => new Promise((resolve) => setTimeout(resolve));

  /** A run of the application, in which the operator has given away `left` of 10. */
  function start(left: number) {
    const read = jest.fn(async () => left);
    const volume = new Fetched<number>({ traceError: jest.fn() }, 'volume');
    const follow = (about: { before: number }) => ({
      about,
      changes: [volume],
      read: () => volume.load(read),
      isBooked: () => volume.value !== undefined && volume.value < about.before,
    });
    let sending: Sending<void, { before: number }> | undefined;
    const create = () => (sending ??= new Sending({ traceError: jest.fn() }, 'give', keptAs('gift', follow)));
    return { create, give: (request: () => Promise<void>) => create().send(request, follow({ before: 10 })) };
  }
  const accepting = async () => {};
  const losing = () => Promise.reject(new Error('No network'));
  const refusing = () => Promise.reject(Object.assign(new Error('No'), { status: 400 }));
  const waiting = () => new Promise<void>(() => {});

  test.each([
    ['accepted', accepting, { isAccepted: true, isChecking: true }],
    ['unanswered', losing, { isUnanswered: true, mayStand: true }],
    ['under way', waiting, { isUnanswered: true, mayStand: true }],
    ['refused', refusing, { isBusy: false, isChecking: false, end: undefined, about: undefined }],
  ])('and was %s is so after the next start, until it shows', async (_, request, state) => {
    void start(10).give(request);
    await soon();
    const next = start(10).create();
    await soon();
    expect(next).toMatchObject(state);

    const later = start(9).create();
    await soon();
    expect(later).toMatchObject({ isChecking: false, mayStand: false });
    expect(sentRecords.sentForms).toEqual([]);
  });

  test('and may stand is not sent again by the next start before that has read what it changes', async () => {
    void start(10).give(losing);
    await soon();
    const next = start(10).create();
    await Promise.resolve();
    const again = jest.fn(accepting);
    expect(await next.send(again)).toEqual({ outcome: 'ignored' });
    expect(again).not.toHaveBeenCalled();
    await soon();
    expect(next.isChecking).toBe(false);
  });

  test('and may stand does so after another one was refused, and the next start', async () => {
    const run = start(10);
    for (const request of [losing, refusing]) {
      await run.give(request);
      await soon();
    }
    const next = start(10).create();
    await soon();
    expect(next.mayStand).toBe(true);

    start(9).create();
    await soon();
    expect(sentRecords.sentForms).toEqual([]);
  });

  test('and is booked at once leaves nothing', async () => {
    await start(9).give(accepting);
    await soon();
    expect(sentRecords.sentForms).toEqual([]);
  });
});

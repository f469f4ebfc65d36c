/*
 * Pins down how a fetched value moves between its states, alone, by key and as a persisted field.
 * Requests are either answered at once or held open by `slow`, so that a test can look at the
 * state in between or let a response arrive too late. A failed or partial answer is told apart
 * from a true "none", since that decides whether the next load asks again. The last group ties
 * both holders to a store and checks what is restored from and written to local storage.
 */
import { autorun, makeAutoObservable } from 'mobx';

import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { hydrate } from '@/core/persistence/hydrate';
import { starts } from '@/core/session/starts';
import { StoreStatus } from '@/core/StoreStatus';

import { readAnswer } from './ask';
import { Fetched } from './Fetched';
import { FetchedByKey } from './FetchedByKey';
import type { GraphAnswer } from './GraphClient';

const { OFFLINE, ONLINE, ERROR, STALE, LOADING } = StoreStatus;
const traceError = jest.fn();
const kaleon = { traceError } as unknown as KaleonHandler;
beforeEach(() => traceError.mockClear());

/** A request that the test answers when it likes. */
function slow() {
  // The resolver exists only once `request` has been called; answering earlier does nothing. A
  // further call replaces it, so only the latest request can be answered.
  let answer: (value: string[]) => void = () => {};
  const request = jest.fn(() => new Promise<string[]>((resolve) => (answer = resolve)));
  // Wrapped in a function so that the variable is read when the test answers. Returning `answer`
  // itself would hand out the empty function it starts with.
  return { request, answer: (...value: string[]) => answer(value) };
}

const giving =
  (...value: string[]) =>
  async () =>
    value;
const createShops = () => new Fetched<string[]>(kaleon, 'fetchShops');
const seen = ({ status, value }: Fetched<string[]>) => [status, value];

describe('a fetched value', () => {
  test('is requested once, and again when it is stale, staying on view meanwhile', async () => {
    const shops = createShops();
    const { request, answer } = slow();
    // Both loads start before any answer and must share one request. The third, chained below,
    // comes after the answer and must not ask again.
    const loads = [shops.load(request), shops.load(request)];
    answer('old');
    expect(await Promise.all([...loads, loads[0]!.then(() => shops.load(request))])).not.toContain(false);
    expect(request).toHaveBeenCalledTimes(1);
    shops.markStale();
    // Left unanswered on purpose: the check is about the time while the second request runs, when
    // the old value must still be there.
    void shops.load(request);
    expect(seen(shops)).toEqual([LOADING, ['old']]);
  });

  test('of an earlier start is requested once more, and counts as loaded meanwhile', async () => {
    const shops = createShops();
    await shops.load(giving('last month'));
    // Makes the loaded value one of an earlier start. Unlike a stale value, it stays ONLINE while
    // it is requested again, and that happens once: the load after the answer adds no request.
    starts.begin();
    const { request, answer } = slow();
    const loads = [shops.load(request), shops.load(request)];
    expect(seen(shops)).toEqual([ONLINE, ['last month']]);
    answer('now');
    expect(await Promise.all(loads)).toEqual([true, true]);
    await shops.load(request);
    expect([request.mock.calls.length, ...seen(shops)]).toEqual([1, ONLINE, ['now']]);
  });

  type Answer = GraphAnswer<{ shops: { items: string[] } | null }>;
  const errors = [{ message: 'Service indisponible' }];
  // Each row gives the status and the value after a reload over "old". Errors with nothing usable
  // keep the old value, errors with a remaining item replace it but still count as ERROR, and only
  // an answer without errors may empty the list.
  test.each<[string, Answer | undefined, StoreStatus, string[]]>([
    ['no response', undefined, ERROR, ['old']],
    ['errors without data', { errors }, ERROR, ['old']],
    ['an error on the field', { data: { shops: null }, errors }, ERROR, ['old']],
    ['a list that errors left empty', { data: { shops: { items: [] } }, errors }, ERROR, ['old']],
    ['a list that lost an item', { data: { shops: { items: ['rest'] } }, errors }, ERROR, ['rest']],
    ['an empty list', { data: { shops: { items: [] } } }, ONLINE, []],
    ['a null that means none', { data: { shops: null } }, ONLINE, []],
  ])('after %s', async (_name, answer, status, value) => {
    const shops = createShops();
    shops.set(['old']);
    const isWhole = await shops.reload(async () => {
      if (!answer) throw new Error('No network');
      // Because of `?? []`, a null without errors is read as an empty list. The same null picked
      // as it is makes `readAnswer` throw, as the test after this one shows.
      return readAnswer(answer, (data) => data.shops?.items ?? []);
    });
    expect([isWhole, ...seen(shops)]).toEqual([status === ONLINE, status, value]);
    expect(shops.isPartial).toBe(value.includes('rest'));
    expect(traceError.mock.calls).toEqual(isWhole ? [] : [[expect.any(Error), 'fetchShops']]);
    // Shows which outcomes are asked for again: after a whole answer this load changes nothing,
    // while after a failed or partial one it brings "next visit".
    await shops.load(giving('next visit'));
    expect(seen(shops)).toEqual([ONLINE, isWhole ? value : ['next visit']]);
  });

  test.each<Answer>([{ data: { shops: null } }, { data: { shops: { items: [] } }, errors }])(
    'is not picked from %j',
    (answer) => expect(() => readAnswer(answer, (data) => data.shops)).toThrow(),
  );

  test('is that of the reload, for which the caller of the replaced request waits too', async () => {
    const shops = createShops();
    const [before, after] = [slow(), slow()];
    const first = shops.load(before.request).then(() => shops.value);
    void shops.reload(after.request);
    before.answer('before the order');
    // Lets the callbacks of the replaced request run first. Without this turn, the check below
    // would pass even if the outdated answer were about to be stored.
    await new Promise((resolve) => setTimeout(resolve));
    expect(seen(shops)).toEqual([LOADING, undefined]);
    after.answer('after the order');
    expect(await first).toEqual(['after the order']);
  });

  test.each([
    ['reset', OFFLINE, undefined],
    ['markStale', STALE, ['late']],
  ] as const)('is not current when its response comes after %s', async (method, status, value) => {
    const shops = createShops();
    const { request, answer } = slow();
    const load = shops.load(request);
    // Has to come between the request and its answer. A reset drops the late response altogether;
    // `markStale` lets its value in but keeps it marked as stale.
    shops[method]();
    answer('late');
    await load;
    expect(seen(shops)).toEqual([status, value]);
  });
});

test('values by key stay with their key, and are observed across a reset', async () => {
  const options = new FetchedByKey<string[]>(kaleon, 'fetchOptions');
  let shown: unknown;
  // Observes key B before it holds anything. The same observer must see the value go at the reset
  // and the next one arrive, so a reset may not cut off those who already watch a key.
  const stop = autorun(() => (shown = options.at('B').value));
  const { request, answer } = slow();
  const late = options.at('A').load(request);
  options.at('B').set(['of B']);
  answer('of A');
  await late;
  expect([options.at('A').value, shown]).toEqual([['of A'], ['of B']]);
  options.markStale();
  expect(options.at('A').status).toBe(STALE);
  options.reset();
  expect(shown).toBeUndefined();
  await options.at('B').load(giving('of the next person'));
  expect(shown).toEqual(['of the next person']);
  stop();
});

describe('a persisted field', () => {
  /** The model to copy: the field is a getter and a setter, under the name and in the shape that are stored. */
  class ShopsStore {
    /**
     * These are the names of the accessors below, not of the holders, so the stored record keeps
     * plain lists and knows nothing of statuses.
     */
    static readonly persisted = ['shops', 'optionsByContract'];

    readonly fetchedShops = new Fetched<string[]>(kaleon, 'fetchShops');
    readonly fetchedOptions = new FetchedByKey<string[]>(kaleon, 'fetchOptions');

    constructor() {
      makeAutoObservable(this, {}, { autoBind: true });
    }

    get shops(): string[] {
      // A list that was never fetched reads as empty, and is therefore saved as an empty list too.
      return this.fetchedShops.value ?? [];
    }

    set shops(stored: string[]) {
      // A restored list is shown but counts as stale, so the next load still requests it.
      this.fetchedShops.restore(stored);
    }

    get optionsByContract(): Map<string, string[]> {
      return this.fetchedOptions.values;
    }

    set optionsByContract(stored: Map<string, string[]>) {
      this.fetchedOptions.restore(stored);
    }
  }

  async function start(record: object) {
    // The record must be in storage before `hydrate` reads it, under the same key.
    localStorage.setItem('shops', JSON.stringify(record));
    const store = new ShopsStore();
    await hydrate('shops', store, kaleon);
    return store;
  }

  async function saved(): Promise<unknown> {
    // Saving follows a change with a delay, so storage is read one timer turn later.
    await new Promise((resolve) => setTimeout(resolve));
    return JSON.parse(localStorage.getItem('shops')!);
  }

  test('is shown at the start, fetched again, and saved in the same shape', async () => {
    const { fetchedShops, fetchedOptions } = await start({ shops: ['old'], optionsByContract: { A: ['a'] } });
    expect(seen(fetchedShops)).toEqual([STALE, ['old']]);
    expect(seen(fetchedOptions.at('A'))).toEqual([STALE, ['a']]);
    await fetchedShops.load(giving('new'));
    await fetchedOptions.at('B').load(giving('b'));
    // A was only restored and B was fetched, yet both are saved: loading one key must not drop the
    // others.
    expect(await saved()).toEqual({ shops: ['new'], optionsByContract: { A: ['a'], B: ['b'] } });
    fetchedShops.reset();
    fetchedOptions.reset();
    expect(await saved()).toEqual({ shops: [], optionsByContract: {} });
  });

  // A saved empty list may only mean that nothing had been fetched, so it restores nothing and the
  // status stays OFFLINE.
  test.each([[[]], [null]])('that was saved as %j is not taken for "none"', async (shops) => {
    expect(seen((await start({ shops })).fetchedShops)).toEqual([OFFLINE, undefined]);
  });

  test('by key was fetched, and may be "none"', async () => {
    // Here the key itself tells that an answer came, so its empty list is kept as a value, though
    // a stale one.
    const { fetchedOptions } = await start({ optionsByContract: { A: [] } });
    expect(seen(fetchedOptions.at('A'))).toEqual([STALE, []]);
  });
});

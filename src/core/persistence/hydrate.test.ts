import { makeAutoObservable, observableRef } from 'mobx';

import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { storage } from '@/platform/storage';

import { hydrate } from './hydrate';

const traceError = jest.fn();
const kaleon = { traceError } as unknown as KaleonHandler;

class LinesStore {
  static readonly persisted = ['name', 'person', '_orders'];

  name = 'built-in';
  person: object | undefined = undefined;
  storeStatus = 'OFFLINE';
  private _orders = new Map<string, string[]>();

  constructor() {
    makeAutoObservable(this, { person: observableRef }, { autoBind: true });
  }

  get orders(): Map<string, string[]> {
    return this._orders;
  }

  set orders(orders: Map<string, string[]>) {
    this._orders = orders;
  }

  rename(name: string): void {
    this.name = name;
  }
}

const restore = async (text?: string) => {
  if (text !== undefined) localStorage.setItem('lines', text);
  const store = new LinesStore();
  const isRead = await hydrate('lines', store, kaleon);
  await written();
  return { store, isRead };
};
const written = () => new Promise((resolve) => setTimeout(resolve));
const stored = () => JSON.parse(localStorage.getItem('lines') ?? 'null') as unknown;

afterEach(() => jest.restoreAllMocks());

test('a first start stores what the store begins with', async () => {
  const { store, isRead } = await restore();
  expect(isRead).toBe(true);
  expect(store.name).toBe('built-in');
  expect(stored()).toEqual({ name: 'built-in', _orders: {} });
});

test('sets the fields that the record holds, and only those', async () => {
  const { store } = await restore('{"_orders":{"12":["a"]},"storeStatus":"ONLINE"}');
  expect(store.orders.get('12')).toEqual(['a']);
  expect(store).toMatchObject({ name: 'built-in', storeStatus: 'OFFLINE' });
});

test('keeps every change, deep ones too', async () => {
  const { store } = await restore();
  store.rename('Ana');
  store.orders = new Map([['12', ['a']]]);
  store.orders.get('12')?.push('b');
  await written();
  expect(stored()).toEqual({ name: 'Ana', _orders: { 12: ['a', 'b'] } });
  expect((await restore()).store.orders.get('12')).toEqual(['a', 'b']);
});

test.each(['{"name":', '"text"', '[1]'])('an unreadable record counts as empty: %s', async (text) => {
  const { store, isRead } = await restore(text);
  expect(isRead).toBe(false);
  expect(store.name).toBe('built-in');
  expect(stored()).toEqual({ name: 'built-in', _orders: {} });
  expect(traceError).toHaveBeenCalled();
});

test.each([
  [{ list: null, record: null, map: null }],
  [{ list: { 0: 'a' }, record: ['a'], map: ['a'] }],
  [{ list: 'a', record: 1, map: true }],
])('a list or a record is not replaced by a value of another kind: %j', async (spoiled) => {
  class Kinds {
    static readonly persisted = ['list', 'record', 'map', 'text'];
    list = ['own'];
    record = { own: true };
    map = new Map([['own', 1]]);
    text: string | null = 'own';
  }
  localStorage.setItem('kinds', JSON.stringify({ ...spoiled, text: null }));
  const store = new Kinds();
  await hydrate('kinds', store, kaleon);
  expect(store).toEqual({ list: ['own'], record: { own: true }, map: new Map([['own', 1]]), text: null });
});

test('what could not be read is not overwritten', async () => {
  jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('The storage is busy'));
  const { store, isRead } = await restore('{"name":"Ana"}');
  store.rename('Zoé');
  await written();
  expect(isRead).toBe(false);
  expect(stored()).toEqual({ name: 'Ana' });
});

test('saves in order, and the last change wins although an earlier save is slow or fails', async () => {
  const { store } = await restore();
  jest.spyOn(storage, 'setItem').mockImplementationOnce(async () => {
    await written();
    throw new Error('The storage is full');
  });
  store.rename('Ana');
  await Promise.resolve();
  store.rename('Zoé');
  await written();
  await written();
  expect(stored()).toMatchObject({ name: 'Zoé' });
});

import { waitFor } from '@testing-library/react-native';

import { Operator } from '../../operator/operator';
import type { PartialAppContext } from '@/core/appContext';
import { DeepLinkStore } from '@/core/deepLinks/DeepLinkStore';
import { Service, stateAppFlow } from '@/core/enums';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { userState } from '@/core/session/userState';
import type { RootStore } from '@/core/stores';
import { device } from '@/platform/device';
import { keychain } from '@/platform/keychain';
import { storage } from '@/platform/storage';
import { operatorHttpClient } from '@/testing/operatorHttpClient';

import { resetUserInfo } from './resets';
import { createRootStore } from './RootStore';
import { storeRows } from './stores';

const traceError = jest.fn();
const kaleon = { traceError, traceInfo: jest.fn(), reset: jest.fn() } as unknown as KaleonHandler;
const operator = new Operator();

const httpClient = operatorHttpClient(operator);

const start = (context: PartialAppContext = {}) => createRootStore(kaleon, httpClient, context);
const store = (key: string, record: object) => localStorage.setItem(key, JSON.stringify(record));
const soon = () => httpClient.idle();

afterEach(async () => {
  await soon();
  jest.restoreAllMocks();
});

test('a first start', async () => {
  const stores = start();
  expect(stores.migrationStore.removeSplash).toBe(false);
  await stores.restored;
  await soon();
  expect(stores.appFlowStore).toMatchObject({ userState: userState.firstLaunch, isFirstLaunch: true });
  expect(stores.migrationStore.removeSplash).toBe(true);
  // The next version finds what this one was.
  expect(localStorage.getItem('migrationStore')).toBe(`{"version":"${device.appVersion()}"}`);
});

test.each(['appFlowStore', 'homeStorePersistv2'])('the splash stays until %s is read', async (slowKey) => {
  store('appFlowStore', { userState: userState.connected });
  const { getItem } = storage;
  let read = () => {};
  jest.spyOn(storage, 'getItem').mockImplementation(async (key) => {
    if (key === slowKey) await new Promise<void>((resolve) => (read = resolve));
    return getItem(key);
  });
  const { appFlowStore, migrationStore } = start();
  await soon();
  expect(migrationStore.removeSplash).toBe(false);
  read();
  await soon();
  expect(appFlowStore).toMatchObject({ userState: userState.connected, isFirstLaunch: false });
  expect(migrationStore.removeSplash).toBe(true);
});

test('a store that is built late has its record at once, and keeps what changes', async () => {
  store('homeStorePersistv2', { nbOfLaunch: 2 });
  const stores = start();
  await stores.restored;
  await soon();
  expect(localStorage.getItem('myLinesModuleStore')).toBeNull();

  expect(stores.homeStore.nbOfLaunch).toBe(2);
  stores.homeStore.incrementConnectionCount();
  await soon();
  expect(JSON.parse(localStorage.getItem('homeStorePersistv2') ?? '')).toMatchObject({ nbOfLaunch: 3 });
  expect(localStorage.getItem('myLinesModuleStore')).not.toBeNull();
});

test('a late store that is asked for before its record is read gets it all the same', async () => {
  store('homeStorePersistv2', { nbOfLaunch: 2 });
  const { homeStore, restored } = start();
  await restored;
  expect(homeStore.nbOfLaunch).toBe(2);
});

test('a storage that cannot be read is no first launch, and holds nothing up', async () => {
  jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('The storage is broken'));
  const { appFlowStore, migrationStore } = start();
  await soon();
  expect(appFlowStore).toMatchObject({ userState: userState.disconnected, isFirstLaunch: false });
  expect(migrationStore.removeSplash).toBe(true);
});

test('a pressed push already made the store of links, which then forgets an old token with the update', async () => {
  store('migrationStore', { version: '24.4.0' });
  store('deeplinkModuleStore', { oldToken: 'token' });
  const deepLinkStore = new DeepLinkStore();
  deepLinkStore.setDeepLink('zuvep://mes-factures');
  const stores = start({ deepLinkStore });
  await stores.restored;
  await soon();
  expect(stores.deepLinkStore).toBe(deepLinkStore);
  expect(deepLinkStore).toMatchObject({ deepLink: 'zuvep://mes-factures', oldToken: '' });
});

test('an update from the oldest version moves its records into the stores of today', async () => {
  store('migrationStore', { version: '13.0.0' });
  store('favoriteShopStore', { _refreshDate: '2999-01-01' });
  store('homeStorePersist', { _contractOrder: { 12: [] }, firstMobileContractId: '34' });
  store('notificationsModuleStore', { notifsState: {} });
  const stores = start();
  await stores.restored;
  traceError.mockClear();
  await waitFor(() => expect(stores.migrationStore.version).toBe(device.appVersion()));

  expect(traceError).not.toHaveBeenCalled();
  expect(stores.homeStore.firstMobileContractId).toBe('34');
  expect(stores.favoriteShopStore.refreshDate).toBe('');
  expect(localStorage.getItem('homeStorePersist')).toBeNull();
  expect(localStorage.getItem('notificationsModuleStore')).toBeNull();
});

test('the remote configuration is asked for with what an earlier run kept', async () => {
  operator.reset();
  store('distantConfigStore', { etagToggles: '"kept"', _uniqueId: 'phone' });
  const { distantConfigStore, restored } = start();
  expect(distantConfigStore.isHydrated).toBe(false);
  await restored;
  await soon();
  expect(distantConfigStore.isHydrated).toBe(true);
  const toggles = operator.journal.find(({ path }) => path === '/toggles');
  expect(toggles).toMatchObject({ query: { uniqueId: 'phone' }, headers: { 'if-none-match': '"kept"' } });
});

test('every stored field is a field of its store, and every key has one store', () => {
  const stores = start();
  for (const { member } of storeRows) {
    const { persisted = [] } = stores[member].constructor as { persisted?: string[] };
    for (const field of persisted) expect(stores[member]).toHaveProperty(field);
  }
  const keys = storeRows.flatMap(({ key }) => key ?? []);
  expect(new Set(keys).size).toBe(keys.length);
});

test('a sign-out that the end of the application cut short is finished by the next start', async () => {
  const kept = { account: 'a', secret: 'of-claire' };
  await keychain.write(Service.REFRESH_TOKEN, kept, { isProtected: false });
  const { remove } = keychain;
  jest.spyOn(keychain, 'remove').mockImplementation(async (service) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    await remove(service);
  });
  store('appFlowStore', { userState: userState.disconnected, isLeaving: true });
  store('globalDataStore', { globalData: { consulterPersonne: { prenom: 'Claire' } } });
  const stores = start();
  stores.deepLinkStore.setDeepLink('zuvep://mes-factures');
  await stores.restored;
  await stores.signOuts.settled();
  expect(stores.globalDataStore.globalData).toBeUndefined();
  expect(stores.appFlowStore.isLeaving).toBe(false);
  // Otherwise nobody would finish it after another end of the application.
  expect(await keychain.read(Service.REFRESH_TOKEN)).toBe(false);
  // It is the newcomer's.
  expect(stores.deepLinkStore.deepLink).toBe('zuvep://mes-factures');
});

test.each([
  [false, {}, 1],
  [true, {}, 0],
  [true, { isForGood: true }, 1],
  [true, { isRefused: true }, 1],
])(
  'a sign-in (protected: %s) whose owner leaves with %j is deleted %d times',
  async (isProtected, how, times) => {
    const stores = start();
    await stores.restored;
    await stores.biometryStore.setValueBiometric(isProtected, 'refresh', Service.REFRESH_TOKEN);
    const remove = jest.spyOn(keychain, 'remove');
    const refreshToken: string = Service.REFRESH_TOKEN;
    await stores.resetUserInfo(how);
    await soon();
    expect(remove.mock.calls.filter(([service]) => service === refreshToken)).toHaveLength(times);
    expect(stores.biometryStore.isProtected).toBe(times === 0);
  },
);

test('links go with the customer who was signed in when they came', async () => {
  const stores = start();
  await stores.restored;
  stores.authStore.setAuthToken('token');
  stores.deepLinkStore.setDeepLink('zuvep://mes-factures');
  const leaving = stores.resetUserInfo();
  expect(stores.deepLinkStore.deepLink).toBe('');
  stores.deepLinkStore.setDeepLink('zuvep://infos-perso');
  await leaving;
  await stores.resetUserInfo();
  expect(stores.deepLinkStore.deepLink).toBe('zuvep://infos-perso');
});

test('a person is forgotten to the last step, whatever fails', async () => {
  const stores = start();
  await stores.restored;
  stores.globalDataStore.setGlobalData({ consulterPersonne: {} });
  stores.deepLinkStore.setOldToken('token');
  await stores.resetUserInfo();
  expect(stores.appFlowStore.appFlowState).toBe(stateAppFlow.INCOGNITO);
  expect(stores.globalDataStore.globalData).toBeUndefined();
  expect(stores.deepLinkStore.oldToken).toBe('');

  const error = new Error('No network');
  const last = jest.fn();
  const steps = [() => Promise.reject(error), () => soon(), last];
  await resetUserInfo({ kaleon } as RootStore, {}, steps);
  expect(traceError).toHaveBeenCalledWith(error, 'resetUserInfo');
  expect(last).toHaveBeenCalled();
});

/*
 * Runs single migrations by version against plain objects that stand for the stores, with the old
 * record put into `localStorage` beforehand. Each test then looks at both sides of the move: what
 * the stores hold, and whether the old record is gone or still there. Unreadable records must
 * leave both sides as they were, apart from the trace.
 */
import { Service } from '@/core/enums';
import type { RootStore } from '@/core/stores';

import { migration } from './migration';

const traceError = jest.fn();
/**
 * The stores are cast, so a test passes just the members its migration touches. The `?.` turns an
 * unknown version into a run that does nothing, which then shows up in the expectations.
 */
const run = (version: string, stores: object) =>
  migration[version]?.fn({ kaleon: { traceError }, ...stores } as unknown as RootStore);
const store = (key: string, record: unknown) => localStorage.setItem(key, JSON.stringify(record));

/**
 * Returns a new object each time, so the migration can change one copy while the expectation is
 * built from another.
 */
const home = () => ({ quickAccess: ['today'], firstMobileContractId: '', lastLaunchDate: 2 });

test('the first home record is taken over, without emptying what it lacks', async () => {
  store('rootStore.homeStore', { contractOrder: ['a'], lastLaunchDate: 1 });
  const stores = { homeStore: home(), lineSelectoreStore: { contractOrder: [] } };
  await run('13.0.12', stores);
  // `quickAccess` and `firstMobileContractId` are not in the record and keep their values; only
  // `lastLaunchDate` goes from 2 to 1.
  expect(stores).toEqual({
    homeStore: { ...home(), lastLaunchDate: 1 },
    lineSelectoreStore: { contractOrder: ['a'] },
  });
  // This migration reads the record without removing it, unlike the later ones that take a record
  // over.
  expect(localStorage.getItem('rootStore.homeStore')).not.toBeNull();
});

test('the second home record is taken over and removed', async () => {
  store('homeStorePersist', { _contractOrder: { 12: ['a'] }, quickAccess: ['old'] });
  const stores = {
    homeStore: home(),
    lineSelectoreStore: { contractOrderMap: new Map() },
    favoriteShopStore: { refreshDate: 'tomorrow' },
  };
  await run('13.9.3', stores);
  // JSON has only string keys, so the 12 written above comes back as '12' in the map.
  expect(stores.lineSelectoreStore.contractOrderMap).toEqual(new Map([['12', ['a']]]));
  expect(stores.homeStore).toEqual({ ...home(), quickAccess: ['old'] });
  expect(stores.favoriteShopStore.refreshDate).toBe('');
  expect(localStorage.getItem('homeStorePersist')).toBeNull();
});

test.each([
  ['13.0.12', 'rootStore.homeStore'],
  ['13.9.3', 'homeStorePersist'],
  ['13.11.0', 'notificationsModuleStore'],
  ['13.13.0', 'biometryStore'],
])('%s leaves a record that is unreadable in place', async (version, key) => {
  const stores = {
    homeStore: home(),
    lineSelectoreStore: {},
    authStore: { idPerson: '12' },
    notificationsStore: { notifsState: {} },
    biometryStore: {},
    favoriteShopStore: {},
  };
  // Cut off in the middle of a key, so it cannot be parsed as JSON.
  localStorage.setItem(key, '{"quick');
  await run(version, stores);
  // The mock is shared by all cases, hence the look at the last call, whose key tells which case
  // made it.
  expect(traceError).toHaveBeenLastCalledWith(expect.anything(), 'migration', { key });
  expect(stores.homeStore).toEqual(home());
  expect(localStorage.getItem(key)).toBe('{"quick');
});

test.each([
  ['a record', { notifsState: { 1: 'read' } }, { 7: {}, 12: { 1: 'read' } }],
  ['an empty record', {}, { 7: {} }],
])('the state of notices goes to the person: %s', async (_, record, notifsState) => {
  store('notificationsModuleStore', record);
  const notificationsStore = { notifsState: { 7: {} } };
  // Person 12 gets the old state beside what person 7 already has. The empty record adds no entry
  // for 12, yet it is removed all the same.
  await run('13.11.0', { authStore: { idPerson: '12' }, notificationsStore });
  expect(notificationsStore.notifsState).toEqual(notifsState);
  expect(localStorage.getItem('notificationsModuleStore')).toBeNull();
});

const secrets = () => {
  const biometricValuesInfos: Record<string, object> = {
    [Service.LOGIN]: { stored: true, strong: false },
    [Service.RMEID]: { stored: true, strong: true, needToBeUpdated: false },
  };
  // Writes into the very object that is returned, so a test sees the changes through
  // `biometricValuesInfos`.
  const setBiometricValueInfos = (service: string, infos: object) => {
    biometricValuesInfos[service] = infos;
  };
  return { biometricValuesInfos, setBiometricValueInfos };
};

test('secrets that are stored are marked for an update, unless that was decided', async () => {
  const biometryStore = secrets();
  await run('13.1.0', { biometryStore });
  // LOGIN had no decision, so it takes the value of `stored`, here true. RMEID had false, which is
  // a decision and stays.
  expect(biometryStore.biometricValuesInfos).toEqual({
    [Service.LOGIN]: { stored: true, strong: false, needToBeUpdated: true },
    [Service.RMEID]: { stored: true, strong: true, needToBeUpdated: false },
  });
});

test('what was known of the secrets is taken over', async () => {
  const infos = { stored: true, strong: true, needToBeUpdated: true };
  // `other` is not a service, so it must not reach the store.
  store('biometryStore', { biometricValuesInfos: { [Service.LOGIN]: infos, other: infos } });
  const biometryStore = secrets();
  await run('13.13.0', { biometryStore });
  expect(biometryStore.biometricValuesInfos).toEqual({
    ...secrets().biometricValuesInfos,
    [Service.LOGIN]: infos,
  });
  expect(localStorage.getItem('biometryStore')).toBeNull();
});

test('the home tour shows again', async () => {
  const authStore = { homeTourStatus: true };
  await run('24.0.0', { authStore });
  expect(authStore.homeTourStatus).toBe(false);
});

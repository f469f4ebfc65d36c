import { autorun, observable } from 'mobx';

import { getAppConfig } from '@/core/config/appConfig';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { SignOuts } from '@/core/session/SignOuts';
import type { RootStore } from '@/core/stores';
import type { NotificationItem } from '@/core/types/notification';

import { loadNotifications } from './loadNotifications';
import { createNotificationsStore } from './NotificationsStore';

const unpaid = 'alerte_impayes_detail';
const visit = 'alerte_uberisation_default';
const contactDetails = 'alerte_maj_coordonnees';
const shop = 'alerte_magasin_favori';
const network = 'alerte_reseau_mobile';

const notice = (keyWording: string, id = keyWording): NotificationItem => ({
  id,
  keyWording,
  shortLabel: 'Une facture reste à régler.',
});

const traceError = jest.fn();

function setUp() {
  const get = jest.fn(async () => ({ data: { items: [notice(visit)] } }));
  const toggles = observable(new Set<string>());
  const root = {
    appFlowStore: { isSecuringAuthStart: false },
    authStore: { authToken: 'token', isCancelledCustomers: false },
    distantConfigStore: { distantConfig: null, isToggleActive: (name: string) => toggles.has(name) },
    globalDataStore: {},
    httpClient: { get },
    invoicesStore: observable({ dues: undefined as unknown[] | undefined, isSettling: false }),
    signOuts: new SignOuts(),
  };
  const store = createNotificationsStore(
    root as unknown as RootStore,
    { traceError } as unknown as KaleonHandler,
  );
  store.personId = '810010';
  const shown = () => store.notifications.map(({ id }) => id);
  const receive = (...received: Parameters<typeof store.arrange>) =>
    store.list.reload(() => store.arrange(...received));
  return { store, get, toggles, root, shown, receive };
}

const { notifications } = getAppConfig();
const dated = { ...notifications };

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-03-02T10:00:00') });
  Object.assign(getAppConfig(), { notifications: { ...dated } });
});

test('the application adds its own notices, and puts the most pressing ones first', async () => {
  const { store, toggles, shown, receive } = setUp();
  await receive({ items: [notice('alerte_non_personnalisation'), notice(unpaid)] });
  expect(shown()).toEqual([unpaid, 'alerte_non_personnalisation', shop, contactDetails]);
  expect(store.list.isLoaded).toBe(true);

  toggles.add('enable-mobile-network');
  await receive(undefined, { name: 'Valmorin Lyon' });
  expect(shown()).toEqual([contactDetails]);
  await receive();
  expect(shown()).toEqual([shop, network, contactDetails]);
});

test('a former customer gets no notice of the application’s own', async () => {
  const { toggles, root, shown, receive } = setUp();
  root.authStore.isCancelledCustomers = true;
  toggles.add('enable-solvanta').add('enable-cancelled-customer');
  await receive({ items: [notice(unpaid)] });
  expect(shown()).toEqual([unpaid]);
});

test('a notice needs a text and settings with an icon', async () => {
  const { store, shown, receive } = setUp();
  Object.assign(getAppConfig().notifications!, { [contactDetails]: { link: 'zuvep://maj-coordonnees' } });
  const items = [{ ...notice(unpaid), shortLabel: null }, notice('alerte_inconnue'), null as never];
  await receive({ items });
  expect(shown()).toEqual([shop]);
  expect(store.notificationsItems?.items.map(({ id }) => id)).toEqual([
    'alerte_inconnue',
    unpaid,
    shop,
    contactDetails,
  ]);
});

test('nobody is told that they owe what they have just paid', async () => {
  const { store, root, shown, receive } = setUp();
  await receive({ items: [notice(unpaid)] });
  root.invoicesStore.isSettling = true;
  expect(shown()).not.toContain(unpaid);
  root.invoicesStore.isSettling = false;
  root.invoicesStore.dues = [];
  expect(shown()).toContain(unpaid);
  store.list.markStale();
  expect(shown()).not.toContain(unpaid);
});

test('the home screen keeps what is unread and what must stay, three at most', async () => {
  const { store, receive } = setUp();
  const home = () => store.dashBoardNotifications.map(({ id }) => id);
  await receive({ items: [notice(unpaid), notice('alerte_incident_global')] });
  expect(home()).toEqual([unpaid, 'alerte_incident_global', shop]);
  store.setNotificationRead(unpaid);
  store.setNotificationRead(shop);
  expect(home()).toEqual([unpaid, 'alerte_incident_global', contactDetails]);

  store.setNotificationDeleted(unpaid);
  expect(home()).toContain(unpaid);
  store.setNotificationDeleted(unpaid, true, true);
  expect(home()).not.toContain(unpaid);
});

test('what a person did outlives a sign-out, and belongs to nobody else', async () => {
  const { store, receive } = setUp();
  const enter = async (idPerson: string) => {
    store.personId = idPerson;
    await receive({ items: [notice(unpaid)] });
  };
  await enter('810010');
  expect(store.hasNewNotifications).toBe(true);
  store.setNotificationsToNotNew();
  store.setNotificationRead(unpaid);
  expect(store.hasNewNotifications).toBe(false);

  store.reset();
  expect([store.notifications, store.isDataFetched]).toEqual([[], false]);
  await enter('810020');
  expect([store.hasNewNotifications, store.notifications[0]?.read]).toEqual([true, false]);
  await enter('810010');
  expect([store.hasNewNotifications, store.notifications[0]?.read]).toEqual([false, true]);
});

describe('a notice that was put away', () => {
  const incident = [notice('alerte_incident_global', 'incident')];

  async function putAway() {
    const { store, root, get } = setUp();
    const stores = { ...root, favoriteShopStore: {}, notificationsStore: store } as unknown as RootStore;
    const load = (items: NotificationItem[], errors?: object[]) => {
      const query = async () => ({
        data: { consulterListeNotification_consulterNotifications: { items } },
        errors,
      });
      return loadNotifications({ stores, idPerson: '810010', client: { query } as unknown as GraphClient });
    };
    const isOnHome = () => store.dashBoardNotifications.some(({ id }) => id === 'incident');
    await load(incident);
    for (const id of ['incident', shop]) store.setNotificationRead(id);
    return { store, get, load, isOnHome };
  }

  test('is news when it is true again', async () => {
    const { store, load, isOnHome } = await putAway();
    jest.setSystemTime(Date.now() + 7_200_000);
    // An answer that lacks a part says nothing of what is over.
    await load([], [{ message: 'Panne' }]);
    await load(incident);
    expect(isOnHome()).toBe(false);

    await load([]);
    expect(Object.keys(store.notifsState['810010']!)).toEqual([shop, network]);
    await load(incident);
    expect(isOnHome()).toBe(true);
  });

  test('stays so while the gateway’s list is older than the fresh one', async () => {
    const { store, get, load, isOnHome } = await putAway();
    // It names too little at first, and then too much.
    await load([]);
    await load(incident);
    expect(isOnHome()).toBe(false);
    jest.setSystemTime(Date.now() + 7_200_000);
    get.mockResolvedValue({ data: { items: [] } });
    await store.refetchNotifications();
    await load(incident);
    expect(isOnHome()).toBe(false);
  });
});

test('a dated notice comes and goes by itself, and stays closed once it was closed', async () => {
  const { store, receive } = setUp();
  Object.assign(getAppConfig().notifications!, {
    [shop]: { icon: 'tsr-store', secondsUntil: { nextAppearance: 3600, nextDisappearance: 10_800 } },
  });
  await receive();
  store.setNotificationDates(shop);
  expect(store.notifsState).toEqual({});

  const seen: boolean[] = [];
  const stop = autorun(() => seen.push(store.dashBoardNotifications.some(({ id }) => id === shop)));
  const seenSince = () => [...new Set(seen.splice(0))];
  store.setNotificationRead(shop);
  store.setNotificationDates(shop);
  seenSince();
  jest.advanceTimersByTime(3_601_000);
  expect(seenSince()).toEqual([true]);
  store.setNotificationRead(shop);
  jest.advanceTimersByTime(60_000);
  expect(seenSince()).toEqual([false]);

  store.setNotificationDates(shop);
  jest.advanceTimersByTime(3_601_000);
  expect(seenSince()).toEqual([false, true]);
  jest.advanceTimersByTime(7_200_000);
  expect(seenSince()).toEqual([false]);
  stop();
});

test('the question about contact details is gone until its time comes', async () => {
  const { store, shown, receive } = setUp();
  await receive();
  store.setNotificationRead(contactDetails);
  store.setNotificationDates(contactDetails, 60);
  expect(shown()).toEqual([shop]);
  jest.setSystemTime(Date.now() + 61_000);
  store.resetNotificationDates(contactDetails);
  jest.advanceTimersByTime(1000);
  expect(store.notifications.at(-1)).toMatchObject({ id: contactDetails, read: false });
});

describe('with a technician on the way', () => {
  const received = { items: [notice(visit, 'received')] };

  test('the list is asked for anew, and not again within the delay', async () => {
    const { store, get, shown, receive } = setUp();
    await receive(received);
    await receive(received);
    expect(shown()).toEqual([visit, shop, contactDetails]);
    expect(get).toHaveBeenCalledTimes(1);
    expect(get).toHaveBeenCalledWith(expect.stringContaining('/personnes/810010/notifications'), {
      headers: expect.objectContaining({ Authorization: 'Bearer token', 'Cache-Control': 'no-cache' }),
    });
    jest.setSystemTime(Date.now() + 300_000);
    await store.fetchFreshNotifications();
    expect(get).toHaveBeenCalledTimes(2);
  });

  test('the received list is shown when a fresher one can’t be had', async () => {
    const { get, shown, receive } = setUp();
    get.mockRejectedValue(new Error('Status 500'));
    await receive(received);
    expect(shown()[0]).toBe('received');
    expect(traceError).toHaveBeenCalled();
  });

  test('an answer for somebody who has left is dropped', async () => {
    const { store, root, receive } = setUp();
    const asking = receive(received);
    await root.signOuts.begin(async () => store.reset());
    store.personId = '810020';
    await asking;
    expect(store.notificationsItems).toBeUndefined();
  });
});

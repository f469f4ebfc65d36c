/*
 * Runs the box functions with real stores against a simulated operator, which plays the box at
 * home and the remote API. Its journal records the requests by host, and its switches make an
 * address fail or respond slowly. Tests therefore check both what the stores hold and which
 * requests were sent. Every test begins with a new operator and new stores, while a second set of
 * stores on the same operator plays a restart of the app.
 */
import { waitFor } from '@testing-library/react-native';
import { autorun } from 'mobx';

import type { RootStore } from '@/core/stores';
import { keychain } from '@/platform/keychain';
import { becomeAdministrator, openRemoteSession, pairPhone } from '@/testing/boxStores';
import { operatorStores } from '@/testing/operatorStores';

import { Box, firstPassword, label } from '../../../../operator/features/box/Box';
import { federationOf } from '../../../../operator/features/box/Federation';
import { homesOf } from '../../../../operator/features/box/homes';
import { Operator } from '../../../../operator/operator';
import { parentalControlStatus } from '../types';
import { saveWifi } from '../wifi/saveWifi';
import { WifiBand } from '../wifiBands';
import { getHosts, getRepeatersZolv, getWanIp, rebootBox } from './boxData';
import { getTokenOAuth, initOAuth } from './buttonGrant';
import { getWifiGuestInfo } from './guestWifi';
import { followNetwork, initBoxHandler } from './initBoxHandler';
import { getGateStatus, login, resetPassword, unlockGate } from './localSignIn';
import { getRules, setParentalControlStatus, setRestrictedEquipement, setRules } from './pauses';
import { refreshSession } from './remoteSession';
import { customizeWifi, getWireless } from './wireless';

const { ENABLE, DISABLE } = parentalControlStatus;
const atHome = 'mabox.kubo.example';
const remoteHost = 'box.valmorin.example';

let operator: Operator;
let stores: RootStore;

/**
 * Looked up at each call, because tests exchange the operator, the box and the id of the home.
 */
const box = () => homesOf(operator).box;
const requestsTo = (host: string) =>
  operator.journal.filter((entry) => entry.host === host).map(({ method, path }) => `${method} ${path}`);

beforeEach(async () => {
  operator = new Operator();
  stores = await operatorStores(operator);
  // The toggles arrive after the stores are built, so no test starts before this one is active.
  await waitFor(() =>
    expect(stores.distantConfigStore.isToggleActive('enable-distant-boxhandler')).toBe(true),
  );
});

// Fake timers left over from one test would otherwise reach into the setup of the next.
afterEach(() => jest.useRealTimers());

/** Their box refuses the phone, which then sleeps on the way home. */
async function visitFriends(visitor: RootStore) {
  const homes = homesOf(operator);
  const own = homes.pfsId;
  homes.pfsId = 'PFS81011001';
  await followNetwork(visitor, 'wifi');
  await getHosts(visitor);
  expect(visitor.boxLoginStore.isAuthenticatedAsAdmin).toBe(false);
  // Only the id goes back, without a new sign-in, so the read below succeeds only if the access
  // was kept during the visit.
  homes.pfsId = own;
  await followNetwork(visitor, 'wifi');
  expect(await getHosts(visitor)).toEqual({ success: true });
}

describe('becoming the administrator', () => {
  test('five wrong passwords are called wrong, the sixth locks the box', async () => {
    for (let count = 0; count < 5; count += 1) {
      expect(await login(stores, 'wrong')).toEqual({ success: false, isWrongPassword: true });
    }
    expect(await login(stores, 'wrong')).toEqual({ success: false, tooManyRetry: true, timeWait: 30 });
    // Even the right password fails now, which shows that the lock doesn't depend on what is
    // typed.
    expect((await login(stores, firstPassword)).success).toBe(false);
  });

  test.each(['login', 'token'])(
    'a failing %s request is no wrong password, and lets nobody in',
    async (path) => {
      // A sign-in takes both requests, so each is made to fail in turn. Neither failure may be
      // blamed on the password.
      operator.switches.turn({ on: `${atHome}/api/${path}`, do: 'failing' });
      const { success, isWrongPassword } = await login(stores, firstPassword);
      expect([success, !!isWrongPassword, stores.boxLoginStore.isAuthenticatedAsAdmin]).toEqual([
        false,
        false,
        false,
      ]);
    },
  );

  test('the gate opens by the button alone, and any character of the new password arrives', async () => {
    expect(await unlockGate(stores)).toEqual({ success: false, expires: 120 });
    expect((await resetPassword(stores, 'too early')).success).toBe(false);
    box().pressButton();
    expect((await getGateStatus(stores)).success).toBe(true);
    // An open gate allows a new password and nothing else: reading the hosts still fails.
    expect((await getHosts(stores)).success).toBe(false);

    // These characters have a meaning in a form body. Encoded, the value travels as
    // a%26b%3Dc%2Bd%25%20%C3%A9 and arrives unchanged.
    expect((await resetPassword(stores, 'a&b=c+d% é')).success).toBe(true);
    expect([box().password, stores.boxLoginStore.isAuthenticatedAsAdmin]).toEqual(['a&b=c+d% é', true]);
  });

  test('a new password is set once, whatever becomes of the sign-in that follows', async () => {
    const reset = () => resetPassword(stores, 'Jardin26');
    await unlockGate(stores);
    box().pressButton();
    await getGateStatus(stores);
    // Only the sign-in fails, not the reset before it, so the result has to report isSet beside
    // success false.
    operator.switches.turn({ on: `${atHome}/api/login`, do: 'failing' });
    expect(await reset()).toMatchObject({ success: false, isSet: true });
    operator.switches.reset();
    expect((await login(stores, 'Jardin26')).success).toBe(true);
  });

  test('a new password whose response was lost lets in with the next try', async () => {
    await unlockGate(stores);
    box().pressButton();
    await getGateStatus(stores);
    jest.useFakeTimers({ advanceTimers: true });
    box().expect('response');
    const first = resetPassword(stores, 'Jardin26');
    // 6000 ms is past the client's local limit of 5000 ms, so the first try ends unanswered,
    // though the box has taken the password.
    await jest.advanceTimersByTimeAsync(6000);
    expect(await first).toEqual({ success: false, isUnanswered: true });
    // Another password is turned down, while a repeat of the one already sent is recognised as
    // set.
    expect(await resetPassword(stores, 'Jardin')).toMatchObject({ success: false, hasLapsed: true });
    expect(await resetPassword(stores, 'Jardin26')).toMatchObject({ success: true, isSet: true });
  });

  test('pairing gives tokens after the button only', async () => {
    const code = (await initOAuth(stores)).temporaryCode!;
    // A second request gives no new code, and the first code stays the one to exchange after the
    // button.
    expect(await initOAuth(stores)).toEqual({ success: true, temporaryCode: null });
    expect((await getTokenOAuth(stores, code)).success).toBe(false);
    box().pressButton();
    expect((await getTokenOAuth(stores, code)).success).toBe(true);
  });

  test('the key of a changed Wi-Fi outlives a restart in the keychain alone, for a day, and no sign-out', async () => {
    const access = { ssid: 'Salon', password: 'Marée-Haute-9', protocol: 'WPA2', isConfirmed: true };
    // Stores are persisted asynchronously, so the test waits 50 ms before it looks at the storage.
    const written = () => new Promise((resolve) => setTimeout(resolve, 50));
    stores.wirelessStore.setNewAccess(access);
    await written();
    expect(localStorage.getItem('wirelessStore')).not.toContain(access.password);
    const next = await operatorStores(operator);
    await waitFor(() => expect(next.wirelessStore.newAccess).toEqual(access));

    const today = Date.now();
    // 25 hours, one more than the day the key may live. Only Date.now is replaced, so the real
    // timer in `written` still runs.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(today + 25 * 3_600_000);
    const late = await operatorStores(operator);
    await written();
    clock.mockRestore();
    expect(late.wirelessStore.newAccess).toBeUndefined();

    // Set once more, so that the sign-out has an entry to delete whatever the expired start left
    // in the keychain.
    next.wirelessStore.setNewAccess(access);
    await next.resetUserInfo();
    await written();
    expect(next.wirelessStore.newAccess).toBeUndefined();
    await expect(keychain.read('valmorinNewWifi')).resolves.toBe(false);
  });

  test('a Wi-Fi that is changed while somebody signs out is no matter of the next person', async () => {
    await becomeAdministrator(stores);
    box().expect('wifi');
    const { BAND_2_4: from } = WifiBand;
    const saved = saveWifi(stores, { from, typed: { ssid: 'Chez Claire' }, bands: [from] });
    // The sign-out must fall after the box has taken the new name and before saveWifi is awaited,
    // or the late result would have no chance to be stored.
    await waitFor(() => expect(box().networks[24].id).toBe('Chez Claire'));
    await stores.resetUserInfo();
    await saved;
    expect(stores.wirelessStore.newAccess).toBeUndefined();
  });

  test('a sign-in outlasts a visit to people with another box', async () => {
    await becomeAdministrator(stores);
    await visitFriends(stores);
  });

  test('the access outlives a restart in the keychain alone, and not a sign-out', async () => {
    await becomeAdministrator(stores);
    // Both reads fill the stores first, so that there is a Wi-Fi key that could leak into the
    // records.
    await getWireless(stores);
    await getHosts(stores);
    const { boxToken, cookie } = stores.boxLoginStore;
    await new Promise((resolve) => setTimeout(resolve, 50));
    const records = ['KuboHandlerLoginStore', 'wirelessStore', 'dataStore'].map((key) =>
      localStorage.getItem(key),
    );
    for (const secret of [boxToken, cookie, label.key]) expect(records.join()).not.toContain(secret);

    const next = await operatorStores(operator);
    await waitFor(() => expect(next.boxLoginStore.boxToken).toBe(boxToken));
    await getWireless(next);
    // Deliberately not awaited: the response belongs to the person who signs out, and must not
    // fill the stores afterwards.
    const lateRead = getHosts(next);
    await next.resetUserInfo();
    await lateRead;
    expect(next.boxLoginStore).toMatchObject({ boxToken: '', cookie: '' });
    expect([next.wirelessStore.bands, next.wirelessStore.boxName, next.dataStore.hostsList]).toEqual([
      [],
      undefined,
      [],
    ]);
  });

  test('a session that the box has forgotten ends the administration, also at the next return', async () => {
    await becomeAdministrator(stores);
    box().endSessions();
    await getHosts(stores);
    const { boxLoginStore } = stores;
    const seen: boolean[] = [];
    // autorun records the value at once and then at each change, so a single false proves that the
    // access didn't come back even for a moment during followNetwork.
    const stop = autorun(() => seen.push(boxLoginStore.isAuthenticatedAsAdmin));
    await followNetwork(stores, 'wifi');
    stop();
    expect(seen).toEqual([false]);
  });
});

describe('a phone that was paired by the button has a token only', () => {
  // 25 hours ahead the token has expired. The fake clock keeps moving with real time, so pending
  // waits still finish.
  const inADay = () => jest.useFakeTimers({ advanceTimers: true, now: Date.now() + 25 * 3_600_000 });
  // Matches both GET /api/token and POST /api/oauth/token, so an unwanted request of either kind
  // shows up.
  const tokenRequests = () => requestsTo(atHome).filter((request) => /(oauth\/|\/)token$/.test(request));

  beforeEach(async () => {
    await pairPhone(stores, operator);
    // The requests of the pairing itself are not to be counted.
    operator.journal = [];
  });

  test('which reads and changes everything', async () => {
    const change = { isWifi: false, day: 'Monday', start: 8, end: 12, enable: ENABLE };
    // The awaits stand inside the array, so the six calls run one after the other, with the
    // restart of the box last.
    const results = [
      await getHosts(stores),
      await getWifiGuestInfo(stores),
      await customizeWifi(stores, 5, 'une clef & plus', 'Maison'),
      await setParentalControlStatus(stores, DISABLE),
      await setRules(stores, change),
      await rebootBox(stores),
    ];
    expect(results.map(({ success }) => success)).toEqual(Array(6).fill(true));
    expect(stores.boxLoginStore).toMatchObject({ isAuthentWithOAuth: true, cookie: '' });
  });

  test('which is renewed once for all requests, also after a restart', async () => {
    const next = await operatorStores(operator);
    // The token is read back asynchronously, and has to be there before the clock jumps.
    await waitFor(() => expect(next.boxLoginStore.isAuthentWithOAuth).toBe(true));
    inADay();
    const results = await Promise.all([
      getHosts(next),
      getWanIp(next),
      customizeWifi(next, 5, 'jardin26', 'Été'),
    ]);
    expect(results).toEqual(Array(3).fill({ success: true }));
    // Three requests meet the expired token at the same moment and share one renewal.
    expect(tokenRequests()).toEqual(['POST /api/oauth/token']);
  });

  test('which stays when the box refuses one request whatever it brings', async () => {
    operator.switches.turn({ on: `${atHome}/api/oauth/token`, do: 'failing' });
    // The hosts are refused with any token and a renewal fails too, yet the Wi-Fi can still be
    // read. One refusal is therefore no proof that the token is dead.
    box().closedPath = 'hosts';
    expect((await getHosts(stores)).success).toBe(false);
    expect((await getWireless(stores)).success).toBe(true);
    expect(stores.boxLoginStore.isAuthenticatedAsAdmin).toBe(true);
  });

  test('which outlasts visits to people with another box', async () => {
    await visitFriends(stores);
    // New stores make the second visit, so the access must also survive when it was only read back
    // after a restart.
    await visitFriends(await operatorStores(operator));
  });

  test('without which the box is found, too, when the keychain fails', async () => {
    stores.boxLoginStore.setAccessAside();
    // Starts as false, so the true at the end has to come from followNetwork, despite the
    // keychain's error.
    stores.dataStore.isBoxAccessible = false;
    jest.spyOn(keychain, 'read').mockRejectedValueOnce(new Error('The key is broken'));
    await followNetwork(stores, 'wifi');
    expect(stores.dataStore.isBoxAccessible).toBe(true);
  });

  test('which ends when the box renews it no more, and not when the box fails', async () => {
    box().endSessions();
    // The renewal now fails without a verdict on the token, so the administrator stays. After the
    // reset the box itself turns the renewal down, and only that ends the access.
    operator.switches.turn({ on: `${atHome}/api/oauth/token`, do: 'failing' });
    await getHosts(stores);
    expect(stores.boxLoginStore.isAuthenticatedAsAdmin).toBe(true);
    operator.switches.reset();
    await getHosts(stores);
    expect(stores.boxLoginStore.isAuthenticatedAsAdmin).toBe(false);
  });
});

describe('the probe', () => {
  test('asks the box at home three times, even beside a remote session', async () => {
    await openRemoteSession(stores, operator);
    homesOf(operator).isAtHome = false;
    // Starts as true, so that the final false is the finding of the probe.
    stores.dataStore.isBoxAccessible = true;
    jest.useFakeTimers();
    const probe = initBoxHandler(stores);
    // Leaves room for three tries at the local limit of 5000 ms, 15 seconds together, without
    // waiting in real time.
    await jest.advanceTimersByTimeAsync(20_000);
    await probe;
    expect(requestsTo(atHome)).toEqual(Array(3).fill('GET /api/summary'));
    expect(stores.dataStore.isBoxAccessible).toBe(false);
  });

  test.each([
    ['plain', 'other'],
    ['corandel', 'corandel'],
    ['zolv', 'zolv'],
  ] as const)('finds whether a %s box has a password', async (model, boxType) => {
    homesOf(operator).boxes.set(homesOf(operator).pfsId, new Box(model));
    await initBoxHandler(stores);
    // initBoxHandler may resolve before the password's presence is known, hence the wait.
    await waitFor(() => expect(stores.dataStore).toMatchObject({ boxType, hasAdminPassword: true }));
    box().password = null;
    await initBoxHandler(stores);
    await waitFor(() => expect(stores.dataStore.hasAdminPassword).toBe(false));
  });
});

// The same tests run over both ways to the box. The last column holds functions, because `stores`
// is assigned only in beforeEach, after this table is built.
describe.each([
  ['at home', atHome, () => becomeAdministrator(stores)],
  ['remotely', remoteHost, () => openRemoteSession(stores, operator)],
])('%s', (_, host, enter) => {
  beforeEach(async () => {
    await enter();
    operator.journal = [];
  });

  test('a changed band is read back', async () => {
    await customizeWifi(stores, 5, 'a&b=c+d% e', 'Chez nous');
    await getWireless(stores);
    // The bands come in the order 2.4, 5 and 6 GHz, so the change to band 5 shows at index 1 and
    // its neighbours keep their names.
    expect(stores.wirelessStore.bands.map(({ ssid }) => ssid)).toEqual([
      label.name,
      'Chez nous',
      `${label.name}-6Ghz`,
    ]);
    expect(stores.wirelessStore.bands[1]?.password).toBe('a&b=c+d% e');
  });

  test('rules are written with a fresh token, and grouped by their hours', async () => {
    const change = { isWifi: false, day: 'Monday', start: 8, end: 12 };
    await setRules(stores, { ...change, enable: ENABLE });
    // The order matters: the token is fetched for this write, and the rules are read again after
    // it.
    expect(requestsTo(host)).toEqual([
      'GET /api/token',
      'POST /api/parent_control/scheduler',
      'GET /api/parent_control/scheduler',
    ]);
    await setRules(stores, { ...change, start: 21, end: 23, enable: DISABLE });
    await getRules(stores, true);
    // Tuesday and Thursday have the same hours and share a group, while the one Monday entry that
    // is left forms its own.
    const days = stores.dataStore.boxRulesList.map((group) => group.map(({ start }) => start.day));
    expect([days, stores.dataStore.wifiRulesList]).toEqual([[['Tuesday', 'Thursday'], ['Monday']], []]);
  });

  test('a refused write fails, and changes nothing', async () => {
    const mac = box().hosts[0]!.macaddress!;
    box().refusesNextWrite = true;
    expect((await setRestrictedEquipement(stores, 1, mac)).success).toBe(false);
    // The number is read from the box again, so 2 shows that the refused write changed nothing
    // there either. The repeat then brings it to 3.
    await getHosts(stores);
    expect(stores.dataStore.restrictedDeviceNumber).toBe(2);
    await setRestrictedEquipement(stores, 1, mac);
    expect(stores.dataStore.restrictedDeviceNumber).toBe(3);
  });

  test('a write whose response is lost is judged by what the box reports', async () => {
    jest.useFakeTimers({ advanceTimers: true });
    box().expect('response');
    const sent = setParentalControlStatus(stores, DISABLE);
    await jest.advanceTimersByTimeAsync(6000);
    // No response came, so success rests on the box's own report: the control is off, as was
    // asked.
    expect([(await sent).success, stores.dataStore.parentalControlEnabled]).toEqual([true, false]);
  });
});

test('the Wi-Fi and a restart take the token of the sign-in, and another one only when that has expired', async () => {
  const change = () => customizeWifi(stores, 5, 'jardin2026', 'Maison');
  const tokenRequests = () => requestsTo(atHome).filter((request) => request.endsWith('/token'));
  await becomeAdministrator(stores);
  operator.journal = [];
  expect(await change()).toEqual({ success: true });
  // The token that came with the sign-in is still valid, so no request for one is sent.
  expect(tokenRequests()).toHaveLength(0);

  jest.useFakeTimers({ advanceTimers: true, now: Date.now() + 25 * 3_600_000 });
  expect(await change()).toEqual({ success: true });
  expect([(await rebootBox(stores)).success, box().isRestarting]).toEqual([true, true]);
  // The change renews the expired token and the restart uses the same one, which makes one request
  // for both.
  expect(tokenRequests()).toHaveLength(1);
});

test('every band is changed, although one is refused after the token was renewed for the others', async () => {
  await becomeAdministrator(stores);
  jest.useFakeTimers({ advanceTimers: true, now: Date.now() + 25 * 3_600_000 });
  // Band 6 is refused 300 ms late, when the other bands have already renewed the token. It has to
  // try again with that token instead of giving up.
  operator.switches.turn({ on: `PUT ${atHome}/api/wireless/6`, do: 'slow', milliseconds: 300 });
  const changes = [24, 5, 6].map((band) => customizeWifi(stores, band, 'jardin2026', 'Maison'));
  expect(await Promise.all(changes)).toEqual(Array(3).fill({ success: true }));
});

test('a Zolv box names the devices behind its extender, and is silent after a restart', async () => {
  homesOf(operator).pfsId = 'PFS81011001';
  await becomeAdministrator(stores);
  // Hosts and extenders are read at the same time, so the counts below can't rely on which
  // response comes first.
  await Promise.all([getHosts(stores), getRepeatersZolv(stores)]);
  const { dataStore } = stores;
  const repeater = dataStore.hostsList.find(dataStore.isRepeater)!;
  expect([
    dataStore.getDeviceNumberConnectedToRepeater(repeater),
    dataStore.getEquipmentsNumberFromPort(2),
  ]).toEqual([2, 2]);
  expect([(await rebootBox(stores)).success, box().isRestarting]).toEqual([true, true]);
});

describe('a remote session', () => {
  beforeEach(() => openRemoteSession(stores, operator));

  test('that is refused is renewed once for all requests, and none of them goes to the box at home', async () => {
    // The app still believes in its session, so it learns of the end only from the refusals of the
    // two requests below.
    federationOf(operator).expireSessions();
    operator.journal = [];
    expect(await Promise.all([getWanIp(stores), getHosts(stores)])).toEqual([
      { success: true },
      { success: true },
    ]);
    expect(stores.boxLoginStore).toMatchObject({ isDistantAvailable: true, shouldRefreshSession: false });
    expect(requestsTo(remoteHost).filter((request) => request.includes('session'))).toHaveLength(1);
    expect(requestsTo(atHome)).toEqual([]);
  });

  test('that is refused again right after its renewal is not renewed for ever', async () => {
    // With a life of 0, each renewed session has expired on arrival. The error flag is what ends
    // the circle of refusal and renewal.
    federationOf(operator).sessionLife = 0;
    federationOf(operator).expireSessions();
    await getWanIp(stores);
    expect(stores.boxLoginStore.hasErrorInRefreshSession).toBe(true);
  });

  test('outlasts a request that the operator refuses in any case', async () => {
    box().closedPath = 'hosts';
    operator.journal = [];
    expect((await getHosts(stores)).success).toBe(false);
    expect(stores.boxLoginStore).toMatchObject({ isDistantAvailable: true, hasErrorInRefreshSession: false });
    // A refusal that concerns one path says nothing about the session, so no renewal may be tried.
    expect(requestsTo(remoteHost)).not.toContain('POST /api/session/refresh');
  });

  test('is not brought back by a response after its end', async () => {
    const renewal = refreshSession(stores);
    // Ends the session while its renewal is under way, so the response that follows must not store
    // a new token.
    stores.boxLoginStore.resetDistantConnexion();
    await renewal;
    expect(stores.boxLoginStore).toMatchObject({ isDistantAvailable: false, jsonWebToken: '' });
  });
});

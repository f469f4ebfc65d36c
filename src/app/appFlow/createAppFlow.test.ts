import { autorun, observe } from 'mobx';

import { buildSettings } from '@/core/config/buildSettings';
import { setCurrentEnv } from '@/core/config/environments';
import { Service, stateAppFlow } from '@/core/enums';
import { userState } from '@/core/session/userState';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { keychain } from '@/platform/keychain';
import { isRenewalOwed } from '@/screenHelpers/session/useSessionReload';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { createAppFlow } from './createAppFlow';

const { INCOGNITO, INITIAL, REQUEST_USER_AUTH, REQUEST_USER_DATA } = stateAppFlow;
const { USER_WITHOUT_DATA, USER_WITH_DATA, USER_WITH_GLOBAL_DATA } = stateAppFlow;

const claire = '810010';
const byCode = { codes: ['code', 'verifier'] };
const byRefreshToken = { codes: [], tryRtk: true };
const operator = new Operator();
const tags = { isGraphqlRequestSuccesfulTag: jest.fn(), isGraphqlRequestFailedTag: jest.fn() };
const callbacks = { isAuthentSuccesful: jest.fn(), isAuthentFailed: jest.fn() };
let stores: RootStore;
let phases: stateAppFlow[];

/** The ways to sign in, which let this person in, or nobody. */
function flowOf(idPerson: string | false) {
  const send = jest.fn(async () => {
    if (idPerson === false) return false;
    stores.authStore.setAuthToken(tokensOf(operator).issue(idPerson).accessToken);
    stores.authStore.setIdPersonne(idPerson);
    return idPerson;
  });
  return { send, ...createAppFlow(stores, { sendSecuring: send, sendStubs: send }, tags) };
}

const requests = () => operator.journal.flatMap(({ operation = [] }) => operation);
/** The requests about the person, without those about each of their lines. */
const wholeRequests = () =>
  requests().filter((name) => ['Global', 'ConsulterPersonne', 'LineSelector'].includes(name));

beforeEach(async () => {
  operator.reset();
  jest.clearAllMocks();
  stores = await operatorStores(operator);
  stores.appFlowStore.setUserState(userState.disconnected);
  phases = [];
  observe(stores.appFlowStore, 'appFlowState', ({ newValue }) => void phases.push(newValue));
});

test('a customer comes in, and one request loads their data', async () => {
  const flow = flowOf(claire);
  await expect(flow.getUserSecuringAuthAndData(byCode, callbacks)).resolves.toBe(true);
  expect(phases).toEqual([
    REQUEST_USER_AUTH,
    USER_WITHOUT_DATA,
    REQUEST_USER_DATA,
    USER_WITH_GLOBAL_DATA,
    USER_WITH_DATA,
  ]);
  expect(wholeRequests()).toEqual(['Global']);
  expect(stores.homeStore.getName()).toBe('Claire');
  expect(stores.lineSelectoreStore.currentContractId).toBe('81001001');
  expect(stores.globalDataStore.storeStatus).toBe(StoreStatus.ONLINE);
  expect(callbacks.isAuthentSuccesful).toHaveBeenCalledWith(false, true, false);
  expect(tags.isGraphqlRequestSuccesfulTag).toHaveBeenCalled();
});

test('a sign-in closes the page that was on view, and a renewal leaves it', async () => {
  for (const left of ['', 'https://www.valmorin.example']) {
    stores.webviewStore.updateUrl('https://www.valmorin.example');
    await flowOf(claire).getUserSecuringAuthAndData(byCode);
    expect(stores.webviewStore.params.uri).toBe(left);
  }
});

test('when the one request fails, features ask for themselves', async () => {
  operator.switches.turn({ on: 'Global', do: 'refusing' });
  await expect(flowOf(claire).getUserSecuringAuthAndData(byCode)).resolves.toBe(true);
  expect(phases.at(-1)).toBe(USER_WITH_GLOBAL_DATA);
  expect(wholeRequests()).toEqual(['Global', 'LineSelector', 'ConsulterPersonne']);
  expect(stores.homeStore.getName()).toBe('Claire');
  expect(tags.isGraphqlRequestFailedTag).toHaveBeenCalled();
});

test('without an answer, the data is asked for again when the network is back', async () => {
  operator.switches.turn({ on: 'Global', do: 'failing' });
  await expect(flowOf(claire).getUserSecuringAuthAndData(byCode)).rejects.toThrow('500');
  expect(phases.at(-1)).toBe(REQUEST_USER_DATA);
  expect(stores.globalDataStore.storeStatus).toBe(StoreStatus.STALE);
});

test('a load that a sign-out overtakes writes nothing more', async () => {
  operator.switches.turn({ on: 'Global', do: 'slow', milliseconds: 50 });
  const signIn = flowOf(claire).getUserSecuringAuthAndData(byCode);
  while (!requests().length) await new Promise((resolve) => setTimeout(resolve));
  await stores.resetUserInfo();
  await signIn;
  expect(stores.appFlowStore.appFlowState).toBe(INCOGNITO);
  expect(stores.globalDataStore.globalData).toBeUndefined();
  expect(stores.homeStore.dataPerson).toBeNull();
  expect(requests()).toEqual(['Global']);
  expect(JSON.stringify(localStorage)).not.toContain('Claire');
});

test('a renewal that succeeds never seems to have failed, not even for a moment', async () => {
  stores.authStore.setRefreshToken('held');
  const seen: boolean[] = [];
  const unfollow = autorun(() => void seen.push(isRenewalOwed(stores)));
  await flowOf(claire).getUserSecuringAuthAndData(byRefreshToken);
  expect(seen).not.toContain(true);
  await flowOf(false).getUserSecuringAuthAndData(byRefreshToken);
  expect(seen.at(-1)).toBe(true);
  unfollow();
});

test('a sign-in waits until the last customer has been forgotten', async () => {
  let forgotten = () => {};
  void stores.signOuts.begin(() => new Promise((resolve) => (forgotten = resolve)));
  const flow = flowOf(claire);
  const signIn = flow.getUserSecuringAuthAndData(byCode);
  await new Promise((resolve) => setTimeout(resolve));
  expect(flow.send).not.toHaveBeenCalled();
  forgotten();
  await expect(signIn).resolves.toBe(true);
});

test('a renewal that meets a sign-out does not bring the customer back', async () => {
  const flow = flowOf(claire);
  stores.authStore.setAuthToken('at');
  await stores.biometryStore.setValueBiometric(false, 'kept', Service.REFRESH_TOKEN);
  void stores.resetUserInfo();
  await expect(flow.getUserSecuringAuthAndData(byRefreshToken)).resolves.toBe(false);
  expect(flow.send).not.toHaveBeenCalled();
});

describe('the means by which a customer comes in', () => {
  const held = async () => stores.authStore.setRefreshToken('held');
  const kept = () => stores.biometryStore.setValueBiometric(false, 'kept', Service.REFRESH_TOKEN);

  test.each([
    ['the token of the session, before the keychain', [kept, held], 'held', [false, false, true]],
    ['the token of the keychain', [kept], 'kept', [true, false, true]],
  ])('%s', async (_, prepare, token, means) => {
    for (const step of prepare) await step();
    await flowOf(claire).getUserSecuringAuthAndData(byRefreshToken, callbacks);
    expect(stores.authStore.refreshToken).toBe(token);
    expect(callbacks.isAuthentSuccesful).toHaveBeenCalledWith(...means);
  });

  test("the stub back ends take an older version's identifier", async () => {
    setCurrentEnv('LOCAL');
    stores.authStore.setRme('remembered');
    const flow = flowOf(false);
    await flow.getUserSecuringAuthAndData(byRefreshToken);
    setCurrentEnv('PROD');
    expect(flow.send).toHaveBeenCalledWith({ rmeId: 'remembered' });
  });

  test("an older version's identifier is forgotten, without a finger, where it lets nobody in", async () => {
    await stores.biometryStore.setValueBiometric(true, 'remembered', Service.RMEID);
    const read = jest.spyOn(keychain, 'read');
    const flow = flowOf(claire);
    await expect(flow.getUserSecuringAuthAndData(byRefreshToken)).resolves.toBe(false);
    expect(flow.send).not.toHaveBeenCalled();
    expect(read.mock.calls.map(([service]) => service)).not.toContain(Service.RMEID);
    expect(stores.biometryStore.isRmeStrong).toBe(false);
    await expect(keychain.read(Service.RMEID)).resolves.toBe(false);
  });

  test.each([
    ['nothing kept', byRefreshToken, [true, false, true], []],
    ['no code', { codes: [] }, [false, false, false], []],
    ['a refused code', { codes: ['code', ''] }, [false, true, false], [REQUEST_USER_AUTH]],
  ])('%s lets nobody in', async (_, input, means, passed) => {
    await expect(flowOf(false).getUserSecuringAuthAndData(input, callbacks)).resolves.toBe(false);
    expect(callbacks.isAuthentFailed).toHaveBeenCalledWith(...means);
    expect(phases).toEqual(passed);
    expect(stores.appFlowStore.isSecuringAuthStart).toBe(false);
  });

  test('what developers’ tools leave in place of a token is not sent', async () => {
    await stores.biometryStore.setValueBiometric(
      false,
      buildSettings.STUB_REFRESH_TOKEN,
      Service.REFRESH_TOKEN,
    );
    const flow = flowOf(claire);
    await expect(flow.getUserSecuringAuthAndData(byRefreshToken)).resolves.toBe(false);
    expect(flow.send).not.toHaveBeenCalled();
  });

  test('a new install deletes what an earlier one left in the keychain', async () => {
    stores.appFlowStore.setUserState(userState.firstLaunch);
    await stores.biometryStore.setValueBiometric(false, 'old', Service.REFRESH_TOKEN);
    const flow = flowOf(claire);
    await expect(flow.getUserSecuringAuthAndData(byCode)).resolves.toBe(false);
    expect(await keychain.read(Service.REFRESH_TOKEN)).toBe(false);
    expect(stores.appFlowStore.appFlowState).toBe(INITIAL);
    await expect(flow.getUserSecuringAuthAndData(byCode)).resolves.toBe(true);
  });
});

test('a retry needs the token of the session', async () => {
  const flow = flowOf(claire);
  expect(flow.retryConnection()).toBe(false);
  stores.authStore.setRefreshToken('held');
  expect(flow.retryConnection()).toBe(true);
  while (phases.at(-1) !== USER_WITH_DATA) await new Promise((resolve) => setTimeout(resolve));
  expect(flow.send).toHaveBeenCalledTimes(1);
});

test.each([
  ['what was typed, without its spaces', { login: '06 39 98', pwd: 'p', authentName: ' Ana ' }, true],
  ['what an earlier sign-in left', { tryRme: true }, true],
  ['half a login', { login: '063998', pwd: 'p', authentName: '' }, false],
])('an account of the local environment comes in by %s: %s', async (_, input, isIn) => {
  const flow = flowOf(claire);
  await expect(flow.getStubsUserAuthAndData(input)).resolves.toBe(isIn);
  expect(flow.send).toHaveBeenCalledTimes(isIn ? 1 : 0);
  if ('login' in input && isIn) {
    expect(flow.send).toHaveBeenCalledWith({ login: '063998', pwd: 'p', authentName: 'Ana' });
  }
  expect(stores.appFlowStore.isSplash).toBe(false);
});

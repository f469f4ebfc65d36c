import { initialRequestInfo } from '@/core/appFlow/useAppFlow';
import type { RequestInfo } from '@/core/appFlow/useAppFlow';
import { Service } from '@/core/enums';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { reachable } from '@/platform/addresses';
import { cookies } from '@/platform/cookies';
import { keychain } from '@/platform/keychain';
import { journal } from '@/platform/standIn/outsideWorld';
import { operatorStores } from '@/testing/operatorStores';
import { phone } from '@/testing/phone';

import { Operator } from '../../../operator/operator';
import { customerNamed } from '../../../operator/people/customers';
import { generateAuthorizeUrl } from '../authorize';
import { sendSecuringRequest } from './sendSecuringRequest';

const { network } = phone;
const operator = new Operator();
const signOn = 'sso.valmorin.example/token';
let stores: RootStore;
let requestInfo: RequestInfo;

beforeEach(async () => {
  operator.reset();
  network({ type: 'wifi' });
  stores = await operatorStores(operator);
  requestInfo = initialRequestInfo;
});

const send = (codes: string[]) =>
  sendSecuringRequest(
    { codes, tryRtk: codes.length === 0 },
    {
      stores,
      createClient: (token) => graphClientFor(stores, token),
      report: (next) => (requestInfo = typeof next === 'function' ? next(requestInfo) : next),
    },
  );

/** What the browser does: shows the sign-on's page, where a person signs in, until it leads back. */
async function codesOf(scope: string): Promise<string[]> {
  const { codeVerifier, url } = generateAuthorizeUrl();
  const { login, password = '' } = customerNamed(operator, scope);
  const answer = await fetch(reachable(url), {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams({ identifiant: login, motDePasse: password }).toString(),
  });
  const [, code = ''] = answer.headers.get('Location')!.split('?code=');
  return [code, codeVerifier];
}

const signIn = async (scope: string) => send(await codesOf(scope));
const tokenCalls = () => operator.journal.filter(({ path }) => path === '/token');
/** The keychain is written and emptied behind the scenes. */
async function keptToken() {
  await new Promise((resolve) => setTimeout(resolve));
  return keychain.read(Service.REFRESH_TOKEN);
}
const protect = () =>
  stores.biometryStore.setValueBiometric(false, stores.authStore.refreshToken, Service.REFRESH_TOKEN);

const accepted = { isError: false, subcode: null, description: 'Token received' };

test.each([
  ['claire', '810010', accepted],
  ['malik', '810040', accepted],
  ['paul', '810080', accepted],
  ['nadia', false, { isError: true, subcode: 'ERROR_USER_PROSPECT' }],
  ['elodie', false, { isError: true, subcode: 'CONSULT_CONTRACT_ERROR' }],
])('%s signs in: %s', async (scope, idPerson, info) => {
  await expect(signIn(scope)).resolves.toBe(idPerson);
  expect(requestInfo).toMatchObject({ ...info, requestState: 'RECEIVED' });
  expect(stores.authStore).toMatchObject({ isAuthent: Boolean(idPerson), idPerson: idPerson || '' });
});

test.each([
  [signOn, 'refusing', 'DECODED_TOKEN_NO_VALIDE', 'idToken not found'],
  [signOn, 'failing', 'DECODED_TOKEN_NO_VALIDE', 'idToken not found'],
  [signOn, 'partial', 'DECODED_TOKEN_NO_VALIDE', '{"token_type":"Bearer","expires_in":3600}'],
  ['api.valmorin.example/graphql', 'failing', 'GRAPHQL_DOWN', ''],
  ['ConsulterContrat', 'refusing', 'CONSULT_CONTRACT_ERROR', ''],
] as const)('nobody comes in while %s is %s', async (on, behaviour, subcode, dataError) => {
  const codes = await codesOf('claire');
  operator.switches.turn({ on, do: behaviour });
  await expect(send(codes)).resolves.toBe(false);
  expect(requestInfo).toMatchObject({ isError: true, subcode });
  expect(stores.authStore).toMatchObject({ isAuthent: false, refreshToken: '', oauth2DataError: dataError });
});

test('a session holds what pages and the next start need, and no secret leaves it', async () => {
  const failed = await codesOf('georges');
  operator.switches.turn({ on: signOn, do: 'partial' });
  await send(failed);
  operator.switches.reset();
  const codes = await codesOf('georges');
  await send(codes);
  const { authStore, kaleon } = stores;
  expect(authStore).toMatchObject({ isCancelledCustomers: true, accessTokenExpiresIn: 3600 });
  await expect(cookies.read('https://www.valmorin.example')).resolves.toEqual({
    AUTHORIZE_ID: authStore.authToken,
  });

  localStorage.removeItem('device.cookies');
  const traces = [kaleon.traceError, kaleon.traceInfo].map((trace) => jest.mocked(trace).mock.calls);
  const left = JSON.stringify([traces, journal(), localStorage]);
  expect(left).toContain('no decodedToken');
  for (const secret of [
    ...failed,
    ...codes,
    authStore.authToken,
    authStore.refreshToken,
    authStore.idToken,
  ]) {
    expect(left).not.toContain(secret);
  }
});

test('a protected sign-in whose owner is unknown passes to nobody', async () => {
  await stores.biometryStore.setValueBiometric(true, 'rt-of-somebody', Service.REFRESH_TOKEN);
  await expect(signIn('hugo')).resolves.toBe('810020');
  expect(stores.biometryStore.isUserAllowRtkLogin).toBe(false);
  expect(stores.authStore.decodedTokenData).toMatchObject({ id_personne: '810020' });
});

test('after a sign-out nothing speaks for the person any more', async () => {
  await signIn('claire');
  stores.authStore.setTgtId('TGT-of-claire');
  await stores.resetUserInfo();
  expect(stores.authStore).toMatchObject({ idToken: '', tgtId: '', refreshToken: '' });
});

test('each customer of one run gets toggles of their own', async () => {
  const { distantConfigStore } = stores;
  await signIn('claire');
  while (!distantConfigStore.isFetchedData) await new Promise((resolve) => setTimeout(resolve));
  await stores.resetUserInfo();
  await signIn('hugo');
  const askedFor = operator.journal.map(({ query }) => query['x-oauth2-idpersonne']).filter(Boolean);
  expect(askedFor).toEqual(['810010', '810020']);
});

test('a code lets in whoever brought it, and leaves nothing of the person before', async () => {
  await signIn('claire');
  await protect();
  await stores.biometryStore.setValueBiometric(false, 'claire@mail.example', Service.LOGIN);
  // The next start fails, which leaves Claire's token in the session.
  stores.authStore.setAuthToken('');
  await expect(signIn('hugo')).resolves.toBe('810020');
  expect(stores.authStore).toMatchObject({ idPerson: '810020', login: 'hugo@mail.example' });
  await expect(keychain.read(Service.LOGIN)).resolves.toBe(false);
  await expect(keptToken()).resolves.toBe(false);
});

test.each([
  ['claire', true],
  ['hugo', false],
])('of a protected sign-in that Claire left, %s finds it: %s', async (scope, isFound) => {
  await signIn('claire');
  await protect();
  await stores.biometryStore.switchServiceSafety(Service.REFRESH_TOKEN);
  await stores.biometryStore.setValueBiometric(false, 'claire@mail.example', Service.LOGIN);
  await stores.resetUserInfo();
  await signIn(scope);
  const kept = await keptToken();
  expect(kept && kept.secret).toBe(isFound && stores.authStore.refreshToken);
});

test('refreshes that overlap run one after the other, each with a token of its own', async () => {
  await signIn('claire');
  await protect();
  await expect(Promise.all([send([]), send([])])).resolves.toEqual(['810010', '810010']);
  const sentTokens = tokenCalls().map(({ body }) => new URLSearchParams(body).get('refresh_token'));
  expect(new Set(sentTokens).size).toBe(3);
  await expect(keptToken()).resolves.toMatchObject({ secret: stores.authStore.refreshToken });
  await expect(send([])).resolves.toBe('810010');
});

test('the keychain follows the refresh token even when the gateway is down', async () => {
  await signIn('claire');
  await protect();
  operator.switches.turn({ on: 'api.valmorin.example/graphql', do: 'failing' });
  await expect(send([])).resolves.toBe(false);
  expect(requestInfo.subcode).toBe('GRAPHQL_DOWN');
  operator.switches.reset();
  const entry = await keptToken();
  stores.authStore.setRefreshToken(entry ? entry.secret : '');
  await expect(send([])).resolves.toBe('810010');
});

test('a refused refresh leaves nothing of the session', async () => {
  await signIn('claire');
  await protect();
  operator.switches.turn({ on: signOn, do: 'refusing' });
  await expect(send([])).resolves.toBe(false);
  await stores.signOuts.settled();
  expect(requestInfo).toMatchObject({ isError: true, subcode: 'DECODED_TOKEN_NO_VALIDE' });
  expect(stores.authStore).toMatchObject({ isAuthent: false, refreshToken: '', idPerson: '', login: '' });
  await expect(keptToken()).resolves.toBe(false);
  await expect(cookies.read('https://www.valmorin.example')).resolves.toEqual({});
});

test('a renewal that fails ends no session, and succeeds the next time', async () => {
  await signIn('claire');
  await protect();
  const { authToken, refreshToken } = stores.authStore;
  operator.switches.turn({ on: signOn, do: 'failing' });
  await expect(send([])).resolves.toBe(false);
  expect(requestInfo).toMatchObject({ isError: true, subcode: 'DEFAULT' });
  expect(stores.authStore).toMatchObject({ isAuthent: true, authToken, refreshToken, idPerson: '810010' });
  expect(stores.authStore.decodedTokenData).toBeDefined();
  await expect(keptToken()).resolves.toMatchObject({ secret: refreshToken });

  operator.switches.reset();
  await expect(send([])).resolves.toBe('810010');
  expect(stores.authStore.refreshToken).not.toBe(refreshToken);
});

test.each([
  ['claire', 'whose lines are on view', 'CONSULT_CONTRACT_ERROR'],
  ['claire', 'whose lines an earlier run kept', 'CONSULT_CONTRACT_ERROR'],
  ['malik', 'who only used those of others', 'ERROR_USER_PROSPECT'],
])('contracts that failed to come for %s, %s: %s', async (scope, facts, subcode) => {
  await signIn(scope);
  const one = customerNamed(operator, scope);
  stores.globalDataStore.setGlobalData({ consulterPersonne: one.person });
  if (facts.includes('earlier run')) stores.authStore.setAuthToken('');
  one.failing = ['consulterContratsSignesPersonne'];
  one.person.contratsUtilises = { items: [] };
  await expect(send([])).resolves.toBe(false);
  expect(requestInfo.subcode).toBe(subcode);
});

test('a renewal whose response gets lost is asked for again', async () => {
  await signIn('claire');
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    globalThis.fetch = fetch;
    await fetch(...request);
    throw new TypeError('Connection reset');
  };
  await expect(send([])).resolves.toBe('810010');
  expect(tokenCalls()).toHaveLength(3);
});

test('a renewal leaves a page that is open its own cookies', async () => {
  await signIn('claire');
  const bank = 'https://paiement.valmorin.example';
  await cookies.set(bank, { name: 'payment', value: '1' });
  await send([]);
  await expect(cookies.read(bank)).resolves.toEqual({
    payment: '1',
    AUTHORIZE_ID: stores.authStore.authToken,
  });
});

test('an application that is killed before a new token is kept renews by the old one', async () => {
  await signIn('claire');
  const { refreshToken } = stores.authStore;
  await stores.authStore.fetchOauth2RefreshToken();
  stores.authStore.setRefreshToken(refreshToken);
  await expect(send([])).resolves.toBe('810010');
});

test('without a network nothing is asked and nothing is lost', async () => {
  await signIn('claire');
  await protect();
  const asked = tokenCalls().length;
  network({ type: 'none' });
  await expect(send([])).resolves.toBe(false);
  expect(requestInfo).toMatchObject({ subcode: 'MOBILE_ERROR_NETWORK_OFF', description: 'Token received' });
  expect(tokenCalls()).toHaveLength(asked);
  expect(stores.authStore.isAuthent).toBe(true);
  await expect(keptToken()).resolves.toMatchObject({ secret: stores.authStore.refreshToken });
});

test('a network that is lost on the way is no refusal', async () => {
  await signIn('claire');
  globalThis.fetch = async () => {
    network({ type: 'none' });
    throw new TypeError('Failed to fetch');
  };
  await expect(send([])).resolves.toBe(false);
  expect(requestInfo.subcode).toBe('MOBILE_ERROR_NETWORK_OFF');
  expect(stores.authStore).toMatchObject({ isAuthent: true, idPerson: '810010' });
});

test('a network that is lost after the code was taken is named, and not our services', async () => {
  const codes = await codesOf('claire');
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    if (tokenCalls().length === 0) return fetch(...request);
    network({ type: 'none' });
    throw new TypeError('Failed to fetch');
  };
  await expect(send(codes)).resolves.toBe(false);
  expect(requestInfo.subcode).toBe('MOBILE_ERROR_NETWORK_OFF');
});

test('a sign-out ends the sign-in that is under way, and the next one waits for it', async () => {
  await signIn('claire');
  const late = send([]);
  const codes = await codesOf('hugo');
  const signedOut = stores.resetUserInfo();
  await expect(Promise.all([late, send(codes), signedOut])).resolves.toEqual([false, '810020', undefined]);
  expect(stores.authStore.idPerson).toBe('810020');
  expect(requestInfo).toMatchObject(accepted);
});

test('the event log hears of a refusal, and not of the login', async () => {
  await expect(signIn('nadia')).resolves.toBe(false);
  const traces = JSON.stringify(jest.mocked(stores.kaleon.traceError).mock.calls);
  expect(traces).toContain('useSecuringAuth');
  expect(traces).not.toContain('nadia');
});

test('a session that began without a code may reach the browser too', async () => {
  await signIn('claire');
  stores.appFlowStore.setInappbrowserLogout();
  await send([]);
  expect(stores.appFlowStore.isInappbrowserLogout).toBe(false);
});

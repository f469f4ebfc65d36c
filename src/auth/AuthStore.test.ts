import { runInAction } from 'mobx';

import { KaleonHandler } from '@/core/logger/KaleonHandler';

import { AuthStore } from './AuthStore';

const kaleon = new KaleonHandler();
const traceError = jest.spyOn(kaleon, 'traceError').mockImplementation(() => {});

const tokenOf = (claims: object) =>
  `e30.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.signature`;
const hold = (store: AuthStore, idToken: string) => runInAction(() => (store.idToken = idToken));

test('a sign-out forgets the person, and the traces no longer name them', async () => {
  const store = new AuthStore(kaleon);
  store.setIdPersonne('12');
  store.setAuthToken('access');
  store.setCookie({ ATK: { name: 'AUTHORIZE_ID', value: 'access' } });
  expect(store.isAuthent).toBe(true);
  expect(kaleon.idPerson).toBe('12');

  // The writes happen at once: nobody may see the session end bit by bit.
  void store.resetAuthInfo();
  expect(store).toMatchObject({ isAuthent: false, idPerson: '', cookie: { CORLANE_COOKIES: [] } });
});

test("reads the id token's claims, whatever letters they hold", () => {
  const store = new AuthStore(kaleon);
  expect(store.decodedTokenData).toBeUndefined();
  hold(store, tokenOf({ id_personne: '12', login: 'zoé.ÿ@ex.fr' }));
  expect(store.decodedTokenData).toEqual({ id_personne: '12', login: 'zoé.ÿ@ex.fr' });
  expect(traceError).not.toHaveBeenCalled();
});

test.each(['no token', 'a.!.c', tokenOf(['a'])])('traces an unreadable id token once: %s', (idToken) => {
  traceError.mockClear();
  const store = new AuthStore(kaleon);
  hold(store, idToken);
  expect(store.decodedTokenData).toBeUndefined();
  expect(store.decodedTokenData).toBeUndefined();
  expect(traceError).toHaveBeenCalledTimes(1);
});

const answerWith = (body: string, status = 200) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(body, { status }));
const json = (answer: object) => JSON.stringify(answer);

test.each([
  [
    'a refusal that brings a new token',
    json({ error_status: 'locked', refresh_token: 'r2', id_token: 'i' }),
    'r2',
    'fetchOauth2RefreshTokenInfo: {"error_status":"locked"}',
  ],
  [
    'an empty token',
    json({ access_token: '', refresh_token: 'r2', id_token: 'i' }),
    'r2',
    expect.any(String),
  ],
  ['no JSON', '<html>', 'r1', ''],
])('%s is no answer to a refresh', async (_, body, refreshToken, oauth2DataError) => {
  answerWith(body, 400);
  const store = new AuthStore(kaleon);
  store.setRefreshToken('r1');
  await expect(store.fetchOauth2RefreshToken()).resolves.toBeUndefined();
  expect(store).toMatchObject({ refreshToken, oauth2DataError });
});

test('a refresh token that comes after the sign-out is not taken', async () => {
  const store = new AuthStore(kaleon);
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    void store.resetAuthInfo();
    return new Response(json({ access_token: 'a', refresh_token: 'r2', id_token: 'i', expires_in: 1 }));
  });
  await store.fetchOauth2RefreshToken('r1');
  expect(store.refreshToken).toBe('');
});

import { generatePair } from './authorize';
import {
  getAuthorizeURL,
  getFirstTokenResponse,
  getPayloadResponse,
  initClient,
  refreshTokenResponse,
} from './oauthClient';

const settings = { baseUri: 'https://box.example/', redirectUrl: 'zuvep://box' };
const client = initClient('box');
const pair = generatePair();
const bearer = { access_token: 'a', expires_in: 60, token_type: 'Bearer' };
const fetching = jest.spyOn(globalThis, 'fetch');

const answer = (body: object, status = 200) =>
  fetching.mockImplementation(async () => new Response(JSON.stringify(body), { status }));
const sent = () => [...new URLSearchParams(fetching.mock.lastCall![1]!.body as string).keys()].join();

test('asks for a code with a nonce and a state of its own', () => {
  const url = getAuthorizeURL(client, pair, { ...settings, prompt: 'none' });
  const [, address, query] = /^(.*)\?(.*)$/.exec(url)!;
  expect(address).toBe('https://box.example/authorize');
  expect(Object.fromEntries(new URLSearchParams(query).entries())).toEqual({
    prompt: 'none',
    redirect_uri: 'zuvep://box',
    nonce: expect.stringMatching(/^.{32}$/),
    state: expect.stringMatching(/^.{32}$/),
    client_id: 'box',
    code_challenge_method: 'S256',
    response_type: 'code',
    code_challenge: pair.codeChallenge,
  });
});

test('exchanges the code, then renews the token as long as it has credit', async () => {
  answer({ ...bearer, id_token: 'i', refresh_token: 'r', refresh_credit: 2 });
  const token = await getFirstTokenResponse(client, pair, settings, 'code');
  expect(sent()).toBe('grant_type,code,client_id,redirect_uri,code_verifier');
  expect(token).toMatchObject({ accessToken: 'a', idToken: 'i', refreshToken: 'r', refreshCredit: 2 });

  answer({ ...bearer, access_token: 'b', refresh_credit: 1 });
  await expect(refreshTokenResponse(client, token, settings)).resolves.toBe(token);
  expect(sent()).toBe('grant_type,client_id,refresh_token');
  expect(token).toMatchObject({ accessToken: 'b', refreshCredit: 1, refreshToken: 'r' });
});

const spent = { accessToken: 'a', expiresIn: 1, tokenType: 'Bearer' as const, refreshToken: 'r' };
const renewable = { ...spent, refreshCredit: 1 };

test.each([
  ['wrong token info', () => getFirstTokenResponse(client, pair, settings, 'code'), 200],
  ['Token Response is KO', () => getFirstTokenResponse(client, pair, settings, 'code'), 500],
  ['Wrong refresh token info', () => refreshTokenResponse(client, renewable, settings), 200],
  ['Refresh token response is KO', () => refreshTokenResponse(client, renewable, settings), 400],
  ['wrong payload info', () => getPayloadResponse(client, settings, 'a'), 200],
  ['Payload Response is KO', () => getPayloadResponse(client, settings, 'a'), 401],
])('refuses an answer: %s', async (reason, ask, status) => {
  answer({ access_token: 'a' }, status);
  await expect(ask()).rejects.toMatchObject({ reason });
});

test('a token without credit is not renewed', async () => {
  fetching.mockClear();
  await expect(refreshTokenResponse(client, spent, settings)).rejects.toMatchObject({
    reason: 'Token has no refresh infos',
  });
  expect(fetching).not.toHaveBeenCalled();
});

import { createHash } from 'node:crypto';

import { verifyWithJwks } from 'hono/jwt';

import { createApp } from '../app';
import { Operator } from '../operator';

const operator = new Operator();
const app = createApp(operator);
beforeEach(() => operator.reset());

const verifier = 'a-verifier-that-only-the-application-knows-and-keeps';
const authorization = {
  client_id: 'ardex',
  code_challenge: createHash('sha256').update(verifier).digest('base64url'),
  code_challenge_method: 'S256',
  redirect_uri: 'zuvep://auth',
  response_type: 'code',
  tmpl: 'ardex',
  tmpl_hints: 'first_login,forgotten_password',
};
type Fields = Record<string, string>;

const post = (path: string, fields: Fields, headers: Fields = {}) =>
  app.request(`/@sso.valmorin.example/${path}`, {
    method: 'POST',
    body: String(new URLSearchParams(fields)),
    headers: { 'Content-Type': 'application/x-www-form-urlencoded', ...headers },
  });

const signIn = (motDePasse = 'Valmorin24') =>
  post(`authorize?${String(new URLSearchParams(authorization))}`, {
    identifiant: 'Hugo@mail.example',
    motDePasse,
  });

const codeOf = (response: Response) =>
  new URL(response.headers.get('Location') ?? '', 'https://none').searchParams.get('code')!;

async function getTokens(fields: Fields) {
  const response = await post('token', { client_id: 'ardex', ...fields });
  const answer = (await response.json()) as {
    [name in 'access_token' | 'refresh_token' | 'id_token']?: string;
  };
  return { status: response.status, ...answer };
}

const exchange = (code: string, change: Fields = {}) =>
  getTokens({
    grant_type: 'authorization_code',
    redirect_uri: 'zuvep://auth',
    code,
    code_verifier: verifier,
    ...change,
  });

const renew = (token = '') => getTokens({ grant_type: 'refresh_token', refresh_token: token });

test('a person signs in, and the identity token says who they are', async () => {
  const tokens = await exchange(codeOf(await signIn()));
  const { keys } = await (await app.request('/@sso.valmorin.example/jwks')).json();
  const claims = await verifyWithJwks(tokens.id_token!, { keys, allowedAlgorithms: ['ES256'] });
  expect(claims).toMatchObject({ id_personne: '810020', login: 'hugo@mail.example' });

  const headers = { Authorization: `Bearer ${tokens.access_token}` };
  const person = await (await post('userinfo', {}, headers)).json();
  expect(person).toEqual({ id_personne: claims.id_personne, id_identite: claims.id_identite });
});

test('a wrong password shows the form again, with ways out', async () => {
  const html = await (await signIn('wrong')).text();
  expect(html).toContain('Identifiant ou mot de passe incorrect');
  expect(html).toContain('href="zuvep://auth/forgotten_password"');
  expect(html).not.toContain('forgotten_login');
});

test.each<[string, Fields]>([
  ['another verifier', { code_verifier: 'guessed' }],
  ['another application', { client_id: 'other' }],
  ['another way back', { redirect_uri: 'zuvep://other' }],
])('a code is worth nothing to %s', async (_, change) => {
  expect(await exchange(codeOf(await signIn()), change)).toMatchObject({ status: 400 });
});

test('codes count once, and refresh tokens until their successor is used', async () => {
  const code = codeOf(await signIn());
  const first = await exchange(code);
  expect(await exchange(code)).toMatchObject({ status: 400, error_status: 'invalid_grant' });
  await renew(first.refresh_token);
  const second = await renew(first.refresh_token);
  expect(second).toMatchObject({ status: 200 });
  await post('userinfo', {}, { Authorization: `Bearer ${second.access_token}` });
  expect(await renew(first.refresh_token)).toMatchObject({ status: 400 });
  expect(await renew(second.refresh_token)).toMatchObject({ status: 200 });
});

test('the sign-on refuses, or gives an identity token that nobody can read, when it is told to', async () => {
  const { refresh_token: token } = await exchange(codeOf(await signIn()));
  operator.switches.turn({ on: 'sso.valmorin.example/token', do: 'refusing' });
  expect(await renew(token)).toMatchObject({ status: 400, error_status: 'invalid_grant' });
  operator.switches.turn({ on: 'sso.valmorin.example/token', do: 'partial' });
  expect(await renew(token)).toMatchObject({ status: 200, id_token: 'illisible' });
});

test('the browser stays signed in until it signs out', async () => {
  const [session = ''] = (await signIn()).headers.getSetCookie();
  const open = (path: string) => app.request(path, { headers: { Cookie: session.split(';')[0]! } });
  const authorize = `/@sso.valmorin.example/authorize?${String(new URLSearchParams(authorization))}`;
  expect(await exchange(codeOf(await open(authorize)))).toMatchObject({ status: 200 });

  const logout = await open(
    '/@account.valmorin.example/cas/logout?service=zuvep://www.valmorin.example/logout',
  );
  expect(logout.headers.get('Location')).toBe('zuvep://www.valmorin.example/logout');
  expect(await (await open(authorize)).text()).toContain('Me connecter');
});

test('nobody is sent on to a stranger', async () => {
  const logout = await app.request(
    '/@account.valmorin.example/cas/logout?service=https://valmorin.example.org',
  );
  expect(logout.status).toBe(400);
});

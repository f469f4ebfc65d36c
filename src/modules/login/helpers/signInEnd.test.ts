import { signInEnd } from './signInEnd';

test.each([
  ['zuvep://auth?code=abc', { code: 'abc' }],
  ['zuvep://auth?code=a&state=x&code=b', { code: 'a,b' }],
  ['zuvep://auth/forgotten_password?code=abc', { code: 'abc' }],
  ['zuvep://auth/forgotten_password', { exit: 'forgottenPwd' }],
  ['zuvep://auth/mot-de-passe-oublie', { exit: 'forgottenPwd' }],
  ['zuvep://auth/first_login', { exit: 'firstLogin' }],
  ['zuvep://auth/premiere-connexion', { exit: 'firstLogin' }],
  ['zuvep://auth/forgotten_login', { exit: 'findId' }],
  ['zuvep://auth/identifiant-oublie', { exit: 'findId' }],
  ['zuvep://auth/forgotten_password/', {}],
  ['zuvep://auth?error=access_denied', { error: 'access_denied' }],
])('%s', (url, end) => {
  expect(signInEnd(url)).toEqual(end);
});

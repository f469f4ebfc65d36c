import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { keychain } from '@/platform/keychain';
import { storage } from '@/platform/storage';

import { LoginDevStore } from './LoginDevStore';

const kaleon = { traceError: jest.fn() } as unknown as KaleonHandler;
const old = { login: '1', name: 'Claire', pwd: 'old-password' };

async function start() {
  const store = new LoginDevStore(kaleon);
  await store.restored;
  return store;
}

async function stored() {
  await new Promise((resolve) => setTimeout(resolve));
  return storage.getItem('loginDevStore');
}

afterEach(() => jest.restoreAllMocks());

test('a login has one entry, whose password is in the keychain alone', async () => {
  const first = new LoginDevStore(kaleon);
  for (const credential of [old, { login: '2', name: 'Hugo', pwd: 'his' }, { ...old, pwd: 'new-password' }]) {
    await first.addCredential(credential);
  }
  expect(await stored()).not.toMatch(/password|pwd/);

  const store = await start();
  expect(store.credentials.map(({ login }) => login)).toEqual(['1', '2']);
  const [claire] = store.credentials;
  expect(await store.passwordOf(claire!)).toBe('new-password');
  await store.removeCredential('1');
  await store.removeCredential('unknown');
  expect(store.credentials).toEqual([{ login: '2', name: 'Hugo' }]);
  expect(await store.passwordOf(claire!)).toBe('');
});

test.each([
  ['moves into the keychain', true],
  ['stays as long as the keychain does not take it', false],
])('a password that an older version stored %s', async (_, isTaken) => {
  await storage.setItem('loginDevStore', JSON.stringify({ credentials: [old] }));
  if (!isTaken) jest.spyOn(keychain, 'write').mockRejectedValue(new Error('Locked'));
  const store = await start();
  expect((await stored())?.includes(old.pwd)).toBe(!isTaken);
  expect(await store.passwordOf(store.credentials[0]!)).toBe(old.pwd);
});

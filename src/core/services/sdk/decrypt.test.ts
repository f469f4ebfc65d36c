import { buildSettings } from '@/core/config/buildSettings';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { phone } from '@/testing/phone';

import { encrypt } from './cipher';
import { decrypt } from './decrypt';

const traceError = jest.fn();
const kaleon = { traceError } as unknown as KaleonHandler;

const builtWith = (key: string) => phone.deviceKey(key);

beforeEach(() => traceError.mockClear());

test('reads what OpenSSL and this application encrypted', async () => {
  const key = 'A7nQ2vXc9LmR4tKz';
  builtWith(key);
  // echo -n 'ardex-éà' | openssl enc -aes-256-ecb -md md5 -base64 -A -pass pass:A7nQ2vXc9LmR4tKz
  const text = 'U2FsdGVkX19mSvOJ/JonBJGbNZYgOe4jXu6R5HSdG2M=';
  await expect(decrypt(text, kaleon)).resolves.toBe('ardex-éà');

  const long = 'à'.repeat(40);
  expect(encrypt(long, key)).not.toBe(encrypt(long, key));
  await expect(decrypt(encrypt(long, key), kaleon)).resolves.toBe(long);
  await expect(decrypt(buildSettings.TICKET_ACCESS_KEY_ID, kaleon)).resolves.toBe('ardex');
  expect(traceError).not.toHaveBeenCalled();
});

test('a key of the wrong form is traced, and used all the same', async () => {
  builtWith('A7nQ2vXc9LmR4tz');
  await expect(decrypt(encrypt('ardex', 'A7nQ2vXc9LmR4tz'), kaleon)).resolves.toBe('ardex');
  expect(traceError.mock.calls).toEqual([
    [
      { name: 'Wrong decrypt key' },
      'decrypt',
      { isNotNull: true, validEnd: true, validLength: false, validStart: true },
    ],
  ]);
});

test.each([
  ['of another key', 'U2FsdGVkX19mSvOJ/JonBJGbNZYgOe4jXu6R5HSdG2M='],
  ['in the clear', 'ardex'],
  ['that is missing', ''],
])('a text %s is read as an empty one', async (_, text) => {
  builtWith('Another-key-of-z');
  await expect(decrypt(text, kaleon)).resolves.toBe('');
  expect(traceError).toHaveBeenCalledWith(expect.anything());
});

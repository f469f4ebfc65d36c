import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { engagement } from '@/platform/engagement';
import { phone } from '@/testing/phone';

import { getJsonML } from './getJsonML';

const traceError = jest.fn();
const kaleon = { traceError } as unknown as KaleonHandler;
const send = jest.spyOn(engagement, 'send');
const content = ['Text', {}, "Bienvenue à l'été"];

const ask = (hasConsent = true) => getJsonML('/accueil', '7', kaleon, hasConsent);

test.each(['android', 'ios'])('the content of a place, as %s gives it', async (os) => {
  phone.play({ os });
  await expect(ask()).resolves.toBeNull();
  phone.showContent('/accueil', content);
  await expect(ask()).resolves.toEqual(content);
  expect(send).toHaveBeenLastCalledWith('/accueil', { Idpu: '7' });
});

test('without consent nobody is asked', async () => {
  send.mockClear();
  await expect(ask(false)).resolves.toBeNull();
  expect(send).not.toHaveBeenCalled();
});

test('a content that is no JSON is traced, and an answer without contents is refused', async () => {
  send.mockResolvedValueOnce({ optimizations: [{ data: '<p>Bonjour</p>' }] });
  await expect(ask()).resolves.toBeNull();
  expect(traceError).toHaveBeenCalledWith(expect.any(SyntaxError), 'OneSDK JsonParse');
  send.mockResolvedValueOnce({});
  await expect(ask()).rejects.toThrow();
});

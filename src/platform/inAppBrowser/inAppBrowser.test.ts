import { inAppBrowser } from '@/platform/inAppBrowser';
import { journal } from '@/platform/standIn/outsideWorld';

const phone = (globalThis as unknown as { device: { leaveBrowser: (url?: string) => void } }).device;
const start = () =>
  inAppBrowser.openSession('https://sso.valmorin.example/authorize?hint=me', 'zuvep://auth');

test('a session gives the whole last address, and null when it was closed', async () => {
  const redirected = start();
  phone.leaveBrowser('zuvep://auth?code=c0de');
  await expect(redirected).resolves.toBe('zuvep://auth?code=c0de');
  const closed = start();
  phone.leaveBrowser();
  await expect(closed).resolves.toBeNull();
  expect(JSON.stringify(journal())).not.toMatch(/c0de|hint/);
});

test('a second browser is refused, and the first one stays', async () => {
  const first = start();
  await expect(start()).rejects.toThrow('already open');
  inAppBrowser.close();
  await expect(first).resolves.toBeNull();
});

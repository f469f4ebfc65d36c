import type { Page } from '@playwright/test';

import type { RemoteConfiguration } from '../operator/backends/configuration';
import { expect, test } from './fixtures';

/** What the phone keeps for a store. */
const kept = (page: Page, key: string) =>
  page.evaluate((name) => JSON.parse(localStorage.getItem(name) ?? '{}') as Record<string, unknown>, key);

const configuration = (page: Page) => kept(page, 'distantConfigStore');

test('The application follows what the operator changes from afar, and starts without it', async ({
  page,
  operator,
}) => {
  const change = (documents: Partial<RemoteConfiguration>) =>
    page.request.put('/_operator/configuration', { data: documents });
  // Several screens ask for the toggles.
  const answers = () => {
    const asked = operator.journal.filter(({ host }) => host === 'config.valmorin.example');
    return [...new Set(asked.map(({ path, status }) => `${path.split('/')[1]} ${status}`))].sort();
  };

  await page.goto('/');
  await expect(page.getByText('Bienvenue')).toBeVisible();

  await change({ labels: { 'fr.modules.interstitial.title': 'Bonjour' }, toggles: { 'enable-esim': true } });
  await page.reload();
  await expect(page.getByText('Bonjour')).toBeVisible();
  const esim = { 'enable-esim': { name: 'enable-esim', enabled: true, variants: [] } };
  await expect.poll(() => configuration(page)).toMatchObject({ distantToggles: esim });

  operator.journal = [];
  await page.reload();
  await expect(page.getByText('Bonjour')).toBeVisible();
  await expect.poll(answers).toEqual(['application 200', 'application 304', 'labels 304', 'toggles 304']);

  await change({ versions: { minVersionAnd: 26, minVersionApp: '90.0.0', majVersionApp: '91.0.0' } });
  await page.reload();
  await expect(page.getByText('Une nouvelle version vous attend')).toBeVisible();

  operator.switches.turn({ on: '*', do: 'silent' });
  await page.reload();
  await expect(page.getByText('Bienvenue')).toBeVisible();
  expect(await configuration(page)).toMatchObject({ distantToggles: esim });
});

test('An update forgets the push token once', async ({ page }) => {
  const startAs = async (appVersion: string) => {
    await page.evaluate((version) => {
      const { device } = window as unknown as { device: { play(change: object): void } };
      device.play({ appVersion: version });
    }, appVersion);
    await page.reload();
    await expect(page.getByText(`Version ${appVersion}`)).toBeVisible();
  };
  const subscribe = () =>
    page.evaluate(() => localStorage.setItem('deeplinkModuleStore', '{"oldToken":"token"}'));
  const token = async () => (await kept(page, 'deeplinkModuleStore')).oldToken;
  const version = async () => (await kept(page, 'migrationStore')).version;

  await page.goto('/');
  await expect.poll(version).toBeTruthy();
  await page.evaluate(() => localStorage.clear());
  await subscribe();
  await startAs('24.4.0');
  await expect.poll(version).toBe('24.4.0');
  expect(await token()).toBe('token');

  await startAs('24.5.0');
  await expect.poll(version).toBe('24.5.0');
  expect(await token()).toBe('');

  await subscribe();
  await startAs('24.5.0');
  await page.waitForLoadState('networkidle');
  expect(await token()).toBe('token');
});

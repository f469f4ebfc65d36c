import type { RemoteConfiguration } from '../operator/backends/configuration';
import { expect, test } from './fixtures';

test('The application follows what the operator changes remotely, and starts without it', async ({
  page,
  phone,
  operator,
}) => {
  const configuration = () => phone.kept('distantConfigStore');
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
  await expect.poll(() => configuration()).toMatchObject({ distantToggles: esim });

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
  expect(await configuration()).toMatchObject({ distantToggles: esim });
});

test('An update forgets the push token once', async ({ page, phone }) => {
  const startAs = async (appVersion: string) => {
    await phone.play('play', { appVersion });
    await page.reload();
    await expect(page.getByText(`Version ${appVersion}`)).toBeVisible();
  };
  const subscribe = () =>
    page.evaluate(() => localStorage.setItem('deeplinkModuleStore', '{"oldToken":"token"}'));
  const token = async () => (await phone.kept('deeplinkModuleStore')).oldToken;
  const version = async () => (await phone.kept('migrationStore')).version;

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

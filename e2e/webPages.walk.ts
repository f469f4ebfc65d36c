import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { web } from './locators';

const title = (page: Page, name: string) => web(page).getByRole('heading', { level: 1, name });
const hasSlidIn = (page: Page) =>
  expect.poll(() => page.getByRole('dialog').boundingBox()).toMatchObject({ x: 0, width: 390 });

test.use({ expectedErrors: [/status of 50[04]|ERR_FAILED/] });

test.beforeEach(({ page }) => page.goto('/'));

test('Help opens above the first screen, and leads back step by step', async ({ page, keepPicture }) => {
  await page.getByRole('link', { name: 'aide' }).click();
  await hasSlidIn(page);
  await expect(title(page, 'Comment pouvons-nous vous aider ?')).toBeVisible();
  await keepPicture('web-page');
  await web(page).getByRole('link', { name: 'Box et Wi-Fi' }).click();
  await web(page).getByRole('link', { name: 'Continuer' }).click();
  await expect(web(page).getByText('Étape 2 sur 3')).toBeVisible();

  await page.getByRole('button', { name: 'Retour' }).click();
  await expect(web(page).getByText('Étape 1 sur 3')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(title(page, 'Comment pouvons-nous vous aider ?')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByRole('link', { name: 'aide' })).toBeVisible();
  expect(await page.evaluate(() => innerWidth), 'the width of the page').toBe(390);
});

test('The shop closes when the customer has finished there', async ({ page }) => {
  await page.getByRole('link', { name: 'boutique en ligne' }).click();
  await web(page).getByRole('link', { name: 'Forfaits' }).click();
  await web(page).getByRole('link', { name: 'Continuer' }).click();
  await web(page).getByRole('link', { name: 'Continuer' }).click();
  await web(page).getByRole('link', { name: 'Terminer' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();

  // The next page counts its own steps.
  await page.getByRole('link', { name: 'boutique en ligne' }).click();
  await hasSlidIn(page);
  await expect(title(page, 'Boutique')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
});

for (const { end, response } of [
  { end: 'with an error of a proxy', response: { status: 504, json: { message: 'Délai dépassé' } } },
  { end: 'without any response', response: undefined },
]) {
  test(`Back leads from a request that ended ${end} to the page before it`, async ({ page }) => {
    await page.getByRole('link', { name: 'boutique en ligne' }).click();
    await web(page).getByRole('link', { name: 'Téléphones' }).click();
    await web(page).getByRole('link', { name: 'Continuer' }).click();
    await page.route(/etape-3/, (route) => (response ? route.fulfill(response) : route.abort()));
    await web(page).getByRole('link', { name: 'Continuer' }).click();
    await expect(web(page).getByText(/Délai dépassé|Page Web non disponible/)).toBeAttached();
    await page.getByRole('button', { name: 'Retour' }).click();
    await expect(web(page).getByText('Étape 2 sur 3')).toBeVisible();
  });
}

test('Documents open beside the page, whether it links to them or makes them', async ({
  page,
  context,
  phone,
}) => {
  await page.getByText('Mentions légales').click();
  // A browser without a viewer for PDF files downloads them.
  const downloaded: string[] = [];
  page.on('download', (download) => downloaded.push(download.url()));
  const linked = context.waitForEvent('page');
  await web(page).getByRole('link', { name: "Conditions d'utilisation (PDF)" }).click();
  const viewer = await linked;
  await expect.poll(() => downloaded[0] ?? viewer.url()).toMatch(/^blob:/);
  await expect(title(page, 'Mentions légales')).toBeVisible();

  await title(page, 'Mentions légales').evaluate(() => location.assign('/mon-compte/contrats'));
  const made = context.waitForEvent('page');
  await web(page).getByRole('button', { name: 'Préparer mon contrat' }).click();
  await made;
  await web(page).getByRole('link', { name: 'Ouvrir mon contrat' }).click();
  const calls = (await phone.calls('files')).map(({ call }) => call);
  expect(calls).toEqual(['download', 'openPdf', 'writeBase64', 'openPdf']);
});

test('A page that does not come is asked for again', async ({ page, phone, keepPicture }) => {
  await phone.play('network', { type: 'none' });
  await page.getByRole('link', { name: 'boutique en ligne' }).click();
  await hasSlidIn(page);
  await expect(page.getByText("La page ne s'affiche pas")).toBeVisible();
  await keepPicture('web-page-failed');
  await phone.play('network', { type: 'wifi' });
  await page.getByRole('button', { name: 'Réessayer' }).click();
  await expect(title(page, 'Boutique')).toBeVisible();
});

test('A page can be used while one of its pictures does not come', async ({ page, keepPicture }) => {
  await page.route('**/never.png', () => {});
  await page.route(/boutique/, async (route) => {
    const response = await route.fetch();
    const body = await response.text();
    await route.fulfill({ response, body: body.replace('</h1>', '</h1><img src="/never.png">') });
  });
  await page.getByRole('link', { name: 'boutique en ligne' }).click();
  await hasSlidIn(page);
  await expect(page.getByRole('dialog').getByLabel('Chargement')).toBeVisible();
  await keepPicture('web-page-coming');
  await web(page).getByRole('link', { name: 'Forfaits' }).click();
  await expect(web(page).getByRole('link', { name: 'Continuer' })).toBeVisible();
});

test('A page that fails without a word says so, and is asked for again', async ({ page }) => {
  await page.route(/boutique/, (route) => route.fulfill({ status: 500 }));
  await page.getByRole('link', { name: 'boutique en ligne' }).click();
  await expect(page.getByText("La page ne s'affiche pas")).toBeVisible();
  await page.unroute(/boutique/);
  await page.getByRole('button', { name: 'Réessayer' }).click();
  await expect(title(page, 'Boutique')).toBeVisible();
});

import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { web } from './locators';
import { button, enter, inBrowser, signOut } from './signIn';

const access = (page: Page) => button(page, 'Accéder à mon espace client');

async function isAskedForPassword(page: Page) {
  await access(page).click();
  await expect(inBrowser(page).getByLabel('Mot de passe')).toBeVisible();
}

test('Closing the logout page lets the next person in no further, and says why', async ({
  page,
  operator,
  keepPicture,
}) => {
  await enter(page, 'claire', 'Plus tard');
  operator.switches.turn({ on: 'account.valmorin.example/cas/logout', do: 'silent' });
  await signOut(page);
  await button(page, 'Fermer le navigateur').click();
  await access(page).click();
  await button(page, 'Fermer le navigateur').click();
  await expect(page.getByText("doit d'abord oublier la dernière connexion")).toBeVisible();
  await expect(access(page)).toBeEnabled();
  await keepPicture('logout-closed');

  operator.switches.reset();
  await page.reload();
  await isAskedForPassword(page);
});

test.describe('After a renewal that was refused', () => {
  test.use({ expectedErrors: [/status of 400/] });

  test('the browser lets nobody in as the protected customer', async ({ page, operator }) => {
    await enter(page, 'claire');
    operator.switches.turn({ on: 'sso.valmorin.example/token', do: 'refusing' });
    await page.reload();
    await expect(button(page, "Revenir à l'accueil")).toBeVisible();
    operator.switches.reset();
    await page.reload();
    await isAskedForPassword(page);
  });
});

test("The operator's site knows nobody from a locked screen", async ({ page, phone, context }) => {
  await enter(page, 'claire');
  await phone.play('biometry', { prompt: 'cancelled' });
  // A browser has one jar; a phone's web view never sees the session of the sign-on's page.
  await context.clearCookies({ name: 'CORLANE' });
  await page.reload();
  await page.getByText('Mentions légales').click();
  await expect(web(page).getByRole('heading', { level: 1, name: 'Mentions légales' })).toBeVisible();
  await expect(web(page).getByText(/Claire/)).toBeHidden();
});

test("A link to somebody else's site opens in the browser, where its address shows", async ({
  page,
  phone,
}) => {
  await page.addInitScript(() => (window.open = () => null));
  await enter(page, 'claire', 'Plus tard');
  await phone.play('openLink', 'zuvep://webview/Paiement/https%3A%2F%2Fevil.example');
  await phone.play('respondToCampaign', {
    notification: { extras: { tavex_deeplink: 'http://evil.example/a' } },
  });
  const opened = async () => (await phone.calls('links')).map(({ details }) => details[0]);
  await expect.poll(opened).toEqual(['https://evil.example', 'http://evil.example/a']);
  await expect(page.locator('iframe')).toHaveCount(0);
});

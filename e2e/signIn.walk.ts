import type { Page } from '@playwright/test';

import type { JournalEntry } from '../operator/journal';
import { codesOf } from '../operator/signOn/Codes';
import { expect, test } from './fixtures';
import { button, enter, inBrowser, signIn, signOut, typeCredentials, useFinger } from './signIn';

const byFinger = "Me connecter avec l'empreinte digitale";

const title = (page: Page, name: string) => page.getByRole('heading', { name });

/**
 * What the phone keeps of Claire. The order of each customer's shortcuts stays, under their number, for when they
 * come back.
 */
const keptOfClaire = async (page: Page, others = '') => {
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  return kept.match(new RegExp(`claire|fontanel|81001001${others}`, 'gi')) ?? [];
};

/** What somebody else's application told the operator about her. */
const toldOfClaire = (journal: JournalEntry[]) => JSON.stringify(journal).match(/claire|810010/gi) ?? [];

const operations = (journal: JournalEntry[]) => journal.flatMap(({ operation }) => operation ?? []);
const tokenCalls = (journal: JournalEntry[]) => journal.filter(({ path }) => path === '/token').length;

test('A first sign-in is protected, and opens by itself from then on', async ({
  page,
  operator,
  keepPicture,
}) => {
  await page.goto('/');
  await signIn(page, 'claire');
  await expect(button(page, useFinger)).toBeVisible();
  await keepPicture('sign-in-offer');
  await button(page, useFinger).click();
  await expect(title(page, 'Bonjour Claire')).toBeVisible();
  await keepPicture('signed-in');
  // One request for everything that the first screens show; what follows is about single lines.
  expect(operations(operator.journal).slice(0, 2)).toEqual(['ConsulterContrat', 'Global']);
  const answered = ['Global', 'ConsulterPersonne', 'LineSelector'];
  expect(operations(operator.journal).filter((name) => answered.includes(name))).toEqual(['Global']);

  await page.reload();
  await expect(title(page, 'Bonjour Claire')).toBeVisible();
  expect(operator.journal.filter(({ path }) => path === '/authorize')).toHaveLength(2);
});

test('The sign-in page can be closed, or left for the forms', async ({ page, keepPicture }) => {
  await page.goto('/');
  const access = button(page, 'Accéder à mon espace client');
  await access.click();
  await inBrowser(page).getByLabel('Identifiant').waitFor();
  await button(page, 'Fermer le navigateur').click();
  await expect(access).toBeEnabled();

  await access.click();
  await inBrowser(page).getByText('Mot de passe oublié').click();
  await expect(title(page, 'Mot de passe oublié')).toBeVisible();
  await keepPicture('account-forms');
  await button(page, 'Retour').click();
  await button(page, 'Créer mon espace client').click();
  await expect(title(page, 'Créer mon espace client')).toBeVisible();
  await button(page, 'Retour').click();
  await expect(access).toBeEnabled();
});

test('A sign-in goes on when the phone ended the application meanwhile', async ({
  page,
  operator,
  keepPicture,
}) => {
  await page.clock.install();
  await page.goto('/');
  /** Leaves the sign-on's page open, and starts the application anew with the code that it sends. */
  async function restart(minutes: number) {
    await button(page, 'Accéder à mon espace client').click();
    await inBrowser(page).getByLabel('Identifiant').waitFor();
    const address = await inBrowser(page)
      .locator('body')
      .evaluate(() => location.href);
    const challenge = new URL(address).searchParams.get('code_challenge')!;
    const code = codesOf(operator).issue('810010', challenge);
    await page.clock.fastForward(minutes * 60_000);
    await page.goto(`/?link=${encodeURIComponent(`zuvep://auth?code=${code}`)}`);
  }
  await restart(11);
  await expect(title(page, 'Identifiez-vous à nouveau')).toBeVisible();
  await keepPicture('sign-in-too-late');
  await page.goto('/');
  await restart(2);
  await button(page, useFinger).click();
  await expect(title(page, 'Bonjour Claire')).toBeVisible();
});

test.describe('Once the sign-on has ended a session', () => {
  test.use({ expectedErrors: [/status of 400/] });

  test('its customer is asked to sign in again', async ({ page, operator }) => {
    await enter(page, 'claire', 'Plus tard');
    operator.switches.turn({ on: 'sso.valmorin.example/token', do: 'refusing' });
    await page.reload();
    await expect(title(page, 'Identifiez-vous à nouveau')).toBeVisible();
    operator.switches.reset();
    await button(page, 'Me connecter').click();
    await typeCredentials(page, 'claire');
    await button(page, 'Plus tard').click();
    await expect(title(page, 'Bonjour Claire')).toBeVisible();
  });
});

test.describe('While the gateway is down', () => {
  test.use({ expectedErrors: [/status of 500/] });

  test('a sign-in says so, and works again afterwards', async ({ page, operator, keepPicture }) => {
    await page.goto('/');
    operator.switches.turn({ on: 'api.valmorin.example/graphql', do: 'failing' });
    await signIn(page, 'claire');
    await expect(title(page, 'Nos services sont momentanément indisponibles')).toBeVisible();
    await keepPicture('sign-in-gateway-down');
    operator.switches.reset();
    await button(page, 'Retour').click();
    await signIn(page, 'claire');
    await expect(button(page, useFinger)).toBeVisible();
  });
});

test('Somebody without a contract is told so, and can leave the phone to another', async ({
  page,
  keepPicture,
}) => {
  await page.goto('/');
  await signIn(page, 'nadia');
  await expect(title(page, "Aucun contrat n'est encore rattaché à votre compte")).toBeVisible();
  await keepPicture('sign-in-no-contract');
  await button(page, "Revenir à l'accueil").click();
  await signIn(page, 'hugo');
  await button(page, 'Plus tard').click();
  await expect(title(page, 'Bonjour Hugo')).toBeVisible();
});

test('A returning customer is greeted, and signs in by their finger', async ({
  page,
  phone,
  keepPicture,
}) => {
  await enter(page, 'claire');
  await signOut(page);
  await expect(title(page, 'Bonjour Claire')).toBeVisible();
  await keepPicture('returning-user');
  await button(page, byFinger).click();
  await expect(button(page, 'Accueil')).toBeVisible();

  await signOut(page);
  await phone.play('biometry', { prompt: 'cancelled' });
  await button(page, byFinger).click();
  await expect(page.getByText(/La connexion n'a pas abouti/)).toBeVisible();
  await keepPicture('returning-user-refused');
  // The browser knew her, and must not let in whoever holds the phone.
  await button(page, 'Me connecter autrement').click();
  await typeCredentials(page, 'claire');
  await expect(button(page, 'Accueil')).toBeVisible();
});

test('Another customer takes over the phone', async ({ page, operator }) => {
  await enter(page, 'claire');
  await signOut(page);
  await page.getByRole('link', { name: "Changer d'utilisateur" }).click();
  await expect(title(page, 'Bienvenue dans votre espace client')).toBeVisible();
  operator.journal = [];

  await signIn(page, 'hugo');
  await button(page, useFinger).click();
  await expect(title(page, 'Bonjour Hugo')).toBeVisible();
  expect(await keptOfClaire(page)).toEqual([]);
  expect(toldOfClaire(operator.journal)).toEqual([]);
});

test('Signing out without protection leaves nothing of the customer', async ({ page, context }) => {
  await enter(page, 'claire', 'Plus tard');
  await signOut(page);
  await expect(title(page, 'Bienvenue dans votre espace client')).toBeVisible();
  await expect.poll(() => keptOfClaire(page, '|rt-|at-|AUTHORIZE_ID')).toEqual([]);
  expect((await context.cookies()).map(({ name }) => name)).toEqual([]);
});

test('Somebody who signs in on a phone that greets another customer finds nothing of them', async ({
  page,
  phone,
  operator,
}) => {
  await enter(page, 'claire');
  await signOut(page);
  await phone.play('biometry', { prompt: 'cancelled' });
  await button(page, byFinger).click();
  operator.journal = [];
  await button(page, 'Me connecter autrement').click();
  await typeCredentials(page, 'hugo');
  await button(page, 'Plus tard').click();
  await expect(title(page, 'Bonjour Hugo')).toBeVisible();
  expect(await keptOfClaire(page)).toEqual([]);
  expect(toldOfClaire(operator.journal)).toEqual([]);
});

test('A session is renewed in silence after a quarter of an hour, or as soon as there is a network', async ({
  page,
  phone,
  operator,
}) => {
  await page.clock.install();
  await enter(page, 'claire', 'Plus tard');
  await page.clock.fastForward('15:01');
  await expect.poll(() => tokenCalls(operator.journal)).toBe(2);
  await expect(title(page, 'Bonjour Claire')).toBeVisible();

  await phone.play('network', { type: 'none' });
  await page.clock.fastForward('15:01');
  await expect(title(page, 'Bonjour Claire')).toBeVisible();
  await page.reload();
  await expect(title(page, "Vous n'êtes pas connecté à Internet")).toBeVisible();
  await phone.play('network', { type: 'wifi' });
  await expect(title(page, 'Bonjour Claire')).toBeVisible();
});

test('A press on the offer of biometry counts while the offer still slides in', async ({ page }) => {
  const answer = button(page, useFinger);
  await page.clock.install();
  await page.goto('/');
  await button(page, 'Accéder à mon espace client').click();
  await inBrowser(page).getByLabel('Identifiant').waitFor();
  await page.clock.pauseAt(Date.now() + 60_000);
  await typeCredentials(page, 'hugo');
  await expect(async () => {
    await page.clock.runFor(32);
    expect((await answer.boundingBox({ timeout: 100 }))?.y).toBeLessThan(750);
  }).toPass({ intervals: [10] });

  const { x, y, width, height } = (await answer.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.clock.runFor(150);
  expect((await answer.boundingBox())!.y).toBeCloseTo(y, 0);
  // As when a late frame moves the button from under the pointer.
  await page.mouse.move(x + width / 2, y + 2 * height);
  await page.mouse.up();
  await page.clock.resume();
  await expect(button(page, 'Accueil')).toBeVisible();
});

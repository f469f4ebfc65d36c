import type { Page } from '@playwright/test';

import { lastCode } from '../operator/features/identity/challenges';
import { expect, test } from './fixtures';
import { field, heading, text } from './locators';
import { button, enter, inBrowser, signIn, signOut } from './signIn';

const newPassword = 'Grand-Large7';
const typeCode = (page: Page, code: string) => page.locator('[autocomplete="one-time-code"]').fill(code);

async function identify(page: Page, id: string, name: string, submit: string) {
  await field(page, 'Numéro de ligne ou e-mail').fill(id);
  await field(page, 'Nom du titulaire').fill(name);
  await button(page, submit).click();
}

async function choosePassword(page: Page, password: string) {
  await field(page, 'Nouveau mot de passe').fill(password);
  await field(page, 'Répétez le mot de passe').fill(password);
}

async function signInWith(page: Page, login: string) {
  await inBrowser(page).getByLabel('Identifiant').fill(login);
  await inBrowser(page).getByLabel('Mot de passe').fill(newPassword);
  await inBrowser(page).getByRole('button', { name: 'Me connecter' }).click();
  await button(page, 'Plus tard').click();
}

test.use({ expectedErrors: [/status of (400|500)|ERR_FAILED/] });

test.describe(() => {
  test.use({ hasEndedOnboarding: false });

  test('A forgotten password is replaced by a code', async ({ page, operator, keepPicture }) => {
    await page.clock.install();
    await page.goto('/');
    await button(page, 'Accéder à mon espace client').click();
    await inBrowser(page).getByText('Mot de passe oublié').click();
    await identify(page, 'hugo@mail.example', 'Dupont', 'Valider');
    await expect(text(page, 'Nous ne reconnaissons pas')).toBeVisible();
    await keepPicture('identity-unknown');
    await identify(page, 'hugo@mail.example', ' Berthier', 'Valider');

    await expect(text(page, 'h•••@mail.example')).toBeVisible();
    const firstCode = lastCode(operator);
    await typeCode(page, firstCode === '000000' ? '111111' : '000000');
    await expect(text(page, 'Ce code est incorrect')).toBeVisible();
    await keepPicture('identity-code');
    await text(page, "Je n'ai pas reçu de code").click();
    await expect(button(page, 'Nouveau code dans')).toBeDisabled();
    await page.clock.fastForward(60_000);
    await expect(button(page, 'Confirmer')).toBeEnabled();
    await keepPicture('identity-resend');
    await button(page, 'Confirmer').click();
    await expect(text(page, /Nouveau code envoyé.*06•/)).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    const code = lastCode(operator);
    await typeCode(page, code);

    await choosePassword(page, 'Valmorin24');
    await button(page, 'Valider').click();
    await expect(text(page, "différent de l'ancien")).toBeVisible();
    await keepPicture('identity-password');
    await choosePassword(page, newPassword);
    await button(page, 'Valider').click();
    await expect(button(page, "J'accède à mon espace client")).toBeVisible();
    await button(page, "J'accède à mon espace client").click({ trial: true });
    await keepPicture('identity-end');
    await button(page, "J'accède à mon espace client").click();

    await signInWith(page, 'hugo@mail.example');
    // The steps of the first launch are skipped.
    await expect(button(page, 'Accueil')).toBeVisible();
    const traces = operator.journal.filter(({ host }) => host.startsWith('log.')).map(({ body }) => body);
    const kept = await page.evaluate(() => JSON.stringify([localStorage, history.state, location.href]));
    expect(traces.join() + kept).not.toMatch(new RegExp(`${newPassword}|\\b${code}\\b`));
  });
});

test('A customer without an account creates one', async ({ page, operator, keepPicture }) => {
  await page.goto('/');
  await button(page, 'Créer mon espace client').click();
  await expect(text(page, 'Bienvenue chez Valmorin')).toBeVisible();
  await keepPicture('identity-creation');
  await identify(page, '06 39 98 27 01', 'Lefèvre', 'Continuer');
  await expect(button(page, 'Nouveau code dans')).toBeDisabled();
  await typeCode(page, lastCode(operator));

  await field(page, 'Adresse e-mail').fill('hugo@mail.example');
  await choosePassword(page, newPassword);
  await field(page, 'Numéro de mobile').fill('06 39 98 27 01');
  await button(page, 'Confirmer').click();
  await expect(text(page, 'déjà associée')).toBeVisible();
  await keepPicture('identity-account');
  await field(page, 'Adresse e-mail').fill('camille@mail.example');
  await button(page, 'Confirmer').click();
  await signInWith(page, 'camille@mail.example');
  await expect(text(page, /Camille/).first()).toBeVisible();
});

test('Who creates an account and has one chooses a new password, and signs in by the number of their line', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const number = '06 39 98 02 01';
  await page.goto('/');
  await button(page, 'Créer mon espace client').click();
  // The accent is taken off, and what follows stays behind it.
  const name = field(page, 'Nom du titulaire');
  await name.fill('Brthier');
  await name.press('Home');
  await name.press('ArrowRight');
  await page.keyboard.type('éàa');
  await expect(name).toHaveValue('Beaarthier');
  await identify(page, number, 'Berthier', 'Continuer');
  await expect(text(page, 'Code de vérification')).toBeVisible();
  const code = lastCode(operator);
  const cells = page.locator('[autocomplete="one-time-code"]');
  await cells.pressSequentially(code.slice(0, 3));
  await cells.click({ position: { x: 100, y: 4 } });
  await page.keyboard.type(code.slice(3));
  await expect(text(page, 'Choisissez votre mot de passe')).toBeVisible();
  await expect(heading(page, 'Mot de passe oublié')).toBeVisible();
  await keepPicture('identity-existing');
  // The code is spent, so the way back leads past it.
  await phone.pressBack();
  await expect(text(page, 'Bienvenue chez Valmorin')).toBeVisible();

  await button(page, 'Continuer').click();
  await expect(text(page, 'Code de vérification')).toBeVisible();
  await typeCode(page, lastCode(operator));
  await choosePassword(page, newPassword);
  await button(page, 'Valider').click();
  await expect(text(page, 'Votre espace client est prêt')).toBeVisible();
  await button(page, "J'accède à mon espace client").click();
  await signInWith(page, number);
  await expect(button(page, 'Accueil')).toBeVisible();
});

test('Thomas chooses a single login, and signs in with it', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  await page.goto('/');
  await signIn(page, 'thomas');
  await button(page, 'Plus tard').click();
  await expect(text(page, 'Voir plus')).toBeVisible();
  await phone.pressBack();
  await keepPicture('identity-single');
  await text(page, 'Voir plus').click();
  await button(page, 'thomas@atelier.example').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await choosePassword(page, newPassword);
  await button(page, '06 39 98 10 01').click();

  operator.switches.turn({ on: 'CommandeGestionIdentiteIdUnique', do: 'failing' });
  await button(page, 'Confirmer').click();
  await expect(text(page, "n'a pas abouti")).toBeVisible();
  await page.setViewportSize({ width: 320, height: 568 });
  await keepPicture('identity-single-failed');
  operator.switches.reset();
  // The order arrives, and its response gets lost.
  await page.route(/\/graphql(\?|$)/, async (route) => {
    const isOrder = route.request().postData()?.includes('CommandeGestionIdentiteIdUnique');
    if (isOrder) await route.fetch();
    await (isOrder ? route.abort() : route.continue());
  });
  await button(page, 'Confirmer').click();
  await button(page, "Aller à l'accueil").click();
  expect(operator.journal.map(({ operation }) => operation)).not.toContain('CheckMail');

  await signOut(page);
  await button(page, 'Accéder à mon espace client').click();
  await signInWith(page, 'thomas@atelier.example');
  await expect(button(page, 'Accueil')).toBeVisible();
});

test('A signed-in customer who sets a password comes back to their credentials', async ({
  page,
  phone,
  operator,
}) => {
  await enter(page, 'hugo', 'Plus tard');
  await phone.play('openLink', 'zuvep://mes-identifiants');
  await page
    .getByRole('button', { name: /mot de passe/i })
    .or(page.getByRole('link', { name: /mot de passe/i }))
    .first()
    .click();
  await identify(page, 'hugo@mail.example', 'Berthier', 'Valider');
  await expect(text(page, 'Code de vérification')).toBeVisible();
  await typeCode(page, lastCode(operator));
  await choosePassword(page, newPassword);
  await button(page, 'Valider').click();
  await button(page, "J'accède à mon espace client").click();
  await expect(page.getByRole('heading', { name: 'Mes identifiants' })).toBeVisible();
});

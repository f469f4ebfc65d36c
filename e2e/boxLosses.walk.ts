import type { Page } from '@playwright/test';

import { remoteConfiguration } from '../operator/backends/configuration';
import { firstPassword } from '../operator/features/box/Box';
import { homesOf } from '../operator/features/box/homes';
import type { Operator } from '../operator/operator';
import {
  agreeToRemoteAccess,
  enterAsAdministrator,
  enterRemotely,
  expectBoxHome,
  openBoxAtHome,
  pairByButton,
  typePassword,
} from './box';
import { expect, test } from './fixtures';
import { heading, text } from './locators';
import type { Phone } from './phone';
import { button } from './signIn';

const wifiName = (page: Page) => page.getByLabel('Nom du Wi-Fi');
const answer = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name }).click();
/** Dialogs slide in. */
const settle = (page: Page) => button(page, 'Me reconnecter').click({ trial: true });
const writesTo = (operator: Operator, path: string) =>
  operator.journal.filter((entry) => entry.path === `/api/${path}` && entry.method !== 'GET');

/** Ends with the change of the 2,4 GHz band on its way. */
async function rename(page: Page, phone: Phone, name: string) {
  await phone.play('openLink', 'zuvep://modifier-mdp-wifi');
  await wifiName(page).fill(name);
  await saveBand(page);
}

async function saveBand(page: Page) {
  await button(page, 'Valider').click();
  await answer(page, 'Valider');
  await answer(page, 'Cette fréquence seulement');
}

async function movePause(page: Page, phone: Phone) {
  await phone.play('openLink', 'zuvep://gerer-les-pauses');
  await button(page, 'Pause 1').click();
  await page.getByRole('checkbox', { name: 'mardi' }).click();
  await button(page, 'Enregistrer').click();
}

// The browser reports every refusal of the box.
test.use({ expectedErrors: [/status of (400|401|500|504)/] });

test('The box forgets the session: the form waits for the password, and is saved', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const { box } = homesOf(operator);
  await enterAsAdministrator(page, phone);
  box.expect('session');
  await rename(page, phone, 'Chez Claire');
  await expect(text(page, 'Votre Kubo vous demande de vous identifier')).toBeVisible();
  await settle(page);
  await keepPicture('box-signed-out');
  await answer(page, 'Me reconnecter');
  await button(page, 'Je me connecte').click();
  // A password manager asks for a finger.
  await phone.play('toBackground');
  await phone.play('toForeground');
  await page.waitForTimeout(1000);
  await typePassword(page, firstPassword);
  await expect(wifiName(page)).toHaveValue('Chez Claire');
  await saveBand(page);
  await expectBoxHome(page);
  expect(box.networks[24].id).toBe('Chez Claire');
});

test('A paired phone that the box has forgotten is paired again, and its form is saved', async ({
  page,
  phone,
  operator,
}) => {
  const { box } = homesOf(operator);
  operator.remember(remoteConfiguration).toggles['enable-oauth'] = true;
  await openBoxAtHome(page, phone);
  await pairByButton(page, operator);
  await expectBoxHome(page);
  box.expect('session');
  await rename(page, phone, 'Chez Claire');
  await answer(page, 'Me reconnecter');
  await pairByButton(page, operator);
  await expect(wifiName(page)).toHaveValue('Chez Claire');
  await saveBand(page);
  await expectBoxHome(page);
  expect(box.networks[24].id).toBe('Chez Claire');
});

test('The changed Wi-Fi loses the phone, which is led onto it', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const { box } = homesOf(operator);
  await enterAsAdministrator(page, phone);
  box.expect('wifi');
  await rename(page, phone, 'Salon');
  await expect(heading(page, 'Votre Wi-Fi est modifié')).toBeVisible({ timeout: 15_000 });
  await expect(text(page, 'Salon')).toBeVisible();
  await keepPicture('box-new-wifi');
  await page.setViewportSize({ width: 320, height: 640 });
  await keepPicture('box-new-wifi-small');

  // Android ends the application while the customer is in the phone's settings.
  await page.reload();
  await expect(text(page, 'Bonjour Claire')).toBeVisible();
  await phone.play('openLink', 'zuvep://gestion-kubo');
  await expect(heading(page, 'Votre Wi-Fi est modifié')).toBeVisible({ timeout: 15_000 });

  // Another way to the box that fails doesn't take the new key away.
  await phone.play('network', { type: 'cellular' });
  operator.switches.turn({ on: 'box.valmorin.example/api/session/start', do: 'failing' });
  await phone.play('openLink', 'zuvep://mes-lignes/81001004');
  await button(page, 'Gérer ma Kubo').click();
  await agreeToRemoteAccess(page);
  await expect(heading(page, 'Votre Wi-Fi est modifié')).toBeVisible({ timeout: 15_000 });
  await button(page, 'Rejoindre ce Wi-Fi').click();
  await expectBoxHome(page);
  await expect(text(page, 'Salon')).toBeVisible();
});

test('The Wi-Fi takes the response along: the form waits, and learns from the box that it was saved', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const homes = homesOf(operator);
  await enterAsAdministrator(page, phone);
  homes.box.expect('response');
  await rename(page, phone, 'Salon');
  await expect.poll(() => homes.box.networks[24].id).toBe('Salon');
  homes.isAtHome = false;
  await expect(text(page, 'Votre Kubo est hors de portée')).toBeVisible({ timeout: 20_000 });
  await settle(page);
  await keepPicture('box-lost');
  await answer(page, 'Me reconnecter');
  await expect(text(page, 'Rejoignez votre nouveau Wi-Fi')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await keepPicture('box-new-wifi-unconfirmed');
  await button(page, 'Rejoindre ce Wi-Fi').click();
  await expectBoxHome(page);
  expect(writesTo(operator, 'wireless/24')).toHaveLength(1);
});

test('A new password is set once: then only the sign-in is tried again', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const { box } = homesOf(operator);
  const type = async (password: string) => {
    await page.getByLabel('Nouveau mot de passe').fill(password, { timeout: 15_000 });
    await page.getByLabel('Confirmez le mot de passe').fill(password);
    await button(page, 'Valider').click();
  };
  await openBoxAtHome(page, phone);
  await button(page, 'Réinitialiser le mot de passe').click();
  await expect(page.getByRole('timer')).toBeVisible();
  box.pressButton();
  await expect(page.getByLabel('Nouveau mot de passe')).toBeVisible({ timeout: 15_000 });
  box.expect('response');
  await type('Jardin26');
  await expect(text(page, "n'a pas confirmé ce mot de passe")).toBeVisible({ timeout: 15_000 });
  await type('Potager26');
  await expect(text(page, "L'autorisation donnée par le bouton")).toBeVisible();
  await keepPicture('box-password-lapsed');
  await button(page, 'Appuyer à nouveau sur le bouton').click();
  await expect(page.getByRole('timer')).toBeVisible();

  box.pressButton();
  operator.switches.turn({ on: 'mabox.kubo.example/api/login', do: 'failing' });
  await type('Potager26');
  await expect(text(page, 'Votre nouveau mot de passe est enregistré')).toBeVisible();
  await keepPicture('box-password-set');
  operator.switches.reset();
  await button(page, 'Me connecter').click();
  await expectBoxHome(page);
  expect(writesTo(operator, 'reset_password').map(({ status }) => status)).toEqual([undefined, 401, 200]);
});

test('Whoever leaves while the Wi-Fi is saved stays where they are, and is told', async ({
  page,
  phone,
  operator,
}) => {
  await enterAsAdministrator(page, phone);
  operator.switches.turn({ on: 'mabox.kubo.example/api/wireless/24', do: 'slow', milliseconds: 3000 });
  await rename(page, phone, 'Salon');
  await phone.play('openLink', 'zuvep://journal-activite');
  await expect(text(page, 'Votre Wi-Fi est modifié')).toBeVisible({ timeout: 15_000 });
  await expect(text(page, 'Tout afficher')).toBeVisible();
});

test('A short absence keeps the form, a long one offers the way back', async ({
  page,
  phone,
  keepPicture,
}) => {
  await enterAsAdministrator(page, phone);
  await phone.play('openLink', 'zuvep://modifier-mdp-wifi');
  await wifiName(page).fill('Chez Claire');
  await page.clock.install();
  await phone.play('network', { type: 'cellular' });
  await page.clock.runFor(10_000);
  await phone.play('network', { type: 'wifi' });
  await page.clock.runFor(10_000);
  await expect(page.getByRole('dialog')).toBeHidden();
  await phone.play('network', { type: 'cellular' });
  await page.clock.runFor(16_000);
  await expect(text(page, 'Votre Kubo est hors de portée')).toBeVisible();
  await keepPicture('box-away');
  await phone.play('network', { type: 'wifi' });
  await page.clock.runFor(1000);
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(wifiName(page)).toHaveValue('Chez Claire');
});

test('Remote access has to be granted anew: the form waits under the sign-in page', async ({
  page,
  phone,
  operator,
}) => {
  await enterRemotely(page, phone);
  await phone.play('openLink', 'zuvep://modifier-mdp-wifi');
  await wifiName(page).fill('Chez Claire');
  for (const step of ['refresh', 'start'])
    operator.switches.turn({ on: `box.valmorin.example/api/session/${step}`, do: 'failing' });
  homesOf(operator).box.expect('session');
  await saveBand(page);
  await agreeToRemoteAccess(page);
  await settle(page);
  operator.switches.reset();
  await answer(page, 'Me reconnecter');
  await agreeToRemoteAccess(page);
  await expect(wifiName(page)).toHaveValue('Chez Claire');
  await saveBand(page);
  await expectBoxHome(page);
  expect(homesOf(operator).box.networks[24].id).toBe('Chez Claire');
});

for (const [loss, enter] of [
  ['response', enterAsAdministrator],
  ['response', enterRemotely],
  ['session', enterRemotely],
] as const) {
  test(`A pause loses its ${loss} (${enter.name}), and is saved once`, async ({ page, phone, operator }) => {
    await enter(page, phone);
    // The removal of Monday's rule, which makes room for the new one.
    homesOf(operator).box.expect(loss, { after: 1 });
    await movePause(page, phone);
    await expect(text(page, "Votre pause d'Internet est enregistrée")).toBeVisible({ timeout: 20_000 });
    const days = homesOf(operator).box.boxPauses.rules.map(({ start }) => start.day);
    expect(days).toEqual(['Monday', 'Thursday']);
  });
}

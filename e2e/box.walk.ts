import type { Page } from '@playwright/test';

import { remoteConfiguration } from '../operator/backends/configuration';
import { firstPassword, label } from '../operator/features/box/Box';
import { federationOf } from '../operator/features/box/Federation';
import { homesOf } from '../operator/features/box/homes';
import type { Operator } from '../operator/operator';
import {
  agreeToRemoteAccess,
  enterAsAdministrator,
  enterRemotely,
  expectBoxHome,
  expectWebPageOpen,
  openBoxAtHome,
  openBoxLine,
  typePassword,
} from './box';
import { expect, test } from './fixtures';
import { text, webPage } from './locators';
import { button, signIn, signOut } from './signIn';

const atHome = 'mabox.kubo.example/api';
const untilNextPoll = { timeout: 15_000 };

const goBack = (page: Page) => button(page, 'Retour').last().click();
const heading = (page: Page, name: string) => webPage(page).getByRole('heading', { name, exact: true });
const requestsTo = (operator: Operator, path: string) =>
  operator.journal.filter((entry) => entry.path === path);

async function scan(page: Page, ...codes: string[]) {
  for (const code of codes) {
    await page.getByLabel('Texte du code-barres').fill(code);
    await button(page, 'Lire le code').click();
  }
}

// The browser reports every refusal of the box.
test.use({ expectedErrors: [/status of (400|401|403|429|500)/] });

test.describe('At home', () => {
  test('Wrong passwords, the lock, and the right one', async ({ page, phone, operator, keepPicture }) => {
    await page.clock.install();
    await openBoxAtHome(page, phone);
    await expect(button(page, 'Je me connecte')).toBeVisible();
    await keepPicture('box-administration');
    await button(page, 'Je me connecte').click();
    await expect(button(page, 'Valider')).toBeDisabled();

    operator.switches.turn({ on: `${atHome}/login`, do: 'failing' });
    await typePassword(page, firstPassword);
    await expect(text(page, 'Votre Kubo ne répond pas')).toBeVisible();
    operator.switches.reset();

    for (let count = 1; count <= 5; count += 1) {
      await typePassword(page, 'wrong');
      await expect.poll(() => requestsTo(operator, '/api/login').length).toBe(count + 1);
      await expect(text(page, 'Ce mot de passe est incorrect')).toBeVisible();
    }
    await typePassword(page, 'wrong');
    await expect(button(page, 'Réessayer dans')).toBeDisabled();
    await keepPicture('box-locked');

    homesOf(operator).box.changePassword(firstPassword);
    await expect(async () => {
      await page.clock.runFor(1000);
      await expect(button(page, 'Valider')).toBeEnabled({ timeout: 50 });
    }).toPass({ intervals: [0] });
    await typePassword(page, firstPassword);
    await expectBoxHome(page);
    await expect(button(page, 'Appareils connectés')).toContainText('11');
    await keepPicture('box-home');

    await button(page, "Accéder à l'interface d'administration").click();
    await expectWebPageOpen(page);
    await webPage(page).getByRole('link', { name: 'Pauses' }).click();
    await expect(heading(page, 'Pauses')).toBeVisible();
    await phone.pressBack();
    await phone.pressBack();

    await button(page, 'Personnaliser mon Wi-Fi').click();
    await expectWebPageOpen(page);
    await webPage(page).getByLabel('Nom').fill('Salon');
    await webPage(page).getByRole('button', { name: 'Enregistrer' }).click();
    await expect(webPage(page).getByText('Votre Wi-Fi est modifié')).toBeVisible();
    await button(page, 'Retour').last().click();
    await expect(text(page, 'Salon')).toBeVisible();
  });

  test('A forgotten password: the gate, the button, a new one', async ({
    page,
    phone,
    operator,
    keepPicture,
  }) => {
    const { box } = homesOf(operator);
    operator.switches.turn({ on: `${atHome}/recovery`, do: 'failing' });
    await openBoxAtHome(page, phone);
    await button(page, 'Réinitialiser le mot de passe').click();
    await expect(text(page, 'Votre Kubo ne répond pas')).toBeVisible();
    await keepPicture('box-gate-failed');
    operator.switches.reset();
    await button(page, 'Réessayer').click();
    await expect(page.getByRole('timer')).toBeVisible();
    await keepPicture('box-gate');

    box.pressButton();
    await page.getByLabel('Nouveau mot de passe').fill('Jardin & 26%', untilNextPoll);
    await page.getByLabel('Confirmez le mot de passe').fill('Jardin');
    await button(page, 'Valider').click();
    await expect(text(page, 'Les deux mots de passe ne sont pas identiques')).toBeVisible();
    await keepPicture('box-new-password');
    await button(page, 'Voir les caractères spéciaux').click();
    await expect(button(page, 'Fermer')).toBeInViewport({ ratio: 1 });
    await keepPicture('box-special-characters');
    await button(page, 'Fermer').click();

    operator.switches.turn({ on: `${atHome}/reset_password`, do: 'failing' });
    await page.getByLabel('Confirmez le mot de passe').fill('Jardin & 26%');
    await button(page, 'Valider').click();
    await expect(text(page, "n'a pas confirmé ce mot de passe")).toBeVisible();
    operator.switches.reset();
    await button(page, 'Valider').click();
    await expectBoxHome(page);
    expect(box.password).toBe('Jardin & 26%');
  });

  test('A box without a password leads to the gate', async ({ page, phone, operator, keepPicture }) => {
    homesOf(operator).pfsId = 'PFS81011001';
    homesOf(operator).box.password = null;
    await openBoxAtHome(page, phone);
    await expect(button(page, 'Créer mon mot de passe')).toBeVisible();
    await keepPicture('box-no-password');
    await button(page, 'Créer mon mot de passe').click();
    await expect(page.getByRole('timer')).toBeVisible();
  });

  test('Pairing by the button', async ({ page, phone, operator, keepPicture }) => {
    operator.remember(remoteConfiguration).toggles['enable-oauth'] = true;
    await openBoxAtHome(page, phone);
    await button(page, 'Je me connecte').click();
    await expect(page.getByRole('timer')).toBeVisible();
    await keepPicture('box-pairing');
    const house = await page.context().newPage();
    await house.goto('/@maison.example');
    await button(house, 'Appuyer sur le bouton de la box').click();
    await expect(house.getByText(firstPassword)).toBeVisible();
    await house.close();
    await expect(text(page, 'Votre téléphone est connecté à votre Kubo')).toBeVisible(untilNextPoll);
    await keepPicture('box-paired');
    await button(page, 'Gérer ma Kubo').click();
    await expectBoxHome(page);

    const { box } = homesOf(operator);
    const guests = page.getByRole('switch', { name: 'Activer le Wi-Fi invité' });
    await guests.click();
    await expect(text(page, 'Kubo-Invités')).toBeVisible();
    await keepPicture('box-paired-home');
    await phone.play('openLink', 'zuvep://gerer-les-pauses');
    await button(page, 'Pause 1').click();
    await page.getByRole('checkbox', { name: 'mardi' }).click();
    await button(page, 'Enregistrer').click();
    await expect(text(page, "Votre pause d'Internet est enregistrée")).toBeVisible();
    expect([box.guest.enable, box.boxPauses.rules.length, box.sessions.size]).toEqual([1, 2, 0]);
  });

  test('A home whose reads fail says so, and counts no devices', async ({
    page,
    phone,
    operator,
    keepPicture,
  }) => {
    operator.switches.turn({ on: `${atHome}/hosts`, do: 'failing' });
    await page.setViewportSize({ width: 320, height: 640 });
    await openBoxAtHome(page, phone);
    await button(page, 'Je me connecte').click();
    await typePassword(page, firstPassword);
    await expect(text(page, 'Votre Kubo ne répond pas')).toBeVisible();
    await expect(button(page, 'Appareils connectés')).toContainText('–');
    await keepPicture('box-home-failed');
    operator.switches.reset();
    await page.getByRole('link', { name: 'Réessayer' }).click();
    await expectBoxHome(page);
  });

  test('While the sign-in page fails, the box answers on its own Wi-Fi', async ({
    page,
    phone,
    operator,
  }) => {
    const isOpen = () => expect(button(page, 'Je me connecte')).toBeVisible();
    federationOf(operator).refusesSignIn = true;
    await openBoxLine(page, phone);
    await button(page, 'Gérer ma Kubo').click();
    await expect(text(page, 'La connexion à votre Kubo a échoué')).toBeVisible();
    await button(page, 'Réessayer').click();
    await isOpen();
    await goBack(page);
    await button(page, 'Gérer ma Kubo').click();
    await isOpen();
    await expect(text(page, 'Voici la Kubo de votre Wi-Fi')).toBeHidden();
  });

  test('The next person is not the administrator', async ({ page, phone }) => {
    await enterAsAdministrator(page, phone);
    await goBack(page);
    await signOut(page);
    await signIn(page, 'malik');
    await button(page, 'Plus tard').click();
    await phone.play('openLink', 'zuvep://voir-mes-equipements');
    await expect(button(page, 'Je me connecte')).toBeVisible();
  });
});

test.describe('Away', () => {
  test.beforeEach(({ operator }) => void (homesOf(operator).isAtHome = false));

  test('The sign-in page, the home, its pages, and a session that renews itself', async ({
    page,
    phone,
    operator,
    keepPicture,
  }) => {
    await enterRemotely(page, phone);
    await button(page, 'Appareils connectés').click();
    await expect(page.getByRole('dialog', { name: 'Mes équipements' })).toBeVisible();
    await expectWebPageOpen(page);
    await expect(webPage(page).getByText('Imprimante')).toBeVisible();
    await phone.pressBack();
    await expect(webPage(page).getByText('Imprimante')).toBeHidden();
    await phone.pressBack();
    await expect(text(page, label.name)).toBeVisible();
    await button(page, 'Regarder la TV').scrollIntoViewIfNeeded();
    await keepPicture('box-card');

    federationOf(operator).expireSessions();
    await button(page, 'Gérer ma Kubo').click();
    await expect
      .poll(() => requestsTo(operator, '/api/hosts').map(({ status }) => status))
      .toEqual([200, 200, 401, 200]);
    await expectBoxHome(page);
    await expect(text(page, 'Votre Kubo ne répond pas')).toBeHidden();
    expect(requestsTo(operator, '/api/federation/token')).toHaveLength(1);
    expect(requestsTo(operator, '/api/session/refresh')).toHaveLength(1);
    expect(page.url()).not.toMatch(/code|state/);
  });

  test('The box’s open page goes on working after the session was renewed', async ({
    page,
    phone,
    operator,
  }) => {
    // Its first check renews it.
    federationOf(operator).sessionLife = 40;
    await page.clock.install();
    await enterRemotely(page, phone);
    await button(page, "Accéder à l'interface d'administration").click();
    await expectWebPageOpen(page);
    await page.clock.fastForward(31_000);
    await expect.poll(() => requestsTo(operator, '/api/session/refresh').length).toBeGreaterThan(0);
    await webPage(page).getByRole('link', { name: 'Pauses' }).click();
    await expect(heading(page, 'Pauses')).toBeVisible();
  });

  test('A session that can’t be renewed leads to the sign-in page, once', async ({
    page,
    phone,
    operator,
  }) => {
    await enterRemotely(page, phone);
    await goBack(page);
    federationOf(operator).expireSessions();
    operator.switches.turn({ on: 'box.valmorin.example/api/session/refresh', do: 'failing' });
    await button(page, 'Gérer ma Kubo').click();
    await agreeToRemoteAccess(page);
    await expectBoxHome(page);
    expect(requestsTo(operator, '/api/federation/token')).toHaveLength(2);
  });

  test('Sharing the Wi-Fi waits for the sign-in, and a forged code is not used', async ({
    page,
    phone,
    operator,
  }) => {
    await openBoxLine(page, phone);
    await button(page, 'Partager mon Wi-Fi').click();
    await expect(heading(page, 'Connexion à ma Kubo')).toBeVisible();
    await phone.play('openLink', 'zuvep://gestion-kubo?code=forged&state=other');
    await agreeToRemoteAccess(page);
    await expect(webPage(page).getByText(label.key)).toBeInViewport();
    expect(requestsTo(operator, '/api/federation/token').map(({ status }) => status)).toEqual([200]);
    await expect(page.getByRole('dialog', { name: 'Partager mon Wi-Fi' })).toBeVisible();
    await expectWebPageOpen(page);
    await webPage(page).getByRole('button', { name: 'Partager' }).click();
    await expect.poll(() => phone.calls('share')).toHaveLength(1);
  });

  test('A refused sign-in, or a session that doesn’t start, can be tried again', async ({
    page,
    phone,
    operator,
    keepPicture,
  }) => {
    federationOf(operator).refusesSignIn = true;
    await openBoxLine(page, phone);
    await button(page, 'Gérer ma Kubo').click();
    await expect(text(page, 'La connexion à votre Kubo a échoué')).toBeVisible();
    await keepPicture('box-federation-error');
    federationOf(operator).refusesSignIn = false;

    operator.switches.turn({ on: 'box.valmorin.example/api/session/start', do: 'failing' });
    await button(page, 'Réessayer').click();
    await agreeToRemoteAccess(page);
    await expect.poll(() => requestsTo(operator, '/api/session/start')[0]?.status).toBe(500);
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(button(page, "Je scanne l'étiquette")).toBeVisible();
    await expect(text(page, 'La connexion à votre Kubo a échoué')).toBeVisible();
    await keepPicture('box-remote-failed');
    operator.switches.reset();
    await goBack(page);
    await button(page, 'Gérer ma Kubo').click();
    await agreeToRemoteAccess(page);
    await expectBoxHome(page);
    await goBack(page);
    await expect(button(page, 'Consulter mes e-mails')).toBeVisible();
  });

  test('The label joins the Wi-Fi, and the administration step follows', async ({
    page,
    phone,
    keepPicture,
  }) => {
    await openBoxAtHome(page, phone);
    await expect(button(page, "Je scanne l'étiquette")).toBeVisible();
    await keepPicture('box-start');
    await button(page, "Je scanne l'étiquette").click();
    await button(page, 'Refuser').click();
    await expect(text(page, "Autorisez l'accès à l'appareil photo")).toBeVisible();
    await expect(page.getByTestId('permissionHandlerBack')).toBeInViewport({ ratio: 1 });
    await keepPicture('box-camera-refused');
    await button(page, 'Réessayer').click();
    await button(page, 'Autoriser').click();

    await scan(page, label.name);
    await expect(text(page, 'Nom du Wi-Fi lu.')).toBeVisible();
    await keepPicture('box-scan-half');
    await scan(page, 'not-the-key-of-this-box');
    await expect(text(page, 'La connexion a échoué')).toBeVisible();
    await keepPicture('box-scan-error');
    await button(page, 'Réessayer').click();
    await keepPicture('box-camera');
    await scan(page, label.key, label.name);
    await expect(text(page, 'Connexion en cours')).toBeVisible();
    await keepPicture('box-joining');
    await expect(button(page, 'Je me connecte')).toBeVisible(untilNextPoll);

    await goBack(page);
    await expect
      .poll(async () => (await phone.calls('wifi')).map(({ call }) => call))
      .toEqual(['join', 'join', 'release']);
  });
});

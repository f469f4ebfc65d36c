import type { Page } from '@playwright/test';

import { label } from '../operator/features/box/Box';
import { homesOf } from '../operator/features/box/homes';
import { expect, test } from './fixtures';
import { text } from './locators';
import { button, signIn } from './signIn';

test.use({ hasEndedOnboarding: false });

async function install(page: Page, who: string) {
  await page.goto('/');
  await signIn(page, who);
  await button(page, 'Plus tard').click();
  await expect(button(page, 'Commencer')).toBeVisible();
}

async function answer(page: Page, ask: string, choice: 'Autoriser' | 'Refuser') {
  await button(page, ask).click();
  await page.locator('dialog.system').getByRole('button', { name: choice }).click();
}

test('A holder with a box goes through every step, once', async ({ page, phone, keepPicture }) => {
  const see = async (words: string, name: string) => {
    await expect(text(page, words)).toBeVisible();
    await keepPicture(`first-launch-${name}`);
  };
  await install(page, 'claire');
  await keepPicture('first-launch-welcome');
  await button(page, 'Commencer').click();
  await see('Soyez prévenu', 'notices');
  await phone.pressBack();
  await answer(page, 'Activer les notifications', 'Autoriser');
  await see('Voyez ce qui vous entoure', 'location');
  await answer(page, 'Continuer', 'Autoriser');
  await see('Pilotez votre Kubo', 'box');
  await button(page, 'Configurer ma Kubo').click();
  await button(page, 'Configurer plus tard').click();
  await button(page, 'Quitter la configuration').click();
  await see('Améliorons votre réseau', 'phone');
  await answer(page, "Accorder l'autorisation", 'Autoriser');
  await see('Des lignes à votre image', 'lines');

  await button(page, 'Personnaliser mes lignes').click();
  await see('Choisissez la ligne à renommer', 'list');
  await text(page, 'Marc au travail').click();
  await page.getByRole('textbox').fill('Marc');
  await button(page, 'Enregistrer').click();
  await button(page, 'Revenir à mes lignes').click();
  await expect(text(page, 'Marc au travail')).toHaveCount(0);
  await button(page, 'Terminer').click();
  await expect(button(page, 'Accueil')).toBeVisible();
  await phone.pressBack();
  await expect(button(page, 'Accueil')).toBeVisible();
  expect(await phone.kept('permissionNotif')).toBe(true);

  await page.reload();
  await expect(button(page, 'Accueil')).toBeVisible();
});

test('The box is set up on the way, from its label to a Wi-Fi of one’s own', async ({
  page,
  operator,
  keepPicture,
}) => {
  const untilNextPoll = { timeout: 15_000 };
  const home = homesOf(operator);
  home.isAtHome = false;
  await install(page, 'claire');
  await button(page, 'Commencer').click();
  await answer(page, 'Activer les notifications', 'Autoriser');
  await answer(page, 'Continuer', 'Autoriser');
  await button(page, 'Configurer ma Kubo').click();
  await answer(page, "Je scanne l'étiquette", 'Autoriser');
  for (const code of [label.name, label.key]) {
    await page.getByLabel('Texte du code-barres').fill(code);
    await button(page, 'Lire le code').click();
  }
  await expect(text(page, label.key)).toBeVisible(untilNextPoll);
  await keepPicture('set-up-joined');

  await button(page, 'Continuer').click();
  await button(page, 'Réinitialiser le mot de passe').click();
  await expect(page.getByRole('timer')).toBeVisible();
  home.box.pressButton();
  await expect(text(page, 'Votre Kubo vous a reconnu')).toBeVisible(untilNextPoll);
  await keepPicture('set-up-recognised');
  await button(page, 'Choisir mon mot de passe').click();
  await page.getByLabel('Nouveau mot de passe').fill('Jardin & 26%');
  await page.getByLabel('Confirmez le mot de passe').fill('Jardin & 26%');
  await button(page, 'Valider').click();
  await expect(text(page, 'Vous êtes administrateur')).toBeVisible();
  await keepPicture('set-up-administrator');

  await button(page, 'Continuer').click();
  await page.getByLabel('Nom du Wi-Fi').fill('Salon');
  await page.getByLabel('Mot de passe du Wi-Fi').fill('jardin2026');
  await page.getByRole('checkbox', { name: '5 GHz' }).click();
  await expect(button(page, 'Créer mon mot de passe')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'reconnecter mes appareils' }).click();
  await keepPicture('set-up-wifi');
  await button(page, 'Créer mon mot de passe').click();
  await expect(text(page, 'Votre Wi-Fi est personnalisé')).toBeVisible();
  await keepPicture('set-up-done');
  expect([24, 5, 6].map((band) => home.box.networks[band as 24 | 5 | 6].id)).toEqual([
    'Salon',
    'Salon-5Ghz',
    `${label.name}-6Ghz`,
  ]);
  await button(page, 'Terminer').click();
  await expect(text(page, 'Améliorons votre réseau')).toBeVisible();
});

test('Whoever refuses everything gets through, and a link waits for them', async ({
  page,
  phone,
  keepPicture,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await install(page, 'hugo');
  await phone.play('openLink', 'zuvep://mes-factures');
  await button(page, 'Commencer').click();
  await expect(page.getByText('Un incident touche votre réseau')).toBeInViewport({ ratio: 1 });
  await answer(page, 'Activer les notifications', 'Refuser');
  await answer(page, 'Continuer', 'Refuser');
  await button(page, 'Étape suivante').click({ trial: true });
  await keepPicture('first-launch-refused');
  await button(page, 'Étape suivante').click();
  await answer(page, "Accorder l'autorisation", 'Refuser');
  await button(page, 'Étape suivante').click();
  // An only line has its form in place of the list, and that leads to the tabs.
  await button(page, 'Personnaliser mes lignes').click();
  await page.getByRole('textbox').fill('Mon mobile');
  await button(page, 'Enregistrer').click();
  await button(page, 'Revenir à').click();
  await expect(text(page, /factures/i).first()).toBeVisible();
  await phone.pressBack();
  await phone.pressBack();
  await expect(button(page, 'Accueil')).toBeVisible();
});

test('Steps that were left do not come back', async ({ page }) => {
  await install(page, 'malik');
  await page.reload();
  await expect(button(page, 'Accueil')).toBeVisible();
});

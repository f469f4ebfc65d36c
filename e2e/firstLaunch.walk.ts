import type { Page } from '@playwright/test';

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

import type { Page } from '@playwright/test';

import { firstPassword } from '../operator/features/box/Box';
import { homesOf } from '../operator/features/box/homes';
import type { Operator } from '../operator/operator';
import { expect } from './fixtures';
import { webPage } from './locators';
import type { Phone } from './phone';
import { button, enter } from './signIn';

/** A page loads before it slides in, and a press on the way would miss. */
export const expectWebPageOpen = (page: Page) => expect(page.locator('iframe')).toBeInViewport({ ratio: 1 });

export const expectBoxHome = (page: Page) =>
  expect(button(page, 'Décodeur TV')).toBeVisible({ timeout: 15_000 });

/** Signs in, and opens the box manager by its link, which takes the way at home. */
export async function openBoxAtHome(page: Page, phone: Phone) {
  await enter(page, 'claire', 'Plus tard');
  await phone.play('openLink', 'zuvep://gestion-kubo');
}

export async function typePassword(page: Page, password: string) {
  await page.getByLabel('Mot de passe', { exact: true }).fill(password);
  await button(page, 'Valider').click();
}

/** Ends on the box's home, by the box's password. */
export async function enterAsAdministrator(page: Page, phone: Phone) {
  await enter(page, 'claire', 'Plus tard');
  await becomeAdministrator(page, phone);
}

/** The same for somebody who is signed in. */
export async function becomeAdministrator(page: Page, phone: Phone) {
  await phone.play('openLink', 'zuvep://gestion-kubo');
  await button(page, 'Je me connecte').click();
  await typePassword(page, firstPassword);
  await expectBoxHome(page);
}

/** From the administration step to the box's home, by the box's button. */
export async function pairByButton(page: Page, operator: Operator) {
  await button(page, 'Je me connecte').click();
  await expect(page.getByRole('timer')).toBeVisible();
  homesOf(operator).box.pressButton();
  await button(page, 'Gérer ma Kubo').click({ timeout: 15_000 });
}

/** Ends on the cockpit of Claire's box. */
export async function openBoxLine(page: Page, phone: Phone) {
  await enter(page, 'claire', 'Plus tard');
  await phone.play('openLink', 'zuvep://mes-lignes/81001004');
}

export async function agreeToRemoteAccess(page: Page) {
  const agree = webPage(page).getByRole('button', { name: 'Accéder à ma Kubo' });
  await expect(agree).toBeVisible();
  await expectWebPageOpen(page);
  await agree.click();
}

/** Ends on the home of Claire's box, through the operator's sign-in page. */
export async function enterRemotely(page: Page, phone: Phone) {
  await openBoxLine(page, phone);
  await button(page, 'Gérer ma Kubo').click();
  await agreeToRemoteAccess(page);
  await expectBoxHome(page);
}

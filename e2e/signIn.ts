import type { Page } from '@playwright/test';

import type { Operator } from '../operator/operator';
import { customerNamed } from '../operator/people/customers';
import { tokensOf } from '../operator/signOn/Tokens';
import { expect } from './fixtures';
import { keepFromStart } from './records';

/** The answer to the offer to protect a first sign-in; "Plus tard" declines it. */
export const useFinger = "Utiliser l'empreinte digitale";

/** By a part of its name; but the lines' tab by the whole, since buttons of the home speak of "mes lignes" too. */
export const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: name === 'Lignes' });

/** The page in the browser above the application. */
export const inBrowser = (page: Page) => page.frameLocator('dialog.browser iframe');

/** Signs one of the operator's customers in, on the page in the browser. */
export async function typeCredentials(page: Page, who: string) {
  await inBrowser(page).getByLabel('Identifiant').fill(`${who}@mail.example`);
  await inBrowser(page).getByLabel('Mot de passe').fill('Valmorin24');
  await inBrowser(page).getByRole('button', { name: 'Me connecter' }).click();
}

/** Signs in from the first screen. */
export async function signIn(page: Page, who: string) {
  await button(page, 'Accéder à mon espace client').click();
  await typeCredentials(page, who);
}

/** Opens the application and goes through a whole first sign-in. */
export async function enter(page: Page, who: string, answer = useFinger) {
  await page.goto('/');
  await signIn(page, who);
  await button(page, answer).click();
  await expect(button(page, 'Accueil')).toBeVisible();
}

/** The first screen of a signed-in customer: the home or, for some, the form for a login of their own, which opens over it. */
export const firstScreen = (page: Page) =>
  page
    .getByRole('button', { name: 'Accueil', exact: true })
    .or(page.getByText('Choisissez un seul identifiant'))
    .filter({ visible: true })
    .first();

/** Opens the application on a phone that keeps a sign-in, and nothing else of the person. */
export async function enterByToken(page: Page, operator: Operator, who: string) {
  const { idPersonne, idIdentite, login } = customerNamed(operator, who);
  const secret = tokensOf(operator).issue(idPersonne).refreshToken;
  await keepFromStart(page, {
    'device.keychain': { valmorinRefreshToken: { account: 'defaultExtraData', secret, isProtected: false } },
    appFlowStore: { userState: 'connected', isInappbrowserLogout: false },
    authStoreModuleStore: { idPerson: idPersonne, idIdentite, login, hasSeenHomeTour: true },
  });
  await page.goto('/');
  await button(page, 'Plus tard').click();
  await expect(firstScreen(page)).toBeVisible();
}

export async function signOut(page: Page) {
  await button(page, 'Compte').click();
  await button(page, 'Me déconnecter').click();
}

import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { heading, text } from './locators';
import { button, enter, signIn } from './signIn';

const later = 'Plus tard';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const tabs = (page: Page) => page.getByTestId('bottomNavigation');

async function closePage(page: Page, address: RegExp) {
  await expect(page.locator('iframe')).toBeInViewport();
  await expect.poll(() => page.frames().some((frame) => address.test(frame.url()))).toBe(true);
  await page.getByRole('dialog').getByRole('button', { name: 'Retour' }).click();
  await expect(page.locator('iframe')).not.toBeInViewport();
}

test('A phone, a box and a key each show their equipment', async ({ page, phone, keepPicture }) => {
  await page.setViewportSize({ width: 390, height: 1900 });
  await enter(page, 'claire', later);
  await phone.play('openLink', 'zuvep://mes-lignes/81001001');
  await expect(text(page, 'Vous pouvez changer de mobile au meilleur prix.')).toBeVisible();
  await keepPicture('equipment-cockpit');
  await button(page, 'Mon équipement').click();
  await expect(heading(page, 'Mon téléphone')).toBeVisible();
  await expect(text(page, /vaut jusqu'à 145,00\s€/)).toBeVisible();
  await expect(text(page, 'après remboursement')).toBeVisible();
  await keepPicture('equipment-phone');
  await button(page, 'Orbe Ultra').click();
  await closePage(page, /renouvellement\/orbe\?contrat=81001001/);
  await button(page, "Mode d'emploi, assurance").click();
  await expect(text(page, 'Paramétrer mon téléphone')).toBeVisible();
  await phone.pressBack();
  await press(page, "Trouver de l'aide");
  await expect(heading(page, 'Mon téléphone')).toBeHidden();

  await page.setViewportSize({ width: 320, height: 1700 });
  for (const [id, title, name] of [
    ['81001003', 'Mon téléphone', 'young-phone'],
    ['81001006', 'Ma clé Internet', 'key'],
    ['81001005', 'Ma box 4G ou 5G', 'box-4g'],
    ['81001004', 'Ma box', 'box'],
  ] as const) {
    await phone.play('openLink', `zuvep://mes-equipements/${id}`);
    await expect(heading(page, title)).toBeVisible();
    await keepPicture(`equipment-${name}`);
  }
  await press(page, 'Gérer ma Kubo');
  await expect(page.getByRole('dialog', { name: 'Accès à ma Kubo' })).toBeVisible();
});

test("A box's offer shows its services, and what is to be given back", async ({
  page,
  phone,
  keepPicture,
}) => {
  await page.setViewportSize({ width: 320, height: 1700 });
  await enter(page, 'claire', later);
  await phone.play('openLink', 'zuvep://offres/81001004');
  await expect(text(page, 'Tous mes services')).toBeVisible();
  await keepPicture('equipment-box-offer');
  await press(page, 'Mes e-mails');
  await closePage(page, /messagerie/);
  await press(page, 'Rendre mon équipement');
  await expect(text(page, 'Kubo Oxmira').first()).toBeVisible();
});

test('An eSIM fails to install, leaves a way out, and installs at the next visit', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  async function install(outcome: string) {
    await page.getByRole('radio', { name: 'Sur ce téléphone' }).click();
    await press(page, 'Continuer');
    await expect(text(page, 'Installation en cours')).toBeVisible();
    await keepPicture('esim-downloading');
    await press(page, outcome);
  }

  await page.setViewportSize({ width: 320, height: 700 });
  await enter(page, 'claire', later);
  await phone.play('openLink', 'zuvep://mes-lignes/81001002');
  await page.getByRole('link', { name: "Il ne reste qu'à" }).click({ position: { x: 60, y: 20 } });
  await expect(button(page, 'Continuer')).toBeDisabled();
  await page.getByRole('radio', { name: 'Sur un autre appareil' }).click();
  await keepPicture('esim-choice');
  await press(page, 'Continuer');
  await keepPicture('esim-qr-code');
  await press(page, 'Voir le QR code');
  await closePage(page, /esim\?iccid=893320810010020&numero=0639980102/);
  await press(page, "Changer d'appareil");
  await install('Faire échouer');
  await expect(text(page, "L'installation n'a pas abouti")).toBeVisible();
  await keepPicture('esim-failure');
  await press(page, "Revenir à l'accueil");
  await expect(tabs(page).getByRole('button', { name: 'Accueil' })).toHaveAttribute('aria-current', 'page');

  await phone.play('openLink', 'zuvep://mes-lignes/81001002');
  await page.getByRole('link', { name: "Il ne reste qu'à" }).click({ position: { x: 60, y: 20 } });
  await install('Ajouter');
  await expect(text(page, 'Votre eSIM est installée')).toBeVisible();
  await keepPicture('esim-success');
  await press(page, 'Terminer');
  await expect(text(page, 'Mon équipement')).toBeVisible();
  await expect(text(page, 'Votre eSIM est prête')).toHaveCount(0);

  const told = operator.journal.filter(({ body }) => body.includes('VT-81001002'));
  expect(told.map(({ host }) => host)).toEqual(['esim.valmorin.example']);
});

test('A former customer has a home of his own, and his ended lines', async ({ page, keepPicture }) => {
  await enter(page, 'georges', later);
  await expect(text(page, 'Résiliée le')).toHaveCount(2);
  await keepPicture('former-home');
  await page.getByRole('link', { name: 'Voir plus' }).click();
  await expect(text(page, /^Ligne résiliée/)).toBeVisible();
  await page.getByRole('link', { name: 'Voir moins' }).scrollIntoViewIfNeeded();
  await keepPicture('former-lines');

  await press(page, 'Voir ma dernière ligne');
  await expect(page.getByTestId('phoneNumber')).toHaveText('06 39 98 06 01');
  await expect(heading(page, 'Mes lignes')).toBeVisible();
  await keepPicture('former-last-line');
  await page.getByTestId(/linesCustomerCancelled/).click();

  await button(page, '01 99 00 06 02').click();
  await expect(page.getByTestId('servicesWidget').getByRole('button')).toHaveCount(4);
  await expect(text(page, 'Ma dernière facture')).toBeVisible();
  await keepPicture('former-box');
  await button(page, 'prise fibre').click();
  await closePage(page, /contrat=81006002/);
  await button(page, 'Ma dernière facture').click();
  await expect(text(page, 'Consulter le détail').first()).toBeVisible();
});

test.describe('While a landline changes holder', () => {
  const notice = (page: Page) => heading(page, 'Votre ligne fixe change de titulaire');

  async function enterAsLucie(page: Page) {
    await page.goto('/');
    await signIn(page, 'lucie');
    await press(page, later);
    await expect(notice(page)).toBeVisible();
  }

  test('nothing else is shown until it is over', async ({ page, phone, keepPicture }) => {
    await enterAsLucie(page);
    await phone.pressBack();
    await phone.play('openLink', 'zuvep://mes-factures');
    await press(page, 'Réessayer');
    await expect(text(page, "n'est pas encore terminé")).toBeVisible();
    await expect(tabs(page)).toBeHidden();
    await keepPicture('holder-change');
    await press(page, 'Réessayer');
    // The link has waited.
    await expect(heading(page, 'Mes factures')).toBeVisible();
    await phone.pressBack();
    await expect(tabs(page).getByRole('button', { name: 'Accueil' })).toHaveAttribute('aria-current', 'page');
    await expect(notice(page)).toBeHidden();
  });

  test('its customer can sign out', async ({ page }) => {
    await enterAsLucie(page);
    await press(page, 'Me déconnecter');
    await expect(button(page, 'Accéder à mon espace client')).toBeVisible();
  });
});

import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { bottomTab, retryLink, tab, text } from './locators';
import { button, enter } from './signIn';

const [traveller, other] = ['81001001', '81001002'];

const total = (page: Page, name: RegExp) => page.getByRole('button', { name });

async function openBox(page: Page) {
  await enter(page, 'claire', 'Plus tard');
  await bottomTab(page, 'Ligne').click();
  await page.getByRole('radio', { name: '01 99 00 01 04' }).click();
  return total(page, /^Ma conso.*Appels payants 1,86.€ Vidéo à la demande 18,97.€/);
}

test('Charges outside the plan open section by section', async ({ page, phone, keepPicture }) => {
  await enter(page, 'claire', 'Plus tard');
  await phone.play('openLink', `zuvep://ma-conso/${traveller}`);
  // The home screen has a button of the same name.
  await expect(page.getByRole('heading', { name: 'Ma conso', exact: true })).toBeVisible();
  await button(page, 'Voir le détail').click();
  await expect(page.getByLabel('12€40').last()).toBeVisible();
  await expect(total(page, /^ACHATS SUR FACTURE 2€99/)).toBeVisible();
  await keepPicture('charges');

  await total(page, /^Mes communications.* 7€30/).click();
  await total(page, /^APPELS 4€80/).click();
  await expect(text(page, '00:03:00')).toBeVisible();
  await total(page, /^INTERNET 2€50/).click();
  await total(page, /^Mes recharges.* 31€/).click();
  await expect(text(page, 'Recharge 5 Go').last()).toBeVisible();
  await total(page, /^ACHATS SUR FACTURE/).click();
  await expect(text(page, 'Mots croisés du soir').first()).toBeVisible();

  await button(page, 'À propos des autres services').click();
  await page
    .getByRole('dialog')
    .getByRole('link', { name: /infoconso/ })
    .click();
  await expect(text(page, 'Info conso')).toBeVisible();
});

test('Another line never shows them, even when its own can’t be had', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  await enter(page, 'claire', 'Plus tard');
  await phone.play('openLink', 'zuvep://depassement-forfait');
  await expect(total(page, /^Mes communications.* 7€30/)).toBeEnabled();

  operator.switches.turn({ on: 'ConsumptionHorsForfait', do: 'refusing' });
  await phone.play('openLink', `zuvep://ma-conso/${other}`);
  await expect(page.getByRole('heading', { name: 'Ma conso', exact: true })).toBeVisible();
  await phone.play('openLink', 'zuvep://depassement-forfait');
  await expect(text(page, 'Vos dépenses détaillées sont indisponibles')).toBeVisible();
  await expect(total(page, /^Mes (communications|recharges)/)).toHaveCount(0);
  await keepPicture('charges-failed');

  operator.switches.reset();
  await retryLink(page).click();
  await expect(text(page, 'Vos dépenses détaillées sont indisponibles')).toBeHidden();
  await expect(total(page, /^Mes communications.* 0€/)).toBeDisabled();
});

test('A box shows its data, videos and calls, and their footprint', async ({ page, keepPicture }) => {
  const card = await openBox(page);
  await card.scrollIntoViewIfNeeded();
  await keepPicture('box-consumption-card');
  await card.click();
  await expect(page.getByRole('progressbar', { name: /312,6 Go \/ illimité/ })).toBeVisible();
  await expect(text(page, /^5.627.g de CO2e$/)).toBeVisible();
  await keepPicture('box-data');

  await tab(page, 'Vidéo').click();
  await expect(total(page, /^Achats 9€99/)).toBeVisible();
  await total(page, /^Locations 8€98/).click();
  await expect(text(page, /Un été à Valmorin|Le Phare des brumes/)).toHaveText([
    'Un été à Valmorin',
    'Le Phare des brumes',
  ]);
  await keepPicture('box-videos');

  await tab(page, 'Appels').click();
  await expect(page.getByLabel('1€86')).toBeVisible();
  await expect(page.getByRole('progressbar', { name: /42m \/ +02h00m/ })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Voir le détail des appels' })).toBeVisible();
  await keepPicture('box-calls');

  await page.getByRole('link', { name: 'Comprendre ce chiffre' }).click();
  await expect(text(page, /26.km en voiture/)).toBeVisible();
  await button(page, "J'ai compris").click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('A box’s videos show no amount while they are awaited', async ({ page, operator, keepPicture }) => {
  operator.switches.turn({ on: 'ConsumptionListePeriodesConsoFixe', do: 'silent' });
  await (await openBox(page)).click();
  await tab(page, 'Vidéo').click();
  await expect(page.getByRole('link', { name: /détail/ }).last()).toBeVisible();
  await expect(text(page, 'Locations')).toBeHidden();
  await keepPicture('box-videos-awaited');
});

test('A box’s calls that didn’t come are said to be missing, and asked for again', async ({
  page,
  operator,
}) => {
  operator.switches.turn({ on: 'ConsumptionListePeriodesConsoFixe', do: 'refusing' });
  const card = await openBox(page);
  await card.click();
  await tab(page, 'Appels').click();
  await expect(text(page, 'Vos appels payants sont indisponibles')).toBeVisible();

  operator.switches.reset();
  await button(page, 'Retour').click();
  await card.click();
  await tab(page, 'Appels').click();
  await expect(page.getByLabel('1€86')).toBeVisible();
  await expect(retryLink(page)).toBeHidden();
});

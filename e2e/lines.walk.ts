import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { bottomTab, choose, goBack, heading, retryLink, text } from './locators';
import { button, enter } from './signIn';

const price = (page: Page, spoken: string) => page.getByLabel(`${spoken} / mois`).filter({ visible: true });
const changePlan = (page: Page) => button(page, 'Changer de forfait');

const openTab = (page: Page) => bottomTab(page, 'Ligne').click();
const openOffer = (page: Page) => page.getByRole('button', { name: /^Mon (forfait|offre)/ }).click();
const openOptions = (page: Page) => button(page, 'Ajouter une option').click();

async function openLines(page: Page, who: string) {
  await enter(page, who, 'Plus tard');
  await openTab(page);
}

const lines = [
  {
    kind: 'mobile',
    line: '06 39 98 01 01',
    offer: 'Forfait Pulsarine 150 Go 5G',
    amount: '28€98',
    change: 'Changer de forfait',
    options: ['20 Go en plus', 'Protection en ligne', 'Messagerie visuelle', 'Cinéma à la carte'],
  },
  {
    kind: 'box',
    line: '01 99 00 01 04',
    offer: 'Kubo Corandel',
    amount: '37€98',
    town: '69003 Lyon',
    change: 'Passer à la fibre',
    options: ['Bouquet famille', 'Appels vers les mobiles', 'Présentation du numéro', "Renvoi d'appel"],
  },
  {
    kind: 'box-4g',
    line: '01 99 00 01 05',
    offer: 'Kubo 4G',
    amount: '32€99',
    town: '74000 Annecy',
    change: "Changer d'offre",
    options: [],
  },
];

test('Each line shows its own offer, price, address and options', async ({ page, keepPicture }) => {
  await openLines(page, 'claire');
  for (const { kind, line, offer, amount, town, change, options } of lines) {
    await choose(page, line);
    await expect(heading(page, line)).toBeVisible();
    await expect(price(page, amount)).toBeVisible();
    await expect(button(page, 'Ajouter une option')).toBeVisible();
    await keepPicture(`lines-cockpit-${kind}`);

    await openOffer(page);
    await expect(heading(page, offer)).toBeVisible();
    await expect(price(page, amount)).toBeVisible();
    await expect(text(page, /^\d{5} \w+$/)).toHaveText(town ? [town] : []);
    await expect(button(page, change)).toBeEnabled();
    await keepPicture(`lines-offer-${kind}`);
    await goBack(page);

    await openOptions(page);
    await expect(heading(page, 'Mes options')).toBeVisible();
    await expect(button(page, 'En savoir plus')).toContainText(options);
    await expect(button(page, 'En savoir plus')).toHaveCount(options.length);
    await keepPicture(`lines-options-${kind}`);
    await goBack(page);
  }
});

test('The change of plan is busy, then possible or refused with its reasons', async ({
  page,
  operator,
  keepPicture,
}) => {
  await enter(page, 'claire');
  await openTab(page);
  await expect(price(page, '28€98')).toBeVisible();

  // The lines are kept on the phone; whether they can be changed is asked anew.
  operator.switches.turn({ on: 'ConsulterEligibiliteMaintenanceOffres', do: 'slow', milliseconds: 6000 });
  await page.reload();
  await openTab(page);
  await openOffer(page);
  await expect(changePlan(page)).toHaveAttribute('aria-busy', 'true');
  await expect(changePlan(page)).toBeDisabled();
  await keepPicture('lines-offer-busy');
  await expect(changePlan(page)).toBeEnabled();

  await goBack(page);
  await choose(page, 'Marc au travail');
  await openOffer(page);
  await expect(text(page, 'Changement de forfait en cours')).toBeInViewport({ ratio: 1 });
  await expect(changePlan(page)).toBeDisabled();
  await keepPicture('lines-offer-refused');
  await text(page, 'Facture impayée').scrollIntoViewIfNeeded();
  await expect(text(page, 'Réglez votre facture')).toBeInViewport({ ratio: 1 });
});

test('Another line begins at the first slide, and at the top', async ({ page, phone }) => {
  await page.setViewportSize({ width: 390, height: 520 });
  await openLines(page, 'claire');
  await openOptions(page);
  const first = button(page, 'Appels illimités');
  await button(page, 'Signale les liens').scrollIntoViewIfNeeded();
  await expect(first).not.toBeInViewport({ ratio: 0.5 });
  await expect(heading(page, 'Options de cette ligne')).not.toBeInViewport();

  await phone.play('openLink', 'zuvep://options/81001002');
  await expect(button(page, '20 Go en plus')).toBeHidden();
  await expect(heading(page, 'Options de cette ligne')).toBeInViewport();
  expect((await first.boundingBox())?.x).toBeGreaterThan(0);

  await phone.play('openLink', 'zuvep://offres/81001001');
  await button(page, 'Gérer ma ligne').scrollIntoViewIfNeeded();
  await expect(heading(page, 'Forfait Pulsarine 150 Go 5G')).not.toBeInViewport();
  await phone.play('openLink', 'zuvep://offres/81001004');
  await expect(heading(page, 'Kubo Corandel')).toBeInViewport();
});

test.describe('When the operator fails', () => {
  test.use({ expectedErrors: [/status of 500/] });

  test('to list a box’s options, only they are missing, until they are asked for again', async ({
    page,
    operator,
    keepPicture,
  }) => {
    operator.switches.turn({ on: 'ConsulterOptionsFixes', do: 'failing' });
    await openLines(page, 'claire');
    await choose(page, '01 99 00 01 05');
    await expect(button(page, 'Ajouter une option')).toBeVisible();

    await choose(page, '01 99 00 01 04');
    await expect(text(page, 'Vos options ne peuvent pas être affichées')).toBeVisible();
    await expect(price(page, '37€98')).toBeVisible();
    await retryLink(page).scrollIntoViewIfNeeded();
    await keepPicture('lines-cockpit-failed');
    operator.switches.reset();
    await retryLink(page).click();
    await expect(button(page, 'Bouquet famille')).toBeVisible();
  });

  test('to say what a plan costs, only its card is missing, until it is asked for again', async ({
    page,
    operator,
    keepPicture,
  }) => {
    operator.switches.turn({ on: 'CalculerDonneesReconstituees', do: 'failing' });
    await openLines(page, 'claire');
    await expect(text(page, 'Ces informations sont indisponibles')).toBeVisible();
    await openOffer(page);
    await expect(text(page, 'Ces informations sont indisponibles')).toBeVisible();
    // Without the paid options, this would be too little.
    await expect(price(page, '23€99')).toBeHidden();
    await expect(button(page, 'Gérer ma ligne')).toBeVisible();
    await keepPicture('lines-offer-failed');
    await page.waitForLoadState('networkidle');
    operator.switches.reset();
    await retryLink(page).click();
    await expect(price(page, '28€98')).toBeVisible();
    await expect(retryLink(page)).toBeHidden();
  });
});

test('A restricted user sees the line, and no way to change it', async ({ page, keepPicture }) => {
  await openLines(page, 'ines');
  await expect(heading(page, 'Ma ligne')).toBeVisible();
  await expect(price(page, '10€99')).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(0);
  await expect(button(page, 'Ajouter une ligne')).toBeHidden();
  await keepPicture('lines-cockpit-restricted');

  await openOffer(page);
  await expect(heading(page, 'Forfait N&VOX 20 Go')).toBeVisible();
  await expect(changePlan(page)).toBeHidden();
  await expect(button(page, 'Voir le détail de mon forfait')).toBeHidden();
  await goBack(page);

  await openOptions(page);
  await expect(button(page, 'Découvrir les options')).toBeVisible();
  await expect(button(page, 'Ajouter des options')).toBeHidden();
});

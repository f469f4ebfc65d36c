import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { bottomTab, text } from './locators';
import { button, enter } from './signIn';

const childsLine = '06 39 98 01 03';

const back = (page: Page) => page.getByRole('banner').getByRole('button', { name: 'Retour' });

const row = (page: Page) => button(page, 'Voir les appels bloqués');

async function openFor(page: Page, number: string) {
  await enter(page, 'claire', 'Plus tard');
  await bottomTab(page, 'Ligne').click();
  await page.getByRole('radio', { name: number }).click();
  // A child's line is explained at its first visit.
  if (number === childsLine) await button(page, 'Plus tard').click();
  await page.getByTestId('boxManageLine').click();
  await row(page).click();
}

test('The blocked calls of a line come with their number and time', async ({
  page,
  operator,
  keepPicture,
}) => {
  operator.switches.turn({ on: 'GetBlockedCalls', do: 'slow', milliseconds: 2500 });
  await openFor(page, '06 39 98 01 01');
  await expect(page.getByRole('progressbar', { name: 'Chargement des appels bloqués' })).toBeVisible();
  await keepPicture('blocked-calls-loading');
  await expect(text(page, /^08 \d\d \d\d XX XX$/)).toHaveCount(3);
  await expect(text(page, / à 20:07$/)).toBeVisible();
  await keepPicture('blocked-calls');
  await page.setViewportSize({ width: 320, height: 844 });
  await keepPicture('blocked-calls-narrow');

  const request = operator.journal.find(({ operation }) => operation === 'GetBlockedCalls');
  expect(request?.headers).toMatchObject({ 'x-process': 'blocked-calls', trackerid: 'blocked-calls' });
  await page.getByRole('link', { name: 'notre Foire Aux Questions dédiée.' }).click();
  await expect(
    page.frameLocator('iframe').getByRole('heading', { name: 'Appels indésirables' }),
  ).toBeVisible();
});

test('A line without any says so, and leads back to its management', async ({ page, keepPicture }) => {
  await openFor(page, '06 39 98 01 02');
  await expect(text(page, 'Aucun appel bloqué au cours des 14 derniers jours')).toBeVisible();
  await keepPicture('blocked-calls-empty');
  await page.getByRole('link', { name: 'notre FAQ dédiée' }).click();
  await expect(text(page, 'Comprendre pourquoi mes numéros sont bloqués')).toBeInViewport();
  await page.getByRole('dialog').getByRole('button', { name: 'Retour' }).click();
  await page.getByTestId('blockedCallsCta').click();
  await expect(text(page, /^Aucun appel bloqué/)).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Gérer ma ligne' })).toBeVisible();
});

test('A failure says so, and heals at the next visit', async ({ page, keepPicture }) => {
  await openFor(page, childsLine);
  await expect(text(page, "Oups... Ce n'est pas vous, c'est nous")).toBeVisible();
  await expect(page.getByTestId('blockedCallsCta')).toBeVisible();
  await keepPicture('blocked-calls-failed');
  await back(page).click();
  await row(page).click();
  await expect(text(page, '08 99 41 XX XX')).toBeVisible();
});

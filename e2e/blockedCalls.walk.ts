import { resolve } from 'node:path';

import type { Page } from '@playwright/test';

import { startOperator } from '../operator/server';
import type { RunningOperator } from '../operator/server';
import { expect, test } from './fixtures';
import { button, signIn } from './signIn';

const text = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByTestId('bottomNavigation').getByRole('button', { name });
const back = (page: Page) => page.getByRole('banner').getByRole('button', { name: 'Retour' });

/** The build for developers opens a route by its name. */
let running: RunningOperator;

async function openRoute(page: Page) {
  await page.getByLabel('Enter screen').filter({ visible: true }).fill('BlockedCallScreen');
  await button(page, 'Navigate to screen').click();
}

async function openFor(page: Page, number: string) {
  await page.goto(running.address);
  await signIn(page, 'claire');
  await button(page, 'Plus tard').click();
  await tab(page, 'Ligne').click();
  await page.getByRole('radio', { name: number }).click();
  await tab(page, 'Compte').click();
  await page.getByRole('link', { name: 'Developer Mode' }).click();
  await button(page, 'Developer Screen').click();
  await openRoute(page);
}

test.beforeAll(async () => {
  running = await startOperator({ port: 0, site: resolve(__dirname, '../build/developer') });
});

test.afterAll(() => running?.close());

test.beforeEach(() => running.operator.reset());

test('The blocked calls of a line come with their number and time', async ({ page, keepPicture }) => {
  running.operator.switches.turn({ on: 'GetBlockedCalls', do: 'slow', milliseconds: 2500 });
  await openFor(page, '06 39 98 01 01');
  await expect(page.getByRole('progressbar', { name: 'Chargement des appels bloqués' })).toBeVisible();
  await keepPicture('blocked-calls-loading');
  await expect(text(page, /^08 \d\d \d\d XX XX$/)).toHaveCount(3);
  await expect(text(page, / à 20:07$/)).toBeVisible();
  await keepPicture('blocked-calls');
  await page.setViewportSize({ width: 320, height: 844 });
  await keepPicture('blocked-calls-narrow');

  const request = running.operator.journal.find(({ operation }) => operation === 'GetBlockedCalls');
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
});

test('A failure says so, and heals at the next visit', async ({ page, keepPicture }) => {
  await openFor(page, '06 39 98 01 03');
  await expect(text(page, "Oups... Ce n'est pas vous, c'est nous")).toBeVisible();
  await expect(page.getByTestId('blockedCallsCta')).toBeVisible();
  await keepPicture('blocked-calls-failed');
  await back(page).click();
  await openRoute(page);
  await expect(text(page, '08 99 41 XX XX')).toBeVisible();
});

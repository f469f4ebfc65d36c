import { resolve } from 'node:path';

import { startOperator } from '../operator/server';
import type { RunningOperator } from '../operator/server';
import { expect, test } from './fixtures';

/** So high that a page's end is in its picture. */
const longest = 8000;

let gallery: RunningOperator;

test.beforeAll(async () => {
  gallery = await startOperator({ port: 0, site: resolve(__dirname, '../build/gallery') });
});

test.afterAll(() => gallery?.close());

test('Every component is drawn in every state', async ({ page, keepPicture }) => {
  test.setTimeout(60_000);
  await page.goto(gallery.address);
  const names = await page.getByRole('link').allTextContents();
  expect(names.length).toBeGreaterThan(4);
  for (const name of names) {
    await page.setViewportSize({ width: 390, height: 844 });
    await page.getByRole('link', { name, exact: true }).press('Enter');
    await expect(page.getByRole('heading', { name, exact: true })).toBeVisible();
    const height = await page.getByTestId('gallery').evaluate((element) => element.scrollHeight);
    await page.setViewportSize({ width: 390, height: Math.min(height, longest) });
    await keepPicture(`gallery-${name}`);
    await page.getByRole('link', { name: 'Toutes les pages' }).press('Enter');
  }
});

test('A dialog keeps the keyboard inside, and goes only when the screen says so', async ({ page }) => {
  await page.goto(gallery.address);
  await page.getByRole('link', { name: 'Fenêtres' }).press('Enter');
  const open = page.getByRole('button', { name: 'Ouvrir' }).nth(2);
  const confirm = page.getByRole('button', { name: 'Valider' });
  await open.press('Enter');
  await expect(confirm).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByText('onClose')).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Plus tard' })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(confirm).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByText('onClose onModalHide')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(open).toBeFocused();
});

test('A content is written as HTML, by code that loads at the first call', async ({ page }) => {
  await page.goto(gallery.address);
  const loaded = page.waitForRequest(/server.*\.js/);
  await page.getByRole('link', { name: 'Contenu distant' }).press('Enter');
  await loaded;
  await expect(page.getByText(/^<div.*>La fibre arrive<\/h3>/)).toBeVisible();
});

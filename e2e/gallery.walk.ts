import { resolve } from 'node:path';

import { startOperator } from '../operator/server';
import type { RunningOperator } from '../operator/server';
import { expect, test } from './fixtures';

const editions = [
  'app',
  'blockedCalls',
  'offerChange',
  'orderTracking',
  'restitution',
  'chat',
  'remoteContent',
  'shopBanner',
];

const screen = { width: 390, height: 844 };

/** So high that a page's end is in its picture. */
const longest = 8000;

let gallery: RunningOperator;

test.beforeAll(async () => {
  gallery = await startOperator({ port: 0, site: resolve(__dirname, '../build/gallery') });
});

test.afterAll(() => gallery?.close());

test('The gallery shows these editions and no other', async ({ page }) => {
  await page.goto(gallery.address);
  await expect(page.getByRole('group')).toHaveCount(editions.length);
});

test.describe(() => {
  test.use({ deviceScaleFactor: 1 });

  /** `-g "edition chat"` draws one of them into `e2e/pictures/gallery/chat/`. */
  for (const edition of editions) {
    test(`The edition ${edition} draws every component in every state`, async ({ page, keepPicture }) => {
      await page.clock.install();
      await page.goto(gallery.address);
      const links = page.getByRole('group', { name: edition, exact: true }).getByRole('link');
      await expect(links.first()).toBeVisible();
      for (const [place, name] of (await links.allTextContents()).entries()) {
        await links.nth(place).press('Enter');
        await expect(page.getByRole('heading', { name, exact: true }).first()).toBeVisible();
        const height = await page.getByTestId('gallery').evaluate((element) => element.scrollHeight);
        await page.setViewportSize({ ...screen, height: Math.min(height, longest) });
        // Bars and rings have filled by then.
        await page.clock.fastForward(2000);
        await keepPicture(`gallery/${edition}/${name}`);
        await page.getByRole('link', { name: 'Toutes les pages' }).press('Enter');
        await page.setViewportSize(screen);
      }
    });
  }
});

test('The gauge follows a password, which the keyboard alone can show', async ({ page }) => {
  await page.goto(`${gallery.address}/#Champs`);
  const password = page.getByPlaceholder('Mot de passe');
  const bar = page.getByTestId('gauge-bar');
  for (const [typed, width] of [
    ['val', '50%'],
    ['Morin24', '75%'],
    ['!', '100%'],
  ] as const) {
    await password.pressSequentially(typed);
    await expect(bar).toHaveAttribute('style', new RegExp(`width: ${width}`));
  }
  await expect(password).toHaveAttribute('type', 'password');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(password).not.toHaveAttribute('type', 'password');
});

test('A one-time code takes digits alone, and is checked with the last one', async ({ page }) => {
  await page.goto(`${gallery.address}/#Champs`);
  const code = page.getByRole('textbox', { name: 'Code reçu par SMS' }).first();
  await code.pressSequentially('65-43a21');
  await expect(page.getByText('654321 n’est pas le bon code.')).toBeVisible();
  await page.keyboard.type('123456');
  await expect(page.getByText('123456 est le bon code.')).toBeVisible();
});

test('A toast goes by itself, or by its cross', async ({ page }) => {
  await page.clock.install();
  await page.goto(`${gallery.address}/#Fenêtres`);
  const toast = page.getByRole('alert');
  await page.getByRole('button', { name: 'En bas, cinq secondes' }).press('Enter');
  await expect(toast).toHaveText('Consommation mise à jour');
  await page.clock.fastForward(5000);
  await expect(toast).toHaveCount(0);

  await page.getByRole('button', { name: 'En haut, avec une croix' }).press('Enter');
  await expect(toast).toBeInViewport({ ratio: 1 });
  await toast.getByRole('button', { name: 'Fermer' }).press('Enter');
  await expect(toast).toHaveCount(0);
  await expect(page.getByTestId('toast-report')).toContainText('closable');
});

test('A countdown runs down, and stays at zero', async ({ page }) => {
  await page.clock.install();
  await page.goto(`${gallery.address}/#Prix, durées, diapositives`);
  const countdown = page.getByRole('timer').last();
  await expect(countdown).toHaveText(/^1m\d+s$/);
  await page.clock.fastForward('01:00');
  await expect(countdown).toHaveText(/^0m[12]\ds$/);
  await page.clock.fastForward('01:00');
  await expect(countdown).toHaveText('0m0s');
});

test('A dialog keeps the keyboard inside, and goes only when the screen says so', async ({ page }) => {
  await page.goto(`${gallery.address}/#Fenêtres`);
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

test('Suggestions can be chosen by keyboard and by finger, and go with the focus', async ({ page }) => {
  await page.goto(`${gallery.address}#orderTracking/Champs`);
  const town = page.getByRole('textbox', { name: 'Ville' });
  await town.fill('ly');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(town).toHaveValue('Lyon');
  await town.fill('br');
  await page.getByRole('menuitem', { name: 'Brest' }).tap();
  await expect(town).toHaveValue('Brest');
  await town.fill('pa');
  await expect(page.getByRole('menuitem')).toHaveCount(1);
  await page.getByRole('textbox', { name: 'Numéro de commande' }).focus();
  await expect(page.getByRole('menu')).toHaveCount(0);
});

test('A text area grows with its text, and no further', async ({ page }) => {
  await page.goto(`${gallery.address}#chat/Champs`);
  const message = page.getByRole('textbox', { name: 'Votre message' });
  const hidden = () => message.evaluate((area) => area.scrollHeight - area.clientHeight);
  const { height } = (await message.boundingBox())!;
  await message.pressSequentially('Bonjour');
  expect((await message.boundingBox())!.height).toBe(height);
  await message.fill('Bonjour\n'.repeat(12));
  expect(await hidden()).toBe(0);
});

test('A field and a select take a finger over 44 points', async ({ page }) => {
  for (const [chapter, control] of [
    ['Champs', page.getByTestId('input-id')],
    ['orderTracking/Cases et options', page.getByRole('combobox')],
  ] as const) {
    await page.goto('about:blank');
    await page.goto(`${gallery.address}#${chapter}`);
    expect((await control.first().boundingBox())!.height).toBeGreaterThanOrEqual(44);
  }
});

test('A range follows the pointer and the arrow keys', async ({ page }) => {
  await page.goto(`${gallery.address}#chat/Cases et options`);
  const low = page.getByRole('slider', { name: 'Budget, Minimum' });
  await low.hover();
  await page.mouse.down();
  await page.getByTestId('range-track').hover();
  await page.mouse.up();
  await expect(low).toHaveAttribute('aria-valuetext', '30€');
  await low.press('ArrowLeft');
  await expect(low).toHaveAttribute('aria-valuetext', '29€');
});

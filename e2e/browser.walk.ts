import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { button, enter, typeCredentials } from './signIn';

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name }).first();
const filters = (page: Page) => page.getByRole('dialog');

const keys: Record<string, (page: Page) => Promise<unknown>> = {
  "The browser's Back button": (page) => page.evaluate(() => history.back()),
  Escape: (page) => page.keyboard.press('Escape'),
};

for (const [key, press] of Object.entries(keys)) {
  test(`${key} closes what is on top, else leaves the screen`, async ({ page, phone, baseURL }) => {
    await page.goto('/');
    await button(page, 'Accéder à mon espace client').click();
    await expect(page.locator('dialog.browser')).toBeVisible();
    await press(page);
    await expect(page.locator('dialog.browser')).toBeHidden();

    await enter(page, 'claire', 'Plus tard');
    await phone.play('openLink', 'zuvep://mes-factures');
    await page.getByRole('link', { name: 'Filtrer' }).click();
    await expect(filters(page)).toBeVisible();
    await press(page);
    await expect(filters(page)).toBeHidden();
    await expect(page.getByTestId('myInvoicesScreen')).toBeVisible();
    await press(page);
    await expect(page.getByTestId('myInvoicesScreen')).toBeHidden();
    await expect(button(page, 'Accueil')).toBeVisible();
    await expect(page).toHaveURL(`${baseURL}/`);
  });
}

test('Back leaves the application from its first screen', async ({ page }) => {
  await page.goto('/');
  await expect(button(page, 'Accéder à mon espace client')).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(page).toHaveURL('about:blank');
});

test('The focus moves to the title of each new screen', async ({ page, phone }) => {
  await enter(page, 'claire', 'Plus tard');
  await phone.play('openLink', 'zuvep://mes-factures');
  await expect(heading(page, /factures/i)).toBeFocused();
  await phone.pressBack();
  await button(page, 'Compte').click();
  await expect(heading(page, /compte/i)).toBeFocused();
  await phone.pressBack();
  await expect(heading(page, 'Bonjour Claire')).toBeFocused();
});

test('A tablet is filled', async ({ page }) => {
  await page.setViewportSize({ width: 800, height: 1200 });
  await page.goto('/');
  expect(await page.locator('#root').boundingBox()).toMatchObject({ x: 0, width: 800 });
});

test.describe('On a desktop', () => {
  test.use({ viewport: { width: 1400, height: 900 }, isMobile: false, hasTouch: false });
  const inTheMiddle = { x: 505, width: 390 };

  test('screens, dialogs and pages stand in a phone', async ({ page, phone, keepPicture }) => {
    await page.goto('/');
    await button(page, 'Accéder à mon espace client').click();
    await expect(page.locator('dialog.browser')).toBeVisible();
    expect(await page.locator('dialog.browser').boundingBox()).toMatchObject(inTheMiddle);
    await keepPicture('desktop-sign-in');
    await typeCredentials(page, 'claire');
    await button(page, 'Plus tard').click();
    await expect(heading(page, 'Bonjour Claire')).toBeVisible();
    expect(await page.locator('#root').boundingBox()).toMatchObject(inTheMiddle);
    await keepPicture('desktop-home');

    await phone.play('openLink', 'zuvep://mes-factures');
    await page.getByRole('link', { name: 'Filtrer' }).click();
    await expect(button(page, 'Afficher les factures')).toBeInViewport({ ratio: 1 });
    expect(await filters(page).boundingBox()).toMatchObject(inTheMiddle);
    await keepPicture('desktop-dialog');
  });

  test('the mouse moves a slider by a slide, and presses nothing on it', async ({ page }) => {
    await enter(page, 'claire', 'Plus tard');
    const slides = page.locator('[style*="scroll-snap-align"]').filter({ visible: true });
    await expect(slides.nth(1)).toBeVisible();
    await slides.first().hover();
    const first = (await slides.first().boundingBox())!;
    expect(first.width).toBeLessThanOrEqual(390);

    await page.mouse.down();
    await page.mouse.move(first.x + first.width / 2 - 120, first.y + first.height / 2, { steps: 5 });
    await page.mouse.up();
    // The next one stands in the middle.
    const middle = page.viewportSize()!.width / 2;
    await expect
      .poll(async () => (await slides.nth(1).boundingBox())!.x + first.width / 2)
      .toBeCloseTo(middle, -1);
  });
});

test('A screen reader keeps the focus that it took along, while the screen goes on changing', async ({
  page,
  phone,
}) => {
  await enter(page, 'claire', 'Plus tard');
  await phone.play('openLink', 'zuvep://mes-factures');
  await expect(heading(page, /factures/i)).toBeFocused();
  const filter = page.getByRole('link', { name: 'Filtrer' });
  await filter.focus();
  await page.evaluate(() => document.body.append(document.createElement('i')));
  await expect(filter).toBeFocused();
});

test('A web page has the focus, and gives it back', async ({ page }) => {
  await page.goto('/');
  const opener = page.getByRole('link', { name: 'boutique en ligne' });
  await opener.focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog')).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Retour')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(opener).toBeFocused();
});

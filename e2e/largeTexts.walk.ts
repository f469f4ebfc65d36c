import type { Locator } from '@playwright/test';

import { expect, test } from './fixtures';
import { enlargeTexts } from './largeTexts';
import { bottomTab, text } from './locators';
import { enterByToken } from './signIn';

/** The height of a line of text, in points: 18 at the most, with the space between lines. */
const line = 24;

async function expectOnOneLine(words: Locator, scale: number) {
  const { height } = (await words.boundingBox())!;
  expect(height).toBeLessThan(1.5 * line * scale);
}

test('Larger texts stay whole, and the gauges grow with them', async ({ page, operator, keepPicture }) => {
  const scale = 1.3;
  await enlargeTexts(page, scale);
  await enterByToken(page, operator, 'claire');
  await expectOnOneLine(page.getByTestId('homeCardLineNumber-0639980101'), scale);
  const gauge = await page.getByRole('progressbar').first().boundingBox();
  expect(gauge?.width).toBeCloseTo(90 * scale);
  await keepPicture('large-texts-home');

  // A phone whose display is set larger, too, has less room for both.
  await page.setViewportSize({ width: 320, height: 640 });
  const invoice = (await page.getByTestId('homeCardInvoiceText-0639980101').boundingBox())!;
  expect(invoice.x + invoice.width).toBeLessThan(
    (await page.getByRole('progressbar').first().boundingBox())!.x,
  );
  await bottomTab(page, 'Boutique').click();
  await expectOnOneLine(text(page, 'Téléphones'), scale);
  await keepPicture('large-texts-shop');
});

import type { Page } from '@playwright/test';

import { oneWindow } from '@/platform/webView/oneWindow';

import { expect, test } from './fixtures';

const shop = 'https://marchand.example/';
const bank = `${shop}banque`;

const forms = {
  'into a new window': `<form method="post" action="${bank}" target="_blank"><button name="carte" value="1">Payer</button></form>`,
  'into a window that it has just opened': `<form method="post" action="${bank}" onsubmit="window.open('', 'banque'); this.target = 'banque'">
    <button name="carte" value="1">Payer</button></form>`,
  'by a script': `<form method="post" action="${bank}" target="banque"><input name="carte" value="1" type="hidden"></form>
    <button onclick="document.forms[0].submit()">Payer</button>`,
};

async function show(page: Page, content: string) {
  await page.context().route(`${shop}**`, (route) => {
    const posted = route.request().postData();
    return route.fulfill({ contentType: 'text/html', body: posted ?? content });
  });
  await page.goto(shop);
  await page.evaluate(oneWindow);
}

for (const [way, form] of Object.entries(forms)) {
  test(`What a page posts ${way} arrives in its own`, async ({ page }) => {
    await show(page, form);
    await page.getByRole('button').click();
    await expect(page.getByText('carte=1')).toBeVisible();
  });
}

test('What a page posts into a frame stays there, and a photo may come from the files', async ({ page }) => {
  await show(
    page,
    `<iframe name="empreinte"></iframe><input type="file" capture>
    <form method="post" action="${bank}" target="empreinte"><button name="carte" value="1">Payer</button></form>`,
  );
  await page.getByRole('button', { name: 'Payer' }).click();
  await expect(page.frameLocator('iframe').getByText('carte=1')).toBeVisible();
  const chooser = page.waitForEvent('filechooser');
  await page.locator('input').click();
  expect(await (await chooser).element().getAttribute('capture')).toBeNull();
});

import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import type { Phone } from './phone';
import { button, enter, signOut } from './signIn';

const place = '/forfait/haut';
const banner = (page: Page) => page.getByRole('link', { name: /Bientôt en voyage/ });

const asked = async (phone: Phone) =>
  (await phone.calls('engagement')).filter(({ call }) => call === 'send').map(({ details }) => details[0]);

const tags = async (phone: Phone, kind: string) =>
  (await phone.calls('tagManager'))
    .map(({ details }) => JSON.stringify(details))
    .filter((tag) => tag.includes(kind) && tag.includes('App_forfait_haut_1')).length;

async function openOffer(page: Page, phone: Phone, consent: string) {
  await enter(page, 'claire');
  await phone.play('giveConsent', { PRIVACY_VEN_33: consent, PRIVACY_VEN_102: consent });
  await page.getByTestId('Lignes').click();
  await page.getByText('Mon forfait', { exact: true }).click();
}

test('A banner is counted once per visit, opens its page, and is forgotten at the sign-out', async ({
  page,
  phone,
  keepPicture,
}) => {
  await openOffer(page, phone, '1');
  await expect(banner(page)).toBeVisible();
  await expect.poll(() => tags(phone, 'autopromo_impression')).toBe(1);
  await keepPicture('banner-offer');

  await banner(page).click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Pass voyage' })).toBeVisible();
  expect(await tags(phone, 'autopromo_click')).toBe(1);
  await button(page, 'Retour').last().click();
  await expect.poll(() => tags(phone, 'autopromo_impression')).toBe(2);

  const kept = async () => JSON.stringify(await phone.kept('interactionStudioStore'));
  expect(await kept()).toContain('pass-voyage');
  await button(page, 'Retour').first().click();
  await signOut(page);
  await expect.poll(kept).toBe('{"banners":{}}');
});

test('No banner is asked for without consent', async ({ page, phone }) => {
  await openOffer(page, phone, '0');
  await expect(page.getByRole('heading', { name: 'Mon forfait' }).last()).toBeVisible();
  await page.waitForLoadState('networkidle');
  expect(await asked(phone)).toEqual([]);

  await phone.play('giveConsent', { PRIVACY_VEN_33: '1', PRIVACY_VEN_102: '1' });
  await expect(banner(page)).toBeVisible();
  expect(await asked(phone)).toContain(place);
});

import { expect, test } from './fixtures';
import type { Phone } from './phone';

/** What the outside vendors' libraries were last told. */
const vendors = (phone: Phone) =>
  Promise.all(
    ['attribution', 'engagement', 'networkQuality'].map(async (facility) => {
      const last = (await phone.calls(facility)).at(-1);
      return last && [last.call, ...last.details].join(' ');
    }),
  );

test('Outside vendors work only as far as the customer agrees, also after a restart', async ({
  page,
  phone,
}) => {
  await page.goto('/');
  await expect(page.getByText('Bienvenue')).toBeVisible();
  await page.waitForLoadState('networkidle');
  expect(await vendors(phone)).toEqual([undefined, undefined, undefined]);

  await phone.play('giveConsent', { PRIVACY_VEN_101: '1', PRIVACY_VEN_33: '0', PRIVACY_VEN_102: '0' });
  const chosen = ['setEnabled true', 'setOptOut true', 'stop'];
  await expect.poll(() => vendors(phone)).toEqual(chosen);
  await page.reload();
  await expect.poll(() => vendors(phone)).toEqual(chosen);
});

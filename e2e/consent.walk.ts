import type { Page } from '@playwright/test';

import type { OutsideWorld } from '../src/platform/standIn/outsideWorld';
import { expect, test } from './fixtures';

/** What the outside vendors' libraries were last told. */
const vendors = (page: Page) =>
  page.evaluate(() => {
    const { journal } = (window as unknown as { device: OutsideWorld }).device;
    const last = (facility: string) => journal.findLast((entry) => entry.facility === facility);
    return ['attribution', 'engagement', 'networkQuality'].map((facility) => {
      const { call, details } = last(facility) ?? {};
      return call && [call, ...(details ?? [])].join(' ');
    });
  });

test('Outside vendors work only as far as the customer agrees, also after a restart', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Bienvenue')).toBeVisible();
  await page.waitForLoadState('networkidle');
  expect(await vendors(page)).toEqual([undefined, undefined, undefined]);

  await page.evaluate(() => {
    const { device } = window as unknown as { device: { giveConsent(record: object): void } };
    device.giveConsent({ PRIVACY_VEN_101: '1', PRIVACY_VEN_33: '0', PRIVACY_VEN_102: '0' });
  });
  const chosen = ['setEnabled true', 'setOptOut true', 'stop'];
  await expect.poll(() => vendors(page)).toEqual(chosen);
  await page.reload();
  await expect.poll(() => vendors(page)).toEqual(chosen);
});

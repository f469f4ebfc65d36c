/*
 * Tests the shared helpers through the package's index, as feature packages import them: texts,
 * amounts, dates, addresses and toaster presets. The platform's links are replaced by spies, so no
 * address is really opened.
 */
import { links } from '@/platform/links';

import {
  cleanText,
  convertToMo,
  durationString,
  externalUrls,
  formatDate,
  getContractIdFromUrl,
  isDateBefore,
  openExternalUrls,
  StoreStatus,
  sumOptionPrices,
  toasterConfig,
} from '.';

test('statuses map to their names and back', () => {
  expect([StoreStatus[3], StoreStatus.STALE]).toEqual(['STALE', 3]);
});

// Line ends are made from br and closing tags before the other tags go, and the space and line
// breaks around them shrink to one break. Entities are decoded after the tags are removed;
// otherwise the "<" of "5 < 6" could be taken for the start of a tag. The no-break space comes out
// as a plain one.
test.each([
  [
    '<p>Appels &amp; SMS<br/>illimit&eacute;s</p>\n<ul><li>en\u00a0France</li></ul>',
    'Appels & SMS\nillimités\nen France',
  ],
  ['5 &lt; 6', '5 < 6'],
  [null, ''],
])('%s reads "%s"', (markup, text) => {
  expect(cleanText(markup)).toBe(text);
});

test('texts of an offer', () => {
  // Half a gigabyte is 0.5 × 1024 = 512 megabytes, so the unit changes with the size.
  expect([130, 0.5].map(convertToMo)).toEqual(['130 Go', '512 Mo']);
  expect(durationString({ uniteDuree: 'ANNEE', duree: 2 })).toBe('ans');
  // A duration may come as a string: Number('1') is not above 1, which picks the singular.
  expect(durationString({ uniteDuree: 'JOUR', duree: '1' })).toBe('jour');
  // Plain addition would give 0.30000000000000004.
  expect(sumOptionPrices([{ price: 0.1 }, { price: 0.2 }])).toBe(0.3);
  expect(sumOptionPrices([{ price: 0.1 }, {}])).toBeUndefined();
  // 23:30 UTC on 4 May is already 01:30 on 5 May in Paris, which is two hours ahead in summer.
  expect([formatDate('2026-05-04T23:30:00Z'), formatDate('')]).toEqual(['05/05/2026', '']);
  expect([isDateBefore('2999-01-01'), isDateBefore('2020-01-01'), isDateBefore('')]).toEqual([
    true,
    false,
    false,
  ]);
});

test('addresses', () => {
  expect(externalUrls.AccountOfferPricing(42)).toBe('/mon-compte/offre/42/details/tarif');
  expect(new URL(externalUrls.EligibleForRenewal('42')).hash).toBe('#contract=42');
  // The first digits that follow a slash win, so a later number in the path does not matter.
  expect(getContractIdFromUrl('/mon-compte/offre/42/details/7')).toBe('42');
});

test('the system opens what it can, and failures reach the caller', async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  const canOpen = jest.spyOn(links, 'canOpen').mockResolvedValueOnce(false);
  await openExternalUrls('unknown://page');
  expect(open).not.toHaveBeenCalled();
  canOpen.mockResolvedValueOnce(true);
  await openExternalUrls(externalUrls.Prices);
  expect(open).toHaveBeenCalledWith(externalUrls.Prices);
  // openExternalUrls catches nothing, so a refusal to answer rejects for its caller, whereas a
  // plain "no" passes silently.
  canOpen.mockRejectedValueOnce(new Error('refused'));
  await expect(openExternalUrls('https://a.example')).rejects.toThrow('refused');
});

test('an error about an offer stays longer than a success', () => {
  expect(toasterConfig.ERROR).toMatchObject({
    duration: 5000,
    title: 'Un problème est survenu',
    alert: 'ERROR',
  });
  expect(toasterConfig.OPTION).toMatchObject({
    duration: 3000,
    title: 'Option ajoutée au panier',
    alert: 'SUCCESS',
  });
});

/*
 * Checks the shop's pure rules: account type, header entries, offer codes, accessory prices and
 * names, coupon file names and banner audiences. The tables hold one case per row, with the
 * expected result last.
 */
import { TypeLines } from '@/core/enums';
import type { Contract } from '@/core/types/contract';

import { calculatePrice, couponFileName, nameToDisplay } from './accessories/rules';
import { accountTypeOf } from './account';
import { isForAudience, readBanner } from './banners/ShopBannerRecord';
import { offerCodesOf } from './requests';
import { getShoppingAccessData, getTypeLine4GOr5GBox } from './rules';

const { CONVERGENT, FAI, MOBILE, XGBOX } = TypeLines;

// Unknown types count for nothing, repeated ones count once, and a mobile line with a fixed one
// makes the account convergent.
test.each([
  [[], undefined],
  [['AUTRE'], undefined],
  [['MOBILE', 'AUTRE'], MOBILE],
  [['FIXE', 'FIXE'], FAI],
  [['MOBILE', 'FIXE'], CONVERGENT],
])('contracts %j make the account %s', (types, expected) => {
  expect(accountTypeOf(types.map((typeLigne) => ({ typeLigne })))).toBe(expected);
});

// The second contract alone changes the result, even though the box is still first in the list.
test('a 4G box has a shop of its own only when it is the sole contract', () => {
  const box: Contract = { typeLigne: 'FIXE', abonnement: { offreData: '4G' } };
  expect(getTypeLine4GOr5GBox([box])).toBe(XGBOX);
  expect(getTypeLine4GOr5GBox([box, { typeLigne: 'MOBILE' }])).toBeUndefined();
});

// The address of the "Options" entry is set by the account's type: a wired box gives the
// fixed-line page, anything else the mobile one, including an account of unknown type.
test.each([
  [CONVERGENT, 'Téléphones', 'faiOptions'],
  [FAI, 'Options', 'faiOptions'],
  [XGBOX, 'Téléphones', 'mobileOptions'],
  [undefined, 'Téléphones', 'mobileOptions'],
])('the entries of %s begin with %s, and their options are %s', (type, first, uriKey) => {
  const items = getShoppingAccessData(type);
  expect(items[0]?.title).toBe(first);
  expect(items.find(({ title }) => title === 'Options')?.uriKey).toBe(uriKey);
});

test('offer codes keep the order of the contracts, whatever their ids', () => {
  const line = (id: string, ...codes: string[]) => ({
    id,
    offresAdditionnellesSouscriptibles: { offresAdditionnelles: codes.map((idOffre) => ({ idOffre })) },
  });
  // The ids are out of order on purpose. The code "1" is absent from the expected string, and the
  // third line, which has no codes, leaves the double comma.
  const items = [line('9'), line('3', '12803', '12804', '1'), line('2'), line('1', '12801')];
  expect(offerCodesOf({ items })).toBe('12803,12804,,12801');
});

const promotion = (montant: number, estSousReserve?: boolean) => ({
  remiseCalculee: { montant, remise: { estSousReserve } },
});

// A single reserved promotion is taken off the initial price: 69.99 - 30 = 39.99. Among several,
// the reserved ones come off the final price: 50 - 10 = 40. An initial price of 0 leaves the final
// one.
test.each([
  [60, [], { price: 50 }],
  [60, [promotion(10, false)], { price: 50, oldAmount: 60, bottomText: 'bottomText2' }],
  [69.99, [promotion(30, true)], { price: 39.99, bottomText: 'bottomText1' }],
  [0, [promotion(10, true)], { price: 50 }],
  [60, [promotion(5, false), promotion(10, true)], { price: 40, bottomText: 'bottomText1' }],
  [60, [promotion(0.1, true), promotion(0.2, true)], { price: 49.7, bottomText: 'bottomText1' }],
  [60, [promotion(1, false), promotion(9)], { price: 50, bottomText: 'bottomText2' }],
])('from %d, with a final price of 50, %j gives %j', (initial, promotionsAppliquees, expected) => {
  const item = { prix: { initial, final: 50 }, promotionsCalculees: { promotionsAppliquees } };
  // toEqual ignores keys that are undefined, so a row doesn't have to list them.
  expect(calculatePrice(item)).toEqual(expected);
});

test('an accessory without a name has none, brand or not', () => {
  expect([nameToDisplay('Solvel', ''), nameToDisplay(null, 'Onde')]).toEqual(['', 'Onde']);
});

// The dots and slashes shrink to hyphens and the accent goes, so the result is one file name and
// no path.
test('the catalogue cannot choose where a coupon is saved', () => {
  expect(couponFileName({ marque: '../../x', nom: 'Étui 1/2' })).toBe('ZadodevuZuvorar_-x_Etui-1-2.pdf');
});

// A banner without audiences is for everybody. Ids compare with their type: the number 7 matches,
// the string "7" doesn't.
test.each([
  [undefined, true],
  [{ items: [] }, true],
  [{ items: [{ id: '8' }, { id: '' }] }, true],
  [{ items: [{ id: '8' }, { id: 7 }] }, true],
  [{ items: [{ id: '7' }] }, false],
])('audiences %j take in segment 7: %s', (audiences_mics, expected) => {
  expect(isForAudience(readBanner({ audiences_mics }), [7])).toBe(expected);
});

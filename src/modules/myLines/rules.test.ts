/*
 * Checks two rules on small literal data, with no store or gateway.
 */
import { extractGencodsFromData, byRecommendation } from './rules';

// The places are -1 for '3', 0 for '2' and 1 for '1', so an ascending sort puts the unlisted phone
// first.
test('phones stand in the order of the recommendation, others before them', () => {
  const phones = ['1', '3', '2'].map((gencode) => ({ gencode }));
  expect(byRecommendation(phones, ['2', '1'])).toEqual([
    { gencode: '3' },
    { gencode: '2' },
    { gencode: '1' },
  ]);
});

test('a box is known by the bar code of the one that was shipped', () => {
  const items = [
    { type: 'BOX', gencod: 'old' },
    { type: 'IADONT', statut: 'EXPEDITION_CONFIRMEE', gencod: 'new' },
  ];
  expect(extractGencodsFromData({ equipementsFixes: { items } })).toBe('new');
  expect(extractGencodsFromData({})).toBeUndefined();
});

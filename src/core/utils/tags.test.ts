import type { Contract } from '@/core/types/contract';

import { transformMetaInfos } from './metaInfos';
import { getTypeForTag, objectToString } from './tags';

test.each<[string, Contract | undefined]>([
  ['cle_4G_5G', { typeLigne: 'MOBILE', abonnement: { offreDataMobile: true } }],
  ['box_4G_5G', { typeLigne: 'FIXE', abonnement: { offreData: 'SAT' } }],
  ['kubo', { typeLigne: 'FIXE' }],
  ['mobile', { typeLigne: 'FIXE', abonnement: { offreKelmar: true } }],
  ['mobile', undefined],
])('%s is the word for %j', (word, contract) => {
  expect(getTypeForTag(contract)).toBe(word);
});

test('a variant of a page is one text', () => {
  expect(objectToString({ offre: 1, type: 'box' })).toBe('[offre=1][type=box]');
  expect(objectToString({})).toBe('');
});

test("a notice's pairs become a record", () => {
  const pairs = [{ key: 'id', value: 1 }, { value: 2 }, { key: null, value: 3 }, { key: 'id', value: 4 }];
  expect(transformMetaInfos(pairs)).toEqual({ id: 4 });
  expect(transformMetaInfos(undefined)).toEqual({});
});

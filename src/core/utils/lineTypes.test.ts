import { IDOFFRE, TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import type { Contract, Subscription } from '@/core/types/contract';

import {
  getTypeLine,
  getUniqueTypeLigneValues,
  isEmergencyKey4G,
  isMobileBloqued,
  isMobileNotBloqued,
  isMobileOnly,
  isXGBox,
  sortTypeLine,
} from './lineTypes';

const mobile = (abonnement?: Subscription): Contract => ({ typeLigne: 'MOBILE', abonnement });
const fixed = (abonnement?: Subscription): Contract => ({ typeLigne: 'FIXE', abonnement });

test.each<[string, Contract | undefined, LineKind]>([
  ['a mobile line', mobile({ offreDataMobile: false }), TypeLine.MOBILE],
  ['a data key', mobile({ offreDataMobile: true, offreData: '5G' }), TypeLine.CLE4G],
  ['a plain box', fixed({ offreData: '', offreKelmar: null }), TypeLine.FIXE],
  ['a box without its subscription', fixed(), TypeLine.FIXE],
  ['a 4G box', fixed({ offreData: 'Offre 4G' }), TypeLine.KUBO4G],
  ['a 5G box', fixed({ offreData: '5G', offreKelmar: true }), TypeLine.KUBO5G],
  ['a box of both networks', fixed({ offreData: '5G/4G' }), TypeLine.KUBO4G],
  ['a box with another data offer', fixed({ offreData: 'SAT' }), TypeLine.MOBILE_DATA_FIXE],
  ['a Kelmar offer without data', fixed({ offreKelmar: true }), TypeLine.NONE],
  ['no contract', undefined, TypeLine.NONE],
])('%s', (_, contract, type) => {
  expect(getTypeLine(contract)).toBe(type);
});

const offers = (...ids: string[]) => ({
  offresAdditionnelles: { offresAdditionnelles: ids.map((idOffre) => ({ idOffre })) },
});

test.each<[string, Contract, boolean]>([
  ['the blocking offer among others', { ...mobile(), ...offers('1', IDOFFRE.MOBILEBLOQUED) }, true],
  ['other offers', { ...mobile(), ...offers('1') }, false],
  [
    'an offer that failed to load',
    { ...mobile(), offresAdditionnelles: { offresAdditionnelles: [null as never] } },
    false,
  ],
  ['an unknown list of offers', mobile(), false],
])('a mobile line with %s is blocked: %s', (_, contract, isBlocked) => {
  expect([isMobileBloqued(contract), isMobileNotBloqued(contract)]).toEqual([isBlocked, !isBlocked]);
});

test('a box is neither a blocked mobile line nor a free one', () => {
  const box = { ...fixed(), ...offers(IDOFFRE.MOBILEBLOQUED) };
  expect([isMobileBloqued(box), isMobileNotBloqued(box)]).toEqual([false, false]);
});

test.each<[Subscription | undefined, boolean]>([
  [{ idOffre: '6330' }, true],
  [{ idOffre: '6330', offreKelmar: true }, false],
  [{ offre: { famillesVente: [{ idFamilleVente: null }, { idFamilleVente: '756' }] } }, true],
  [{ offre: { famillesVente: [{ idFamilleVente: null }, { idFamilleVente: '75' }] } }, false],
  [undefined, false],
])('%j is an emergency key: %s', (subscription, isKey) => {
  expect(isEmergencyKey4G(subscription)).toBe(isKey);
});

test('a box on the mobile network is told by its subscription', () => {
  expect(isXGBox({ offreDataMobile: true, offreKelmar: true })).toBe(true);
  expect(isXGBox({ offreDataMobile: true, offreData: 'Box 5G' })).toBe(true);
  expect(isXGBox({ offreDataMobile: true, offreData: 'Box 4G' })).toBe(false);
  expect(isXGBox({ offreData: '5G' })).toBe(false);
});

test('kinds sort in the order of the menus, the unnamed ones first', () => {
  const kinds: LineKind[] = [TypeLine.CLE4G, TypeLine.MOBILE, TypeLine.NONE, TypeLine.KUBO5G, TypeLine.FIXE];
  expect(kinds.sort(sortTypeLine)).toEqual([
    TypeLine.NONE,
    TypeLine.FIXE,
    TypeLine.KUBO5G,
    TypeLine.MOBILE,
    TypeLine.CLE4G,
  ]);
});

test('lists of contracts', () => {
  const key = mobile({ offreDataMobile: true });
  expect(getUniqueTypeLigneValues([mobile(), fixed({ offreKelmar: true }), fixed(), mobile()])).toEqual([
    TypeLine.MOBILE,
    TypeLine.FIXE,
  ]);
  expect([[], [mobile()], [mobile(), key], undefined].map(isMobileOnly)).toEqual([true, true, false, false]);
});

/*
 * Runs the rules of the package on small literals and compares the results, French wording
 * included. The cases on impact lines share one ending and one starting advantage, from which
 * their variants are spread.
 */
import type { Advantage } from '../documents/types';
import { familyOf, inProposedOrder } from './families';
import { processCommercialOrdersInProgressHelper, processContractsGeneralHelper } from './impactLines';
import { benefitsOf, getLabel, impactItemsOf } from './secondaryOffers';

// From 20 €, the sorted prices are 30, 25, 15, 10; the lowest above 20 is 25, which moves to the
// front. Nothing is above 40, so that order stays as sorted. NaN sorts as 0 and is never above the
// held price.
test.each([
  [20, [10, 30, 15, 25], [25, 30, 15, 10]],
  [40, [10, 30, 15, 25], [30, 25, 15, 10]],
  [0, [30, NaN, 10], [10, 30, NaN]],
])('from %d €, plans at %j come as %j', (held, prices, expected) => {
  const offers = prices.map((newPrice) => ({ newPrice }));
  expect(inProposedOrder(offers, held).map(({ newPrice }) => newPrice)).toEqual(expected);
});

test('of two families the later one counts, and an unknown one is none', () => {
  const offerOf = (...ids: string[]) => ({
    famillesVente: ids.map((idFamilleVente) => ({ idFamilleVente })),
  });
  // The table decides, not the order on the offer: 775 comes first here and still wins, because
  // its row stands below that of 770.
  expect(familyOf(offerOf('775', '770'))?.title).toMatch(/upgradeable/);
  expect(familyOf(offerOf('1'))).toBeUndefined();
});

// The text "5" becomes -5, "none" can't be read as a number and becomes 0, and OPTION is not among
// the allowed types.
test('benefits are discounts or included, and a past end is not shown', () => {
  expect(
    benefitsOf([
      { typeOffre: 'AVANTAGE', libelleCommercial: 'A', tarifTTC: '5', dateFinValidite: '2001-01-01' },
      { typeOffre: 'BONUS', libelleFacture: 'B', tarifTTC: 'none', dateFinValidite: '2101-01-01' },
      { typeOffre: 'OPTION', libelleFacture: 'C' },
    ]),
  ).toEqual([
    { label: 'A', price: -5, expiryDate: '' },
    { label: 'B', price: 0, expiryDate: '2101-01-01' },
  ]);
});

// The base is a priced advantage that ends. Its prefix goes away with a price of 0, with a
// libelleFacture, or with the migration off.
test.each([
  [true, {}, 'Perte de L'],
  [true, { action: 'SOUSCRIPTION' }, 'Gain de L'],
  [true, { tarifTTC: 0 }, 'L'],
  [true, { libelleFacture: 'I' }, 'I'],
  [false, {}, 'L'],
])('with the migration %s, an advantage with %j reads "%s"', (isOn, changes, label) => {
  const advantage = { typeOffre: 'AVANTAGE', action: 'RESILIATION', libelleCommercial: 'L', tarifTTC: 5 };
  expect(getLabel(isOn, { ...advantage, ...changes })).toBe(label);
});

// toMatchObject also compares the length of the array, so the offer with id 1 must be gone.
test('of the technical offers, only the 5G is told', () => {
  const technical = (id: string) => ({
    idOffre: id,
    typeOffre: 'TECHNIQUE',
    famillesVente: [{ idFamilleVente: id }],
  });
  expect(impactItemsOf([technical('1'), technical('563')], true)).toMatchObject([{ id: '563' }]);
});

const ending = { action: 'RESILIATION', packFamille: true, libelle: 'Remise', remiseTTC: 2 };
const starting = { ...ending, action: 'SOUSCRIPTION', remiseTTC: 3 };
const loss = { message: 'Perte de Remise sur le 01', remiseTTC: 2 };
const change = { message: 'La remise du 01 passe à 3,00 €/mois' };

// Each inner array is one contract, and all have the same number. That is why a repeated loss
// merges into one line.
test.each<[string, Advantage[][], object[]]>([
  ['one advantage', [[ending]], [loss]],
  ['a pair', [[ending, starting]], [change]],
  ['two of one action', [[ending, ending]], []],
  ['a pair without an amount', [[ending, { ...starting, remiseTTC: null }]], []],
  ['the same message twice', [[ending], [ending]], [loss]],
  [
    'the same pair twice',
    [
      [ending, starting],
      [ending, starting],
    ],
    [change, change],
  ],
  [
    'advantages outside the pack',
    [
      [
        { ...ending, packFamille: false },
        { ...ending, packFamille: null },
      ],
    ],
    [],
  ],
])('other lines with %s', (_, advantagesByLine, lines) => {
  // Without an msisdn, the number in the message comes from numeroVoip.
  const contracts = advantagesByLine.map((avantages) => ({ numeroVoip: '01', opApplicable: { avantages } }));
  expect(processContractsGeneralHelper(contracts, true)).toEqual(lines);
});

// The first order has no offresPrincipales and must add nothing instead of throwing.
test('an order in progress has no number to name', () => {
  const orders = [{}, { offresPrincipales: [{ avantages: [ending] }] }];
  expect(processCommercialOrdersInProgressHelper(orders, true)).toEqual([
    { message: 'Perte de Remise sur votre commande en cours', remiseTTC: 2 },
  ]);
});

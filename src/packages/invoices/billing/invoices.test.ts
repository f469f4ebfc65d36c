/*
 * Checks how invoices, contracts and orders become what the customer reads: amounts, dates, charge
 * labels, downloads, plan names and product names. Small literal records go straight into the
 * functions, without mocks, and many cases turn on null, zero, absent or empty values. The groups
 * at the end build their records with local helpers, so that each row shows only what sets it
 * apart.
 */
import { getManualYears } from '../list/read';
import type { BilledContract, MonthlyInvoice, Order } from '../types';
import { getContractWithLines, getPlan, getSarvoContract } from './contracts';
import { formatDate } from './formats';
import { getCredit, getMonthlyDownloadLink, getSections, getTotal } from './invoices';
import { getProductName, getPurchaseType } from './purchases';

// A balance of 0 is an answer and stays 0, though 30 was billed. Only a null or absent balance
// falls back to the invoice's own amount.
test.each<[MonthlyInvoice, number]>([
  [{ soldeApresFacture: 0, mntTotFacture: 30 }, 0],
  [{ soldeApresFacture: null, mntTotFacture: 30 }, 30],
  [{ mntTotFacture: 30 }, 30],
  [{}, 0],
])('%j comes to %d', (invoice, total) => {
  expect(getTotal(invoice)).toBe(total);
});

test.each([
  [-12.5, -12.5],
  [4, 0],
  [null, 0],
])('after a balance of %s, the credit is %d', (soldeFacturePrec, credit) => {
  expect(getCredit({ soldeFacturePrec })).toBe(credit);
});

// In winter Paris is one hour ahead of UTC, so 23:00 on 31 December is already midnight of the
// next day there: day and year both move to 2026.
test('the first of January begins at midnight in Paris, wherever the customer is', () => {
  const dateFacturation = '2025-12-31T23:00:00Z';
  const manualMetadata = { items: [{ dateFacturation }] };
  expect(formatDate(dateFacturation)).toBe('01/01/2026');
  expect(
    getManualYears({ consulterPersonne: { comptesFacturation: { items: [{ manualMetadata }] } } }),
  ).toEqual([2026]);
});

// The TAVEX section gives way to its three purchases, so "Achats" and its 15 disappear. Zero
// amounts are dropped after that step, which removes "Jeu 0" as well as "Appels".
test('purchases are named one by one, and what costs nothing is left out', () => {
  const purchases = [10, 0, 5].map((montant) => ({ type: 'TIERS', libelle: `Jeu ${montant}`, montant }));
  const rubriques = [
    { type: 'ABONN', libelle: 'Forfait', montant: 23.99 },
    { type: 'TAVEX', libelle: 'Achats', montant: 15, sousRubriques: purchases },
    { type: 'COMM', libelle: 'Appels', montant: 0 },
  ];
  expect(getSections({ rubriques }).map(({ label }) => label)).toEqual(['Forfait', 'Jeu 10', 'Jeu 5']);
});

// Two documents come as a pair, a single one as its bare address. An empty list counts as no
// document, just like null.
test.each([
  [['a'], ['b'], { pdf: 'a', pdfdf: 'b' }],
  [[], ['b'], 'b'],
  [['a'], null, 'a'],
  [null, [], undefined],
])('documents %j and %j are offered as %j', (classic, certified, download) => {
  const links = (addresses: string[] | null) => addresses?.map((href) => ({ href }));
  expect(getMonthlyDownloadLink({ facturePDF: links(classic), facturePDFDF: links(certified) })).toEqual(
    download,
  );
});

describe('the contract behind a number', () => {
  const box = (id: string, statut: string, dateActivation: string, libelle = id): BilledContract => ({
    id,
    statut,
    typeLigne: 'FIXE',
    numeroTel: '+33199000104',
    abonnement: { dateActivation, libelle },
  });
  const ended = box('ended', 'RESILIE', '2023-01-01');
  const earlier = box('earlier', 'RESILIE', '2020-01-01');

  // The second case makes `ended` something other than a plain box, yet `partitionSic` keeps it
  // eligible. Its own label then shows instead of "fai", which proves that 2023 was chosen over
  // 2020.
  test.each<[string, BilledContract[], object]>([
    ['an active one wins', [ended, box('active', 'ACTIF', '2019-01-01')], { label: 'fai', suspended: false }],
    [
      'otherwise the latest',
      [earlier, { ...ended, abonnement: { ...ended.abonnement, offreKelmar: true }, partitionSic: 1 }],
      { label: 'ended', suspended: true },
    ],
    ['a mobile line has no plan here', [{ ...ended, typeLigne: 'MOBILE' }], {}],
  ])('%s', (_, contracts, plan) => {
    expect(getPlan('01 99 00 01 04', contracts)).toEqual(plan);
  });

  test('is found however the number is written, as is a paired one', () => {
    const paired = { id: 'paired', numeroTel: '06 39 98 01 09' };
    const contracts = [{ id: 'none' }, { ...ended, contratAppaireSarvo: paired }];
    expect(getContractWithLines(contracts, ['0199000104'])?.id).toBe('ended');
    expect(getSarvoContract(contracts, ['+33639980109'])).toBe(paired);
  });
});

describe('a purchase', () => {
  const element = (libelleCommercial: string, type: string, typeProduit = 'TERMINAL') => ({
    libelleCommercial,
    type,
    typeProduit,
  });
  // Each argument is one offer, given as the list of its elements.
  const order = (...offers: ReturnType<typeof element>[][]): Order => ({
    id: 'C1',
    offresAchetees: offers.map((elementsCommandes) => ({ elementsCommandes })),
  });
  const [product, principal] = ['OFFRE_PRODUIT', 'OFFRE_PRINCIPAL'];

  // Within an offer a product wins even when listed after the plan, and among plans the last one
  // wins. The accessory is filtered out before its type is looked at, which leaves an empty name.
  test.each([
    ['the first offer with a name', order([element('A', principal)], [element('B', product)]), 'A'],
    ['the product before the plan', order([element('A', principal), element('B', product)]), 'B'],
    ['the last plan', order([element('A', principal), element('B', principal)]), 'B'],
    ['nothing but phones', order([element('A', product, 'ACCESSOIRE')]), ''],
  ])('is named after %s', (_, bought, name) => {
    expect(getProductName('C1', [{ id: 'C0' }, bought])).toBe(name);
  });

  test('of an unknown kind has none', () => {
    expect(['AVOIR_CAUTION', 'DEVIS', null].map(getPurchaseType)).toEqual(['credit-bail', 'none', 'none']);
  });
});

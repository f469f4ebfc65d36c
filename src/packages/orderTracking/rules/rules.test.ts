/*
 * Pins down the order tracking rules by calling them with small literal orders and comparing the
 * whole result or the fields that matter. The objects carry just what a case needs, so many of
 * them also show how a rule copes with absent fields. Several expected values are French wording,
 * so a change of text can fail a case as surely as a change of logic. Cases share no data, and the
 * one that replaces the clock puts it back.
 */
import { dropFailedItems } from '@/core/gateway/failedItems';
import { addEuros } from '@/core/utils/money';

import { getEventStep, getOfferEvents } from './events';
import { getOrderLabel, getOrderStatus, getSaleChannel, isOrderFinalizationDateWithinMonth } from './order';
import { getFinalPrice, getPaymentHistory, getPaymentsDetails } from './payments';
import { getFinalPriceByType, getOrderPrices, getPrincipalOfferPrices, getTerminalPayment } from './prices';
import type { PriceLine } from './prices';
import { readProviderReturn } from './providerReturn';
import { getOfferSteps } from './steps';
import { getVisitDates } from './visit';

/**
 * Turns { PAIEMENT: 'COURANT' } into [{ etape: 'PAIEMENT', statut: 'COURANT' }], in the order
 * written. As an object has unique keys, a case can give a step one status at most.
 */
const stepsOf = (statuses: Record<string, string>) =>
  Object.entries(statuses).map(([etape, statut]) => ({ etape, statut }));

// The rows fix the precedence: a cancelled step wins over a finished FINALISATION, which in turn
// wins over a payment still in progress. An order without steps is pending, not an error.
test.each([
  [{ PAIEMENT: 'TERMINE', VALIDATION: 'ANNULE', FINALISATION: 'TERMINE' }, 'CANCELED'],
  [{ PAIEMENT: 'COURANT', FINALISATION: 'TERMINE' }, 'TERMINATED'],
  [{ PAIEMENT: 'A_VENIR' }, 'TO_BE_PAID'],
  [{}, 'PENDING'],
])('an order with the steps %j is %s', (statuses, status) => {
  expect(getOrderStatus({ etapesCommande: stepsOf(statuses) })).toBe(status);
});

// In V2 the path's own type REPLACE_SIM wins over the renewal bought within it. Otherwise a bought
// offer is recognised by its libelle, even in second place; RENOUVELLEMENT given as a type yields
// the generic title. In V3 the path's type decides, and two different types fall back to the
// generic title.
test.each([
  [
    'V2',
    [{ type: 'REPLACE_SIM', offresAcheteesParcours: [{ type: 'RENOUVELLEMENT' }] }],
    'Remplacement de carte SIM',
  ],
  [
    'V2',
    [{ type: 'X', offresAcheteesParcours: [{ libelle: 'ACCESSOIRE' }, { libelle: 'RENOUVELLEMENT' }] }],
    'Renouvellement de mobile',
  ],
  ['V2', [{ offresAcheteesParcours: [{ type: 'RENOUVELLEMENT' }] }], 'Votre commande'],
  ['V3', [{ type: 'ACQUISITION_FIXE' }], 'Nouvelle box'],
  ['V3', [{ type: 'ACQUISITION_FIXE' }, { type: 'ACQUISITION' }], 'Votre commande'],
])('a %s order of %j is titled %s', (version, parcours, title) => {
  expect(getOrderLabel({ version, parcours })).toBe(title);
});

// The limit is inclusive and is not 30 days: 2 March, 29 days earlier, is already out, while 3
// March at the same hour is in. That agrees with moving a Date back one month, as 31 February 2027
// rolls over to 3 March.
test.each([
  ['2027-03-02T12:00:00', false],
  ['2027-03-03T12:00:00', true],
  ['', false],
])('on 31 March at noon, "%s" is within the month: %s', (finalizationChangingStepDate, isWithin) => {
  // The clock has to be fixed before the rule runs, since the result depends on the present
  // moment.
  jest.useFakeTimers({ now: new Date('2027-03-31T12:00:00') });
  expect(isOrderFinalizationDateWithinMonth({ finalizationChangingStepDate })).toBe(isWithin);
  jest.useRealTimers();
});

// The payment is HYBRIDE in each row, so the creator alone makes the difference. CDC with
// codeEnseigne 668 has its own wording, CDC without a distribution entity gets the general one,
// and another type gives an empty string.
test.each([
  [
    { type: 'CDC', entiteReseauDistribution: { codeEnseigne: '668' } },
    "Centre d'appels bancaire, paiement en ligne",
  ],
  [{ type: 'CDC' }, 'Service client, paiement en ligne'],
  [{ type: 'AUTRE' }, ''],
])('a hybrid sale by %j is "%s"', (acteurCreateur, channel) => {
  expect(getSaleChannel({ acteurCreateur, paiementInitial: { notifPaiement: 'HYBRIDE' } })).toBe(channel);
});

// CONTROLE_DU_DOSSIER has no indice, counts as 0 and comes first. VALIDATION and the entry without
// etape disappear, and the keys still run from 0 to 3 because they are given afterwards. The
// cancellation at 23:30 UTC on 4 May is shown as 5 May, since France is two hours ahead in summer.
// The transfer has no date, so its text is the one that names the number instead.
test('a timeline is sorted, leaves out the validation, and ends with the transfer of the number', () => {
  const steps = getOfferSteps({
    etapesParcours: [
      { etape: 'EXPEDITION', statut: 'A_VENIR', indice: 3 },
      {
        etape: 'PRISE_DE_RENDEZ_VOUS',
        statut: 'ANNULE',
        indice: 2,
        dateChangementEtape: '2026-05-04T23:30:00Z',
      },
      { etape: 'VALIDATION', indice: 1 },
      { etape: 'CONTROLE_DU_DOSSIER', statut: 'TERMINE' },
      { indice: 4 },
    ],
    demandePortabilite: {
      msisdnPorte: '+33612345678',
      consulterPortabilite: { statutActionPortage: 'PORTABILITE_FINALISEE' },
    },
  });
  // Fields left out here are not compared, but the array must have exactly four entries. The \s in
  // the pattern also matches the non-breaking spaces put into the number.
  expect(steps).toMatchObject([
    { key: 0, title: 'CONTROLE DU DOSSIER' },
    { key: 1, description: 'Annulé le 5\u00a0mai\u00a02026' },
    { key: 2, title: 'Livraison' },
    { key: 3, done: true, description: expect.stringMatching(/^Le 06\s12\s34\s56\s78 a été transféré/) },
  ]);
  // A cancelled appointment and a delivery still to come both return before their link is added.
  expect(steps.filter(({ linkDescription }) => linkDescription)).toEqual([]);
});

describe('prices', () => {
  const monthly = (prixFinal: number, nature = 'PRIX') => ({ type: 'MOIS', nature, prixFinal });

  // Plain addition of 0.1 and 0.2 gives 0.30000000000000004, which toEqual would reject. The total
  // is 0.3 + 2 + 100 = 102.3; the promotion of 5 is reported beside it without changing it.
  test('are added in cents, and promotions are not taken off twice', () => {
    const product = {
      prix: [monthly(0.1), monthly(0.2)],
      promotions: [{ type: 'MOIS', montant: 5 }],
      compensationPromotion: [{ montant: 2 }],
      financement: { _type: 'EDP', montantTotal: 100 },
    };
    expect(getOrderPrices({ parcours: [{ produits: [product] }] }, () => true)).toEqual({
      productPrice: 0.3,
      promotions: 5,
      promotionOffset: 2,
      purchase: 100,
      total: 102.3,
    });
  });

  // The rent of 3 is inside the 33 and is repeated as a detail. With no prixInitial there is no
  // catalogue amount, so that line is filtered out.
  test('of a plan hold its rent', () => {
    const { price, details } = getPrincipalOfferPrices(
      { prix: [monthly(30), monthly(3, 'FRAIS_LOCATION')] },
      'BOX',
    );
    expect([price, ...details].map((line) => line.amount)).toEqual([33, 3]);
  });

  // Guards against a product that is charged but falls into none of the lists shown to the
  // customer. Initial and final prices are equal, so delivery lines, which getDeliveryPayment
  // builds from prixInitial, can be compared with final prices.
  test('name all that costs something, so that the lines come to the total', () => {
    const product = (typeOffre: string, prices: Record<string, number>, typeEquipement?: string) => ({
      typeOffre,
      typeEquipement,
      prix: Object.entries(prices).map(([type, prixFinal]) => ({ type, prixFinal, prixInitial: prixFinal })),
    });
    // Priced both monthly and today, so it has to turn up in two separate lists.
    const plan = product('OFFRE_PRINCIPALE', { MOIS: 10.99, AUJOURDHUI: 1 });
    const phone = product('OFFRE_PRODUIT', { AUJOURDHUI: 79 }, 'TERMINAL');
    const insurance = product('OFFRE_ASSURANCE', { MOIS: 9.99, AUJOURDHUI: 9.99 });
    const parcours = [
      {
        type: 'ACQUISITION',
        produits: [plan, phone, insurance, product('OFFRE_LIVRAISON', { AUJOURDHUI: 5 })],
      },
      {
        type: 'ACQUISITION',
        produits: [plan, phone, product('OFFRE_PRODUIT', { FACTURE: 10 }, 'CARTE_SIM')],
      },
      { type: 'SIM_DATA_ONLY', produits: [plan, product('OFFRE_FRAIS', { FACTURE: 48, AUJOURDHUI: 0 })] },
    ];
    // Adds the raw prices without any grouping, as an independent figure: 175.99 for today and
    // 42.96 a month.
    const sumOf = (type: string) =>
      addEuros(
        parcours.flatMap(({ produits }) => produits.map(({ prix }) => getFinalPriceByType(prix, type))),
      );
    const { atOrder, firstInvoice, monthly: each } = getPaymentsDetails({ parcours });
    const total = (lines: { amount: number | undefined }[]) => addEuros(lines.map(({ amount }) => amount));
    // Drops the details, which are already part of the price and would be counted twice.
    const priceOf = ({ price }: { price: PriceLine }) => price;
    // The first invoice is 10 for the SIM card plus 48 for the fee.
    expect({
      AUJOURDHUI: total([...atOrder.terminals.map(priceOf), ...atOrder.others, ...atOrder.delivery]),
      FACTURE: total(firstInvoice),
      MOIS: total(each.offers.flatMap(({ principal, options }) => [...principal.map(priceOf), ...options])),
    }).toEqual({ AUJOURDHUI: sumOf('AUJOURDHUI'), FACTURE: 58, MOIS: sumOf('MOIS') });
  });

  // Without an initial payment, the prices of type AUJOURDHUI are added up. None of that type
  // means 0, and an entry that merely lacks its prixFinal leaves the 79 of the other intact.
  test.each([
    [
      [
        { type: 'MOIS', prixFinal: 10.99 },
        { type: 'AUJOURDHUI', prixFinal: 79 },
      ],
      79,
    ],
    [
      [
        { type: 'MOIS', prixFinal: 10.99 },
        { type: 'AUJOURDHUI', prixFinal: 0 },
      ],
      0,
    ],
    [[{ type: 'MOIS', prixFinal: 10.99 }], 0],
    [[{ type: 'AUJOURDHUI', prixFinal: 79 }, { type: 'AUJOURDHUI' }], 79],
  ])('of %j cost %p with the order', (prix, amount) => {
    expect(getFinalPrice({ prix, paiementInitial: null })).toBe(amount);
  });

  // The error's path points at the second prixFinal, which marks that null as failed rather than
  // absent. The sum is then undefined instead of a misleading 79. An initial payment, when there
  // is one, gives the amount directly: 67.
  test('of which one failed are no 0 €, and neither is an order of which a part failed', () => {
    const { data } = dropFailedItems({
      data: {
        prix: [
          { type: 'AUJOURDHUI', prixFinal: 79 },
          { type: 'AUJOURDHUI', prixFinal: null },
        ],
      },
      errors: [{ message: 'Indisponible', path: ['prix', 1, 'prixFinal'] }],
    });
    expect(getFinalPrice({ ...data, paiementInitial: null })).toBeUndefined();
    expect(getFinalPrice({ prix: [] })).toBeUndefined();
    expect(getFinalPrice({ paiementInitial: { montant: 67 } })).toBe(67);
  });

  // Amounts are the price, then the catalogue price, then the funding. In the third row the
  // catalogue price equals the final 99 and the funding is 0, so both details vanish. With neither
  // a price nor funding there is no payment at all.
  test.each([
    ['costs nothing today', [{ type: 'AUJOURDHUI', prixFinal: 0, prixInitial: 349 }], 349, [0, 349, 349]],
    [
      'is paid half in instalments',
      [{ type: 'AUJOURDHUI', prixFinal: 50, prixInitial: 100 }],
      50,
      [50, 100, 50],
    ],
    ['has no discount', [{ type: 'AUJOURDHUI', prixFinal: 99, prixInitial: 99 }], 0, [99]],
    ['has no price', [], 0, undefined],
  ])('of a phone that %s', (_, prix, montantTotal, amounts) => {
    const phone = {
      libelle: 'Nova',
      typeOffre: 'OFFRE_PRODUIT',
      typeEquipement: 'TERMINAL',
      prix,
      financement: { _type: 'EDP', montantTotal },
    };
    const found = getTerminalPayment(phone);
    expect(found && [found.price, ...found.details].map((line) => line.amount)).toEqual(amounts);
    // For the row without amounts this expects undefined, as there is no payment to carry a label.
    expect(found?.price.label).toBe(amounts && 'Nova');
  });

  // The label repeats noOffre so that the result tells which fee survived. 72155144 is billed when
  // alone and dropped once 72155147 is in the same path.
  test('of a fee that another replaces are not billed', () => {
    const fee = (noOffre: string) => ({
      noOffre,
      libelle: noOffre,
      typeOffre: 'OFFRE_FRAIS',
      prix: [{ type: 'FACTURE', prixFinal: 48 }],
    });
    const billed = (...fees: string[]) =>
      getPaymentsDetails({ parcours: [{ produits: fees.map(fee) }] }).firstInvoice.map(({ label }) => label);
    expect(billed('72155144')).toEqual(['72155144']);
    expect(billed('72155144', '72155147')).toEqual(['72155147']);
  });

  // The mode is looked up by id in modesPaiement. An unknown id leaves modePaiement undefined but
  // keeps the operation and its event.
  test('that were paid name their mode, if the order knows it', () => {
    const event = (statut: string, id: string) => ({ statut, operationsCaisse: [{ modePaiement: { id } }] });
    expect(
      getPaymentHistory({
        evenementsFacturables: [event('ERREUR', 'CB'), event('AUTRE', 'X')],
        modesPaiement: [{ id: 'CB', libelle: 'Carte' }],
      }),
    ).toMatchObject([
      { color: 'WARNING', operationsCaisse: [{ modePaiement: { libelle: 'Carte' } }] },
      { color: 'SUCCESS', operationsCaisse: [{ modePaiement: undefined }] },
    ]);
  });
});

// The event of 1 January precedes both steps and still gets the earliest, PAIEMENT; that of 5
// January gets the step dated the same day. The steps are given out of order on purpose of the
// case. An event of a return basket shows the basket's motifCreation and its creator's login
// instead.
test('events are interleaved by date, each with the step in force', () => {
  const etapesCommande = [
    { etape: 'VALIDATION', dateChangementEtape: '2026-01-05' },
    { etape: 'PAIEMENT', dateChangementEtape: '2026-01-02' },
  ];
  const basket = {
    motifCreation: 'REEXPEDITION',
    acteurCreateur: { login: 'lea' },
    historiqueEvenements: [{ date: '2026-01-03' }],
  };
  const parcours = [
    {
      idParcoursVente: '1',
      historiqueEvenements: [{ date: '2026-01-05' }],
      apresVente: { paniersRetours: [basket] },
    },
  ];
  expect(
    getOfferEvents({ etapesCommande, parcours, historiqueEvenements: [{ date: '2026-01-01' }] }, '1'),
  ).toMatchObject([{ step: 'PAIEMENT' }, { step: 'REEXPEDITION', action: 'lea' }, { step: 'VALIDATION' }]);
  expect(getEventStep('2026-01-01', [])).toBeNull();
});

// An address about order 13 says nothing of order 12, even with OK. The thank-you path counts in
// the pathname only, not inside a query value, and the code stays text, so 05 keeps its zero.
test.each([
  ['https://a.example/?paiement=OK&idCommande=12', { isPaid: true }],
  ['https://a.example/suivicommande/12/merci', { isPaid: true }],
  [
    'https://a.example/?paiement=KO&codeRetourPaiement=05&idCommande=12',
    { isPaid: false, status: 'KO', code: '05' },
  ],
  ['https://a.example/?paiement=OK&idCommande=13', undefined],
  ['https://a.example/?retour=/suivicommande/12/merci', undefined],
  ['https://a.example/paiement', undefined],
])('of order 12, %s says %j', (address, result) => {
  expect(readProviderReturn(address, '12')).toEqual(result);
});

// Eight o'clock is 07:00 UTC in winter and 06:00 UTC in summer. The date supplies the day and
// heureRdvDebut the hour; without a date the result is an empty string.
test.each([
  ['2027-01-05', '2027-01-05T07:00:00.000Z'],
  ['2027-07-05T00:00:00+02:00', '2027-07-05T06:00:00.000Z'],
  [null, ''],
])('eight o\'clock in France on %s is "%s"', (dateRdv, instant) => {
  expect(getVisitDates({ dateRdv, heureRdvDebut: '08:00' }).dateStart).toBe(instant);
});

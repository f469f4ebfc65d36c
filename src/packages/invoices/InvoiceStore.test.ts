/*
 * Runs InvoiceStore against two mocked requests, one for the invoice with its debts and payments
 * and one for its letterings, and checks the amounts, history and error flags it derives. storeOf
 * builds both answers from a few facts, and loaded fetches the invoice first and its letterings
 * second, an order the store insists on. The last tests drive the store by hand to cover late
 * answers and missing ids.
 */
import set from 'lodash/set';

import { dropFailedItems } from '@/core/gateway/failedItems';
import type { GraphError } from '@/core/gateway/GraphClient';

import { InvoiceStore } from './InvoiceStore';
import type { MonthlyInvoice, PaymentObject, ReceivedPayment } from './types';

interface Facts {
  invoice?: MonthlyInvoice;
  sums?: PaymentObject[];
  montantLitige?: number;
  paiements?: ReceivedPayment[];
  errors?: GraphError[];
}

const personId = '810010';
/**
 * The invoice's own debt. It shares the id F1 with the invoice that is fetched, and appears both
 * among the unpaid debts and, by default, in the letterings.
 */
const usage = { id: 'F1', sousType: 'USAGE', statutClient: 'IMPAYE', montantOuvert: 120.1 };
/**
 * Worth 10 each. The nature 'AVR' makes a credit note, which adds nothing to what is due: 120.1
 * for F1 and 10 for E1 give the 130.1 expected below, with E2 left out.
 */
const instalment = (id: string, nature = 'FAC') => ({
  ...usage,
  id,
  nature,
  sousType: 'EDP',
  montantOuvert: 10,
});
/**
 * Announces E1 and E2 as the invoice's instalments, each in a group of its own.
 */
const edps = ['E1', 'E2'].map((idEchEDP) => ({ idsEchEDP: [{ idEchEDP }] }));
/**
 * Wraps the given fields in a list with one account. An error path with account index 1 therefore
 * points at a second account, beside the invoice's own.
 */
const byAccount = <Account>(account: Account) => ({ comptesFacturation: [{ id: 'C1', ...account }] });

function storeOf({ invoice, sums = [usage], montantLitige, paiements, errors = [] }: Facts = {}) {
  // Echoes the id it is asked for, so that the test of late responses can tell F0 from F1.
  const request = jest.fn(async ({ id }: { id: string }) => {
    const data = {
      consulterPersonne: {
        factures: byAccount({ factures: [{ id, ...invoice }] }),
        facturesImpayees: byAccount({ objetsPaiement: [{ ...usage, montantLitige }] }),
        situationFinanciere: byAccount({ paymentAction: [{ action: '/pay' }] }),
        paiements: byAccount({ paiements }),
      },
    };
    // A failed field arrives as null, with an error that names its path. lodash's `set` also
    // creates missing steps, which is how the second account comes into being.
    for (const { path } of errors) set(data, [...(path ?? [])], null);
    // The real function and not a mock, so the cases cover the way errors reach the store as well.
    return dropFailedItems({ data, errors });
  });
  // Not touched by `errors`: the failures are played in the first request alone.
  const letteringsRequest = jest.fn(async () => ({
    data: { consulterPersonne: { situationFinanciere: byAccount({ objetsPaiement: sums }) } },
  }));
  const store = new InvoiceStore({ request, letteringsRequest, migrationDate: '2019-03-10' });
  return { store, request, letteringsRequest };
}

async function loaded(facts: Facts) {
  const { store } = storeOf(facts);
  await store.fetch({ id: 'F1', personId });
  // Must follow the fetch above, since letterings are not requested for an id other than that of
  // the loaded invoice.
  await store.fetchLetterings({ id: 'F1', personId });
  return store;
}

const errorAt = (...path: (string | number)[]) => [
  { message: 'Indisponible', path: ['consulterPersonne', ...path] },
];

// A dispute lowers `amount` but not `due`: 120.1 − 20.2 leaves 99.9 to pay, and a dispute over the
// full 120.1 leaves nothing. Where the dispute or the instalments are unreadable, the invoice is
// incomplete and must not be paid; a failure in another account changes nothing. A lost charge or
// balance only sets hasLostCharges. The line's total is then undefined instead of a misleading 20,
// while the invoice keeps its stated 30; without the balance even that total goes. In the last
// case 7 + 0.1 + 0.2 makes 7.3.
test.each<[string, Facts, object]>([
  ['without a list of instalments', {}, { due: 120.1, amount: 120.1, shouldPay: true }],
  ['partly disputed', { montantLitige: 20.2 }, { due: 120.1, amount: 99.9, shouldPay: true }],
  ['wholly disputed', { montantLitige: 120.1 }, { disputed: 120.1, shouldPay: false }],
  ['being debited', { sums: [{ ...usage, statutClient: 'PRELEVEMENT_EN_COURS' }] }, { shouldPay: false }],
  [
    'with an instalment and a credit note',
    { invoice: { edps }, sums: [usage, instalment('E2', 'AVR'), instalment('E1')] },
    {
      due: 130.1,
      historyIds: ['F1', 'E1', 'E2'],
      paymentElements: [{ id: 'E1' }, { id: 'E2' }, { id: 'F1' }],
    },
  ],
  [
    'whose dispute could not be read',
    { errors: errorAt('facturesImpayees') },
    { isComplete: false, shouldPay: false },
  ],
  [
    'beside an account whose debts could not be read',
    { errors: errorAt('facturesImpayees', 'comptesFacturation', 1, 'objetsPaiement') },
    { isComplete: true, shouldPay: true },
  ],
  [
    'beside an account that could not be read at all',
    { errors: errorAt('situationFinanciere', 'comptesFacturation', 1) },
    { isComplete: true, shouldPay: true },
  ],
  [
    'with a charge whose amount could not be read',
    {
      invoice: { mntTotFacture: 30, lignes: [{ rubriques: [{ montant: 20 }, { montant: 10 }] }] },
      errors: errorAt(
        'factures',
        'comptesFacturation',
        0,
        'factures',
        0,
        'lignes',
        0,
        'rubriques',
        1,
        'montant',
      ),
    },
    {
      hasLostCharges: true,
      shouldPay: true,
      invoice: { total: 30, lines: [{ total: undefined, sections: [{ amount: 20 }, {}] }] },
    },
  ],
  [
    'whose balance could not be read',
    {
      invoice: { mntTotFacture: 30 },
      errors: errorAt('factures', 'comptesFacturation', 0, 'factures', 0, 'soldeApresFacture'),
    },
    { hasLostCharges: true, shouldPay: true, invoice: { total: undefined } },
  ],
  [
    'whose instalments could not be read',
    { invoice: { edps }, errors: errorAt('factures', 'comptesFacturation', 0, 'factures', 0, 'edps') },
    { isComplete: false, shouldPay: false },
  ],
  [
    'whose document could not be found',
    { errors: errorAt('factures', 'comptesFacturation', 0, 'factures', 0, 'facturePDF') },
    { hasLostCharges: false, isComplete: true, shouldPay: true },
  ],
  [
    'whose payments could not be read',
    { errors: errorAt('paiements') },
    { hasHistoryError: true, shouldPay: true },
  ],
  [
    'with a line',
    { invoice: { lignes: [{ mntEdpLigne: 7, rubriques: [{ montant: 0.1 }, { montant: 0.2 }] }] } },
    { invoice: { lines: [{ total: 7.3 }] } },
  ],
])('an invoice %s', async (_, facts, expected) => {
  expect(await loaded(facts)).toMatchObject(expected);
});

test('the history has the latest payment first, and says why one was rejected', async () => {
  // Two letterings of P1 add up to its `total` of 15, although the payment itself was 40. P2 is
  // dated by its `dateDelettrage`, 9 March, which puts it first; its `dateValeur`, 1 March, is
  // given as the rejection date.
  const items = [
    { reference: 'P1', montantLettre: 10 },
    { reference: 'P1', montantLettre: 5 },
    { reference: 'P2', montantLettre: 9, dateDelettrage: '2024-03-09', rejet: { motifRejet: 'Provision' } },
  ];
  // The third payment has no lettering here, and the expected list of exactly two entries proves
  // that it is left out.
  const paiements = [
    { id: 'P1', montant: 40, datePaiement: '2024-03-05' },
    { id: 'P2', montant: 9, etat: 'REJECTED', dateValeur: '2024-03-01' },
    { id: 'of another invoice', montant: 1 },
  ];
  const { historyItems } = await loaded({ sums: [{ ...usage, lettrages: { items } }], paiements });
  expect(historyItems).toMatchObject([
    { date: '2024-03-09', state: 'REJECTED', rejectionDate: '2024-03-01', rejectionReason: 'Provision' },
    { date: '2024-03-05', total: 15, amount: 40 },
  ]);
});

test('a late response never replaces the invoice that was asked for last', async () => {
  const { store, request, letteringsRequest } = storeOf();
  // Takes F0's answer from the mock beforehand, so that it can be handed over later.
  const response = await request({ id: 'F0' });
  let respond = () => {};
  // Holds back just the next call, the one for F0; the call for F1 is answered as usual. The
  // promise runs its callback at once, so `respond` is set before fetch starts.
  request.mockReturnValueOnce(new Promise((resolve) => (respond = () => resolve(response))));
  const late = store.fetch({ id: 'F0', personId });
  await store.fetch({ id: 'F1', personId });
  // F0's answer arrives when F1 is already loaded, and has to be ignored.
  respond();
  await late;
  // F0 is no longer the loaded invoice, so its letterings must not be requested either.
  await store.fetchLetterings({ id: 'F0', personId });
  expect(store.invoice?.id).toBe('F1');
  expect(letteringsRequest).not.toHaveBeenCalled();
});

// Both calls resolve and leave their error in `httpError`, so a caller has to look there and not
// wait for a rejection.
test('nothing is sent without a person, nor for the letterings of no invoice', async () => {
  const { store, request, letteringsRequest } = storeOf();
  await store.fetchLetterings({ id: 'F1', personId });
  expect(store.httpError).toEqual(new Error('No invoice id available'));
  await store.fetch({ id: '', personId: '' });
  expect(store.httpError).toEqual(new Error('Must provide a person id'));
  // Neither mock was called: the ids are checked before anything is sent.
  expect([request.mock.calls, letteringsRequest.mock.calls]).toEqual([[], []]);
});

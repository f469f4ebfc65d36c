/*
 * Checks the path of a payment: what an account owes, the request to pay, the return from the
 * provider, what may be changed afterwards, and the state of a payment plan. Most cases are tables
 * of literal records, where neighbouring rows differ in little, so that a failing row points to
 * the rule concerned.
 */
import { PaymentMode, UnpaidType } from '../enums';
import type { Instalment, UnpaidAccount } from '../types';
import { getIncomingPayments, getNextPayment, getPaidPayments, getPaymentTotalAmount } from './moratories';
import {
  canChangeCycle,
  canChangeIban,
  getPaymentsPayload,
  getPaymentStatus,
  getUnpaidData,
} from './payments';
import { getUnpaidParams, getUnpaidTypeAndAmount } from './unpaid';

const { MORATORY, NO_UNPAID, PARTIAL_DISPUTE, UNPAID } = UnpaidType;

// A payment plan outranks a dispute, and only its own amount is then told. A dispute over the
// whole 100 leaves nothing unpaid, and a plan counts for nothing once the unpaid balance is 0.
test.each<[UnpaidAccount | undefined, UnpaidType, object]>([
  [{ soldeImpaye: 100, soldeLitige: 30 }, PARTIAL_DISPUTE, { unpaid: 100, dispute: 30 }],
  [{ soldeImpaye: 100, soldeLitige: 30, soldeMoratoire: 50 }, MORATORY, { moratory: 50 }],
  [{ soldeImpaye: 100, soldeLitige: 100 }, NO_UNPAID, {}],
  [{ soldeImpaye: 100, soldeLitige: null }, UNPAID, { unpaid: 100 }],
  [{ soldeImpaye: 0, soldeMoratoire: 50 }, NO_UNPAID, {}],
  [undefined, NO_UNPAID, {}],
])('%j owes %s', (account, unpaidType, amount) => {
  expect(getUnpaidTypeAndAmount(account)).toEqual({ unpaidType, amount });
});

test('a request to pay names what is unpaid, and no amount', () => {
  const objetsPaiement = [
    { id: '1', type: 'IMPAYE', montantOuvert: 20 },
    { id: '2', type: 'FACTURE', montantOuvert: 30 },
  ];
  const unpaid = { objetsPaiement: [{ id: '1', type: 'IMPAYE' }] };
  expect(getUnpaidParams({ id: 'C1', soldeImpaye: 20, objetsPaiement })).toMatchObject({
    unpaidPaymentActionParams: unpaid,
    payments: objetsPaiement,
    idAccount: 'C1',
  });
  // `toEqual` is strict where `toMatchObject` above tolerates extra fields: an amount left in the
  // payload would fail here.
  expect(getPaymentsPayload(objetsPaiement.slice(0, 1), '810010')).toEqual({
    noPersonne: '810010',
    ...unpaid,
  });
  // The action given has no method; POST is the default of `createAction`.
  expect(getUnpaidData(objetsPaiement, 'C1', { action: '/payer' })._actions).toEqual({
    demanderPaiement: { action: '/payer', method: 'POST' },
  });
});

// `retour` wins over `retour-paiement` when both are there. Without `paiement` there is no result
// at all.
test.each([
  [
    { 'retour-paiement': 'IMPAYE', paiement: 'OK', 'no-compte': 'C1' },
    { type: 'IMPAYE', status: 'OK', accountId: 'C1' },
  ],
  [
    { retour: 'EDP', 'retour-paiement': 'IMPAYE', paiement: 'KO' },
    { type: 'EDP', status: 'KO', accountId: undefined },
  ],
  [{ retour: 'EDP' }, undefined],
])('the provider returns with %j', (params, payment) => {
  expect(getPaymentStatus(params)).toEqual(payment);
});

// Each pair holds the day first, then the bank. With direct debit the day depends on the type
// alone, so the first row allows it without eligibility. The last row shows that a failed payment
// blocks the day but not the bank.
test.each([
  ['OK', 'IMPAYE', PaymentMode.DEBIT, false, [true, false]],
  ['OK', 'FACTURE', PaymentMode.DEBIT, true, [false, false]],
  ['OK', 'EDP', PaymentMode.OTHER, true, [false, false]],
  ['OK', 'IMPAYE', PaymentMode.OTHER, true, [true, true]],
  ['KO', 'IMPAYE', PaymentMode.OTHER, true, [false, true]],
])(
  'after %s for %s, paying by %s and eligible %s, day and bank may change: %j',
  (status, type, mode, isEligible, may) => {
    const payment = { status, type, accountId: undefined };
    expect([canChangeCycle(payment, mode, isEligible), canChangeIban(payment, mode, isEligible)]).toEqual(
      may,
    );
  },
);

test('a payment plan tells what was paid, what comes next and what is left', () => {
  const plan: Record<string, Instalment> = {
    paid: { statutClient: 'PAYE', montantEcheance: 20 },
    coming: { statutClient: 'A_VENIR', montantEcheance: 20.1, montantEcheanceRevise: 0 },
    due: { statutClient: 'IMPAYE', montantEcheance: 20, montantEcheanceRevise: 15.2 },
    cancelled: { statutClient: 'ANNULE', montantEcheance: 20 },
  };
  const moratory = { objetsPaiement: Object.values(plan) };
  expect(getPaidPayments(moratory)).toEqual([plan.paid]);
  expect(getIncomingPayments(moratory)).toEqual([plan.coming, plan.due, plan.cancelled]);
  // `coming` stands earlier in the list but is passed over, as its status is not one of those that
  // count as next.
  expect(getNextPayment(moratory)).toBe(plan.due);
  // 20.1 + 15.2 = 35.3. The revised amount of 0 falls back to 20.1, while 15.2 replaces the
  // original 20; the paid and cancelled instalments are left out.
  expect(getPaymentTotalAmount(moratory.objetsPaiement)).toBe(35.3);
});

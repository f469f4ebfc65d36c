/*
 * Checks when isPaid takes a card payment for booked, judging by what the operator's lists say.
 * Each test first writes a response into the shared invoices store through list, then asks isPaid
 * with a root that holds just a stubbed invoice detail. The cases cover one invoice with its
 * instalment, a whole account, and a response without a person.
 */
import { runInAction } from 'mobx';

import type { RootStore } from '@/core/stores';
import { stores } from '@/packages/invoices';

import { isPaid } from './owed';

interface Sum {
  id: string;
  statutClient: string;
  montantOuvert?: number;
}

/** One account's list of invoices, with an invoice that bills an instalment, and another one. */
function list(...sums: Sum[]): void {
  const overdue = sums.filter(({ statutClient }) => statutClient === 'IMPAYE');
  // Adds up the overdue sums alone: 68.44 for a bill of 68.44 beside an instalment to come, and 0
  // once all are settled.
  const soldeImpaye = overdue.reduce((total, { montantOuvert = 0 }) => total + montantOuvert, 0);
  const objetsPaiement = overdue.map((sum) => ({ ...sum, type: 'IMPAYE' }));
  const invoices = [{ id: 'bill', edps: [{ idsEchEDP: [{ idEchEDP: 'instalment' }] }] }, { id: 'other' }];
  const consulterPersonne = {
    factures: { comptesFacturation: [{ id: '1', factures: invoices }] },
    facturesImpayees: { comptesFacturation: [{ id: '1', soldeImpaye, soldeLitige: 0, objetsPaiement }] },
    situationFinanciere: { comptesFacturation: [{ objetsPaiement: sums }] },
  };
  // The response is replaced as a whole, so nothing of an earlier case remains in it.
  runInAction(() => (stores.invoicesStore.response = { loading: false, data: { consulterPersonne } }));
}

/**
 * Without an amount, getInvoiceDetail returns false, as if no detail could be used; with one, the
 * detail is complete and leaves that amount to pay.
 */
const root = (left?: number) =>
  ({
    invoicesStore: { getInvoiceDetail: () => left !== undefined && { isComplete: true, leftOf: () => left } },
  }) as unknown as RootStore;

const overdue = (id: string, montantOuvert: number) => ({ id, statutClient: 'IMPAYE', montantOuvert });
const toCome = (id: string) => ({ id, statutClient: 'A_REGLER' });
const settled = (id: string) => ({ id, statutClient: 'PAYE' });

// The last two cases have the same settled sums and differ only in the detail: 93.44 still left
// there is enough to make the payment count as unpaid.
test.each<[string, Sum[], number | undefined, boolean]>([
  [
    'not as long as its instalment is still to come',
    [overdue('bill', 68.44), toCome('instalment')],
    undefined,
    false,
  ],
  ['not when a part was paid otherwise', [overdue('bill', 20), settled('instalment')], 20, false],
  ['once all of its sums are', [settled('bill'), settled('instalment')], undefined, true],
  ['not before the invoice itself shows it', [settled('bill'), settled('instalment')], 93.44, false],
])('an invoice that was paid by card counts as paid %s', (_, sums, left, paid) => {
  list(...sums);
  const payment = { accountId: '1', invoiceId: 'bill', sums: ['bill', 'instalment'] };
  expect(isPaid(root(left), payment)).toBe(paid);
});

// With no invoiceId the payment is for the whole account, so its listed sums decide: 30 still
// overdue on one of them means unpaid, while 5 on a sum outside the list doesn't matter.
test.each<[string, Sum[], boolean]>([
  ['not when another payment has settled one of them', [settled('bill'), overdue('other', 30)], false],
  ['whatever is owed since', [settled('bill'), settled('other'), overdue('new', 5)], true],
])('all that an account owed counts as paid %s', (_, sums, paid) => {
  list(...sums);
  expect(isPaid(root(), { accountId: '1', sums: ['bill', 'other'] })).toBe(paid);
});

// A null person lists no debt at all, which must not be read as a debt that was settled.
test('nothing counts as paid because nobody could be told what is owed', () => {
  runInAction(() => (stores.invoicesStore.response = { loading: false, data: { consulterPersonne: null } }));
  expect(isPaid(root(), { accountId: '1', sums: ['bill'] })).toBe(false);
});

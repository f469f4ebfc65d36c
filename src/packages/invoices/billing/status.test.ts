/*
 * Checks which single status an invoice gets from the sums recorded for it. Sums are matched by
 * id, either the invoice's own or that of an instalment it bills, and the fixtures below supply
 * one of each. Further cases cover old invoices without any sum, a status that failed to load, and
 * sums that nobody pays.
 */
import { dropFailedItems } from '@/core/gateway/failedItems';

import { InvoicesStatus } from '../enums';
import type { BilledContract, MonthlyInvoice, PaymentObject } from '../types';
import { getInvoiceStatusFromClientStatus, getStatus } from './status';

const migrationDate = '2019-03-10';
const box: BilledContract = { id: '1', typeLigne: 'FIXE' };
const invoice: MonthlyInvoice = { id: 'F1', dateFacturation: '2024-05-02T00:00:00+02:00' };
const withInstalment: MonthlyInvoice = {
  ...invoice,
  edps: [{ idsEchEDP: [{ idEchEDP: 'E1' }] }],
  lignes: [{ numeroLigne: '0639980101', mntEdpLigne: 12 }],
};
/**
 * Still refers to instalment E1, but its line bills 0 for it, so only the first matching sum is
 * read.
 */
const withoutAmount = { ...withInstalment, lignes: [{ mntEdpLigne: 0 }] };
const usage = (statutClient: string): PaymentObject => ({ id: 'F1', sousType: 'USAGE', statutClient });
const instalment = (statutClient: string): PaymentObject => ({ id: 'E1', sousType: 'EDP', statutClient });

const { UNPAID, PENDING, IN_PROGRESS, SCHEDULED_UNPAID, NO_PAYMENT, PAID, NONE } = InvoicesStatus;

// With an instalment billed, the most pressing status wins: due beats paid, unpaid beats due. Sums
// that are neither usage nor instalment are then ignored, which leaves NONE when there are no
// others.
test.each<[string, MonthlyInvoice, PaymentObject[], InvoicesStatus]>([
  ['unpaid', invoice, [usage('IMPAYE')], UNPAID],
  ['paid back in instalments', invoice, [usage('IMPAYE_AVEC_ECHEANCIER')], SCHEDULED_UNPAID],
  ['due', invoice, [usage('A_REGLER')], PENDING],
  ['being debited', invoice, [usage('PRELEVEMENT_EN_COURS')], IN_PROGRESS],
  ['nothing to pay', invoice, [usage('SANS_PAIEMENT')], NO_PAYMENT],
  ['paid', invoice, [usage('PAYE')], PAID],
  ['paid, as the back end has nothing to say of it', invoice, [{ id: 'F1' }], PAID],
  ['due with an unpaid instalment', withInstalment, [usage('A_REGLER'), instalment('IMPAYE')], UNPAID],
  ['paid with an instalment due', withInstalment, [usage('PAYE'), instalment('A_REGLER')], PENDING],
  [
    'billed no instalment: the first sum counts',
    withoutAmount,
    [usage('A_REGLER'), instalment('IMPAYE')],
    PENDING,
  ],
  ['matched by sums of other kinds alone', withInstalment, [{ id: 'F1', sousType: 'AUTRE' }], NONE],
  [
    'unknown among the sums of others',
    invoice,
    [{ id: 'F2', statutClient: 'IMPAYE' }],
    InvoicesStatus.UNKNOWN,
  ],
])('an invoice that is %s', (_, billed, payments, status) => {
  expect(getStatus({ invoice: billed, payments, migrationDate })).toBe(status);
});

// The comparison is strict, and a date without a time is read as midnight UTC: an invoice of
// exactly that instant is no longer "before". An earlier date helps only a plain box, so the other
// contracts, or none, stay unknown.
test.each<[string, BilledContract | undefined, InvoicesStatus]>([
  ['2019-03-09T12:00:00Z', box, PAID],
  ['2019-03-10T00:00:00Z', box, InvoicesStatus.UNKNOWN],
  ['2018-11-20', { ...box, abonnement: { offreKelmar: true } }, InvoicesStatus.UNKNOWN],
  ['2018-11-20', { ...box, typeLigne: 'MOBILE' }, InvoicesStatus.UNKNOWN],
  ['2018-11-20', undefined, InvoicesStatus.UNKNOWN],
])('an invoice of %s whose sums nobody kept, for %j', (dateFacturation, contract, status) => {
  const old = { ...invoice, dateFacturation };
  expect(getStatus({ invoice: old, payments: [], contract, migrationDate })).toBe(status);
});

// A null status would normally read as paid. The recorded error makes it unknown instead, and
// unknown ranks above paid, so the paid instalment does not hide it.
test('an invoice whose status failed is not said to be paid', () => {
  const { data } = dropFailedItems({
    data: { payments: [instalment('PAYE'), { ...usage('PAYE'), statutClient: null }] },
    errors: [{ message: 'Indisponible', path: ['payments', 1, 'statutClient'] }],
  });
  const payments = data!.payments;
  expect(getStatus({ invoice: withInstalment, payments, migrationDate })).toBe(InvoicesStatus.UNKNOWN);
});

test('a sum that nobody pays may go without a word', () => {
  expect(getInvoiceStatusFromClientStatus(usage('SANS_PAIEMENT'), false)).toBe(NONE);
});

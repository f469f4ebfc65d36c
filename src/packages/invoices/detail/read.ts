/*
 * Picks out of the answer what the details of one invoice need: the invoice and its account, the
 * payment objects that settle it, the sums due and disputed, and the payment action. `getDue` and
 * `getDisputed` add up a list of payment objects such as `getPaymentElements` gives.
 * `isAmountLost` tells whether a failure touched the data behind those sums. Missing branches of
 * the answer are stepped over and don't throw.
 */
import { hasFailedField } from '@/core/gateway/failedItems';
import type { GraphError } from '@/core/gateway/GraphClient';
import { hasLosses } from '@/core/gateway/hasLosses';
import type { Maybe } from '@/core/types/Answered';
import { addEuros } from '@/core/utils/money';

import { isAccountLost } from '../billing/accounts';
import { getEDPIds } from '../billing/invoices';
import { PaymentSubType } from '../enums';
import { historyFields } from '../list/failures';
import type { Action, InvoiceAnswer, MonthlyInvoice, PaymentObject } from '../types';

export { getPayments } from '../list/read';

type Answer = Maybe<InvoiceAnswer>;

const creditNote = 'AVR';

/**
 * If several accounts list the invoice, the last one counts. `getInvoiceById` and `getAccountId`
 * both go through here, so they speak of the same account.
 */
const accountWith = (invoiceId: string, answer: Answer) =>
  answer?.consulterPersonne?.factures?.comptesFacturation?.findLast(({ factures }) =>
    factures?.some(({ id }) => id === invoiceId),
  );

export const getInvoiceById = (invoiceId: string, answer: Answer): MonthlyInvoice | undefined =>
  accountWith(invoiceId, answer)?.factures?.find(({ id }) => id === invoiceId);

export const getAccountId = (invoiceId: string, answer: Answer): Maybe<string> =>
  accountWith(invoiceId, answer)?.id;

/** An invoice or an instalment among the unpaid sums, where its disputed part is named. */
export const getLitigation = (answer: Answer, wanted: Maybe<string>): PaymentObject | undefined =>
  (answer?.consulterPersonne?.facturesImpayees?.comptesFacturation ?? [])
    .flatMap(({ objetsPaiement }) => objetsPaiement ?? [])
    .findLast(({ id }) => id === wanted);

/**
 * An element that is not among the unpaid sums, or has no `montantLitige` there, adds 0.
 */
export const getDisputed = (answer: Answer, elements: PaymentObject[]): number =>
  addEuros(elements.map(({ id }) => getLitigation(answer, id)?.montantLitige ?? 0));

export const getEdpsIds = (edps: MonthlyInvoice['edps']): string[] => getEDPIds({ edps });

/** What a payment of the invoice settles: its instalments, then its own charges. */
export function getPaymentElements(
  invoiceId: string,
  edps: MonthlyInvoice['edps'],
  payments: PaymentObject[],
): PaymentObject[] {
  // The order follows the ids in `edps`, not the payments: ids A and B with payments B and A give
  // A, then B. An id without a payment object drops out.
  const instalments = getEdpsIds(edps).flatMap((wanted) => payments.filter(({ id }) => id === wanted));
  // An object that has the invoice's id but another `sousType` is passed over.
  const usage = payments.find(({ id, sousType }) => id === invoiceId && sousType === PaymentSubType.USAGE);
  return usage ? [...instalments, usage] : instalments;
}

/**
 * Credit notes are left out, not subtracted: open amounts of 40 and 10 beside a credit note of 5
 * make 50.
 */
export const getDue = (elements: PaymentObject[]): number =>
  addEuros(
    elements.filter(({ nature }) => nature !== creditNote).map(({ montantOuvert }) => montantOuvert ?? 0),
  );

export const getPaymentAction = (answer: Answer, accountId: string): Action | undefined =>
  answer?.consulterPersonne?.situationFinanciere?.comptesFacturation?.find(({ id }) => id === accountId)
    ?.paymentAction?.[0];

/**
 * Steps of a path may be numbers, hence the conversion before they are compared. An error without
 * a path is not matched.
 */
export const findHistoryError = (errors: Maybe<readonly GraphError[]>): GraphError | undefined =>
  errors?.find(({ path }) => path?.some((step) => historyFields.includes(String(step))));

/** Whether something failed without which the amount to pay can't be trusted. The invoice itself tells its instalments. */
export function isAmountLost(invoiceId: string, answer: Answer): boolean {
  // One failure is enough. `edps` names the instalments to add up, `facturesImpayees` holds the
  // disputed parts, and `situationFinanciere` the payment action; the last two are checked for the
  // account that holds the invoice.
  const invoice = getInvoiceById(invoiceId, answer);
  return (
    hasFailedField(invoice, 'edps') ||
    hasLosses(invoice?.edps) ||
    (['facturesImpayees', 'situationFinanciere'] as const).some((field) =>
      isAccountLost(answer?.consulterPersonne, field, getAccountId(invoiceId, answer)),
    )
  );
}

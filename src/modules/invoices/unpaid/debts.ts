import sortBy from 'lodash/sortBy';

import type { Maybe } from '@/core/types/Answered';
import { addEuros } from '@/core/utils/money';
import {
  ClientStatus,
  getEDPIds,
  getUnpaidParams,
  hasLostAmounts,
  isAccountLost,
  stores,
  UnpaidType,
} from '@/packages/invoices';
import type { InvoiceRow, UnpaidParams } from '@/packages/invoices';

export interface Due {
  /** The ids of what it is made of. */
  sums: string[];
  amount: number;
}

/**
 * The accounts that are known to owe something; undefined as long as the operator has not said. What is to be paid now
 * comes before what is paid in instalments.
 */
export function getDebts(): UnpaidParams[] | undefined {
  const debts = stores.invoicesStore.unpaidInvoices?.comptesFacturation
    ?.filter((account) => !hasLostAmounts(account))
    .map(getUnpaidParams)
    .filter(({ unpaidType }) => unpaidType !== UnpaidType.NO_UNPAID);
  return debts && sortBy(debts, ({ unpaidType }) => unpaidType === UnpaidType.MORATORY);
}

/** The ids of the sums that an invoice asks for: its own charges, and the instalments that it bills. */
export const sumsOfInvoice = (id: string): string[] => [
  id,
  ...getEDPIds(stores.invoicesStore.monthlyInvoices.find((invoice) => invoice.id === id) ?? {}),
];

/** The ids of the sums that a payment of all that an account owes settles. */
export const sumsOf = ({ unpaidPaymentActionParams }: UnpaidParams): string[] =>
  (unpaidPaymentActionParams.objetsPaiement ?? []).flatMap(({ id }) => id || []);

/** Something of an invoice is still to come. Only of what is overdue does the list say how much is left. */
export function isPartlyPending(id: string): boolean {
  const own = sumsOfInvoice(id);
  return stores.invoicesStore.payments.some(
    (sum) => own.includes(sum.id ?? '') && sum.statutClient === ClientStatus.PENDING,
  );
}

interface Left {
  amount: number;
  /** What the customer contests beside it, and is not asked for. */
  disputed: number;
}

/**
 * What is left to pay of an invoice that is wholly overdue; undefined of any other, and when nobody has said. What is
 * contested is told of the whole account: of several invoices, nobody knows whose it is, unless it is all of them.
 */
export function leftOf({ id }: Pick<InvoiceRow, 'id'>): Left | undefined {
  const { unpaidInvoices } = stores.invoicesStore;
  if (isPartlyPending(id)) return undefined;
  const own = sumsOfInvoice(id);
  for (const account of unpaidInvoices?.comptesFacturation ?? []) {
    const { objetsPaiement, soldeImpaye, soldeLitige } = account;
    const owed = (objetsPaiement ?? []).filter((sum) => sum.montantOuvert != null);
    const sums = owed.filter((sum) => own.includes(sum.id ?? ''));
    if (sums.length === 0) continue;
    if (isDebtLost(account.id)) return undefined;
    const open = addEuros(sums.map(({ montantOuvert }) => montantOuvert ?? 0));
    const disputed = soldeLitige ?? 0;
    if (disputed >= (soldeImpaye ?? 0)) return { amount: 0, disputed: open };
    if (disputed > 0 && sums.length < owed.length) return undefined;
    return { amount: addEuros([open, -disputed]), disputed };
  }
  return undefined;
}

/** What a payment of the account is charged: the disputed part is not asked for. */
export const undisputedOf = ({ amount }: UnpaidParams): number =>
  addEuros([amount.unpaid ?? 0, -(amount.dispute ?? 0)]);

/** What an account owes is missing from the last answer, or a part of it: no sum of it holds. */
export const isDebtLost = (idAccount: Maybe<string>): boolean =>
  isAccountLost(stores.invoicesStore.data?.consulterPersonne, 'facturesImpayees', idAccount);

/** It could not be read again, or not in whole. */
export const hasDebtFailed = (idAccount: Maybe<string>): boolean =>
  stores.invoicesStore.hasFailed || isDebtLost(idAccount);

/** What is paid in instalments isn't asked for now. */
const isScheduled = (id: string): boolean =>
  stores.invoicesStore.payments.some(
    (sum) => sum.id === id && sum.statutClient === ClientStatus.SCHEDULED_UNPAID,
  );

/** What each account is asked to pay now; undefined when the last answer doesn't tell it of all. */
export function getDues(): Due[] | undefined {
  const { errors, hasFailed } = stores.invoicesStore;
  return hasFailed || errors?.some(({ path }) => path?.[1] === 'facturesImpayees')
    ? undefined
    : getDebts()
        ?.map((debt) => ({ sums: sumsOf(debt).filter((id) => !isScheduled(id)), amount: undisputedOf(debt) }))
        .filter(({ sums, amount }) => sums.length > 0 || amount > 0);
}

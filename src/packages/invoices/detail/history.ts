/*
 * Builds the history of an invoice's payments by joining letterings with received payments.
 * `getLetterings` collects the letterings of the wanted payment objects, `getLetteringsPayments`
 * picks the payments whose ids are among the given references, and `getHistoryItems` joins both
 * into at most one item per payment. `latestFirst` sorts a copy, so the list it is given keeps its
 * order.
 */
import type { Maybe } from '@/core/types/Answered';
import { addEuros } from '@/core/utils/money';

import type { InvoiceAnswer, Lettering, PaymentObject, ReceivedPayment } from '../types';

/** A payment that was put towards an invoice. */
export interface HistoryItem {
  /** The part of it that went to this invoice. */
  total: number;
  /** The whole payment. */
  amount: Maybe<number>;
  label: Maybe<string>;
  reference: Maybe<string>;
  date: Maybe<string>;
  /** These belong to a payment that did not go through. */
  state?: string;
  rejectionDate?: Maybe<string>;
  rejectionReason?: string;
}

export const getLetterings = (ids: string[], payments: PaymentObject[]): Lettering[] =>
  payments.filter(({ id }) => !!id && ids.includes(id)).flatMap(({ lettrages }) => lettrages?.items ?? []);

export const getLetteringsPayments = (
  answer: Maybe<InvoiceAnswer>,
  references: Maybe<string>[],
): ReceivedPayment[] =>
  (answer?.consulterPersonne?.paiements?.comptesFacturation ?? [])
    .flatMap(({ paiements }) => paiements ?? [])
    .filter(({ id }) => !!id && references.includes(id));

function toHistoryItem(payment: ReceivedPayment, letterings: Lettering[]): HistoryItem {
  const date = payment.dateValeur ?? payment.datePaiement;
  const item = {
    total: addEuros(letterings.map(({ montantLettre }) => montantLettre ?? 0)),
    amount: payment.montant,
    label: payment.libelle,
    reference: payment.reference,
    date,
  };
  if (!payment.etat) return item;
  // With a state, the payment's own date moves to `rejectionDate`, and `dateDelettrage` becomes
  // the item's date if there is one. Both this date and the reason come from the first lettering
  // alone, though the total adds up all of them.
  const { dateDelettrage, rejet } = letterings[0] ?? {};
  return {
    ...item,
    date: dateDelettrage ?? date,
    state: payment.etat,
    rejectionDate: date,
    ...(rejet?.motifRejet && { rejectionReason: rejet.motifRejet }),
  };
}

export const getHistoryItems = (letterings: Lettering[], payments: ReceivedPayment[]): HistoryItem[] =>
  payments.flatMap((payment) => {
    // Two letterings of 30 and 12.5 that refer to one payment make a single item with a total of
    // 42.5.
    const own = letterings.filter(({ reference }) => reference === payment.id);
    return own.length > 0 ? toHistoryItem(payment, own) : [];
  });

/**
 * A missing or unreadable date counts as 0, because NaN would make the sort order unpredictable.
 */
const timeOf = ({ date }: HistoryItem) => Date.parse(date ?? '') || 0;

export const latestFirst = (items: HistoryItem[]): HistoryItem[] =>
  [...items].sort((a, b) => timeOf(b) - timeOf(a));

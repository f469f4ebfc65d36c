import { InvoicesStatus } from '@/packages/invoices';
import type { InvoiceRow } from '@/packages/invoices';

import { PAYMENT_STATUS } from '../constants';
import { isPaymentPA } from '../statuses';

/** The kind of a payment, as statistics call it. */
export function paymentKindOf(invoice: InvoiceRow | undefined): string {
  const isOverdue =
    !invoice ||
    invoice.status === InvoicesStatus.UNPAID ||
    invoice.status === InvoicesStatus.SCHEDULED_UNPAID;
  if (isOverdue) return 'typeFacture=Paiement_Impaye';
  return isPaymentPA(invoice) ? 'typeFacture=Paiement_CB' : 'typeFacture=Paiement_NPA';
}

/** What an address of the provider says of the payment; nothing while it is still going on. */
export function outcomeOf(url: string): PAYMENT_STATUS | undefined {
  const value = /^[^?#]*\?(?:[^#]*?&)??paiement=([^&#]*)/.exec(url)?.[1];
  if (!value) return undefined;
  return Object.values(PAYMENT_STATUS).find((known: string) => known === value) ?? PAYMENT_STATUS.ANNULE;
}

export const paymentPage = (page: string, variablesSpecifiques?: string) => ({
  page,
  pageCategorie: 'Information',
  parcours: 'Paiement',
  univers: 'Factures',
  variablesSpecifiques,
});

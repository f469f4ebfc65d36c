/*
 * Turns the three kinds of invoice into one row shape, so that a list can show, sort and group
 * them together. Monthly invoices need the payments, contracts and migration date beside them to
 * find their lines and status; manual and purchased ones get no lines and the status NONE. A
 * missing id becomes an empty string, and a missing download leaves the row without that action.
 */
import type { Maybe } from '@/core/types/Answered';

import { getContractWithLines, getSarvoLine } from '../billing/contracts';
import { getLines, getMonthlyDownloadLink } from '../billing/invoices';
import { getLink } from '../billing/links';
import { getProductName, getPurchaseDownloadLink, getPurchaseType } from '../billing/purchases';
import { getStatus } from '../billing/status';
import { DocumentType, InvoicesStatus, InvoicesType } from '../enums';
import type {
  BilledContract,
  DownloadLinks,
  InvoiceRow,
  ManualInvoice,
  MonthlyInvoice,
  Order,
  PaymentObject,
  PurchaseDocument,
} from '../types';

interface Known {
  payments: PaymentObject[];
  contracts: Maybe<BilledContract[]>;
  migrationDate: string;
}

/**
 * Lets 0 and negative amounts through, but turns null, undefined and NaN into undefined.
 */
const asAmount = (amount: Maybe<number>) => (Number.isFinite(amount) ? amount : undefined);

/**
 * Returns an object to spread, so that without a link the key "download" is absent rather than
 * undefined.
 */
const toDownload = (download: Maybe<DownloadLinks>) => (download ? { download } : {});

/**
 * A balance of 0 falls through to the invoice's total: 0 and 30 give 30, while a balance of -5
 * stays -5.
 */
export function monthlyToTable(
  invoice: MonthlyInvoice & { accountId: Maybe<string> },
  { payments, contracts, migrationDate }: Known,
): InvoiceRow {
  const id = invoice.id ?? '';
  const numbers = getLines(invoice);
  const contract = getContractWithLines(contracts, numbers);
  // The paired line belongs to the contract, not to the invoice, so it is added after the
  // invoice's own numbers.
  const paired = getSarvoLine(contract?.contratAppaireSarvo);
  return {
    id,
    date: invoice.dateFacturation,
    debitDate: invoice.dateLimitePaieFacture,
    type: InvoicesType.MONTHLY,
    paymentType: invoice.typePaieFacture,
    lines: paired ? [...numbers, paired] : numbers,
    // Where the balance is nothing, the list still says what the month cost.
    amount: asAmount(invoice.soldeApresFacture) || asAmount(invoice.mntTotFacture),
    status: getStatus({ invoice, payments, contract, migrationDate }),
    actions: { show: { route: 'invoice', invoiceId: id }, ...toDownload(getMonthlyDownloadLink(invoice)) },
    duplicate: { idDocument: id, typeDocument: DocumentType, idCompte: invoice.accountId },
  };
}

export const manualToTable = (invoice: ManualInvoice): InvoiceRow => ({
  id: invoice.id ?? '',
  date: invoice.dateFacturation,
  type: InvoicesType.MANUAL,
  lines: [],
  amount: asAmount(invoice.mntTotFacture),
  status: InvoicesStatus.NONE,
  actions: toDownload(getLink(invoice, 'facturePDF')?.href),
});

/**
 * The fallback comes before String(), which would otherwise turn a missing id into the text
 * "undefined".
 */
export const purchaseToTable = (document: PurchaseDocument, orders: Order[]): InvoiceRow => ({
  id: String(document.idDocument ?? ''),
  date: document.dateCreation,
  type: InvoicesType.PURCHASE,
  purchaseType: getPurchaseType(document.typeDocument),
  productName: getProductName(document.commande?.idCommande, orders),
  lines: [],
  amount: asAmount(document.montantTTC),
  status: InvoicesStatus.NONE,
  actions: toDownload(getPurchaseDownloadLink(document)),
});

/*
 * Turns a monthly invoice and its lines into plain objects for display. `mapInvoiceDetails` looks
 * up the contract behind the invoice's lines, passes it on to work out the status, and sends each
 * line through `mapLineDetails`. The exported types are inferred from what the two functions
 * return, so changing a returned object changes them as well.
 */
import { hasFailedField } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';
import { addEuros } from '@/core/utils/money';

import { getContractWithLines, getPlan } from '../billing/contracts';
import {
  getCredit,
  getLines,
  getMonthlyDownloadLink,
  getSections,
  getSpread,
  getTotal,
} from '../billing/invoices';
import { getStatus } from '../billing/status';
import { DocumentType } from '../enums';
import type { BilledContract, InvoiceLine, MonthlyInvoice, PaymentObject } from '../types';

export function mapLineDetails(line: InvoiceLine, contracts: BilledContract[]) {
  const sections = getSections(line);
  // The total adds the spread to the section amounts: sections of 20 and 5 with a spread of 10
  // make 35. If `rubriques` failed it is undefined, since a sum of what is left would pass for the
  // whole.
  const spread = getSpread(line);
  return {
    number: line.numeroLigne,
    plan: getPlan(line.numeroLigne ?? '', contracts),
    sections,
    spread,
    total: hasFailedField(line, 'rubriques')
      ? undefined
      : addEuros([...sections.map(({ amount }) => amount), spread]),
  };
}

interface Known {
  accountId: Maybe<string>;
  contracts: BilledContract[];
  payments: PaymentObject[];
  migrationDate: string;
}

export function mapInvoiceDetails(invoice: MonthlyInvoice, known: Known) {
  const { accountId, contracts, payments, migrationDate } = known;
  // The same contracts serve twice: here for the invoice as a whole, and below for the plan of
  // each line.
  const contract = getContractWithLines(contracts, getLines(invoice));
  return {
    id: invoice.id,
    date: invoice.dateFacturation,
    debitDate: invoice.dateLimitePaieFacture,
    paymentType: invoice.typePaieFacture,
    status: getStatus({ invoice, payments, contract, migrationDate }),
    lines: (invoice.lignes ?? []).map((line) => mapLineDetails(line, contracts)),
    total: getTotal(invoice),
    credit: getCredit(invoice),
    duplicate: { idDocument: invoice.id, typeDocument: DocumentType, idCompte: accountId },
    download: getMonthlyDownloadLink(invoice),
    ...(contract?.typeLigne && { lineType: contract.typeLigne }),
  };
}

export type LineDetails = ReturnType<typeof mapLineDetails>;
export type InvoiceDetails = ReturnType<typeof mapInvoiceDetails>;

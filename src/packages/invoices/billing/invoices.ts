import { amountOf, hasFailedField } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';

import { InvoicesType, SectionType } from '../enums';
import type { ChargeSection, DownloadLinks, InvoiceLine, InvoiceRow, MonthlyInvoice } from '../types';

export interface Charge {
  label: Maybe<string>;
  /** Undefined when it failed, as for all amounts here. */
  amount: number | undefined;
  type: Maybe<string>;
}

export const getLines = ({ lignes }: MonthlyInvoice): string[] =>
  lignes?.flatMap(({ numeroLigne }) => numeroLigne || []) ?? [];

/** Whether an invoice bills an instalment of something bought. */
export const hasEdpAmount = ({ lignes }: MonthlyInvoice): boolean =>
  lignes?.some(({ mntEdpLigne }) => !!mntEdpLigne) ?? false;

export const getSpread = (line: InvoiceLine): number | undefined => amountOf(line, 'mntEdpLigne');

/** What a line is charged for. Purchases of digital goods are named one by one, nothing that costs nothing is. */
export function getSections({ rubriques }: InvoiceLine): Charge[] {
  const single = (section: ChargeSection): ChargeSection[] =>
    section.type === SectionType.TAVEX && !hasFailedField(section, 'sousRubriques')
      ? (section.sousRubriques ?? [])
      : [section];
  return (rubriques ?? [])
    .flatMap(single)
    .map((charge) => ({ label: charge.libelle, amount: amountOf(charge, 'montant'), type: charge.type }))
    .filter(({ amount }) => amount !== 0);
}

export const isMonthly = ({ type }: Pick<InvoiceRow, 'type'>): boolean => type === InvoicesType.MONTHLY;

export const getBillingAccountById = <Account extends { id?: Maybe<string> }>(
  accounts: Maybe<Account[]>,
  wanted: string,
): Account | undefined => accounts?.find(({ id }) => id === wanted);

/** The ids of the instalments that an invoice bills. */
export const getEDPIds = ({ edps }: MonthlyInvoice): string[] =>
  (edps ?? []).flatMap(({ idsEchEDP }) => (idsEchEDP ?? []).flatMap(({ idEchEDP }) => idEchEDP ?? []));

/** What there is to pay: the balance, which may well be nothing, or the invoice's own amount without one. */
export const getTotal = (invoice: MonthlyInvoice): number | undefined =>
  hasFailedField(invoice, 'soldeApresFacture')
    ? undefined
    : (invoice.soldeApresFacture ?? amountOf(invoice, 'mntTotFacture'));

/** What the operator owed the customer before the invoice, as a negative amount. */
export const getCredit = ({ soldeFacturePrec }: MonthlyInvoice): number =>
  soldeFacturePrec && soldeFacturePrec < 0 ? soldeFacturePrec : 0;

export function getMonthlyDownloadLink({
  facturePDF,
  facturePDFDF,
}: MonthlyInvoice): DownloadLinks | undefined {
  const pdf = facturePDF?.[0]?.href;
  const pdfdf = facturePDFDF?.[0]?.href;
  return pdf && pdfdf ? { pdf, pdfdf } : pdf || pdfdf || undefined;
}

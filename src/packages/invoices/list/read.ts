/*
 * Flattens the nested answer of the invoices request into plain arrays, account by account. A
 * missing level of the answer becomes an empty array, so a caller gets a total of 0 or an empty
 * list instead of an exception. Full invoices come from the lists, while totals, years and lines
 * are derived from the separate metadata entries, which hold a few fields per invoice. Nothing is
 * kept between calls: each getter walks the answer again.
 */
import type { Maybe } from '@/core/types/Answered';

import { formatDate } from '../billing/formats';
import type {
  InvoicesAnswer,
  LetteringsAnswer,
  ManualInvoice,
  MonthlyInvoice,
  MonthlySummary,
  PaymentObject,
} from '../types';

type Answer = Maybe<InvoicesAnswer>;

/** What is known of all invoices of a kind, on view or not. */
export interface Metadata {
  total: number;
  /** One for each invoice. */
  years: number[];
}

export interface MonthlyMetadata extends Metadata {
  lines: string[];
}

/**
 * A date whose year doesn't come out as a number gives [], which flatMap drops. Repeated years
 * stay: two dates in 2024 and one in 2023 give [2024, 2024, 2023].
 */
const yearsOf = (dates: Maybe<string>[]): number[] =>
  dates.flatMap((date) => Number(formatDate(date, 'yyyy')) || []);

/**
 * Puts the sums of all accounts into one list, without saying which account each came from.
 */
export const getPayments = (answer: Answer | LetteringsAnswer): PaymentObject[] =>
  (answer?.consulterPersonne?.situationFinanciere?.comptesFacturation ?? []).flatMap(
    ({ objetsPaiement }) => objetsPaiement ?? [],
  );

/** Each invoice knows the account that it belongs to. */
export const getMonthlyInvoices = (answer: Answer): (MonthlyInvoice & { accountId: Maybe<string> })[] =>
  (answer?.consulterPersonne?.factures?.comptesFacturation ?? []).flatMap(({ id, factures }) =>
    (factures ?? []).map((invoice) => ({ ...invoice, accountId: id })),
  );

const getMonthlySummaries = (answer: Answer): MonthlySummary[] =>
  (answer?.consulterPersonne?.monthlyMetadata?.comptesFacturation ?? []).flatMap(
    ({ factures }) => factures ?? [],
  );

export const getMonthlyTotal = (answer: Answer): number => getMonthlySummaries(answer).length;

/**
 * The Set names a line once, at its first appearance, however many invoices mention it; empty
 * numbers are dropped before that.
 */
export const getMonthlyLines = (answer: Answer): string[] => [
  ...new Set(
    getMonthlySummaries(answer).flatMap(({ lignes }) =>
      (lignes ?? []).flatMap(({ numeroLigne }) => numeroLigne || []),
    ),
  ),
];

export const getMonthlyYears = (answer: Answer): number[] =>
  yearsOf(getMonthlySummaries(answer).map(({ dateFacturation }) => dateFacturation));

export const getMonthlyMetadata = (answer: Answer): MonthlyMetadata => ({
  total: getMonthlyTotal(answer),
  lines: getMonthlyLines(answer),
  years: getMonthlyYears(answer),
});

/**
 * Manual invoices and their summaries both hang on the billing accounts, so both getters start
 * here.
 */
const getAccounts = (answer: Answer) => answer?.consulterPersonne?.comptesFacturation?.items ?? [];

export const getManualInvoices = (answer: Answer): ManualInvoice[] =>
  getAccounts(answer).flatMap(({ facturesManuelles }) => facturesManuelles?.items ?? []);

const getManualSummaries = (answer: Answer) =>
  getAccounts(answer).flatMap(({ manualMetadata }) => manualMetadata?.items ?? []);

export const getManualTotal = (answer: Answer): number => getManualSummaries(answer).length;

export const getManualYears = (answer: Answer): number[] =>
  yearsOf(getManualSummaries(answer).map(({ dateFacturation }) => dateFacturation));

export const getManualMetadata = (answer: Answer): Metadata => ({
  total: getManualTotal(answer),
  years: getManualYears(answer),
});

/**
 * Purchases hang on the person, not on an account, so there is one list and nothing to flatten.
 */
const getPurchaseSummaries = (answer: Answer) =>
  answer?.consulterPersonne?.rechercherDocuments?.purchaseMetadata ?? [];

export const getPurchaseTotal = (answer: Answer): number => getPurchaseSummaries(answer).length;

export const getPurchaseYears = (answer: Answer): number[] =>
  yearsOf(getPurchaseSummaries(answer).map(({ dateCreation }) => dateCreation));

export const getPurchaseMetadata = (answer: Answer): Metadata => ({
  total: getPurchaseTotal(answer),
  years: getPurchaseYears(answer),
});

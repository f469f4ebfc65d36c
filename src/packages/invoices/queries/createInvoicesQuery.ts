/*
 * Writes the GraphQL request for invoices from a selection of ids, filters and parts to skip. The
 * selection is first reduced to yes-or-no flags and ready-made filter directives, which are then
 * written into the text of the document. Only the person and the limit n stay variables, so
 * another selection means another document. A list and its metadata share one filter, but only the
 * list is cut at n, so the metadata can count beyond what is shown.
 */
import { graphDocument } from '@/core/gateway/graphDocument';
import type { GraphDocument } from '@/core/gateway/graphDocument';

import { InvoicesFilterDateType, InvoicesFilterType, InvoicesType, PurchaseList } from '../enums';
import type { InvoiceFilter, InvoicesAnswer } from '../types';
import { Contracts, Finances, Invoices, Moratories, Orders } from './fragments';
import { and, createQuery, includes, includesMap, isolate, or, range } from './spl';

type Filter = Pick<InvoiceFilter, 'type' | 'value'>;

export interface InvoicesSelection {
  /** Only these monthly invoices; nothing else is asked for when they are given. */
  ids?: string[] | undefined;
  /**
   * Years are joined by OR, and so are lines; a kind of invoice is recognised by its value, not by
   * its type.
   */
  filters?: Filter[] | undefined;
  /** What the caller knows, or doesn't show. */
  skip?: { moratories?: boolean; contract?: boolean; unpaidInvoices?: boolean } | undefined;
  /** The application doesn't offer another billing day, so it need not know whether there may be one. */
  isArdex?: boolean | undefined;
}

/**
 * Compared as plain strings, because a filter's value may also be a year or a line.
 */
const kinds: string[] = Object.values(InvoicesType);
const isOfType =
  (wanted: InvoicesFilterType) =>
  ({ type }: Filter) =>
    type === wanted;

export const hasLineFilter = (filters: Filter[]): boolean => filters.some(isOfType(InvoicesFilterType.LINES));

/** Whether a kind of invoice is asked for: each is, unless the filters name some. */
export const isIncluded = (hasTypeFilter: boolean, filters: Filter[], kind: string): boolean =>
  !hasTypeFilter || filters.some(({ value }) => value === kind);

/** Any of the years, and any of the lines. */
export function buildQuery(dateField: InvoicesFilterDateType, years: Filter[], lines: Filter[] = []): string {
  // The range is itself an AND of two bounds, so it gets brackets before the years are joined by
  // OR.
  const inYear = ({ value }: Filter) => isolate(range(dateField, parseInt(value, 10)));
  const forLine = ({ value }: Filter) => includesMap(value, 'lignes', 'numeroLigne');
  // Gives "((range 1) OR (range 2))" for two years, and an empty text for none, which "and" then
  // leaves out.
  const anyOf = (conditions: string[]) => (conditions.length ? isolate(or(...conditions)) : '');
  return and(anyOf(years.map(inYear)), anyOf(lines.map(forLine)));
}

/**
 * An empty expression must stay empty: "()" would count as a condition and end up in the query.
 */
const isolateAny = (expression: string) => expression && isolate(expression);

/**
 * Given ids switch off the manual, purchase, moratory and unpaid parts. Contracts depend on skip
 * alone, and monthly invoices on the type filters.
 */
function choose({ ids, filters = [], skip = {} }: InvoicesSelection) {
  // A filter for 2024 alone leaves every kind in; adding one for the monthly kind turns the manual
  // and purchase parts off, and the moratories with the manual ones.
  const hasTypeFilter = filters.some(({ value }) => kinds.includes(value));
  const asksFor = (kind: InvoicesType) => isIncluded(hasTypeFilter, filters, kind);
  const years = filters.filter(isOfType(InvoicesFilterType.YEARS));
  // Lines narrow the monthly invoices only; the manual and purchase filters are built from the
  // years.
  const lines = filters.filter(isOfType(InvoicesFilterType.LINES));
  const { BILLING, CREATION } = InvoicesFilterDateType;
  return {
    hasManual: !ids && asksFor(InvoicesType.MANUAL),
    hasMonthly: asksFor(InvoicesType.MONTHLY),
    hasPurchases: !ids && asksFor(InvoicesType.PURCHASE),
    hasMoratories: !ids && asksFor(InvoicesType.MANUAL) && !skip.moratories,
    hasContracts: !skip.contract,
    hasUnpaid: !ids && !skip.unpaidInvoices,
    manualFilter: createQuery(buildQuery(BILLING, years)),
    monthlyFilter: createQuery(
      and(ids ? isolate(includes('idFacture', ids)) : '', isolateAny(buildQuery(BILLING, years, lines))),
    ),
    purchaseFilter: createQuery(
      and(
        isolate(includes('typeDocument', Object.values(PurchaseList))),
        isolateAny(buildQuery(CREATION, years)),
      ),
    ),
  };
}

const fragments = [
  Contracts.fragments.paid,
  Contracts.fragments.signed,
  Contracts.fragments.used,
  Finances.fragments.situation,
  Invoices.fragments.manual,
  Invoices.fragments.monthly,
  Invoices.fragments.monthlyDuplicates,
  Invoices.fragments.purchase,
  Moratories.fragments.list,
  Orders.fragments.commercials,
].join('');

/**
 * Placed inside each billing account, unless isArdex is set.
 */
const cycleChange = `
  eligibiliteChangementCycleFacturation {
    changementCycleFacturation { eligibilite { _actionsList { rel } } }
  }
`;

/**
 * The request for a person's invoices. Each list comes with its metadata: the same invoices in a few words,
 * all of them, so that the application knows how many there are and what they can be narrowed to.
 */
export function createInvoicesQuery(
  selection: InvoicesSelection,
): GraphDocument<InvoicesAnswer, { personId: string; n: number }> {
  const wanted = choose(selection);
  const { manualFilter, monthlyFilter, purchaseFilter } = wanted;
  return graphDocument(`
    query GetInvoices($personId: String!, $n: Int!) {
      consulterPersonne(id: $personId) {
        commandesCommerciales { ...OrdersCommercials }
        comptesFacturation @include(if: ${wanted.hasManual}) {
          _linksList { rel }
          items {
            id modePaiement
            contratsPayes { ...ContractsPaid }
            facturesManuelles @catch(error: 404) ${manualFilter}
              @sort(by: "dateFacturation", order: "desc") @limit(n: $n) { ...InvoicesManual }
            manualMetadata: facturesManuelles @catch(error: 404) ${manualFilter} {
              items { idFacture dateFacturation }
            }
            ${selection.isArdex ? '' : cycleChange}
            _linksList { rel }
          }
        }
        facturesImpayees @include(if: ${wanted.hasUnpaid}) {
          comptesFacturation {
            id soldeImpaye soldeMoratoire soldeLitige
            objetsPaiement {
              id montantInitial statut etat nature type modePaiement montantOuvert dateFacturation
              dateLimitePaiement commandeEncours sousType libelle
            }
          }
        }
        moratoires @include(if: ${wanted.hasMoratories}) @headers(input: [{ key: "X-Version", value: "2" }]) {
          ...MoratoriesList
        }
        factures @include(if: ${wanted.hasMonthly}) {
          ...InvoicesMonthlyDuplicates
          comptesFacturation {
            id
            factures ${monthlyFilter} @sort(by: "dateFacturation", order: "desc") @limit(n: $n) {
              ...InvoicesMonthly
            }
          }
        }
        monthlyMetadata: factures @include(if: ${wanted.hasMonthly}) {
          comptesFacturation {
            factures ${monthlyFilter} { idFacture dateFacturation lignes { numeroLigne } }
          }
        }
        rechercherDocuments @include(if: ${wanted.hasPurchases}) {
          documents ${purchaseFilter} @limit(n: $n) { ...InvoicesPurchase }
          purchaseMetadata: documents ${purchaseFilter} { idDocument dateCreation }
        }
        contratsSignes @include(if: ${wanted.hasContracts}) { ...ContractsSigned }
        contratsUtilises @include(if: ${wanted.hasContracts}) { ...ContractsUsed }
        situationFinanciere @headers(input: [{ key: "X-Version", value: "2" }]) { ...FinancesSituation }
      }
    }
    ${fragments}
  `);
}

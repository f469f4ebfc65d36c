/*
 * Gathers the request documents for invoices: the whole list, a narrowed list, a single invoice
 * and the payments that settled given sums. The lists come from the shared builder, while the
 * other two are written out here, with the single invoice borrowing the shared fragments so that
 * its contracts and monthly fields keep the same shape as in the list. Their expressions name :id
 * and :ids, which must match the variable names that the caller sends.
 */
import { graphDocument } from '@/core/gateway/graphDocument';

import type { InvoiceAnswer, LetteringsAnswer } from '../types';
import { createInvoicesQuery } from './createInvoicesQuery';
import { Contracts, Invoices } from './fragments';

/** All invoices, with everything that the operator knows beside them. */
export const GET_INVOICES = createInvoicesQuery({});

/**
 * This is the builder itself, not a document: it has to be called with a selection and makes a new
 * document each time. GET_INVOICES, by contrast, is built once, when the module loads, with an
 * empty selection and so without limits on kind, year or line.
 */
export const GET_FILTERED_INVOICES = createInvoicesQuery;

/** The variable of an expression comes with the request; the document itself must not declare it. */
export const GET_INVOICE_BY_ID = graphDocument<InvoiceAnswer, { id: string; personId: string }>(`
  query GetInvoiceById($personId: String!) {
    consulterPersonne(id: $personId) {
      factures {
        ...InvoicesMonthlyDuplicates
        comptesFacturation {
          id
          factures @SPL(query: "idFacture = :id") { ...InvoicesMonthly soldeFacturePrec }
        }
      }
      facturesImpayees { comptesFacturation { id objetsPaiement { id montantOuvert montantLitige } } }
      situationFinanciere @headers(input: [{ key: "X-Version", value: "2" }]) {
        comptesFacturation {
          id
          paymentAction: _actionsList @filter(field: "rel", value: "demanderPaiement") { action }
          objetsPaiement { id lettrages { items { reference } } }
        }
      }
      paiements {
        comptesFacturation {
          paiements { id reference libelle montant etat dateValeur datePaiement }
        }
      }
      contratsSignes { ...ContractsSigned }
      contratsUtilises { ...ContractsUsed }
    }
  }
  ${Contracts.fragments.signed}
  ${Contracts.fragments.used}
  ${Invoices.fragments.monthly}
  ${Invoices.fragments.monthlyDuplicates}
`);

/** Which payments settled the sums with these ids, written "[a,b]". */
export const GET_LETTERINGS = graphDocument<LetteringsAnswer, { personId: string; ids: string }>(`
  query GetLetterings($personId: String!) {
    consulterPersonne(id: $personId) {
      situationFinanciere @headers(input: [{ key: "X-Version", value: "2" }]) {
        comptesFacturation {
          id
          objetsPaiement @SPL(query: "id IN :ids") {
            id nature statutClient type sousType montantOuvert
            lettrages { items { reference dateDelettrage montantLettre rejet { motifRejet } } }
          }
        }
      }
    }
  }
`);

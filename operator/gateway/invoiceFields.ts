import { isFuture } from 'date-fns/isFuture';

import { addEuros } from '@/core/utils/money';

import { dueDateOf, isOverdue, overdueOf } from '../people/billing';
import { contractOrdersOf, contractPapersOf } from '../features/account/papers';
import type { Bill, BillingAccount, ManualBill, Purchase, Sum } from '../people/billing';
import type { Customer } from '../people/Customer';

const newestFirst = <Dated extends { dateCreation: string }>(list: Dated[]) =>
  list.toSorted((a, b) => b.dateCreation.localeCompare(a.dateCreation));

const invoiceOf = ({ documents, ...bill }: Bill) => ({
  ...bill,
  _linksList: documents.map((rel) => ({ rel, href: `/factures/${bill.idFacture}/${rel}` })),
});

const manualInvoiceOf = (bill: ManualBill) => ({
  ...bill,
  _linksList: [{ rel: 'facturePDF', href: `/factures/${bill.idFacture}/facturePDF` }],
});

const documentOf = ({ product: _, ...purchase }: Purchase) => ({
  ...purchase,
  commande: { idCommande: `C${purchase.idDocument}` },
  _linksList: [
    { rel: 'recupererLienTelechargementUniversel', href: `/factures/${purchase.idDocument}/facturePDF` },
  ],
});

const orderOf = ({ idDocument, product }: Purchase) => ({
  id: `C${idDocument}`,
  offresAchetees: [
    {
      elementsCommandes: [{ libelleCommercial: product, type: 'OFFRE_PRODUIT', typeProduit: 'TERMINAL' }],
    },
  ],
});

/** What was put towards a sum: the payment of its due day, which the bank may have sent back, and those by card. */
function receiptsOf(sum: Sum, { isDebited }: BillingAccount) {
  const { id, dateFacturation, montantInitial, montantOuvert, isRejected, cardPayments = [] } = sum;
  const dueDate = dueDateOf(dateFacturation);
  const date = isFuture(dueDate) ? dateFacturation : dueDate;
  const byCard = cardPayments.map((payment) => ({ ...payment, means: 'carte bancaire', isRejected: false }));
  const paid = addEuros([montantInitial, -montantOuvert, ...byCard.map(({ share }) => -share)]);
  // What a credit balance covered was never paid.
  const owed = sum.statutClient === 'SANS_PAIEMENT' ? 0 : paid;
  const amount = isRejected ? montantInitial : owed;
  const means = isDebited ? 'prélèvement' : 'carte bancaire';
  return amount > 0 ? [{ id: `P${id}`, date, amount, share: amount, means, isRejected }, ...byCard] : byCard;
}

const sumOf = (sum: Sum, account: BillingAccount) => ({
  ...sum,
  type: isOverdue(sum) ? 'IMPAYE' : 'FACTURE',
  nature: 'FAC',
  lettrages: {
    items: receiptsOf(sum, account).map(({ id, date, share, isRejected }) => ({
      reference: id,
      dateDelettrage: isRejected ? date : null,
      montantLettre: share,
      rejet: isRejected ? { motifRejet: 'Provision insuffisante' } : null,
    })),
  },
});

function paymentsOf(account: BillingAccount) {
  const receipts = account.sums.flatMap((sum) => receiptsOf(sum, account));
  const byId = new Map(receipts.map((receipt) => [receipt.id, receipt]));
  return [...byId.values()].map(({ id, date, amount, means, isRejected }) => ({
    id,
    reference: id,
    libelle: means,
    montant: amount,
    etat: isRejected ? 'REJECTED' : null,
    dateValeur: date,
    datePaiement: date,
  }));
}

const actionsOf = ({ id }: Pick<BillingAccount, 'id'>) => [
  { rel: 'demanderPaiement', action: `/comptes-facturation/${id}/demandes-paiement` },
];

function unpaidOf(account: BillingAccount) {
  const { id, sums, instalmentPlan } = account;
  const owed = sums.filter(isOverdue);
  return {
    id,
    soldeImpaye: overdueOf(account),
    soldeLitige: addEuros(owed.map(({ montantLitige }) => montantLitige)),
    soldeMoratoire: addEuros(instalmentPlan?.amounts ?? []),
    objetsPaiement: owed.map((sum) => sumOf(sum, account)),
  };
}

const moratoryOf = ({ id, instalmentPlan }: BillingAccount) => ({
  id,
  _actionsList: actionsOf({ id }),
  moratoires: instalmentPlan
    ? [
        {
          id: `M${id}`,
          dateCreation: instalmentPlan.dateCreation,
          objetsPaiement: instalmentPlan.amounts.map((montantEcheance, index) => ({
            statutClient: index === 0 ? 'A_REGLER' : 'A_VENIR',
            type: 'MORATOIRE',
            montantEcheance,
            montantEcheanceRevise: null,
          })),
        },
      ]
    : [],
});

/** What a person is billed, as a part of the person's record. */
export function invoiceFieldsOf(customer: Customer) {
  const { billing, idPersonne } = customer;
  const { accounts, purchases } = billing;
  const byAccount = <Answer>(answer: (account: BillingAccount) => Answer) => ({
    comptesFacturation: accounts.map(answer),
  });
  return {
    commandesCommerciales: {
      commandes: purchases.filter(({ product }) => product).map(orderOf),
      items: contractOrdersOf(customer),
    },
    comptesFacturation: {
      _linksList: [],
      items: accounts.map(({ id, isDebited, lines, manualBills }) => ({
        id,
        modePaiement: isDebited ? 'PRELEVEMENT' : 'CARTE_BANCAIRE',
        contratsPayes: { items: lines.map(({ contract }) => contract) },
        facturesManuelles: { items: manualBills.map(manualInvoiceOf) },
        _linksList: [{ rel: 'eligibiliteChangementIban' }],
      })),
    },
    factures: {
      ...byAccount(({ id, bills }) => ({ id, factures: bills.map(invoiceOf) })),
      _linksList: [{ rel: 'duplicataDocuments', href: `/personnes/${idPersonne}/duplicatas` }],
    },
    facturesImpayees: byAccount(unpaidOf),
    moratoires: byAccount(moratoryOf),
    paiements: byAccount((account) => ({ paiements: paymentsOf(account) })),
    rechercherDocuments: {
      documents: [...newestFirst(purchases).map(documentOf), ...contractPapersOf(customer)],
    },
    situationFinanciere: byAccount((account) => ({
      id: account.id,
      _actionsList: actionsOf(account),
      objetsPaiement: account.sums.map((sum) => sumOf(sum, account)),
    })),
  };
}

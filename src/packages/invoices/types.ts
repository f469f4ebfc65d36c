import type { Answered, AnsweredList, Maybe } from '@/core/types/Answered';
import type { Contract, Link, Subscription } from '@/core/types/contract';

import type { InvoicesFilterType, InvoicesStatus, InvoicesType, PurchaseType } from './enums';

/** Amounts are in euros with taxes, and dates are texts, everywhere in an answer. */

export type Action = Answered<{ rel: string; action: string }>;

export type PairedContract = Answered<{ id: string; numeroTel: string }>;

/** What invoices need to know of a contract. */
export type BilledContract = Pick<Contract, 'id' | 'typeLigne' | 'statut' | 'numeroTel'> &
  Answered<{
    partitionSic: number;
    abonnement: Pick<Subscription, 'dateActivation' | 'libelle' | 'offreDataMobile' | 'offreKelmar'>;
    contratAppaireSarvo: PairedContract;
  }>;

type Charge = Answered<{ type: string; libelle: string; montant: number }>;
export type ChargeSection = Charge & Answered<{ sousRubriques: Charge[] }>;

export type InvoiceLine = Answered<{
  numeroLigne: string;
  /** The instalment of something bought that the line pays with this invoice. */
  mntEdpLigne: number;
  rubriques: ChargeSection[];
}>;

type Spread = Answered<{ idsEchEDP: Answered<{ idEchEDP: string }>[] }>;

export type MonthlyInvoice = Answered<{
  id: string;
  mntTotFacture: number;
  soldeApresFacture: number;
  soldeFacturePrec: number;
  typePaieFacture: string;
  dateFacturation: string;
  dateLimitePaieFacture: string;
  edps: Spread[];
  lignes: InvoiceLine[];
  facturePDF: Link[];
  facturePDFDF: Link[];
}>;

export type ManualInvoice = Answered<{
  id: string;
  mntTotFacture: number;
  dateFacturation: string;
  _linksList: Link[];
}>;

export type PurchaseDocument = Answered<{
  idDocument: string | number;
  dateCreation: string;
  typeDocument: string;
  commande: Answered<{ idCommande: string }>;
  montantTTC: number;
  downloadLink: Link[];
}>;

export type Order = Answered<{
  id: string;
  offresAchetees: Answered<{
    elementsCommandes: Answered<{ libelleCommercial: string; type: string; typeProduit: string }>[];
  }>[];
}>;

export type Lettering = Answered<{
  reference: string;
  dateDelettrage: string;
  montantLettre: number;
  rejet: Answered<{ motifRejet: string }>;
}>;

/** A sum that an account has, or had, to pay. */
export type PaymentObject = Answered<{
  id: string;
  statutClient: string;
  type: string;
  sousType: string;
  nature: string;
  montantOuvert: number;
  montantInitial: number;
  montantLitige: number;
  statut: string;
  etat: string;
  modePaiement: string;
  dateFacturation: string;
  dateLimitePaiement: string;
  commandeEncours: boolean;
  libelle: string;
  lettrages: AnsweredList<Lettering>;
}>;

export type UnpaidAccount = Answered<{
  id: string;
  soldeImpaye: number;
  soldeMoratoire: number;
  soldeLitige: number;
  objetsPaiement: PaymentObject[];
}>;

export type Instalment = Answered<{
  statutClient: string;
  type: string;
  montantEcheance: number;
  montantEcheanceRevise: number;
}>;

/** A plan by which an unpaid balance is paid back in instalments. */
export type Moratory = Answered<{ id: string; dateCreation: string; objetsPaiement: Instalment[] }>;

export type MoratoryAccount = Answered<{ id: string; _actionsList: Action[]; moratoires: Moratory[] }>;

export type BillingAccount = Answered<{
  id: string;
  modePaiement: string;
  contratsPayes: AnsweredList<BilledContract>;
  facturesManuelles: AnsweredList<ManualInvoice>;
  manualMetadata: AnsweredList<Answered<{ idFacture: string; dateFacturation: string }>>;
  eligibiliteChangementCycleFacturation: Answered<{
    changementCycleFacturation: Answered<{ eligibilite: Answered<{ _actionsList: Action[] }> }>;
  }>;
  _linksList: Link[];
}>;

/** What a request returns account by account. */
export type ByAccount<Account> = Answered<{ comptesFacturation: Account[] }>;

type BilledAccount = Answered<{ id: string; factures: MonthlyInvoice[] }>;
export type MonthlySummary = Answered<{
  idFacture: string;
  dateFacturation: string;
  lignes: Pick<InvoiceLine, 'numeroLigne'>[];
}>;

/** The response to the request for all invoices. */
export type InvoicesAnswer = Answered<{
  consulterPersonne: Answered<{
    commandesCommerciales: Answered<{ commandes: Order[] }>;
    comptesFacturation: AnsweredList<BillingAccount> & Answered<{ _linksList: Link[] }>;
    facturesImpayees: ByAccount<UnpaidAccount>;
    moratoires: ByAccount<MoratoryAccount>;
    factures: ByAccount<BilledAccount> & Answered<{ duplicata: Link[] }>;
    monthlyMetadata: ByAccount<Answered<{ factures: MonthlySummary[] }>>;
    rechercherDocuments: Answered<{
      documents: PurchaseDocument[];
      purchaseMetadata: Answered<{ idDocument: string | number; dateCreation: string }>[];
    }>;
    contratsSignes: AnsweredList<BilledContract>;
    contratsUtilises: AnsweredList<BilledContract>;
    situationFinanciere: ByAccount<Answered<{ objetsPaiement: PaymentObject[] }>>;
  }>;
}>;

/** The response to the request for one invoice. */
export type InvoiceAnswer = Answered<{
  consulterPersonne: Answered<{
    factures: ByAccount<BilledAccount> & Answered<{ duplicata: Link[] }>;
    facturesImpayees: ByAccount<Answered<{ id: string; objetsPaiement: PaymentObject[] }>>;
    situationFinanciere: ByAccount<
      Answered<{ id: string; paymentAction: Action[]; objetsPaiement: PaymentObject[] }>
    >;
    paiements: ByAccount<Answered<{ paiements: ReceivedPayment[] }>>;
    contratsSignes: AnsweredList<BilledContract>;
    contratsUtilises: AnsweredList<BilledContract>;
  }>;
}>;

export type ReceivedPayment = Answered<{
  id: string;
  reference: string;
  libelle: string;
  montant: number;
  /** Only when it did not go through. */
  etat: string;
  dateValeur: string;
  datePaiement: string;
}>;

/** The response to the request for what each payment settled. */
export type LetteringsAnswer = Answered<{
  consulterPersonne: Answered<{
    situationFinanciere: ByAccount<Answered<{ id: string; objetsPaiement: PaymentObject[] }>>;
  }>;
}>;

/** Addresses of an invoice's documents below the root of the REST back end; a pair when there are two. */
export type DownloadLinks = string | { pdf: string; pdfdf: string };

/** An invoice of any kind, as the list shows it. */
export interface InvoiceRow {
  id: string;
  date: Maybe<string>;
  type: InvoicesType;
  status: InvoicesStatus;
  /** The numbers that it is for, as they are dialled in France. */
  lines: string[];
  /** Absent when the back end did not say. */
  amount: Maybe<number>;
  actions: { show?: { route: string; invoiceId: string }; download?: DownloadLinks };
  /** These belong to monthly invoices: until when they are to be paid, how, and what a duplicate needs. */
  debitDate?: Maybe<string>;
  paymentType?: Maybe<string>;
  duplicate?: { idDocument: string; typeDocument: string; idCompte: Maybe<string> };
  /** And these to purchases. */
  purchaseType?: PurchaseType;
  productName?: string;
}

/** A value that the list can be narrowed to. */
export interface InvoiceFilter {
  value: string;
  type: InvoicesFilterType;
  /** Ticked by the customer. */
  selected: boolean;
  /** Applied to the list. */
  active: boolean;
}

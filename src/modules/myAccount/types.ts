import type { Answered } from '@/core/types/Answered';
import type { InstallationAddress, Person } from '@/core/types/person';

export enum UserType {
  individual = 'PARTICULIER',
  professional = 'PROFESSIONNEL',
}

export enum contratDocumentType {
  AVENANT_MIGRATION = 'AVENANT_MIGRATION',
  AVENANT_RENOUVELLEMENT = 'AVENANT_RENOUVELLEMENT',
  BON_COMMANDE = 'BON_COMMANDE',
  BON_PREPARATION = 'BON_PREPARATION',
  BON_RETRAIT = 'BON_RETRAIT',
  CGS = 'CGS',
  CGV = 'CGV',
  CONTRAT_ACQUISITION = 'CONTRAT_ACQUISITION',
  CONTRAT_EDP = 'CONTRAT_EDP',
  CONTRAT_TKO = 'CONTRAT_TKO',
  GARANTIE_COMMERCIALE = 'GARANTIE_COMMERCIALE',
  GUIDE_AFOM = 'GUIDE_AFOM',
  GUIDE_TARIFS = 'GUIDE_TARIFS',
  POLITIQUE_CONFIDENTIALITE = 'POLITIQUE_CONFIDENTIALITE',
  RECAP_CONTRACTUEL = 'RECAP_CONTRACTUEL',
}

/** What the identity page of the operator's site can change. */
export type Identity = Pick<Person, 'civilite' | 'raisonSociale' | 'representantLegal' | 'type'>;

type PostalAddress = Answered<{
  numero: string;
  rue: string;
  codePostal: string;
  ville: string;
  pays: string;
  complementAdresse1: string;
  complementAdresse2: string;
}>;

/** Its `id` contains the id that the contracts' links give for the account. */
export type BillingAccountAddress = Answered<{ id: string; adresseFacturation: PostalAddress }>;

export interface BillingAddressEntry {
  address: PostalAddress;
  /** The numbers of all lines that are billed there. */
  phoneNumber: string[];
}

export interface InstallAddressEntry {
  adresseInstallation: InstallationAddress;
  numbers: string[];
}

export type ContractDocument = Answered<{
  dateCreation: string;
  idDocument: string;
  typeDocument: string;
  commande: Answered<{ idCommande: string }>;
}>;

type PurchasedOffer = Answered<{
  id: string;
  type: string;
  elementsCommandes: Answered<{ type: string; libelleCommercial: string }>[];
  contexteContractuel: Answered<{ type: string; contratServices: Answered<{ noReference: string }> }>;
}>;

export type ContractOrder = Answered<{
  id: string;
  acteurCreateur: Answered<{ type: string }>;
  offresAchetees: PurchasedOffer[];
  dateEnregistrement: string;
  statut: string;
}>;

export interface ContractPapers {
  documents: ContractDocument[];
  orders: ContractOrder[];
}

export type PaidContract = Answered<{
  id: string;
  numeroTel: string;
  compteFacturation: Answered<{ modePaiement: string; compteBancaire: Answered<{ iban: string }> }>;
}>;

/** The payment partner's page, and the form that opens it. */
export type WalletLink = Answered<{
  urlPage: string;
  methodeHttp: string;
  modeIntegrationPagePartenaire: string;
  parametres: Answered<{ nom: string; valeur: string }>[];
}>;

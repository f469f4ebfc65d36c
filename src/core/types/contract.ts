import type { Answered, AnsweredList } from './Answered';
import type { BoxConsumption, ConsumptionNotices, MobileConsumption, OfferNotices } from './consumption';

/** What the plan costs and brings. Amounts are in euros, with taxes. */
export type SubscriptionDetails = Answered<{
  caracteristiquesCommerciales: Answered<{ libelle: string; parametre: string }>[];
  montantPaye: number;
  tarifTTC: number;
  avantages: Answered<{ idOffre: string; libelle: string; remiseTTC: number }>[];
  options: Answered<{ libelle: string; montantTTC: number }>[];
}>;

/** The plan of a contract, its field `abonnement`. */
export type Subscription = Answered<{
  idOffre: string;
  libelle: string;
  dateActivation: string;
  /** Set on the contract of a data key. */
  offreDataMobile: boolean;
  /** Set on the offers of the Kelmar family. */
  offreKelmar: boolean;
  /** The data offer of a fixed line, which names its network: "4G" or "5G". */
  offreData: string;
  offre: Answered<{
    famillesOffre: Answered<{ idFamilleOffre: string }>[];
    famillesVente: Answered<{ idFamilleVente: string }>[];
  }>;
  montantPaye: number;
  tarifTTC: number;
  detailsAbonnement: SubscriptionDetails;
}>;

/** An option, a bonus or a service beside the plan, held or on offer. */
export type AdditionalOffer = Answered<{
  idOffre: string;
  typeOffre: string;
  statut: string;
  categorie: string;
  libelleCommercial: string;
  montantTTC: number;
  montantPayeTTC: number;
  nbMoisConsommes: number;
  nbMoisRestants: number;
  servicePayantNonResiliable: boolean;
}>;

export type AdditionalOffers = Answered<{ offresAdditionnelles: AdditionalOffer[] }>;

export type FixedLineOption = Answered<{
  id: string;
  libelle: string;
  typeOption: string;
  statut: string;
  montantTTC: number;
  contrat: Answered<{ statut: string }>;
}>;

export type PartnerOffer = Answered<{
  idOffre: string;
  statut: string;
  dateFinService: string;
  dateEcheanceService: string;
  codePromo: string;
}>;

export type MobileEquipment = Answered<{
  cartesSim: Answered<{ iccid: string }>[];
  mobileUsage: Answered<{
    produit: Answered<{ libelle: string; marque: string; photo: Answered<{ href: string }> }>;
    produitPartenaire: AnsweredList<Answered<{ montantMax: number }>>;
  }>;
}>;

export type Equipment = Answered<{
  type: string;
  statut: string;
  /** The bar code. */
  gencod: string;
}>;

export type RenewalEligibility = Answered<{
  renouvellementAutorise: boolean;
  eligible: boolean;
  migrationObligatoire: boolean;
  dateTarifPreferentiel: string;
  dateTarifPreferentielIntermediaire: string;
  dateEligibilitePrevisionnelleRenouvellement: string;
  messages: Answered<{ code: string }>[];
}>;

export type Link = Answered<{ href: string; rel: string }>;

type Name = Answered<{ nom: string; prenom: string }>;

/** Whom a contract belongs to: a person, or a company with somebody who stands for it. */
export type Holder = Name & Answered<{ representantLegal: Name }>;

/** A customer's contract, which is one line. */
export type Contract = Answered<{
  id: string;
  /** The home box's account at the access platform. */
  idPfs: string;
  /** "MOBILE" or "FIXE". */
  typeLigne: string;
  /** A value of `ContractStatus`. */
  statut: string;
  numeroTel: string;
  dateCreation: string;
  dateResiliation: string;
  self: Answered<{ contratCollaborateur: boolean; dateFinEngagement: string; _linksList: Link[] }>;
  contratsAppaireDataPartagee: Answered<{ id: string }>;
  /** The holder's own name for the line, and whether a child uses it. */
  personnalisationContrat: Answered<{ nom: string; enfant: boolean }>;
  _linksList: Link[];
  abonnement: Subscription;
  options: AnsweredList<FixedLineOption>;
  offresAdditionnelles: AdditionalOffers;
  offresAdditionnellesSouscriptibles: AdditionalOffers;
  partenairesPaiementFactureOperateur: Answered<{ offresPartenairesDetenues: PartnerOffer[] }>;
  /** The person's right on the line: "1" holder, "2" delegated, "3" restricted. */
  utilisateur: Answered<{ profilDroits: string }>;
  titulaire: Holder;
  equipementsMobiles: MobileEquipment;
  equipementsFixes: AnsweredList<Equipment>;
  eligibilitesRenouvellement: RenewalEligibility;
  lignes: AnsweredList<Answered<{ technologieAcces: string }>>;
  suiviConsoMobile: MobileConsumption;
  suiviConsoFixe: BoxConsumption;
  notificationsConsommation: ConsumptionNotices;
  notificationsOffres: OfferNotices;
}>;

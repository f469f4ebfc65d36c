/*
 * Describes what the gateway answers about plans, options, carts and orders, for the requests in
 * the neighbouring modules. Several types serve more than one query and list the fields of all of
 * them, so a declared field may be absent because a given query never asked for it. Names follow
 * the gateway's fields or the aliases in the queries, and renaming one here without the query
 * breaks the match.
 */
import type { Answered } from '@/core/types/Answered';

/** The gateway writes some amounts as texts. */
type Amount = number | string;
type SalesFamilies = Answered<{ idFamilleVente: string }>[];

/**
 * Serves the plan held, the simulated target and the validated target.
 * dateFinApplicationFraisMigration, for example, comes with the validation but not with the
 * simulation.
 */
export type MainOffer = Answered<{
  idOffre: string;
  libelleFacture: string;
  libelleCommercial: string;
  /**
   * Convert an Amount to a number before adding: with '5' and 3, + gives '53', not 8.
   */
  montantReconstitue: Amount;
  tarifTTC: Amount;
  enveloppeDataReconstitue: Amount;
  dateEffet: string;
  coutMigration: Amount;
  dateFinApplicationFraisMigration: string;
  famillesVente: SalesFamilies;
  dureeEngagement: Answered<{ dateFinEngagement: string; duree: number; uniteDuree: string }>;
}>;

/**
 * action comes with the validation, dateFinValidite with the simulation; neither query asks for
 * both.
 */
export type SecondaryOffer = Answered<{
  idOffre: string;
  typeOffre: string;
  action: string;
  libelleFacture: string;
  libelleCommercial: string;
  tarifTTC: Amount;
  dateFinValidite: string;
  famillesVente: SalesFamilies;
}>;

export type Simulation = Answered<{
  offrePrincipaleCible: MainOffer;
  offresSecondairesCibles: SecondaryOffer[];
}>;

export type Validation = Answered<{
  offrePrincipaleCible: MainOffer;
  offresSecondaires: SecondaryOffer[];
  dateFinEngagementTotal: string;
}>;

/**
 * The filled fields depend on the flags passed to the catalogue query; gencode is the one it asks
 * for in every case.
 */
export type Product = Answered<{
  gencode: string;
  international_call: string;
  sms_mms: string;
  from_abroad: string;
  data_envelope: string;
  sku: string;
  name: string;
  small_image: string;
  short_description: string;
  price: Amount;
  final_price: Amount;
  identifiants_partenaire: string;
  /**
   * Either one text or a list, so check which before splitting or searching.
   */
  keywords: string | string[];
}>;

export type SubscribableOffer = Answered<{
  idOffre: string;
  remises: Answered<{ montantTTC: Amount; duree: Answered<{ duree: number; uniteDuree: string }> }>[];
}>;

export type Advantage = Answered<{
  action: string;
  packFamille: boolean;
  libelle: string;
  remiseTTC: number;
}>;
/**
 * Common to a contract's plan, a held contract and an order in progress, so the same code can look
 * for a family pack in all three.
 */
type WithAdvantages = Answered<{ avantages: Advantage[] }>;

export type ImpactedContract = Answered<{
  idContrat: string;
  msisdn: string;
  numeroVoip: string;
  opApplicable: WithAdvantages;
  offresSecondaires: SecondaryOffer[];
}>;

export type OrderInProgress = Answered<{ offresPrincipales: WithAdvantages[] }>;

type Total = Answered<{ montantGlobal: number }>;
/**
 * The discounts and the plans' total are kept apart. Used for the present and for the simulated
 * state, so a change is the difference between two fields of the same name.
 */
type Totals = Answered<{ remisesSolvanta: Total; offresPrincipales: Total }>;

/** What a change of plan does to everything else that the person holds. */
export type ImpactsPu = Answered<{
  recapitulatifPU: Answered<{ forfaitActuel: Totals; impactSimulation: Totals }>;
  contrats: ImpactedContract[];
  commandesCommercialesEnCours: OrderInProgress[];
  messages: Answered<{ code: string }>[];
}>;

export type HeldContract = Answered<{
  idContrat: string;
  /**
   * The intersection adds the list of advantages to the plan's name, since both arrive in the same
   * object.
   */
  offrePrincipale: Answered<{ libelleCommercial: string }> & WithAdvantages;
}>;

export type ListedOffer = Answered<{ idOffre: string; compatibleAvecRemises: Answered<{ type: string }>[] }>;

export type CartProduct = Answered<{
  gencode: string;
  prix: Amount;
  data: Answered<{ type_id: string; name: string }>;
}>;

/**
 * pricing is a list, so an amount has to be picked from it, and an empty list means there is none
 * to show.
 */
export type OrderedProduct = Answered<{
  offerId: string;
  label: string;
  pricing: Answered<{ amountIncludingTax: number }>[];
}>;

export type CommercialOrder = Answered<{
  id: string;
  createdAt: string;
  status: string;
  /**
   * Typed unknown because the shape of the action isn't relied on; a reader can test whether it is
   * there but not look inside without narrowing.
   */
  _actions: Answered<{ cancelOrder: unknown }>;
  /**
   * An order holds a list of offers, each tied to its own contract, and mainOffer is itself a
   * list.
   */
  offers: Answered<{
    context: Answered<{ contract: Answered<{ ref: string }> }>;
    mainOffer: OrderedProduct[];
    options: OrderedProduct[];
  }>[];
}>;

export type Links = Answered<{ href: string }>[];
export type OrderDocument = Answered<{ idDocument: string; typeDocument: string; download: Links }>;

export type OrderCommitment = Answered<{
  mainOffer: Answered<{
    /**
     * A plain number here, whereas coutMigration in MainOffer may also be a text.
     */
    migrationCost: number;
    commitment: Answered<{ endDate: string; duration: number; durationUnit: string }>;
  }>;
  dateFinEngagementTotal: string;
}>;

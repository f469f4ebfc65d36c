import type { AfterSale, AfterSaleInput } from './afterSale';
import type { DeliveryTerms, HistoryEvent, Logistics, Received, Relations, Step } from './common';

export type Price = Received<{ type: string; nature: string; prixFinal: number; prixInitial: number }>;

export type Promotion = Received<{
  type: string;
  nature: string;
  libelle: string;
  montant: number;
  downloadLink: string;
}>;

export type TradeIn = Received<{ montantEstimeReprise: number; datePaiementBonusAuPlusTot: string }>;

export type Product = Received<{
  id: string;
  libelle: string;
  typeOffre: string;
  typeEquipement: string;
  noOffre: string;
  dureeEngagement: number;
  typeReference: string;
  reference: string;
  infosProduit: { small_image: string };
  prix: Price[];
  promotions: Promotion[];
  compensationPromotion: { montant: number }[];
  financement: { _type: string; montantTotal: number };
  repriseMobile: TradeIn;
  produitActuel: { elementCommande: { article: { reference: string } } };
  creneauRdvDemande: { _linksList: Relations; consulterRendezVous: { rendezVous: { idRdv: string }[] } };
}>;

export type AppointmentInfo = Received<
  Record<
    | 'statutsColis'
    | 'dateEnvoiEquipement'
    | 'dateEnvoiColis'
    | 'dateDemandeCreationLigne'
    | 'dateActivation'
    | 'dateRdv'
    | 'heureRdvDebut'
    | 'heureRdvFin'
    | 'noReference',
    string
  >
>;

export type BookingInput = Received<{
  clientType: string;
  statutPTO: string;
  caracteristiquesTechniques: object;
  client: object;
}>;

export type Slot = Received<Record<'idCreneau' | 'debutCreneau' | 'finCreneau' | 'idPrestataire', string>>;

/** One purchase path of an order: a mobile plan with its phone, a box, accessories. */
export type Path = Received<{
  idParcoursVente: string;
  type: string;
  libelle: string;
  msisdnConcerne: string;
  actionApresVentePossible: boolean;
  etapesParcours: Step[];
  offresAcheteesParcours: { id: string; type: string; libelle: string }[];
  historiqueEvenements: HistoryEvent[];
  _actionsList: Relations;
  _linksList: Relations;
  _actions: { commanderNouvelleSim: { input: AfterSaleInput }; rappelerClient: { action: string } };
  produits: Product[];
  livraison: {
    produitsALivrer: { id: string }[];
    modeLivraisonEC: DeliveryTerms;
    consulterDemandeLogistique: Logistics;
  };
  suivreActivation: {
    rendezVous: { date: string; numeroContact: string; modifiable: boolean; refld: string };
    infosSuiviCommande: AppointmentInfo;
    _linksList: Relations;
    _actionsList: Relations;
  };
  consulterEligibiliteFixe: {
    eligibiliteStatut: string;
    statutRdv: string;
    paiementInitial: { dateLimitePaiement: string; notifPaiement: string };
    _actionsList: Relations;
    _actions: { reservationRendezVous: { input: BookingInput } };
  };
  demandePortabilite: {
    datePortage: string;
    msisdnPorte: string;
    consulterPortabilite: {
      datePortage: string;
      statutActionPortage: string;
      msisdnPorte: { msisdn: string };
    };
  };
  apresVente: AfterSale;
}>;

/*
 * Describes the data of an equipment return: mostly what the operator answers, plus the fixed
 * codes for statuses, modes and steps. Answers are wrapped in Answered or AnsweredList, and
 * readers supply fallbacks for them, as initStore's folder look-up does with `?? ''`. LabelRequest
 * goes the other way, from here to the operator, and is therefore left unwrapped.
 */
import type { Answered, AnsweredList } from '@/core/types/Answered';

/**
 * Shorthand for answered objects made of text alone: Texts<'imei'> is Answered<{ imei: string }>.
 */
type Texts<Name extends string> = Answered<Record<Name, string>>;

/** The statuses of a piece that is to be returned. */
export const StatusEquipment = {
  RETOUR_DEMANDE: 'RETOUR_DEMANDE',
  REBUT_PROVISOIRE: 'REBUT_PROVISOIRE',
} as const;

/**
 * The values are the operator's own codes, as found in a delivery mode's `libelle`. The wording
 * uses the same strings as keys for its titles, so a changed code has to change there too.
 */
export const Mode = { RELAY: 'RELAIS_COLIS', HOME: 'A_DOMICILE', SHOP: 'BOUTIQUE' } as const;

/**
 * Counted from 1, in the order the customer passes through them; resetting the equipment store
 * leads back to 1.
 */
export const ReturnStep = { EQUIPMENT: 1, MODE: 2, PREPARATION: 3, CONFIRMATION: 4 } as const;

export type Equipment = Answered<{
  type: string;
  statut: string;
  numeroSerie: string;
  dateLimiteRestitution: string;
  contexteDemandeRestitution: string;
  produit: Answered<{ modele: string; photo: Texts<'href'> }>;
}>;

/** An after-sales document lists the pieces of one return by their serial numbers. */
export type AfterSalesDocument = Answered<{
  id: string;
  /**
   * Becomes the `folderId` that the stores are built with. When it is absent, initStore passes ""
   * and the stores are told apart by the document's id instead.
   */
  idDossierRetour: string;
  equipements: Texts<'imei'>[];
}>;

export type ContractEquipment = Answered<{
  id: string;
  numeroTel: string;
  equipementsFixes: AnsweredList<Equipment>;
  documentsSAV: AnsweredList<AfterSalesDocument>;
}>;

export type BillingAddress = Texts<
  'numero' | 'rue' | 'codePostal' | 'ville' | 'boitePostale' | 'complementAdresse1'
>;
export type BillingAccount = Answered<{ adresseFacturation: BillingAddress }>;

export type Client = Answered<{
  nom: string;
  prenom: string;
  raisonSociale: string;
  coordonneesContact: Answered<{
    telephones: Answered<{ telephonePrincipal: boolean; numero: string }>[];
    emails: Answered<{ emailPrincipal: boolean; email: string }>[];
  }>;
  contratsSignes: AnsweredList<
    Answered<{ id: string; numeroTel: string; compteFacturation: BillingAccount }>
  >;
}>;

export type DeliveryMode = Answered<{ libelle: string; prix: number; facturation: string }>;

export type AddressSuggestion = Texts<'codePostal' | 'numeroVoie' | 'proposition' | 'voie' | 'commune'>;

export type Pickup = Answered<{ estCouverte: boolean; dateEmportPossible: string }>;

type CollectionAddress = Texts<'numeroDeVoie' | 'libelleDeVoie' | 'codePostal' | 'commune'>;

export type ReturnLabel = Answered<{
  idBonRetour: string;
  statut: string;
  /** "BAL" is collected from the letter box, "PICKUP" is left at a post point. */
  typeEtiquette: string;
  transporteur: Texts<'dateEmport'>;
  adresseDeCollecte: CollectionAddress;
  consulterLienEtiquette: Texts<'lienTelechargementEtiquette'>;
}>;

/**
 * Every field is required and a plain string, so a caller must supply a text even for parts that
 * the customer left out.
 */
export interface LabelRequest {
  adresseDeCollecte: CollectionAddress & Record<'boitePostale' | 'codePays' | 'complement', string>;
  dateEmport: string;
  individu: Record<'email' | 'idContrat' | 'nom' | 'numeroTelPortable' | 'prenom' | 'raisonSocial', string>;
  /**
   * Narrower than in ReturnLabel, where the operator's answer may hold any text: just these two
   * can be requested.
   */
  typeEtiquette: 'BAL' | 'PICKUP';
  ligneDeMarche: 'FIXE';
}

export type OpeningDay = Answered<{ jourSemaine: string; creneaux: Texts<'heureDebut' | 'heureFin'>[] }>;

export type RelayPoint = Answered<{
  libelle: string;
  /**
   * Joined from two types because Texts makes string fields only, while the coordinates are
   * numbers.
   */
  adresse: Texts<'num' | 'rue' | 'cp' | 'ville'> &
    Answered<{ coordonneesGps: Answered<{ latitude: number; longitude: number }> }>;
  /** In metres. */
  distanceLocalisation: number;
  horairesHabituels: OpeningDay[];
}>;

/** An address in the parts that are shown. A typed text that nobody could split stands in `street`. */
export type AddressParts = Texts<'num' | 'street' | 'code' | 'city'>;

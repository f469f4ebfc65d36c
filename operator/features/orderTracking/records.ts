/** What the operator remembers of an order. The gateway's views of it are derived in the files beside this one. */
export type Status = 'TERMINE' | 'COURANT' | 'A_VENIR' | 'ANNULE';

export interface Step {
  etape: string;
  statut: Status;
  dateChangementEtape?: string;
}

export interface Address {
  civilite?: string | null;
  nom?: string | null;
  prenom?: string | null;
  numero?: string | null;
  rue?: string | null;
  complementAdresse1?: string | null;
  complementAdresse2?: string | null;
  codePostal?: string | null;
  ville?: string | null;
}

export interface Product {
  id: string;
  libelle: string;
  typeOffre: string;
  typeEquipement?: string;
  noOffre?: string;
  dureeEngagement?: number;
  typeReference?: string;
  reference?: string;
  infosProduit?: { small_image: string };
  prix: { type: string; nature: string; prixFinal: number; prixInitial: number }[];
  promotions?: { type: string; nature: string; libelle: string; montant: number; downloadLink?: string }[];
  financement?: { _type: string; montantTotal: number };
  repriseMobile?: { montantEstimeReprise: number; datePaiementBonusAuPlusTot: string };
}

export interface Slot {
  idCreneau: string;
  debutCreneau: string;
  finCreneau: string;
  idPrestataire: string;
}

export interface Visit {
  id: string;
  slot: Slot;
  phone: string;
  isCancelled?: boolean;
}

export interface Returned {
  id: string;
  motifDeclare: string;
  actionSouhaitee: string;
}

export interface Basket {
  id: string;
  reason: 'REEXPEDITION' | 'RETRACTATION' | 'ECHEC_LIVRAISON' | 'CONTROLE_ADRESSE';
  statut: 'MODIFICATION_EN_COURS' | 'ANNULE' | 'TRAITE';
  date: string;
  elements: Returned[];
  address: Address;
}

/** What a validated basket becomes. */
export type Note = Omit<Basket, 'statut'> & { statut: 'CREE' | 'TERMINE' };

export interface Path {
  id: string;
  type: string;
  /** The kind of offer that was bought. */
  bought: string;
  products: Product[];
  steps: Step[];
  number?: string;
  portedNumber?: string;
  visit?: Visit;
  baskets: Basket[];
  notes: Note[];
}

export interface Order {
  id: string;
  version: 'V2' | 'V3';
  date: string;
  address: Address;
  steps: Step[];
  paths: Path[];
  /** Sold by phone, and paid online afterwards. */
  isHybrid?: boolean;
  credit?: { montantTotalCredit: number; nbrEcheances: number; montantMensualite: number };
  payments: { statut: string; date: string; mode: string }[];
}

import type { Address, DeliveryTerms, HistoryEvent, Received, Relations, Step } from './common';
import type { Path, Price } from './offers';

export type InitialPayment = Received<{
  montant: number;
  notifPaiement: string;
  modePaiementSelectionne: string;
  modesPaiement: { modesPaiements: string[] };
  _actionsList: Relations;
}>;

export type OrderElement = Received<{
  id: string;
  type: string;
  typeProduit: string;
  statut: string;
  gencode: string;
  noOffre: string;
  libelleCommercial: string;
  montantTotalEDP: number;
  tarifsCommerciaux: { montantTTC: number }[];
  modeLivraison: DeliveryTerms;
  adresseInstallation: Address;
  logement: { listePto: string[] };
  caracteristiquesLigne: { techno: string };
}>;

export type OrderDocument = Received<{ idDocument: string; typeDocument: string }>;

type PaymentMode = { id: string; libelle: string };

export type BillingHistory = Received<{
  evenementsFacturables: {
    statut: string;
    date: string;
    montant: number;
    operationsCaisse: { modePaiement: PaymentMode }[];
  }[];
  modesPaiement: PaymentMode[];
}>;

export type OrderRecord = Received<{
  id: string;
  idPanier: string;
  version: string;
  statut: string;
  dateEnregistrement: string;
  montantTotalTTC: number;
  email: string;
  adresseFacturation: Address;
  acteurCreateur: { type: string; entiteReseauDistribution: { codeEnseigne: string } };
  paiementInitial: InitialPayment;
  prix: Price[];
  etapesCommande: Step[];
  historiqueEvenements: HistoryEvent[];
  documents: { documents: OrderDocument[] };
  financement: {
    consulterCredit: {
      infosCredit: Record<'montantTotalCredit' | 'nbrEcheances' | 'montantMensualite', number>;
    };
  };
  evenementsFacturables: BillingHistory;
  _actionsList: Relations;
  _linksList: Relations;
  _actions: { annulerCommande: { input: { listeMotifs: string[] } } };
  offresAchetees: {
    id: string;
    idParcoursVente: string;
    contexteContractuel: { apporteurAffaire: string; contratServices: { noReference: string } };
    elementsCommandes: OrderElement[];
  }[];
  parcours: Path[];
}>;

export type ListedOrder = OrderRecord & { consulterSuiviCommandeCommerciale?: OrderRecord | null };

type Identity = Record<'civilite' | 'nom' | 'prenom' | 'dateNaissance' | 'departementNaissance', string>;

export type Client = Received<
  Identity & {
    _linksList: Relations;
    representantLegal: Identity;
    coordonneesContact: {
      emails: { email: string; emailPrincipal: boolean }[];
      telephones: { numero: string; telephonePrincipal: boolean }[];
    };
    comptesAcces: string[];
    idIdentite: string;
  }
>;

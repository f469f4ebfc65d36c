import type { DeliveryTerms, HistoryEvent, Received, Relations } from './common';

export type ElementToReturn = Received<{ id: string; motifDeclare: string; actionSouhaitee: string }>;

export type AfterSaleInput = Received<{ elementsCommande: ElementToReturn[] }>;

export type ActElement = Received<{
  idElementActe: string;
  informationsAV: { description: string };
  elementCommande: {
    id: string;
    type: string;
    typeProduit: string;
    libelleCommercial: string;
    modeLivraison: DeliveryTerms;
    demandesLogistiques: { id: string }[];
  };
}>;

export type Act = Received<{
  idActeAV: string;
  typeActe: string;
  _actionsList: Relations;
  elementsRetournes: ActElement[];
  elementsCrees: ActElement[];
  elementsRemplacants: ActElement[];
}>;

export type Basket = Received<{
  idPanierRetours: string;
  motifCreation: string;
  statut: string;
  _actionsList: Relations;
  _actions: { retracterParcours: { input: AfterSaleInput } };
  actesAV: Act[];
}>;

export type BasketSummary = Received<{
  id: string;
  dateCreation: string;
  motifCreation: string;
  statut: string;
  autorisationModification: boolean;
  consulterPanierRetours: Basket;
  historiqueEvenements: HistoryEvent[];
  acteurCreateur: { login: string };
}>;

export type NoteSummary = Received<{
  id: string;
  dateCreation: string;
  motif: string;
  statut: string;
  consulterFicheApresVente: { id: string; motif: string; statut: string; actesAV: Act[] };
  historiqueEvenements: HistoryEvent[];
  consulterFicheApresVenteCdc: { acteurCreateur: { login: string } };
}>;

export type AfterSale = Received<{ paniersRetours: BasketSummary[]; fichesApresVente: NoteSummary[] }>;

export type EligibleElement = Received<{
  id: string;
  libelle: string;
  motifDeclare: string;
  motifsApresVente: { libelle: string; actionsApresVente: { action: string }[] }[];
}>;

import type { Customer } from '../../people/Customer';
import { afterSaleOf, newDeliveryOf, simRequestOf } from './afterSaleViews';
import { parcelOf } from './pages';
import type { Order, Path, Step } from './records';
import {
  amountOf,
  canOrderSim,
  daysAfter,
  hasLineToActivate,
  isCancellable,
  isCancelled,
  isDue,
  isFinished,
  isShipped,
  rels,
  returnableOf,
  statusOf,
} from './rules';
import { activationOf, eligibilityOf } from './visits';

const numbered = (steps: Step[]) => steps.map((step, indice) => ({ ...step, indice }));

export const boughtOfferId = (path: Path): string => `OA${path.id}`;

const documentTypesOf = (order: Order): string[] => (isCancelled(order) ? [] : ['BON_DE_COMMANDE', 'CGV']);

function deliveryOf(order: Order, path: Path) {
  if (!statusOf(path, 'EXPEDITION') || isCancelled(order)) return null;
  const checked = path.baskets.find(({ reason }) => reason === 'CONTROLE_ADRESSE');
  const isDelivered = statusOf(path, 'EXPEDITION') === 'TERMINE';
  const sentAgain = path.baskets.find(
    ({ reason, statut }) => reason === 'REEXPEDITION' && statut !== 'ANNULE',
  );
  const parcel = {
    ...parcelOf(path.id),
    dateExpedition: daysAfter(order.date, 1),
    dateRemiseClient: isDelivered ? daysAfter(order.date, 2) : null,
  };
  const expectedAfter = isShipped(path) ? 4 : 8;
  const firstDay = isDelivered ? 2 : expectedAfter;
  return {
    produitsALivrer: path.products.filter(({ typeOffre }) => typeOffre === 'OFFRE_PRODUIT'),
    modeLivraisonEC: {
      dateLivraisonEstimee: daysAfter(order.date, firstDay),
      dateLivraisonEstimeeAuPlusTard: daysAfter(order.date, firstDay + 2),
      ...(sentAgain && !isDelivered && newDeliveryOf(sentAgain)),
      adresseLivraison: checked?.address ?? order.address,
      reseauLivraison: { nomCommercial: 'COLISSIMO' },
    },
    consulterDemandeLogistique: isShipped(path) ? { expeditions: [{ colis: [parcel] }] } : null,
  };
}

function viewOfPath(order: Order, path: Path) {
  const canReturn = returnableOf(order, path).length > 0;
  return {
    idParcoursVente: path.id,
    type: path.type,
    libelle: path.type,
    msisdnConcerne: path.number,
    actionApresVentePossible: canReturn,
    etapesParcours: numbered([{ etape: 'VALIDATION', statut: 'TERMINE' }, ...path.steps]),
    offresAcheteesParcours: [{ id: boughtOfferId(path), type: path.bought, libelle: path.bought }],
    _actionsList: rels({
      notifierCommandeActiverLigne: hasLineToActivate(path),
      commanderNouvelleSim: canOrderSim(path),
    }),
    _linksList: rels({
      consulterEligibiliteActionsApresVente: canReturn,
      consulterEligibiliteFixe: path.visit,
    }),
    _actions: {
      commanderNouvelleSim: canOrderSim(path) ? { input: simRequestOf(path) } : null,
      rappelerClient: path.visit?.isCancelled ? { action: '/mon-compte/etre-rappele' } : null,
    },
    produits: path.products,
    livraison: deliveryOf(order, path),
    suivreActivation: activationOf(order, path),
    consulterEligibiliteFixe: eligibilityOf(order, path),
    demandePortabilite: path.portedNumber && {
      msisdnPorte: path.portedNumber,
      consulterPortabilite: {
        statutActionPortage: 'ELIGIBILITE_OK_PROV',
        datePortage: daysAfter(order.date, 9),
      },
    },
    apresVente: afterSaleOf(path),
  };
}

export const followUpOf = (order: Order) => ({
  id: order.id,
  dateEnregistrement: order.date,
  adresseFacturation: order.address,
  etapesCommande: numbered(order.steps),
  historiqueEvenements: [{ date: order.date }],
  prix: ['MOIS', 'AUJOURDHUI', 'FACTURE'].map((type) => ({ type, prixFinal: amountOf(order, type) })),
  _actionsList: rels({ payerCommande: isDue(order), annulerCommande: isCancellable(order) }),
  _linksList: [],
  _actions: { annulerCommande: isCancellable(order) ? { input: { listeMotifs: cancelReasons } } : null },
  parcours: order.paths.map((path) => viewOfPath(order, path)),
});

export const cancelReasons = ['ANNULATION_CLIENT', 'ANNULATION_PAIEMENT', 'ANNULATION_TECHNIQUE'];

export const paymentModes = [
  { id: 'CB', libelle: 'Carte bancaire' },
  { id: 'PAYPAL', libelle: 'PayPal' },
];

const boughtOfferOf = (order: Order, path: Path) => ({
  id: boughtOfferId(path),
  idParcoursVente: path.id,
  type: path.bought,
  causeChangementActivite: path.type,
  contexteContractuel: { demandePortabilite: { msisdnPorte: path.portedNumber } },
  elementsCommandes: path.products.map(({ id, libelle, typeOffre, typeEquipement, noOffre, prix }) => ({
    id,
    noOffre,
    type: typeOffre,
    typeProduit: typeEquipement,
    libelleCommercial: libelle,
    tarifsCommerciaux: prix.map(({ prixFinal }) => ({ montantTTC: prixFinal })),
    ...(typeOffre === 'OFFRE_LIVRAISON' && { modeLivraison: { type: 'DOMICILE' } }),
    ...(typeEquipement === 'BOX' && {
      adresseInstallation: order.address,
      caracteristiquesLigne: { techno: 'FTTH' },
    }),
  })),
});

export const commercialOf = (order: Order, { login, idPersonne }: Customer) => ({
  id: order.id,
  idPanier: `P${order.id}`,
  version: order.version,
  email: login,
  acheteur: { noPersonne: idPersonne },
  adresseFacturation: order.address,
  acteurCreateur: { type: order.isHybrid ? 'TLV' : 'PERSONNE' },
  paiementInitial: {
    montant: amountOf(order),
    notifPaiement: order.isHybrid ? 'HYBRIDE' : 'WEB',
    modePaiementSelectionne: order.payments.at(-1)?.mode,
    _actionsList: rels({ payerCommande: isDue(order) }),
  },
  documents: {
    documents: documentTypesOf(order).map((typeDocument) => ({
      idDocument: `${order.id}:${typeDocument}`,
      typeDocument,
    })),
  },
  financement: order.credit && { consulterCredit: { infosCredit: order.credit } },
  evenementsFacturables: {
    evenementsFacturables: (amountOf(order) ? order.payments : []).map(({ mode, ...payment }) => ({
      ...payment,
      montant: amountOf(order),
      operationsCaisse: [{ modePaiement: { id: mode } }],
    })),
    modesPaiement: paymentModes,
  },
  offresAchetees: order.paths.map((path) => boughtOfferOf(order, path)),
});

export function backOfficeStatusOf(order: Order): string {
  if (isCancelled(order)) return 'ANNULE';
  if (isFinished(order)) return 'FINALISE';
  if (isDue(order)) return 'ATTENTE_PAIEMENT';
  const hasDoubt = order.paths.some(({ baskets }) =>
    baskets.some(({ reason, statut }) => reason === 'CONTROLE_ADRESSE' && statut === 'MODIFICATION_EN_COURS'),
  );
  return hasDoubt ? 'ADRESSE_KO' : 'EXPEDITION_ENCOURS';
}

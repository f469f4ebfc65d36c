import type { Basket, Note, Path } from './records';
import { daysAfter, rels, simOf } from './rules';

export const isOpen = ({ statut }: Basket): boolean => statut === 'MODIFICATION_EN_COURS';

export const deliveryActId = ({ id }: Basket | Note): string => `${id}-livraison`;

export const simRequestOf = (path: Path) => ({
  elementsCommande: [
    { id: simOf(path)?.id, motifDeclare: 'Carte SIM non reçue', actionSouhaitee: 'REMPLACEMENT' },
  ],
});

/** Whoever gives back a phone also gives back the plan that was sold with it, without choosing that. */
function withPlan({ elements, ...basket }: Basket, { products }: Path): Basket {
  const isPhone = ({ id }: { id: string }) =>
    products.some((product) => product.id === id && product.typeEquipement === 'TERMINAL');
  const phone = elements.find((element) => element.actionSouhaitee === 'RETRACTATION' && isPhone(element));
  const plan = phone && products.find(({ typeOffre }) => typeOffre === 'OFFRE_PRINCIPALE');
  return { ...basket, elements: plan ? [...elements, { ...phone, id: plan.id }] : elements };
}

function productActsOf({ elements }: Basket | Note, { products }: Path) {
  return elements.map(({ id, motifDeclare, actionSouhaitee }) => {
    const {
      typeOffre: type,
      typeEquipement: typeProduit,
      libelle: libelleCommercial,
    } = products.find((product) => product.id === id) ?? {};
    const elementCommande = { id, type, typeProduit, libelleCommercial };
    return {
      idActeAV: `${id}-acte`,
      typeActe: actionSouhaitee,
      elementsRetournes: [
        { idElementActe: id, informationsAV: { description: motifDeclare }, elementCommande },
      ],
    };
  });
}

export const newDeliveryOf = ({ date }: Basket) => ({
  dateLivraisonEstimee: daysAfter(date, 9),
  dateLivraisonEstimeeAuPlusTard: daysAfter(date, 11),
});

export function viewOfBasket(basket: Basket, path: Path) {
  const isReturn = basket.reason === 'RETRACTATION';
  const modeLivraison = { ...newDeliveryOf(basket), adresseLivraison: basket.address };
  const deliveryAct = {
    idActeAV: deliveryActId(basket),
    typeActe: 'LIVRAISON',
    _actionsList: rels({ modifierAdresseLivraisonPanierRetours: isOpen(basket) }),
    elementsRetournes: [
      { elementCommande: { id: deliveryActId(basket), type: 'OFFRE_LIVRAISON', modeLivraison } },
    ],
  };
  return {
    idPanierRetours: basket.id,
    motifCreation: basket.reason,
    statut: basket.statut,
    dateCreation: basket.date,
    _actionsList: rels({
      annulerPanierRetours: isOpen(basket) && basket.reason !== 'CONTROLE_ADRESSE',
      finaliserModificationPanierRetours: isOpen(basket) && !isReturn,
      retracterParcours: isOpen(basket) && basket.reason !== 'CONTROLE_ADRESSE',
    }),
    _actions: {
      retracterParcours: isOpen(basket) ? { input: { elementsCommande: basket.elements } } : null,
    },
    actesAV: [...productActsOf(withPlan(basket, path), path), ...(isReturn ? [] : [deliveryAct])],
  };
}

function viewOfNote(note: Note, path: Path) {
  const parcel = [{ elementCommande: { type: 'OFFRE_LIVRAISON', demandesLogistiques: [{ id: note.id }] } }];
  const deliveryAct = {
    idActeAV: deliveryActId(note),
    typeActe: 'LIVRAISON',
    [note.reason === 'RETRACTATION' ? 'elementsCrees' : 'elementsRemplacants']: parcel,
  };
  const summary = { id: `F${note.id}`, dateCreation: note.date, motif: note.reason, statut: note.statut };
  return {
    ...summary,
    consulterFicheApresVente: { ...summary, actesAV: [...productActsOf(note, path), deliveryAct] },
  };
}

export const afterSaleOf = (path: Path) => ({
  fichesApresVente: path.notes.map((note) => viewOfNote(note, path)),
  paniersRetours: path.baskets.map((basket) => ({
    id: basket.id,
    dateCreation: basket.date,
    motifCreation: basket.reason,
    statut: basket.statut,
    autorisationModification: isOpen(basket),
    consulterPanierRetours: viewOfBasket(basket, path),
  })),
});

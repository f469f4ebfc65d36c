import { isDeepStrictEqual } from 'node:util';

import { book } from '../../book';
import type { Request, RootFields } from '../../gateway/RootField';
import type { Customer } from '../../people/Customer';
import { deliveryActId, isOpen, simRequestOf, viewOfBasket } from './afterSaleViews';
import { ordersOf } from './cases';
import { parcelOf } from './pages';
import type { Address, Basket, Path, Returned } from './records';
import { canOrderSim, demand, now, orderOf, returnableOf } from './rules';

const actionsByReason: Record<string, string[]> = {
  'Ne me convient pas': ['RETRACTATION'],
  'Article défectueux': ['REMPLACEMENT', 'RETRACTATION'],
};

const pathsOf = (customer: Customer) => ordersOf(customer).flatMap(({ paths }) => paths);

function basketOf({ customer, args }: Request) {
  const found = pathsOf(customer)
    .flatMap((path) => path.baskets.map((basket) => ({ path, basket })))
    .find(({ basket }) => basket.id === args.id);
  demand(found, 'Panier inconnu');
  return found;
}

function openBasketOf(request: Request) {
  const found = basketOf(request);
  demand(isOpen(found.basket), "Ce panier n'est plus modifiable");
  return found;
}

function validate(path: Path, basket: Basket): object {
  book(() => {
    basket.statut = 'TRAITE';
    if (basket.reason !== 'CONTROLE_ADRESSE') path.notes.push({ ...basket, statut: 'CREE', date: now() });
  });
  return {};
}

function requestOf({ customer, args }: Request) {
  const order = orderOf(customer, args.idCommande);
  const body = args.body as { elementsCommande?: Returned[] } | undefined;
  const elements = body?.elementsCommande ?? [];
  const path = order.paths.find(({ products }) => products.some(({ id }) => id === elements[0]?.id));
  demand(path, 'Élément inconnu');
  return { order, path, body, elements: elements.map((element) => ({ ...element })) };
}

function reasonOf({ order, path, body, elements }: ReturnType<typeof requestOf>): Basket['reason'] {
  if (canOrderSim(path) && isDeepStrictEqual({ ...body }, simRequestOf(path))) return 'REEXPEDITION';
  const isAllowed = ({ id, motifDeclare, actionSouhaitee }: Returned) =>
    returnableOf(order, path).some((product) => product.id === id) &&
    actionsByReason[motifDeclare]?.includes(actionSouhaitee);
  demand(elements.every(isAllowed), "Cette action n'est pas possible");
  return 'RETRACTATION';
}

export const afterSaleFields: RootFields = {
  consulterPanierRetours(request) {
    const { basket, path } = basketOf(request);
    return viewOfBasket(basket, path);
  },

  consulterEligibiliteActionsApresVente({ customer, args }) {
    const order = orderOf(customer, args.idCommande);
    const path = order.paths.find(({ id }) => id === args.idParcoursVente);
    demand(path, 'Parcours inconnu');
    const motifsApresVente = Object.entries(actionsByReason).map(([libelle, actions]) => ({
      libelle,
      actionsApresVente: actions.map((action) => ({ action })),
    }));
    return {
      elementsCommande: returnableOf(order, path).map(({ id, libelle }) => ({
        id,
        libelle,
        motifsApresVente,
      })),
    };
  },

  /** A basket that is still open for the same reason is taken up again. */
  traiterActionsApresVente(request) {
    const asked = requestOf(request);
    const { order, path, elements } = asked;
    const reason = reasonOf(asked);
    let basket = path.baskets.find((known) => known.reason === reason && isOpen(known));
    if (!basket) {
      basket = {
        id: `${path.id}${path.baskets.length + 1}`,
        reason,
        statut: 'MODIFICATION_EN_COURS',
        date: now(),
        elements,
        address: order.address,
      };
      path.baskets.push(basket);
    }
    basket.elements = elements;
    return { consulterPanierRetours: viewOfBasket(basket, path) };
  },

  annulerPanierRetours(request) {
    orderOf(request.customer, request.args.idCommande);
    const { basket } = openBasketOf(request);
    book(() => (basket.statut = 'ANNULE'));
    return {};
  },

  finaliserModificationPanierRetours(request) {
    const { path, basket } = openBasketOf(request);
    demand(basket.reason !== 'RETRACTATION', 'Ce panier attend une rétractation');
    return validate(path, basket);
  },

  retracterParcours(request) {
    const { path, elements } = requestOf(request);
    const basket = path.baskets.find((known) => isOpen(known) && known.reason === 'RETRACTATION');
    demand(basket && isDeepStrictEqual(basket.elements, elements), 'Aucun panier ne correspond');
    return validate(path, basket);
  },

  modifierAdresseLivraisonPanierRetours(request) {
    const { basket } = openBasketOf(request);
    const { adresseLivraison: address } = request.args.body as { adresseLivraison: Address };
    demand(request.args.idActeAV === deliveryActId(basket), 'Acte inconnu');
    demand(address.rue && address.ville && /^\d{5}$/.test(address.codePostal ?? ''), 'Adresse incomplète');
    basket.address = address;
    return {};
  },

  consulterDemandeLogistique({ customer, args }) {
    demand(
      pathsOf(customer).some(({ notes }) => notes.some(({ id }) => id === args.id)),
      'Demande inconnue',
    );
    return { expeditions: [{ colis: [parcelOf(String(args.id))] }] };
  },
};

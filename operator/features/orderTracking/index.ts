import { linkToDocument } from '../../backends/documents';
import { book } from '../../book';
import { joinFields } from '../../gateway/joinFields';
import { ofPerson } from '../../gateway/RootField';
import type { RootFields } from '../../gateway/RootField';
import type { Feature } from '../Feature';
import { afterSaleFields } from './afterSale';
import { ordersOf } from './cases';
import { carrier, carrierHost } from './pages';
import { paymentFields } from './payments';
import type { Order } from './records';
import { amountOf, demand, findOrder, hasLineToActivate, isCancellable, orderOf, setStatus } from './rules';
import { searchFields } from './search';
import { backOfficeStatusOf, boughtOfferId, cancelReasons, commercialOf, followUpOf } from './views';
import { visitFields } from './visits';

function cancel(order: Order): void {
  for (const holder of [order, ...order.paths]) {
    for (const { etape, statut } of holder.steps)
      if (statut !== 'TERMINE') setStatus(holder, etape, 'ANNULE');
  }
  for (const path of order.paths) path.baskets = [];
}

const orderFields: RootFields = {
  listeCommandesPersonne({ customer, args }) {
    demand(args.noPersonne === customer.idPersonne, 'Accès refusé');
    return {
      items: ordersOf(customer).map((order) => ({
        id: order.id,
        version: order.version,
        statut: backOfficeStatusOf(order),
        dateEnregistrement: order.date,
        montantTotalTTC: amountOf(order),
        consulterSuiviCommandeCommerciale: followUpOf(order),
      })),
    };
  },
  consulterSuiviCommandeCommerciale: ({ customer, args }) => followUpOf(orderOf(customer, args.id)),
  consulterCommandeCommerciale: ({ customer, args }) => commercialOf(orderOf(customer, args.id), customer),

  annulerCommande({ customer, args }) {
    const order = orderOf(customer, args.idCommande);
    demand(isCancellable(order), 'Cette commande ne peut plus être annulée');
    demand(cancelReasons.includes(String(args.motif)), 'Motif inconnu');
    book(() => cancel(order));
    return {};
  },

  notifierCommandeActiverLigne({ customer, args }) {
    const path = orderOf(customer, args.idCommande).paths.find(
      (candidate) => boughtOfferId(candidate) === args.idOffreAchetee,
    );
    demand(path && hasLineToActivate(path), 'Aucune ligne à activer');
    book(() => {
      setStatus(path, 'EXPEDITION', 'TERMINE');
      setStatus(path, 'ACTIVATION', 'COURANT');
    });
    return {};
  },
};

const sharedFields: Feature['sharedFields'] = {
  recupererLienTelechargementUniversel({ customer, args, operator }, others) {
    const [id, type = ''] = String(args.idDocument).split(':');
    return findOrder(customer, id)
      ? linkToDocument(operator, type.replaceAll('_', ' '), `Commande ${id}`)
      : others();
  },
  rechercherDocumentsPrecontractuels({ customer, args, operator }, others) {
    const order = findOrder(customer, args.idCommande);
    if (!order) return others();
    const link = linkToDocument(operator, 'Récapitulatif contractuel', `Commande ${order.id}`);
    return { documents: [{ recupererLienTelechargementUniversel: link }] };
  },
  consulterContexteOperateur: (request, others) =>
    ofPerson(({ proposedDiscount }) => ({
      personneUnique: { remisesPotentielles: proposedDiscount ? [{ type: 'MULTILIGNE' }] : [] },
      ...(others() as object | undefined),
    }))(request),
};

export const orderTracking: Feature = {
  fields: joinFields(orderFields, visitFields, paymentFields, afterSaleFields, searchFields),
  sharedFields,
  backends: { [carrierHost]: [carrier] },
  cases: { paul: ({ failing }) => failing.push('listeCommandesPersonne') },
};

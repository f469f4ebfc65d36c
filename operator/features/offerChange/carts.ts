import { linkToDocument } from '../../backends/documents';
import { book } from '../../book';
import { GatewayError } from '../../gateway/GatewayError';
import { contractOf, ofPerson } from '../../gateway/RootField';
import type { Request, RootFields } from '../../gateway/RootField';
import { planChangeReasonsOf } from '../../people/billing';
import type { Customer } from '../../people/Customer';
import { recordOf } from '../../people/lines';
import { perCustomer } from '../Feature';
import { finalPriceOf, findOption, replacedIn } from './options';
import { changeUnderWay, orderOf, ordersOf } from './orders';
import { monthlyPriceOf, planOf } from './plans';

interface Cart {
  id: string;
  course?: { id: string; contractId: string };
  /** The plan, then the options. */
  products?: string[];
  isOrdered?: boolean;
}

const cartsOf = perCustomer((): Cart[] => []);

function cartOf({ customer, args }: Request): Cart {
  const cart = cartsOf(customer).find(({ id }) => id === args.idPanier);
  if (!cart) throw new GatewayError('Panier inconnu');
  return cart;
}

function changeableRecord(customer: Customer, contractId: string) {
  const contract = contractOf(customer, contractId);
  if (contract.utilisateur?.profilDroits === '3') throw new GatewayError('Accès refusé');
  if (planChangeReasonsOf(customer.billing, contract).length > 0) {
    throw new GatewayError('Ce forfait ne peut pas être changé');
  }
  return recordOf(contract);
}

function checkProducts([planId, ...others]: string[]): void {
  const included = (planOf(planId).extras ?? []).map(({ idOffre }) => idOffre);
  const options = others.filter((id) => !included.includes(id));
  const hasConflict = options.some((_, index) => replacedIn(options.slice(0, index + 1)).length > 0);
  if (hasConflict) throw new GatewayError('Options incompatibles');
}

function describeProducts([planId, ...others]: string[]) {
  const plan = planOf(planId);
  const options = others.flatMap((id) => findOption(id) ?? []);
  return [
    { gencode: plan.id, prix: monthlyPriceOf(plan), data: { type_id: 'plan', name: plan.name } },
    ...options.map((option) => ({
      gencode: option.id,
      prix: finalPriceOf(option),
      data: { type_id: 'option', name: option.name },
    })),
  ];
}

type CourseBody = { contextProduit: { contextService: { parcours: { idContrat: string } } } };

export const cartFields: RootFields = {
  panier_ajouterPanier({ customer }) {
    const carts = cartsOf(customer);
    const id = `${customer.idPersonne}${carts.length + 1}`;
    carts.push({ id });
    return { idPanier: id };
  },
  panier_ajouterParcours(request) {
    const cart = cartOf(request);
    const contractId = (request.args.body as CourseBody).contextProduit.contextService.parcours.idContrat;
    changeableRecord(request.customer, contractId);
    cart.course = { id: `P-${cart.id}`, contractId };
    return { idParcours: cart.course.id };
  },
  panier_ajouterListeProduits(request) {
    const cart = cartOf(request);
    if (cart.isOrdered || cart.course?.id !== request.args.idParcours)
      throw new GatewayError('Parcours inconnu');
    const products = (request.args.body as { products: { gencode: string }[] }).products.map(
      ({ gencode }) => gencode,
    );
    checkProducts(products);
    cart.products = products;
    return { idParcours: cart.course?.id };
  },
  panier_consulterPanierParIdPanier(request) {
    const { products } = cartOf(request);
    return { parcours: products ? [{ produits: describeProducts(products) }] : [] };
  },
  panier_envoyerCommande(request) {
    const cart = cartOf(request);
    const { course, products } = cart;
    if (!course || !products || cart.isOrdered) throw new GatewayError('Ce panier ne peut pas être commandé');
    const { contractId } = course;
    const record = changeableRecord(request.customer, contractId);
    cart.isOrdered = true;
    const id = `XM-${cart.id}`;
    book(() => {
      record.planChangeReasons = [changeUnderWay];
      ordersOf(request.customer).push({
        id,
        contractId,
        createdAt: new Date().toISOString(),
        status: 'CONTROLES',
        products,
        documents: ['RECAP_CONTRACTUEL', 'AVENANT_MIGRATION', 'CGV'],
      });
    });
    return { xeltoId: id };
  },

  rechercherDocumentsPrecontractuels(request) {
    const { customer, args, operator } = request;
    const { products } = args.idCommande ? orderOf(customer, args.idCommande) : cartOf(request);
    if (!products) return { documents: [] };
    const names = describeProducts(products).map(({ data }) => data.name);
    const link = linkToDocument(operator, 'Récapitulatif contractuel', names.join(', '));
    return { documents: [{ recupererLienTelechargementUniversel: link }] };
  },
  demanderEnvoiRecapitulatif: ofPerson((_, request) => ({ idPanier: cartOf(request).id })),
};

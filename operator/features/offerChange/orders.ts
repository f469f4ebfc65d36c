import { linkToDocument } from '../../backends/documents';
import { book } from '../../book';
import { GatewayError } from '../../gateway/GatewayError';
import { contractOf, ofPerson } from '../../gateway/RootField';
import type { Request, RootFields } from '../../gateway/RootField';
import type { Customer } from '../../people/Customer';
import { daysFromNow, monthsFromNow } from '../../people/dates';
import { recordOf } from '../../people/lines';
import { perCustomer } from '../Feature';
import { finalPriceOf, findOption } from './options';
import { monthlyPriceOf, planOf } from './plans';

interface PlanOrder {
  id: string;
  contractId: string;
  createdAt: string;
  status: 'CONTROLES' | 'FINALISE' | 'ANNULE';
  /** The plan, then the options. */
  products: string[];
  /** Their types; the archive has not sorted every document. */
  documents: (string | null)[];
}

export const changeUnderWay = 'MIGRATION_EN_COURS';

/** Marc's line has a change under way, and had one before. */
const marcsOrders = (): PlanOrder[] => [
  {
    id: 'XM-0001',
    contractId: '81001002',
    createdAt: monthsFromNow(-9),
    status: 'FINALISE',
    products: ['15011'],
    documents: [],
  },
  {
    id: 'XM-0002',
    contractId: '81001002',
    createdAt: daysFromNow(-2),
    status: 'CONTROLES',
    products: ['15025', '12850'],
    documents: ['AVENANT_MIGRATION', 'CGV', null],
  },
];

export const ordersOf = perCustomer(({ scope }) => (scope === 'claire' ? marcsOrders() : []));

export function orderOf(customer: Customer, id: unknown): PlanOrder {
  const order = ordersOf(customer).find((candidate) => candidate.id === id);
  if (!order) throw new GatewayError('Commande inconnue');
  return order;
}

const priced = (offerId: string, label: string, amountIncludingTax: number) => ({
  offerId,
  label,
  pricing: [{ amountIncludingTax }],
});

function describeOrder({ id, createdAt, status, contractId, products: [planId, ...others] }: PlanOrder) {
  const plan = planOf(planId);
  const options = others.flatMap((optionId) => findOption(optionId) ?? []);
  const offer = {
    context: { contract: { ref: contractId } },
    mainOffer: [priced(plan.id, plan.name, monthlyPriceOf(plan))],
    options: options.map((option) => priced(option.id, option.name, finalPriceOf(option))),
  };
  return {
    id,
    createdAt,
    status,
    offers: [offer],
    _actions: { cancelOrder: status === 'CONTROLES' ? `/commandes/${id}` : null },
  };
}

function cancel({ customer, args }: Request) {
  const order = orderOf(customer, args.idCommande);
  if (order.status !== 'CONTROLES') throw new GatewayError('Cette commande ne peut plus être annulée');
  const record = recordOf(contractOf(customer, order.contractId));
  book(() => {
    order.status = 'ANNULE';
    record.planChangeReasons = record.planChangeReasons.filter((reason) => reason !== changeUnderWay);
  });
  return { status: 'ANNULE' };
}

export const orderFields: RootFields = {
  listerChangementsOffre: ofPerson((customer) => ({ items: ordersOf(customer).map(describeOrder) })),
  annulerChangementOffre: cancel,
  listerDocumentsCommande({ customer, args }) {
    const { id, documents } = orderOf(customer, args.idCommande);
    return {
      documents: documents.map((typeDocument, index) => ({
        idDocument: `${id}/${index}`,
        typeDocument,
        download: [{ href: `/documents/${id}/${index}` }],
      })),
    };
  },
  recupererLienTelechargementUniversel({ customer, args, operator }) {
    const [orderId, index] = String(args.idDocument).split('/');
    const { id, documents } = orderOf(customer, orderId);
    return linkToDocument(operator, documents[Number(index)] ?? 'Document', `Commande ${id}`);
  },
};

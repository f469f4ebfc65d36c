import { nationalize } from '@/core/utils/phoneNumbers';

import type { Request, RootFields } from '../../gateway/RootField';
import type { Customer } from '../../people/Customer';
import { ordersOf } from './cases';
import type { Order } from './records';
import { backOfficeStatusOf, commercialOf, followUpOf } from './views';

type Filters = Record<string, string | undefined>;

function matches(order: Order, { login, person }: Customer, filters: Filters): boolean {
  const facts: Record<string, (string | null | undefined)[]> = {
    id: [order.id],
    email: [login],
    nom: [person.nom],
    prenom: [person.prenom],
    dateNaissance: [person.dateNaissance],
    statut: [backOfficeStatusOf(order)],
    numeroContact: order.paths.map(({ visit }) => nationalize(visit?.phone)),
    msisdnPorte: order.paths.map(({ portedNumber }) => nationalize(portedNumber)),
    iccid: order.paths.flatMap(({ products }) => products.map(({ reference }) => reference)),
    imei: [],
    login: [],
  };
  const day = order.date.slice(0, 10);
  const { dateCreationDebut: from = day, dateCreationFin: to = day } = filters;
  const isMet = (name: string) =>
    !filters[name] || facts[name]?.some((fact) => fact?.toLowerCase() === filters[name]?.toLowerCase());
  return from <= day && day <= to && Object.keys(facts).every(isMet);
}

/** The local operator has no advisers: whoever searches finds their own orders. */
function search({ customer, args }: Request, filters: Filters) {
  const found = ordersOf(customer).filter((order) => matches(order, customer, filters));
  const offset = Number(args.offset ?? 0);
  return {
    resultsCount: found.length,
    items: found.slice(offset, offset + Number(args.limit ?? 25)).map((order) => ({
      idCommande: order.id,
      dateEnregistrement: order.date,
      statut: backOfficeStatusOf(order),
      consultationCommandeCommerciale: commercialOf(order, customer),
      suiviCommandeCommerciale: followUpOf(order),
    })),
  };
}

export const searchFields: RootFields = {
  rechercherCommandeCommerciale: (request) => search(request, request.args as Filters),
  listerControlesAdressesCommandes: (request) => search(request, { statut: 'ADRESSE_KO' }),
};

import type { Contract } from '@/core/types/contract';

import type { Operator } from '../operator';
import type { Customer } from '../people/Customer';
import type { Arguments } from './answerSelection';
import { GatewayError } from './GatewayError';

/** Who asks, and how. */
export interface Request {
  customer: Customer;
  args: Arguments;
  operator: Operator;
}

/** Answers a field of the whole graph, for a query as for a mutation; what it changes is remembered. */
export type RootField = (request: Request) => unknown;
export type RootFields = Record<string, RootField>;

/** A field about a person, who must be the one who asks. */
export const ofPerson =
  (answer: (customer: Customer, request: Request) => unknown): RootField =>
  (request) => {
    const { customer, args } = request;
    if ((args.idPersonne ?? args.id) !== customer.idPersonne) throw new GatewayError('Accès refusé');
    return answer(customer, request);
  };

export const contractsOf = ({ person }: Customer): Contract[] => [
  ...(person.contratsSignes?.items ?? []),
  ...(person.contratsUtilises?.items ?? []),
];

export function contractOf(customer: Customer, id: unknown): Contract {
  const contract = contractsOf(customer).find((candidate) => candidate.id === id);
  if (!contract) throw new GatewayError('Contrat inconnu');
  return contract;
}

/** A field about a contract, which must be one of the person's. */
export const ofContract =
  (answer: (contract: Contract, request: Request) => unknown): RootField =>
  (request) => {
    const { idContrat, id, noreference, noReference } = request.args;
    return answer(contractOf(request.customer, idContrat ?? id ?? noreference ?? noReference), request);
  };

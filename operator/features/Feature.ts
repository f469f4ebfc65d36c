import type { Contract } from '@/core/types/contract';

import type { Backend } from '../backends';
import type { Request, RootFields } from '../gateway/RootField';
import type { Customer } from '../people/Customer';

/** What the local operator plays for one feature of the application. */
export interface Feature {
  /** Queries and mutations at the root of the graph. */
  fields?: RootFields;
  /** Fields at the root that anybody may ask for, without a token. */
  publicFields?: Record<string, (args: Record<string, unknown>) => unknown>;
  /** Root fields that several features answer, each for its own records. `others` gives what the rest would say. */
  sharedFields?: Record<string, (request: Request, others: () => unknown) => unknown>;
  /** Fields of every person, as under `consulterPersonne`. */
  personFields?: RootFields;
  /** Fields of every contract that a person holds or uses. */
  contractFields?: Record<string, (contract: Contract, request: Request) => unknown>;
  /** Back ends beside the gateway, by their host. */
  backends?: Record<string, Backend[]>;
  /** People for whom a screen behaves in a way that nobody else shows. */
  people?: (() => Customer)[];
  /** Changes what people begin with, by their `scope`: `{ hugo: (hugo) => hugo.notices.push(…) }`. */
  cases?: Record<string, (customer: Customer) => unknown>;
}

/**
 * What a feature remembers of each customer, made at the first use and forgotten by a reset of the operator:
 * `const ordersOf = perCustomer(({ scope }) => (scope === 'claire' ? [fibreOrder()] : []))`.
 */
export function perCustomer<State>(firstDay: (customer: Customer) => State): (customer: Customer) => State {
  const states = new WeakMap<Customer, State>();
  return (customer) => {
    if (!states.has(customer)) states.set(customer, firstDay(customer));
    return states.get(customer) as State;
  };
}

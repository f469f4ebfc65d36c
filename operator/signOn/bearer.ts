import type { Context } from 'hono';

import type { Operator } from '../operator';
import type { Customer } from '../people/Customer';
import { customersOf } from '../people/customers';
import { tokensOf } from './Tokens';

/** The customer who may come in by an access token; nobody when it is missing, unknown or has expired. */
export function customerBehind(operator: Operator, accessToken = ''): Customer | undefined {
  const idPersonne = tokensOf(operator).personBehind(accessToken);
  return customersOf(operator).find((customer) => customer.idPersonne === idPersonne);
}

/** The customer whose access token a request carries. */
export const bearerOf = (operator: Operator, { req }: Context): Customer | undefined =>
  customerBehind(operator, /^Bearer (.+)$/.exec(req.header('Authorization') ?? '')?.[1]);

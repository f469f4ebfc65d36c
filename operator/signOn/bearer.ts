import type { Context } from 'hono';

import type { Operator } from '../operator';
import type { Customer } from '../people/Customer';
import { customersOf } from '../people/customers';
import { tokensOf } from './Tokens';

/** The customer whose access token a request carries; nobody when it is missing, unknown or has expired. */
export function bearerOf(operator: Operator, { req }: Context): Customer | undefined {
  const token = /^Bearer (.+)$/.exec(req.header('Authorization') ?? '')?.[1];
  const idPersonne = token && tokensOf(operator).personBehind(token);
  return customersOf(operator).find((customer) => customer.idPersonne === idPersonne);
}

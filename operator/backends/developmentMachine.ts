import { Hono } from 'hono';

import type { Operator } from '../operator';
import { customersOf, nameOf } from '../people/customers';
import { gatewayFor } from './gateway';

/** Lists the people whose data developers can sign in with, without any password. */
export const accounts = (operator: Operator) =>
  new Hono().get('/accounts', (context) => {
    const listed = customersOf(operator).map((customer) => {
      const { login, idPersonne, scope } = customer;
      return { label: nameOf(customer), login, idPersonne, scope };
    });
    return context.json({ accounts: listed });
  });

/** A gateway without sign-on: a header names the person whose data it answers. */
export const openGateway = gatewayFor((operator, { req }) =>
  customersOf(operator).find(({ scope }) => scope === req.header('X-Stubs-Scope')),
);

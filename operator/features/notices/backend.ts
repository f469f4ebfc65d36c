import { Hono } from 'hono';

import type { Operator } from '../../operator';
import { noticesOf } from '../../people/notices';
import { bearerOf } from '../../signOn/bearer';

/** A person's notices as they are right now; the gateway's may be some minutes old. */
export const notices = (operator: Operator) =>
  new Hono().get('/personnes/:id/notifications', (context) => {
    const customer = bearerOf(operator, context);
    return customer?.idPersonne === context.req.param('id')
      ? context.json({ items: noticesOf(customer) })
      : context.json({ message: 'Accès refusé' }, 401);
  });

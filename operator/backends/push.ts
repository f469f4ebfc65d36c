import { Hono } from 'hono';
import { z } from 'zod';

import type { Operator } from '../operator';
import { bearerOf } from '../signOn/bearer';

const subscription = z.strictObject({
  method: z.enum(['subscribe', 'unsubscribe']),
  /** The token by which the phone is reached. */
  deviceId: z.string().min(1),
  installationId: z.string(),
  appVersion: z.string(),
  make: z.string(),
  model: z.string(),
  modelVersion: z.string(),
  platformOS: z.string(),
  platformOSVersion: z.string(),
});

/** Keeps which phones a person's notices are pushed to. */
export const push = (operator: Operator) =>
  new Hono().post('/personnes/:id/abonnement-push', async (context) => {
    const customer = bearerOf(operator, context);
    if (customer?.idPersonne !== context.req.param('id'))
      return context.json({ message: 'Accès refusé' }, 401);
    const { data, error } = subscription.safeParse(await context.req.json().catch(() => null));
    if (error) return context.json({ message: z.prettifyError(error) }, 400);
    const others = customer.phones.filter((phone) => phone !== data.deviceId);
    customer.phones = data.method === 'subscribe' ? [...others, data.deviceId] : others;
    return context.json({ status: 'OK' });
  });

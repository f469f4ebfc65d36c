import { createHmac, randomUUID } from 'node:crypto';

import { Hono } from 'hono';
import type { Context } from 'hono';

import type { Operator } from '../operator';
import { faultPage } from '../pages/faultPage';
import { isOwnAddress } from '../signOn/client';
import { endSession, signInFirst } from '../signOn/signInFirst';

/** Leads on to the page or the application that a browser came from. */
function goToService(context: Context) {
  const service = context.req.query('service') ?? '';
  return isOwnAddress(service)
    ? context.redirect(service)
    : context.html(faultPage(`Adresse de retour inconnue : ${service}`), 400);
}

/** The key with which the application signs what it asks. */
const signingKey = process.env.EXPO_PUBLIC_TICKET_ENCRYPTION_KEY ?? '';

/** Signs every field's name and value, in the order of the names. */
function signatureOf(fields: Record<string, string>): string {
  const text = Object.keys(fields)
    .sort()
    .map((name) => name + fields[name])
    .join('');
  return createHmac('sha1', signingKey).update(text).digest('base64');
}

const ticketAnswer = (content: string) =>
  `<cas:serviceResponse xmlns:cas="http://www.yale.edu/tp/cas">${content}</cas:serviceResponse>`;

/** The web side of the sign-on: browsers enter and leave here, and get tickets for other services. */
export const account = (operator: Operator) =>
  new Hono()
    .on(['GET', 'POST'], '/cas/login', signInFirst(operator, goToService))
    .get('/cas/logout', (context) => {
      endSession(operator, context);
      return goToService(context);
    })
    .post('/cas/tickets', async (context) => {
      const { signature, ...fields } = await context.req.parseBody<Record<string, string>>();
      context.header('Content-Type', 'application/xml; charset=utf-8');
      if (!fields.ssoId || signature !== signatureOf(fields)) {
        const reason =
          '<cas:authenticationFailure code="INVALID_REQUEST">Demande refusée</cas:authenticationFailure>';
        return context.body(ticketAnswer(reason), 401);
      }
      const ticket = `<cas:attributes><cas:tgtId>TGT-${randomUUID()}</cas:tgtId></cas:attributes>`;
      return context.body(ticketAnswer(`<cas:authenticationSuccess>${ticket}</cas:authenticationSuccess>`));
    });

import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';
import { html } from 'hono/html';

import type { Operator } from '../../operator';
import { page } from '../../pages/page';
import { pdf } from '../../pages/pdf';

export const carrierHost = 'colissimo.carrier.example';

export function parcelOf(id: string) {
  const number = `6A${id}`;
  return {
    identifiantColisTransporteur: number,
    urlSuiviTransporteur: `https://${carrierHost}/portail_colissimo/suivreResultat.do?parcelnumber=${number}`,
  };
}

export const carrier = () =>
  new Hono().get('/portail_colissimo/suivreResultat.do', (context) =>
    context.html(
      page({
        title: 'Suivi de colis',
        content: html`<h2>Colis ${context.req.query('parcelnumber')}</h2>
          <p class="notice">Cette page tient lieu de celle du transporteur.</p>`,
      }),
    ),
  );

/** The system opens them without a token, so each address is one that nobody can guess. */
const preparedDocuments = () => new Map<string, [title: string, text: string]>();

export function prepareDocument(operator: Operator, title: string, text: string) {
  const key = randomUUID();
  operator.remember(preparedDocuments).set(key, [title, text]);
  return { downloadLink: [{ href: `/commandes/documents/${key}` }] };
}

export const documents = (operator: Operator) =>
  new Hono().get('/commandes/documents/:key', (context) => {
    const document = operator.remember(preparedDocuments).get(context.req.param('key'));
    if (!document) return context.json({ message: 'Document inconnu' }, 404);
    return context.body(pdf(...document), 200, { 'Content-Type': 'application/pdf' });
  });

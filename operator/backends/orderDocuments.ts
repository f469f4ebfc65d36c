import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import type { Operator } from '../operator';
import { pdf } from '../pages/pdf';

const preparedDocuments = () => new Map<string, [title: string, text: string]>();

/** Documents of orders are opened without a token, so each address is one that nobody can guess. */
export function prepareDocument(operator: Operator, title: string, text: string) {
  const key = randomUUID();
  operator.remember(preparedDocuments).set(key, [title, text]);
  return { downloadLink: [{ href: `/commandes/documents/${key}` }] };
}

export const orderDocuments = (operator: Operator) =>
  new Hono().get('/commandes/documents/:key', (context) => {
    const document = operator.remember(preparedDocuments).get(context.req.param('key'));
    if (!document) return context.json({ message: 'Document inconnu' }, 404);
    return context.body(pdf(...document), 200, { 'Content-Type': 'application/pdf' });
  });

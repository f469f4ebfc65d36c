import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import type { Operator } from '../operator';
import { pdf } from '../pages/pdf';

const preparedDocuments = () => new Map<string, [title: string, text: string]>();

/** Gives a document an address. It is opened without a token, so the address is one that nobody can guess. */
export function prepareDocument(operator: Operator, title: string, text: string): string {
  const key = randomUUID();
  operator.remember(preparedDocuments).set(key, [title, text]);
  return `/telechargements/${key}`;
}

/** A prepared document, as the gateway says where it is. */
export const linkToDocument = (...document: Parameters<typeof prepareDocument>) => ({
  downloadLink: [{ href: prepareDocument(...document) }],
});

export const documents = (operator: Operator) =>
  new Hono().get('/telechargements/:key', (context) => {
    const document = operator.remember(preparedDocuments).get(context.req.param('key'));
    if (!document) return context.json({ message: 'Document inconnu' }, 404);
    return context.body(pdf(...document), 200, { 'Content-Type': 'application/pdf' });
  });

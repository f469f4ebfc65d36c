import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import type { Operator } from '../../operator';
import { pdf } from '../../pages/pdf';
import { bearerOf } from '../../signOn/bearer';
import { contractPapersOf, lostPaper } from './papers';

/** The ids of papers, by the keys under which they can be fetched without a token. */
const preparedPapers = () => new Map<string, string>();

export const downloads = (operator: Operator) =>
  new Hono()
    .get('/documents/lien-telechargement', (context) => {
      const customer = bearerOf(operator, context);
      if (!customer) return context.json({ message: 'Accès refusé' }, 401);
      const paper = contractPapersOf(customer).find(
        ({ idDocument }) => idDocument === context.req.query('idDocument'),
      );
      if (!paper) return context.json({ message: 'Document inconnu' }, 404);
      const key = randomUUID();
      operator.remember(preparedPapers).set(key, paper.idDocument);
      const action = `/documents/fichiers/${key}`;
      return paper.commande
        ? context.json({ _actions: { telecharger: { action } } })
        : context.json({ _links: { lienTelechargement: { href: action } } });
    })
    .get('/documents/fichiers/:key', (context) => {
      const id = operator.remember(preparedPapers).get(context.req.param('key'));
      if (!id || id === lostPaper) return context.json({ message: 'Document introuvable' }, 404);
      return context.body(pdf('Document contractuel', id), 200, { 'Content-Type': 'application/pdf' });
    });

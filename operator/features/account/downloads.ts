import { Hono } from 'hono';

import { prepareDocument } from '../../backends/documents';
import type { Operator } from '../../operator';
import { bearerOf } from '../../signOn/bearer';
import { contractPapersOf, lostPaper } from './papers';

export const downloads = (operator: Operator) =>
  new Hono().get('/documents/lien-telechargement', (context) => {
    const customer = bearerOf(operator, context);
    if (!customer) return context.json({ message: 'Accès refusé' }, 401);
    const { commande, idDocument } =
      contractPapersOf(customer).find((paper) => paper.idDocument === context.req.query('idDocument')) ?? {};
    if (!idDocument) return context.json({ message: 'Document inconnu' }, 404);
    const action =
      idDocument === lostPaper
        ? '/telechargements/perdu'
        : prepareDocument(operator, 'Document contractuel', idDocument);
    return commande
      ? context.json({ _actions: { telecharger: { action } } })
      : context.json({ _links: { lienTelechargement: { href: action } } });
  });

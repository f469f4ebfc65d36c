import { Hono } from 'hono';

import type { Operator } from '../../operator';
import { bearerOf } from '../../signOn/bearer';

interface DuplicatesRequest {
  natureDocument?: string;
  typeModeReception?: string;
  duplicatas?: { idDocument?: string; idCompte?: string }[];
}

const path = '/personnes/:id/duplicatas';
const mostAtOnce = 36;

const modesReception = [
  { typeModeReception: 'PAPIER', montantTTC: 7.5 },
  { typeModeReception: 'EMAIL', montantTTC: 0 },
];

/** Duplicates of monthly invoices, by post or by e-mail. */
export const duplicates = (operator: Operator) =>
  new Hono()
    .get(path, (context) => {
      const customer = bearerOf(operator, context);
      if (customer?.idPersonne !== context.req.param('id'))
        return context.json({ message: 'Accès refusé' }, 401);
      if (!customer.billing.accounts.some(({ bills }) => bills.length > 0)) return context.json({});
      const posterDemandeDuplicata = {
        action: `/personnes/${customer.idPersonne}/duplicatas`,
        method: 'POST',
      };
      const eligibilite = {
        modesReception,
        emailContact: `${customer.scope}@mail.example`,
        _actions: { posterDemandeDuplicata },
      };
      return context.json({ duplicataDocument: { eligibilite } });
    })
    .post(path, async (context) => {
      const customer = bearerOf(operator, context);
      if (customer?.idPersonne !== context.req.param('id'))
        return context.json({ message: 'Accès refusé' }, 401);
      const {
        natureDocument,
        typeModeReception,
        duplicatas = [],
      } = await context.req.json<DuplicatesRequest>();
      const areOwn = duplicatas.every(({ idCompte, idDocument }) =>
        customer.billing.accounts.some(
          ({ id, bills }) => id === idCompte && bills.some(({ idFacture }) => idFacture === idDocument),
        ),
      );
      const isOffered = modesReception.some((mode) => mode.typeModeReception === typeModeReception);
      const isCounted = duplicatas.length > 0 && duplicatas.length <= mostAtOnce;
      return natureDocument === 'FACTURE' && isOffered && isCounted && areOwn
        ? context.body(null, 202)
        : context.json({ message: 'Demande refusée' }, 400);
    });

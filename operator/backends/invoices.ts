import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import { formatAmount } from '@/core/utils/money';

import type { Operator } from '../operator';
import { pdf } from '../pages/pdf';
import type { Billing } from '../people/billing';
import { bearerOf } from '../signOn/bearer';

interface File {
  id: string;
  /** In euros. */
  amount: number;
}

/** The files that somebody may fetch: a viewer shows no token, so each address is one that nobody can guess. */
const preparedFiles = () => new Map<string, File>();

const filesOf = ({ accounts, purchases }: Billing): File[] => [
  ...accounts
    .flatMap(({ bills, manualBills }) => [...bills, ...manualBills])
    .map(({ idFacture, mntTotFacture }) => ({ id: idFacture, amount: mntTotFacture })),
  ...purchases.map(({ idDocument, montantTTC }) => ({ id: String(idDocument), amount: montantTTC })),
];

/** The documents of invoices. */
export const invoices = (operator: Operator) =>
  new Hono()
    .get('/factures/:id/:document', (context) => {
      const customer = bearerOf(operator, context);
      if (!customer) return context.json({ message: 'Accès refusé' }, 401);
      const file = filesOf(customer.billing).find(({ id }) => id === context.req.param('id'));
      if (!file) return context.json({ message: 'Facture inconnue' }, 404);
      const key = randomUUID();
      operator.remember(preparedFiles).set(key, file);
      const action = `/telechargements/${key}`;
      return context.req.param('document') === 'facturePDFDF'
        ? context.json({ _links: { lienTelechargement: { href: action } } })
        : context.json({ _actions: { telecharger: { action } } });
    })
    .get('/telechargements/:key', (context) => {
      const file = operator.remember(preparedFiles).get(context.req.param('key'));
      if (!file) return context.json({ message: 'Document inconnu' }, 404);
      return context.body(
        pdf(`Facture ${file.id}`, `Montant TTC : ${formatAmount(file.amount)} euros`),
        200,
        {
          'Content-Type': 'application/pdf',
        },
      );
    });

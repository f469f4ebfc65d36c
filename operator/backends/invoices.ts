import { Hono } from 'hono';

import { formatAmount } from '@/core/utils/money';

import type { Operator } from '../operator';
import type { Billing } from '../people/billing';
import { bearerOf } from '../signOn/bearer';
import { prepareDocument } from './documents';

interface File {
  id: string;
  /** In euros. */
  amount: number;
}

const filesOf = ({ accounts, purchases }: Billing): File[] => [
  ...accounts
    .flatMap(({ bills, manualBills }) => [...bills, ...manualBills])
    .map(({ idFacture, mntTotFacture }) => ({ id: idFacture, amount: mntTotFacture })),
  ...purchases.map(({ idDocument, montantTTC }) => ({ id: String(idDocument), amount: montantTTC })),
];

/** The documents of invoices. */
export const invoices = (operator: Operator) =>
  new Hono().get('/factures/:id/:document', (context) => {
    const customer = bearerOf(operator, context);
    if (!customer) return context.json({ message: 'Accès refusé' }, 401);
    const file = filesOf(customer.billing).find(({ id }) => id === context.req.param('id'));
    if (!file) return context.json({ message: 'Facture inconnue' }, 404);
    const text = `Montant TTC : ${formatAmount(file.amount)} euros`;
    const action = prepareDocument(operator, `Facture ${file.id}`, text);
    return context.req.param('document') === 'facturePDFDF'
      ? context.json({ _links: { lienTelechargement: { href: action } } })
      : context.json({ _actions: { telecharger: { action } } });
  });

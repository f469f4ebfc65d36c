import { Hono } from 'hono';

import { addEuros } from '@/core/utils/money';

import type { Operator } from '../../operator';
import { payableOf } from '../../people/billing';
import type { Sum } from '../../people/billing';
import { bearerOf } from '../../signOn/bearer';
import { openCheckout } from '../cardProvider';
import { perCustomer } from '../Feature';

interface PaymentRequest {
  noCompte?: string;
  noPersonne?: string;
  objetsPaiement?: { id?: string }[];
}

interface PaymentOrder {
  id: string;
  sums: Sum[];
  amount: number;
}

const ordersOf = perCustomer((): PaymentOrder[] => []);

const totalOf = (sums: Sum[]) => addEuros(sums.map(payableOf));

/** Fails when the debt is no longer the one that was ordered, so that nothing is paid twice. */
function settle({ id, sums, amount }: PaymentOrder): boolean {
  if (totalOf(sums) !== amount) return false;
  for (const sum of sums) {
    const payment = { id, date: new Date().toISOString(), amount, share: payableOf(sum) };
    sum.cardPayments = [...(sum.cardPayments ?? []), payment];
    sum.montantOuvert = sum.montantLitige;
    if (sum.montantOuvert === 0) sum.statutClient = 'PAYE';
  }
  return true;
}

/** Paying invoices by card: a request makes an order, and the order a form of the card provider. */
export const payments = (operator: Operator) =>
  new Hono()
    .post('/comptes-facturation/:id/demandes-paiement', async (context) => {
      const customer = bearerOf(operator, context);
      if (!customer) return context.json({ message: 'Accès refusé' }, 401);
      const { noCompte, noPersonne, objetsPaiement = [] } = await context.req.json<PaymentRequest>();
      const account = customer.billing.accounts.find(({ id }) => id === context.req.param('id'));
      if (!account || noCompte !== account.id || noPersonne !== customer.idPersonne) {
        return context.json({ message: 'Compte inconnu' }, 403);
      }
      const named = account.sums.filter((sum) => objetsPaiement.some(({ id }) => id === sum.id));
      if (named.length !== objetsPaiement.length) return context.json({ message: 'Somme inconnue' }, 400);
      const sums = named.filter((sum) => payableOf(sum) > 0);
      if (sums.length === 0) return context.json({ message: 'Rien à régler' }, 409);

      const orders = ordersOf(customer);
      const id = `CB${customer.idPersonne}${String(orders.length + 1).padStart(3, '0')}`;
      orders.push({ id, sums, amount: totalOf(sums) });
      const payerCommande = { action: `/commandes-paiement/${id}/paiements`, input: { idCommande: id } };
      return context.json({ _actions: { payerCommande } }, 201);
    })
    .post('/commandes-paiement/:id/paiements', async (context) => {
      const customer = bearerOf(operator, context);
      if (!customer) return context.json({ message: 'Accès refusé' }, 401);
      const { idCommande, modeIntegrationPSP } = await context.req.json<Record<string, unknown>>();
      const order = ordersOf(customer).find(({ id }) => id === context.req.param('id') && id === idCommande);
      if (!order || modeIntegrationPSP !== 'IFRAME')
        return context.json({ message: 'Commande inconnue' }, 400);
      if (context.get('behaviour') === 'refusing') return context.json({ form_input: [] });
      const { url, fields } = openCheckout(operator, {
        label: 'Règlement de vos factures Valmorin Telecom',
        amount: order.amount,
        onAccepted: () => settle(order),
      });
      return context.json({ form_url: url, form_input: fields });
    });

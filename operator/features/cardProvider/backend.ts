/*
 * Plays the bank's side of a card payment. The application posts the form made by openCheckout,
 * and the page offers three links that stand for the bank's answers. The chosen link settles the
 * transaction, runs onAccepted if the card is accepted, and redirects with the outcome. Both
 * routes find the transaction in the map that openCheckout filled, kept by the operator.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';

import { format } from '@/core/utils/money';

import { book } from '../../book';
import type { Operator } from '../../operator';
import { faultPage } from '../../pages/faultPage';
import { links } from '../../pages/links';
import { page } from '../../pages/page';
import { checkouts } from './checkouts';
import type { Checkout, Outcome } from './checkouts';

/**
 * An undefined amount means registering a card. An amount of 0 would still be shown as a payment,
 * hence the explicit comparison.
 */
const cardPage = (transaction: string, { label, amount }: Checkout) =>
  page({
    title: amount === undefined ? 'Enregistrer une carte' : 'Paiement par carte',
    content: html`<p>${label}</p>
      ${amount === undefined ? '' : html`<h2>Montant : ${format(amount)}</h2>`}
      <p class="notice">Cette page tient lieu de celle de la banque : choisissez sa réponse.</p>
      <a class="button" href="/paiement/${transaction}/OK">Accepter</a>
      ${links([
        ['Refuser', `/paiement/${transaction}/KO`],
        ['Annuler', `/paiement/${transaction}/ANNULE`],
      ])}`,
  });

function decide({ onAccepted }: Checkout, choice: Outcome): Outcome {
  if (choice !== 'OK') return choice;
  let isDue = true;
  // onAccepted may return nothing, which counts as consent; just an explicit false turns the
  // accepted card into 'KO'.
  book(() => (isDue = onAccepted() !== false));
  return isDue ? 'OK' : 'KO';
}

/** The card provider's pages. Each form ends once: a second visit repeats the outcome and charges nothing. */
export const provider = (operator: Operator) =>
  new Hono()
    .post('/paiement', async (context) => {
      const { transaction = '', ...posted } = await context.req.parseBody<Record<string, string>>();
      const checkout = operator.remember(checkouts).get(transaction);
      // A settled transaction can't show its card page again, although its choice links still
      // answer with the stored outcome.
      if (!checkout || checkout.outcome) return context.html(faultPage('Transaction inconnue ou close'), 400);
      // parseBody has decoded the form once, so the values match the stored plain ones if the
      // application encoded them exactly once. A "+" sent bare would arrive as a space.
      if (posted.signature !== checkout.fields.signature || posted.montant !== checkout.fields.montant) {
        return context.html(faultPage('Signature invalide'), 400);
      }
      return context.html(cardPage(transaction, checkout));
    })
    .get('/paiement/:transaction/:choice{(?:OK|KO|ANNULE)}', (context) => {
      const checkout = operator.remember(checkouts).get(context.req.param('transaction'));
      if (!checkout) return context.html(faultPage('Transaction inconnue'), 404);
      // The assignment evaluates decide only while there is no outcome. Following "OK" after "KO"
      // therefore yields "KO" and never reaches onAccepted.
      const outcome = (checkout.outcome ??= decide(checkout, context.req.param('choice') as Outcome));
      return context.redirect(checkout.returnUrl?.(outcome) ?? `/retour?paiement=${outcome}`);
    })
    .get('/retour', (context) =>
      context.html(
        page({ title: 'Opération terminée', content: html`<p>Vous pouvez fermer cette page.</p>` }),
      ),
    );

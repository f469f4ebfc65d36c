import type { InvoiceRow } from '@/packages/invoices';

import { outcomeOf, paymentKindOf } from './rules';

test.each([
  ['/retour?paiement=OK', 'OK'],
  ['/retour?a=1&paiement=KO&b=2', 'KO'],
  ['/retour?paiement=EXPIRE#top', 'ANNULE'],
  ['/retour?paiement=', undefined],
  ['/retour?retour-paiement=OK', undefined],
  ['/retour?next=%3Fpaiement%3DOK#?paiement=OK', undefined],
  ['/paiement=OK', undefined],
])('the address %s says %s', (path, outcome) => {
  expect(outcomeOf(`https://pay.provider.example${path}`)).toBe(outcome);
});

test.each([
  [undefined, 'Paiement_Impaye'],
  [{ status: 'scheduled-unpaid', paymentType: 'PA' }, 'Paiement_Impaye'],
  [{ status: 'pending', paymentType: 'PA' }, 'Paiement_CB'],
  [{ status: 'pending', paymentType: 'AUTRE' }, 'Paiement_NPA'],
])('a payment of %j is reported as %s', (invoice, kind) => {
  expect(paymentKindOf(invoice as InvoiceRow | undefined)).toBe(`typeFacture=${kind}`);
});

import { randomBytes, randomUUID } from 'node:crypto';

import type { Operator } from '../../operator';

export const providerHost = 'pay.provider.example';

export type Outcome = 'OK' | 'KO' | 'ANNULE';

/** What a back end asks the card provider to collect. */
export interface Checkout {
  /** What the page says that it is for. */
  label: string;
  /** In euros. Without one, the card is only registered. */
  amount?: number;
  /** Runs once, when the card is accepted. False refuses the payment, as for a debt that was paid meanwhile. */
  onAccepted: () => boolean | void;
  /** Where the page leads at the end. By default, to a page of the provider with `?paiement=<outcome>`. */
  returnUrl?: (outcome: Outcome) => string;
}

interface OpenCheckout extends Checkout {
  fields: Record<string, string>;
  outcome?: Outcome;
}

export const checkouts = () => new Map<string, OpenCheckout>();

/** Returns the form that the application must post, as it is, to show the provider's page. */
export function openCheckout(operator: Operator, checkout: Checkout) {
  const fields = {
    transaction: randomUUID(),
    montant: (checkout.amount ?? 0).toFixed(2),
    // It holds every character that needs encoding in a form.
    signature: `${randomBytes(16).toString('base64')}+&%41`,
  };
  operator.remember(checkouts).set(fields.transaction, { ...checkout, fields });
  return {
    url: `https://${providerHost}/paiement`,
    fields: Object.entries(fields).map(([nom, valeur]) => ({ nom, valeur: encodeURIComponent(valeur) })),
  };
}

/*
 * Sorts an account's balances into one kind of debt and gathers what is needed to explain and
 * settle it. `getUnpaidParams` joins that kind and its amounts with the full list of payment
 * objects, a reduced list for the payment request and the account's id. All of it is computed from
 * the account passed in, and nothing is kept between calls.
 */
import type { Maybe } from '@/core/types/Answered';

import { PaymentRequestType, UnpaidType } from '../enums';
import type { PaymentObject, UnpaidAccount } from '../types';

export interface Unpaid {
  unpaidType: UnpaidType;
  /** The amounts that this kind is explained with. */
  amount: { unpaid?: number; dispute?: number; moratory?: number };
}

type NamedPayment = Pick<PaymentObject, 'id' | 'type'>;

export interface UnpaidParams extends Unpaid {
  unpaidPaymentActionParams: { objetsPaiement?: NamedPayment[] };
  payments: Maybe<PaymentObject[]>;
  idAccount: Maybe<string>;
}

/** What an account owes. What is wholly disputed is not asked for. */
export function getUnpaidTypeAndAmount(account: Maybe<UnpaidAccount>): Unpaid {
  const unpaid = account?.soldeImpaye ?? 0;
  const dispute = account?.soldeLitige ?? 0;
  const moratory = account?.soldeMoratoire ?? 0;
  // The order of the checks matters: unpaid 80, dispute 20 and moratory 50 give MORATORY with 50
  // alone. Without an unpaid sum, a moratory one still ends in NO_UNPAID.
  if (unpaid > 0) {
    if (moratory > 0) return { unpaidType: UnpaidType.MORATORY, amount: { moratory } };
    if (dispute > 0 && dispute < unpaid) {
      return { unpaidType: UnpaidType.PARTIAL_DISPUTE, amount: { unpaid, dispute } };
    }
    if (dispute === 0) return { unpaidType: UnpaidType.UNPAID, amount: { unpaid } };
  }
  return { unpaidType: UnpaidType.NO_UNPAID, amount: {} };
}

export const getUnpaidPaymentObjectFromBillingAccount = ({
  objetsPaiement,
}: UnpaidAccount): Maybe<PaymentObject[]> => objetsPaiement;

/** What a request to pay everything that is unpaid names. */
export function getUnpaidPaymentActionParams({ objetsPaiement }: UnpaidAccount): {
  objetsPaiement?: NamedPayment[];
} {
  // A missing list leaves the key out, while a list with no unpaid object gives an empty one.
  if (!objetsPaiement) return {};
  const unpaid = objetsPaiement.filter(({ type }) => type === PaymentRequestType.UNPAID);
  return { objetsPaiement: unpaid.map(({ id, type }) => ({ id, type })) };
}

export const getUnpaidParams = (account: UnpaidAccount): UnpaidParams => ({
  ...getUnpaidTypeAndAmount(account),
  unpaidPaymentActionParams: getUnpaidPaymentActionParams(account),
  payments: getUnpaidPaymentObjectFromBillingAccount(account),
  idAccount: account.id,
});

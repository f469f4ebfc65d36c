import type { Maybe } from '@/core/types/Answered';

import { BillingAccountsActions, PaymentActions, PaymentMode, PaymentType } from '../enums';
import type { Action, BillingAccount, PaymentObject } from '../types';
import { createAction, hasAction, hasLink } from './links';

type NamedPayment = Pick<PaymentObject, 'id' | 'type'>;

/** What the payment provider's return address says. */
export interface PaymentReturn {
  /** What was paid, such as "IMPAYE" or "EDP". */
  type: string;
  /** What became of it, such as "OK". */
  status: string;
  accountId: string | undefined;
}

export const isDebit = (paymentType: Maybe<string>): boolean => paymentType === PaymentType.DEBIT;

const named = (payments: PaymentObject[]): NamedPayment[] => payments.map(({ id, type }) => ({ id, type }));

/** What a request to pay names. It has no amount: the back end knows what each of these costs. */
export const getPaymentsPayload = (payments: PaymentObject[], noPersonne: string) => ({
  noPersonne,
  objetsPaiement: named(payments),
});

export const getUnpaidData = (objetsPaiement: PaymentObject[], id: string, { action }: Action) => ({
  id,
  objetsPaiement,
  ...createAction(action ?? '', PaymentActions.PAYMENT),
});

/** Nothing when the address doesn't say what was paid, or what became of it. */
export function getPaymentStatus(params: Record<string, string | undefined>): PaymentReturn | undefined {
  const type = params.retour || params['retour-paiement'];
  const status = params.paiement;
  return type && status ? { type, status, accountId: params['no-compte'] } : undefined;
}

export const hasAnticipatedPayment = ({ modePaiement }: BillingAccount): boolean =>
  modePaiement === PaymentMode.DEBIT;

export const getPaymentMode = (account: Maybe<BillingAccount>): PaymentMode =>
  account && hasAnticipatedPayment(account) ? PaymentMode.DEBIT : PaymentMode.OTHER;

/** Whether to offer another day of payment. */
export function canChangeCycle(
  payment: Maybe<PaymentReturn>,
  mode: PaymentMode,
  isEligible: boolean,
): boolean {
  if (payment?.status !== 'OK') return false;
  if (mode === PaymentMode.DEBIT) return payment.type === 'IMPAYE';
  return payment.type !== 'EDP' && isEligible;
}

/** Whether to offer another bank account. */
export const canChangeIban = (
  payment: Maybe<PaymentReturn>,
  mode: PaymentMode,
  isEligible: boolean,
): boolean => payment?.type !== 'EDP' && mode !== PaymentMode.DEBIT && isEligible;

export const findBillingAccount = (
  wanted: string,
  accounts: Maybe<{ items?: Maybe<BillingAccount[]> }>,
): BillingAccount | undefined => accounts?.items?.find(({ id }) => id === wanted);

export const hasCycleChangeEligibility = ({
  eligibiliteChangementCycleFacturation,
}: BillingAccount): boolean =>
  hasAction(
    eligibiliteChangementCycleFacturation?.changementCycleFacturation?.eligibilite ?? {},
    BillingAccountsActions.CHANGE_CYLE,
  );

export const hasIBANChangeEligibility = (account: BillingAccount): boolean =>
  hasLink(account, BillingAccountsActions.CHANGE_IBAN);

/*
 * Maps a billing account with a payment plan to the row that is shown, and that row to the request
 * that pays its next instalment. The row gathers what lies in three places: the plan and its
 * payment action in the account, the paid contracts in the matching billing account, and the
 * paired line in the person's contracts. The request can then be built from the row alone.
 */
import type { Maybe } from '@/core/types/Answered';

import * as billing from '../billing';
import { PaymentActions } from '../enums';
import type { BilledContract, BillingAccount, Instalment, MoratoryAccount } from '../types';

/** The payment plan of a billing account, as it is shown. */
export interface MoratoryRow {
  /**
   * Absent when the account offers no payment action.
   */
  actions: { pay?: string };
  date: string;
  id: string;
  billingAccountId: Maybe<string>;
  lines?: string[];
  moratoryTotalAmount: number;
  nextMoratories: Instalment[];
  nextPayment?: Instalment;
  paidMoratories: Instalment[];
}

/** Lines that have ended are only named when there is no other. */
function linesOf(account: BillingAccount | undefined, contracts: BilledContract[]): string[] {
  const paid = account?.contratsPayes?.items ?? [];
  const lines = billing.getContractsLines(
    billing.hasActiveContracts(paid) ? billing.getActiveContracts(paid) : paid,
  );
  // The paired number is looked up in the person's contracts, since the query for paid contracts
  // doesn't ask for it.
  const paired = billing.getSarvoLine(billing.getContractWithLines(contracts, lines)?.contratAppaireSarvo);
  return paired ? [...lines, paired] : lines;
}

export function moratoryToTable(
  account: MoratoryAccount,
  billingAccounts: Maybe<BillingAccount[]>,
  contracts: BilledContract[],
): MoratoryRow {
  const moratory = billing.getMoratoryFromBillingAccount(account);
  // The empty object stands in for a missing plan, so the lists and the total can still be
  // computed.
  const nextMoratories = billing.getIncomingPayments(moratory ?? {});
  const row = {
    actions: {},
    date: moratory?.dateCreation ?? '',
    id: moratory?.id ?? '',
    billingAccountId: account.id,
    moratoryTotalAmount: billing.getPaymentTotalAmount(nextMoratories),
    nextMoratories,
    paidMoratories: billing.getPaidPayments(moratory ?? {}),
  };
  // Without a plan the row has empty texts for id and date, and neither lines nor a next payment.
  if (!moratory) return row;
  const pay = billing.getAction(account, PaymentActions.PAYMENT)?.action;
  return {
    ...row,
    actions: pay ? { pay } : {},
    lines: linesOf(billing.getBillingAccountById(billingAccounts, account.id ?? ''), contracts),
    nextPayment: billing.getNextPayment(moratory),
  };
}

/** The request to pay a plan's next instalment. */
export const tableToPayment = ({ actions, billingAccountId, nextPayment }: MoratoryRow) => ({
  type: nextPayment?.type ?? '',
  idCompteFacturation: billingAccountId,
  ...billing.createAction(actions.pay ?? '', PaymentActions.PAYMENT),
});

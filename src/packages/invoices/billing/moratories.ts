/*
 * Reads a payment plan: what was paid, what is to come, which instalment is next and how much is
 * left. The functions share status filters made by `withStatus`, and their lists differ in ways
 * that matter: a cancelled instalment is listed as incoming but adds nothing to the sum, and one
 * that is merely coming is not picked as next.
 */
import { addEuros } from '@/core/utils/money';

import { MoratoriesStatus } from '../enums';
import type { Instalment, Moratory, MoratoryAccount } from '../types';

const { PAID, COMING, PENDING, UNPAID, CANCELLED, ONGOING } = MoratoriesStatus;

const withStatus =
  (...wanted: string[]) =>
  ({ statutClient }: Instalment): boolean =>
    wanted.includes(statutClient ?? '');

const isIncoming = withStatus(UNPAID, PENDING, COMING, CANCELLED, ONGOING);
const isOwed = withStatus(UNPAID, PENDING, COMING, ONGOING);
const isNext = withStatus(UNPAID, PENDING, ONGOING);
const isPaid = withStatus(PAID);

export const getMoratoryFromBillingAccount = ({ moratoires }: MoratoryAccount): Moratory | undefined =>
  moratoires?.[0];

export const getIncomingPayments = ({ objetsPaiement }: Moratory): Instalment[] =>
  objetsPaiement?.filter(isIncoming) ?? [];

/** What is still to be paid of these instalments. */
export const getPaymentTotalAmount = (instalments: Instalment[]): number =>
  addEuros(
    instalments
      .filter(isOwed)
      .map(({ montantEcheance, montantEcheanceRevise }) => montantEcheanceRevise || montantEcheance || 0),
  );

export const getPaidPayments = ({ objetsPaiement }: Moratory): Instalment[] =>
  objetsPaiement?.filter(isPaid) ?? [];

/**
 * Takes the first match in the order of the list; nothing here sorts by date.
 */
export const getNextPayment = ({ objetsPaiement }: Moratory): Instalment | undefined =>
  objetsPaiement?.find(isNext);

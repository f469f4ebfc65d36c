import type { Maybe } from '@/core/types/Answered';

import { round, spaceThousands } from './numbers';

/** What a price is paid for. */
export enum CurrencyPeriod {
  MONTH = 'mois',
}

const toCents = (euros: number): number => Math.round(round(euros, 2) * 100);

/**
 * Adds amounts in cents, since euros with decimals drift apart when they are added. There is no total of amounts
 * of which one isn't known.
 */
export function addEuros(amounts: number[]): number;
export function addEuros(amounts: Maybe<number>[]): number | undefined;
export function addEuros(amounts: Maybe<number>[]): number | undefined {
  const known = amounts.filter((amount) => amount != null);
  if (known.length < amounts.length) return undefined;
  return known.reduce((cents, amount) => cents + toCents(amount), 0) / 100;
}

/**
 * "1 234,50 €", or "12,50 €/mois" with a period. Written by hand: `Intl` loads its languages first, which takes a
 * tenth of a second just when the home screen opens.
 */
export function format(euros: number, period?: string): string {
  const amount = spaceThousands(round(euros, 2).toFixed(2)).replace(/\s/g, ' ').replace('.', ',');
  const price = `${amount} €`;
  return period ? `${price}/${period}` : price;
}

/** "99,90", for a text that has its own euro sign. */
export const formatAmount = (euros = 0): string => format(euros).replace(/\s*€$/, '');

/** The short price of an offer: "12€", or "12€99". */
export function formatOffer(euros: number): string {
  const cents = Math.abs(toCents(euros));
  const rest = cents % 100;
  const sign = euros < 0 && cents > 0 ? '-' : '';
  return `${sign}${Math.floor(cents / 100)}€${rest ? String(rest).padStart(2, '0') : ''}`;
}

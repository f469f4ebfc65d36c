interface PriceParts {
  /** The whole euros, with their minus sign: "-0" for minus fifty cents. */
  units: string;
  /** Two digits. */
  cents: string;
}

/**
 * Cents are cut, never rounded: 19.999 is 19€99. Sums carry noise far behind the comma (29.99 - 20 is
 * 9.989999999999998), which must not cost a cent: that alone is rounded away first.
 */
export function splitPrice(amount: number): PriceParts {
  const [units = '0', decimals = ''] = Math.abs(amount).toFixed(6).split('.');
  const cents = decimals.slice(0, 2);
  const isNothing = Number(units) === 0 && Number(cents) === 0;
  return { units: amount < 0 && !isNothing ? `-${units}` : units, cents };
}

export interface PriceDetails {
  hideCents?: boolean;
  /** Stands right after the cents. */
  mention?: string;
  /** What the price is paid for: a month, a year. */
  period?: string;
}

/** "12€50 / mois", or "12€" for a whole amount, unless `zeroCents` are wanted. */
export function sayPrice(
  amount: number,
  { hideCents, mention = '', period }: PriceDetails,
  zeroCents = false,
): string {
  const { units, cents } = splitPrice(amount);
  const spokenCents = hideCents || (cents === '00' && !zeroCents) ? '' : cents;
  return `${units}€${spokenCents}${mention}${period ? ` / ${period}` : ''}`;
}

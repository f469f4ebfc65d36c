import { round, spaceThousands } from '@/core/utils/numbers';

/** An amount for a sentence that brings its own "€": "8", or "45,50". */
export function amountText(euros: number): string {
  const amount = round(euros, 2);
  return spaceThousands(Number.isInteger(amount) ? amount : amount.toFixed(2).replace('.', ','));
}

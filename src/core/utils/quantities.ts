import type { Maybe } from '@/core/types/Answered';

import { format } from './money';
import { round, spaceThousands } from './numbers';

interface Options {
  /** The most decimals shown; zeros at the end are left out. */
  decimals?: number;
}

const units = ['o', 'Ko', 'Mo', 'Go'];

/** What `formatBytes` gives for a quantity that is no number. */
export const noQuantity = 'NaN';

/** A quantity of data in the unit that suits it: "1,5 Go". */
export function formatBytes(bytes: Maybe<number>, { decimals = 2 }: Options = {}): string {
  if (typeof bytes !== 'number' || Number.isNaN(bytes)) return noQuantity;
  if (bytes === 0) return '0 Mo';
  let quantity = bytes;
  let unit = 0;
  // Rounded before it is compared, so that 1023,99 Mo become 1 Go rather than 1024 Mo.
  while (Math.abs(round(quantity, decimals)) >= 1024 && unit < units.length - 1) {
    quantity /= 1024;
    unit += 1;
  }
  return `${spaceThousands(round(quantity, decimals)).replace('.', ',')} ${units[unit]}`;
}

/** What a counter counts: money when its unit is the euro, else data. */
export const formatBytesOrEuro = (quantity: number, unite: Maybe<string>, options?: Options): string =>
  /^(eur|€)/i.test(unite ?? '') ? format(quantity) : formatBytes(quantity, options);

/** How a country writes prices. */
export interface Locale {
  currency: {
    /** Holds "{int}", "{dec}", "{sign}" and "{sep}", each once at most. */
    format: string;
    symbol: string;
    separator?: string;
  };
}

interface Options {
  locale: Locale;
  showCents?: boolean;
}

/** "12€50", or "12€" without cents. */
export const fr: Locale = { currency: { format: '{int}{sign}{dec}', symbol: '€' } };

/** Writes a price. Options replace the usual ones as a whole: without `showCents` there are no cents. */
export function format(
  amount: number,
  { locale, showCents }: Options = { locale: fr, showCents: true },
): string {
  const [int = '', dec = ''] = amount.toFixed(showCents ? 2 : 0).split('.');
  const { format: template, symbol: sign, separator: sep = '' } = locale.currency;
  return Object.entries({ int, dec, sign, sep }).reduce(
    (price, [name, text]) => price.replace(`{${name}}`, () => text),
    template,
  );
}

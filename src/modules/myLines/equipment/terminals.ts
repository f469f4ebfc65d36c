import { addEuros } from '@/core/utils/money';

import type { RecommendedTerminal } from '../types';

const mostTerminals = 5;

/** Whoever uses an iPhone is only shown its maker's. */
export const terminalsToShow = (terminals: RecommendedTerminal[], isIos: boolean): RecommendedTerminal[] =>
  terminals.filter(({ marque }) => !isIos || marque === 'Apple').slice(0, mostTerminals);

/** What a phone costs with its preferred financing, in euros: all figures are those of the first offer that has one. */
export function figuresOf({ modesDeFinancement, promotions }: RecommendedTerminal) {
  const financing = modesDeFinancement?.find((mode) => mode?.prefere);
  if (!financing) return undefined;
  const offer = financing.propositionsCommerciales?.find(
    (one) => one?.apportInitial || one?.montantMensualite,
  );
  const { apportInitial: deposit, montantMensualite: amount, nbrEcheances: duration } = offer ?? {};
  const refund = promotions?.find((promotion) => promotion?.type === 'ODR')?.valeur ?? 0;
  return {
    price: deposit ? addEuros([deposit, -refund]) : undefined,
    hasRefund: refund !== 0,
    instalments: amount && amount > 0 && duration ? { amount, duration } : undefined,
  };
}

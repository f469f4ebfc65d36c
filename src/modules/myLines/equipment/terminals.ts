import { addEuros } from '@/core/utils/money';

import type { RecommendedTerminal } from '../types';

const mostTerminals = 5;

/** Whoever uses an iPhone is only shown its maker's. */
export const terminalsToShow = (terminals: RecommendedTerminal[], isIos: boolean): RecommendedTerminal[] =>
  terminals.filter(({ marque }) => !isIos || marque === 'Apple').slice(0, mostTerminals);

/** What a phone costs with its preferred financing, in euros. Each figure is that of the first offer that has it. */
export function figuresOf({ modesDeFinancement, promotions }: RecommendedTerminal) {
  const financing = modesDeFinancement?.find((mode) => mode?.prefere);
  if (!financing) return undefined;
  const first = (field: 'apportInitial' | 'montantMensualite' | 'nbrEcheances') =>
    financing.propositionsCommerciales?.find((offer) => offer?.[field])?.[field] ?? undefined;
  const [deposit, amount, duration] = [
    first('apportInitial'),
    first('montantMensualite'),
    first('nbrEcheances'),
  ];
  const refund = promotions?.find((promotion) => promotion?.type === 'ODR')?.valeur ?? 0;
  return {
    price: deposit === undefined ? undefined : addEuros([deposit, -refund]),
    hasRefund: refund !== 0,
    instalments: amount && amount > 0 && duration ? { amount, duration } : undefined,
  };
}

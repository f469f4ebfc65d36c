/*
 * Reads the customer's contracts and fibre eligibility out of the shopping data, and derives one
 * line type from a list of contracts.
 */
import { TypeLines } from '@/core/enums';

import type { ShopAccount, ShopContract, ShoppingData } from './types';

export const accountOf = ({ consulterPersonne, consulterEligibiliteFibre }: ShoppingData): ShopAccount => ({
  contracts: consulterPersonne?.contratsSignes?.items ?? [],
  isEligFtth: !!consulterEligibiliteFibre?.offreRaccordement?.eligibleFTTH,
});

export function accountTypeOf(contracts: ShopContract[]): TypeLines | undefined {
  const has = (type: string) => contracts.some(({ typeLigne }) => typeLigne === type);
  // MOBILE and FIXE together give CONVERGENT. An empty list, or one with other types only, gives
  // undefined.
  if (has('MOBILE')) return has('FIXE') ? TypeLines.CONVERGENT : TypeLines.MOBILE;
  return has('FIXE') ? TypeLines.FAI : undefined;
}

export const isFibre = ({ lignes }: ShopContract): boolean =>
  !!lignes?.items?.some(({ technologieAcces }) => technologieAcces === 'FTTH');

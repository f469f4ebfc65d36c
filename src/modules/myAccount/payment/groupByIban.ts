import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';

import type { PaidContract } from '../types';

interface PaymentGroup {
  lines: string[];
  /** That of the group's first line. */
  modePaiement: string;
}

/** The lines among `contracts` by the bank account that pays them. Those without one form a group too. */
export function groupByIban(
  items: Maybe<PaidContract[]>,
  contracts: Maybe<Pick<Contract, 'id'>[]>,
): PaymentGroup[] {
  const groups = new Map<string, PaymentGroup>();
  for (const { id, numeroTel, compteFacturation } of items ?? []) {
    const line = nationalizeAndSpace(numeroTel);
    const modePaiement = compteFacturation?.modePaiement;
    if (!line || !modePaiement || !contracts?.some((contract) => contract.id === id)) continue;
    const iban = compteFacturation.compteBancaire?.iban || 'noIban';
    const group = groups.get(iban);
    if (group) group.lines.push(line);
    else groups.set(iban, { lines: [line], modePaiement });
  }
  return [...groups.values()];
}

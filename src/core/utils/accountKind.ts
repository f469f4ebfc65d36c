import { ContractStatus, TypeLine, TypeLines } from '@/core/enums';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';

import { isBox, isMobile } from './lineTypes';

/** The word for an account in page tags: by its active lines, "" when there is none. */
export const getTypeCompteClient = (contracts: Contract[]): TypeLine | '' => {
  const active = contracts.filter(({ statut }) => statut === ContractStatus.ACTIVE);
  const hasMobile = active.some(isMobile);
  const hasBox = active.some(isBox);
  if (hasMobile && hasBox) return TypeLine.CONVERGENT;
  if (hasMobile) return TypeLine.MOBILE;
  return hasBox ? TypeLine.FIXE : '';
};

const accountWords: Record<TypeLines, string> = {
  [TypeLines.CONVERGENT]: 'CONVERGENT',
  [TypeLines.FAI]: 'FAI',
  [TypeLines.MOBILE]: 'FNB',
  [TypeLines.XGBOX]: 'N/A',
};

/** The family of a contract's plan, as the attribution service knows it. */
function offerWord(contract: Contract): string | undefined {
  if (isBox(contract)) return 'KUBO';
  const label = contract.abonnement?.libelle;
  if (!isMobile(contract) || label == null) return undefined;
  if (label.toLowerCase().includes('pulsarine')) return 'PULSARINE';
  return label.includes('N&VOX') ? 'N&VOX' : 'AUTRE';
}

/** What every event of the attribution service says about the customer. */
export const getAdjustParams = (accountKind: Maybe<TypeLines>, contracts: Maybe<Contract[]>) => ({
  offerScreen: [...new Set(contracts?.map(offerWord).filter(Boolean))].join('|'),
  typeLine: accountKind ? accountWords[accountKind] : 'N/A',
});

import type { Contract, Subscription } from '@/core/types/contract';
import type { Line } from '@/core/types/person';

import { monthsFromNow } from './dates';

/** A contract with the line that it is for. A line without a number isn't in service yet. */
export interface CustomerLine {
  contract: Contract;
  line: Line | null;
}

interface LineFacts {
  id: string;
  /** As people write it. Numbers of 06 39 98 and 01 99 00 belong to nobody. */
  number?: string;
  plan: Subscription;
  /** Months since the contract was signed. */
  age: number;
  /** Who uses the line, when it isn't the customer. */
  user?: { prenom: string; nom: string };
  /** What differs from an ordinary contract, or is known beside it. */
  contract?: Contract;
}

const international = (number: string) => `+33${number.replace(/\s/g, '').slice(1)}`;

function lineOf(
  typeLigne: 'MOBILE' | 'FIXE',
  { id, number, plan, age, user, contract }: LineFacts,
): CustomerLine {
  const numeroTel = number ? international(number) : null;
  const since = monthsFromNow(-age);
  return {
    contract: {
      id,
      typeLigne,
      numeroTel,
      statut: 'ACTIF',
      dateCreation: since,
      self: { contratCollaborateur: false, dateFinEngagement: monthsFromNow(24 - age), _linksList: [] },
      personnalisationContrat: { nom: null, enfant: false },
      _linksList: [],
      abonnement: { ...plan, dateActivation: since },
      options: { items: [] },
      offresAdditionnelles: { offresAdditionnelles: [] },
      offresAdditionnellesSouscriptibles: { offresAdditionnelles: [] },
      utilisateur: { profilDroits: '1' },
      ...contract,
    },
    line: numeroTel
      ? {
          idPointAcces: `PA-${id}`,
          numeroTel,
          statut: 'ACTIVE',
          type: `LIGNE_${typeLigne}`,
          utilisateur: user ?? null,
        }
      : null,
  };
}

export const mobileLine = (facts: LineFacts): CustomerLine => lineOf('MOBILE', facts);

/** A box of any kind: the plan says by which network it is connected. */
export const boxLine = (facts: LineFacts): CustomerLine => lineOf('FIXE', facts);

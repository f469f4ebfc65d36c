/*
 * Asks for the id and `typeLigne` of a person's signed contracts, with each level of the answer
 * typed as possibly missing.
 */
import { graphDocument } from '@/core/gateway/graphDocument';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';

export const ASSISTANCE = graphDocument<
  { consulterPersonne?: Maybe<{ contratsSignes?: Maybe<{ items?: Maybe<Contract[]> }> }> },
  { id: string }
>(`
  query Assistance($id: String!) {
    consulterPersonne(id: $id) {
      contratsSignes { items { id typeLigne } }
    }
  }
`);

import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered, AnsweredList } from '@/core/types/Answered';

import type { BoxContract } from './store/LoginStore';

type Contracts = AnsweredList<BoxContract>;

export const GET_PFS_ID = graphDocument<
  Answered<{ consulterPersonne: Answered<{ contratsSignes: Contracts; contratsUtilises: Contracts }> }>,
  { id: string; isFetchUsedContracts?: boolean }
>(`
  query GetPfsId($id: String!, $isFetchUsedContracts: Boolean = false) {
    consulterPersonne(id: $id) {
      contratsSignes @skip(if: $isFetchUsedContracts) { items { idPfs id } }
      contratsUtilises @include(if: $isFetchUsedContracts) { items { idPfs id } }
    }
  }
`);

import { readAnswer } from '@/core/gateway/ask';
import { takeOrAsk } from '@/core/gateway/Loader';
import type { Loader } from '@/core/gateway/Loader';

import { GET_PFS_ID } from './documents';

/** Loads under which account the operator knows the box of each contract. */
export const loadPfsIds: Loader = (request) =>
  request.stores.boxLoginStore.boxContracts.reload(async () =>
    readAnswer(
      await takeOrAsk(request, GET_PFS_ID, { id: request.idPerson }),
      ({ consulterPersonne }) => consulterPersonne?.contratsSignes?.items ?? [],
    ),
  );

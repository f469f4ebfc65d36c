import { readAnswer } from '@/core/gateway/ask';
import { loadInto, takeOrAsk } from '@/core/gateway/Loader';
import type { Loader } from '@/core/gateway/Loader';

import { accountOf } from './account';
import { SHOPPING } from './documents';

export const loadShopping: Loader = (request) =>
  loadInto(request, request.stores.shoppingStore.account, async () => {
    const answer = await takeOrAsk(request, SHOPPING, { id: request.idPerson });
    return readAnswer(answer, (data) => {
      const account = accountOf(data);
      // Contracts that errors took away must not replace those that are known.
      const isLost = !data.consulterPersonne || (!!answer.errors?.length && account.contracts.length === 0);
      return isLost ? null : account;
    });
  });

/*
 * Asks for the customer's contracts and fibre eligibility, and turns the answer into the store's
 * account entry.
 */
import { readAnswer } from '@/core/gateway/ask';
import type { GraphError } from '@/core/gateway/GraphClient';
import { loadInto, takeOrAsk } from '@/core/gateway/Loader';
import type { Loader } from '@/core/gateway/Loader';

import { accountOf } from './account';
import { SHOPPING } from './documents';

const isAboutFibre = ({ path }: GraphError) => path?.[0] === 'consulterEligibiliteFibre';

export const loadShopping: Loader = (request) =>
  loadInto(request, request.stores.shoppingStore.account, async () => {
    const answer = await takeOrAsk(request, SHOPPING, { id: request.idPerson });
    return readAnswer(answer, (data) => {
      // Errors about fibre alone don't count as a failure. A single other error does, even one
      // without a path.
      const hasFailed = !!answer.errors && !answer.errors.every(isAboutFibre);
      // Contracts that errors took away must not replace those that are known.
      const isLost = hasFailed && !data.consulterPersonne?.contratsSignes?.items;
      return isLost ? null : accountOf(data);
    });
  });

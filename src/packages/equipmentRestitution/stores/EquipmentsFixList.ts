import { AnswerError } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import type { StoreStatus } from '@/core/StoreStatus';
import { tracerOf } from '@/packages/kit';

import { readLeniently } from '../answers';
import { getEquipmentsFixListResolver } from '../documents';
import { findReturns } from '../rules';
import type { DueReturn } from '../rules';

/** Finds what a customer has to give back who arrives without the ids of a return. */
export class EquipmentsFixList {
  private readonly found = new Fetched<DueReturn[]>(tracerOf(), 'getEquipmentsFixList');

  constructor(private readonly personId: string) {}

  get storeStatus(): StoreStatus {
    return this.found.status;
  }

  /** Those of one contract, if it is given. Never rejects. */
  async fetch(contractId = ''): Promise<DueReturn[]> {
    await this.found.load(async () => {
      const answer = await getEquipmentsFixListResolver({ personId: this.personId });
      const { contratsSignes, contratsUtilises } = readLeniently(
        answer,
        (data) => data.consulterPersonne ?? {},
      );
      const contracts = [...(contratsSignes?.items ?? []), ...(contratsUtilises?.items ?? [])];
      const due = findReturns(contracts).filter((found) => !contractId || found.contractId === contractId);
      const followed = due.filter(({ brId }) => brId);
      // The errors may hide the very return that is looked for.
      if (followed.length === 0 && answer.errors?.length) throw new AnswerError(answer.errors);
      if (followed.length === 0 && due.length > 0) throw new Error('No document follows the return');
      return followed;
    });
    return this.found.value ?? [];
  }
}

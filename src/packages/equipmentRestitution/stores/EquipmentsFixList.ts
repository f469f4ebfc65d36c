import { AnswerError } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import { tracerOf } from '@/packages/kit';

import { readLeniently } from '../answers';
import { getEquipmentsFixListResolver } from '../documents';
import { findReturn } from '../rules';
import type { FoundReturn } from '../rules';

/** Finds the return of a customer who arrives without its ids. */
export class EquipmentsFixList {
  private readonly found = new Fetched<FoundReturn>(tracerOf(), 'getEquipmentsFixList');

  constructor(private readonly personId: string) {}

  get hasFailed(): boolean {
    return this.found.hasFailed;
  }

  /** Never rejects. */
  async fetch(): Promise<FoundReturn> {
    await this.found.load(async () => {
      const answer = await getEquipmentsFixListResolver({ personId: this.personId });
      const { contratsSignes, contratsUtilises } = readLeniently(answer, (data) => data.consulterPersonne);
      const found = findReturn([...(contratsSignes?.items ?? []), ...(contratsUtilises?.items ?? [])]);
      // The errors may hide the very return that is looked for.
      if (!found.brId && answer.errors?.length) throw new AnswerError(answer.errors);
      return found;
    });
    return this.found.value ?? {};
  }
}

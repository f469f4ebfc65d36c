import { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { Tracer } from '@/core/gateway/settle';
import type { Answered } from '@/core/types/Answered';
import type { KnownContract } from '@/core/utils/contracts';

declare module '@/core/stores' {
  interface Stores {
    recommandedOptionsStore: RecommandedOptionsStore;
  }
}

/** An option or a bonus that a line has. */
export type OptionItem = Answered<Record<'idOffre' | 'libelleCommercial' | 'typeOffre', string>>;

/** The options and bonuses of each line, by contract. */
export class RecommandedOptionsStore {
  readonly contractAdvantagesFetchedMapping: FetchedByKey<OptionItem[]>;

  constructor(tracer: Tracer) {
    this.contractAdvantagesFetchedMapping = new FetchedByKey(tracer, 'loadRecommendedOptions');
  }

  load(client: GraphClient, contract: KnownContract): Promise<boolean> {
    const requests = () => import('../requests/requests');
    return this.contractAdvantagesFetchedMapping
      .at(contract.id)
      .load(async () => (await requests()).askAdvantages(client, contract));
  }

  reset(): void {
    this.contractAdvantagesFetchedMapping.reset();
  }
}

import { makeAutoObservable } from 'mobx';

import { Unconfirmed } from '@/core/gateway/ask';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { StoreStatus } from '@/core/StoreStatus';

declare module '@/core/stores' {
  interface Stores {
    renameLinesStore: RenameLinesStore;
  }
}

/** Sends what a holder says of a line. The line selector keeps it. */
export class RenameLinesStore {
  static readonly persisted = [];

  storeStatus = StoreStatus.OFFLINE;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setStoreStatus(status: StoreStatus): void {
    this.storeStatus = status;
  }

  /** Rejects when no response came, or one that leaves open whether the operator took it. */
  async modifyLineNameByPersonalization(
    client: GraphClient,
    nom: string,
    idContrat: string,
    logger: Pick<KaleonHandler, 'traceError'>,
    enfant: boolean,
  ): Promise<{ success: boolean }> {
    const { MODIFIER_PERSONNALISATION_CONTRACT: query } = await import('./documents');
    const { data, errors } = await client.query({ query, variables: { enfant, idContrat, nom } });
    const isTaken = data?.modifierPersonnalisationContrat != null;
    if (errors && isTaken) throw new Unconfirmed(errors);
    if (errors) logger.traceError(errors, 'MODIFIER_PERSONNALISATION_CONTRAT');
    return { success: isTaken };
  }

  reset(): void {
    this.storeStatus = StoreStatus.OFFLINE;
  }
}

/*
 * Keeps the fetched contracts in a Fetched, and adds the store's type to the shared Stores
 * interface.
 */
import { Fetched } from '@/core/gateway/Fetched';
import type { Tracer } from '@/core/gateway/settle';
import type { Contract } from '@/core/types/contract';

declare module '@/core/stores' {
  interface Stores {
    assistanceStore: AssistanceStore;
  }
}

/** The contracts for which a customer may ask for help. */
export class AssistanceStore {
  readonly signedContracts: Fetched<Contract[]>;

  constructor(tracer: Tracer) {
    this.signedContracts = new Fetched(tracer, 'loadAssistance');
  }

  get contracts(): Contract[] {
    // An empty list also stands for contracts that have no value yet; signedContracts tells more.
    return this.signedContracts.value ?? [];
  }

  reset(): void {
    this.signedContracts.reset();
  }
}

import { makeAutoObservable } from 'mobx';

import { readAnswer } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { StoreStatus } from '@/core/StoreStatus';
import { tracerOf } from '@/packages/kit';

import { getBlockedCalls } from './documents';
import type { BlockedCall } from './documents';

export interface StoreOptions {
  client: GraphClient;
  number: string;
  contractId: string;
}

export class BlockedCallsStore {
  readonly number: string;
  contractId: string | undefined;
  hasSendTracking = false;
  private readonly client: GraphClient;
  private readonly calls = new Fetched<BlockedCall[]>(tracerOf(), 'getBlockedCalls');
  /** In the web customer area, the path may change to another line. */
  private fetchedNumber = '';

  constructor({ client, number, contractId }: StoreOptions) {
    this.client = client;
    this.number = number;
    this.contractId = contractId;
    makeAutoObservable<this, 'client'>(this, { client: false }, { autoBind: true });
  }

  get status(): StoreStatus {
    return this.calls.status;
  }

  get blockedNumbers(): BlockedCall[] | undefined {
    return this.calls.value;
  }

  get hasEmptyList(): boolean {
    return this.calls.isLoaded && this.blockedNumbers?.length === 0;
  }

  /** Never rejects. Of two that overlap, the later one sets the data. */
  fetchData(number: string): Promise<boolean> {
    if (number !== this.fetchedNumber) this.calls.reset();
    this.fetchedNumber = number;
    return this.calls.reload(async () => {
      // No request is sent, but the skeleton must not stand for ever.
      if (!number) throw new Error('The line has no number');
      return readAnswer(
        await getBlockedCalls(this.client, { number }),
        (data) => data.blockedCalls?.items ?? [],
      );
    });
  }

  setContractId(id: string | undefined): void {
    this.contractId = id;
  }

  markTracked(): void {
    this.hasSendTracking = true;
  }
}

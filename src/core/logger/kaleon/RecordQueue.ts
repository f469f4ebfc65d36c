import chunk from 'lodash/chunk';

import { defaultBatchSize, defaultTimeout } from './KaleonConfig';
import type { KaleonConfig, QueueStorage } from './KaleonConfig';
import { sendRecords } from './sendRecords';

const mostRecords = 300;
/** Long enough for the records of one change of screen to travel together. */
const gatheringDelay = 1000;
const firstRetryDelay = 5000;
const longestRetryDelay = 5 * 60_000;

/**
 * Records on their way to the event log. Each stays in the storage until the endpoint has taken it, so that
 * none is lost when the application ends; each carries an id, by which the endpoint knows one that it took
 * although its answer never arrived.
 */
export class RecordQueue {
  private readonly storage: QueueStorage;
  private readonly endpoint: string;
  private readonly timeout: number;
  private readonly fullBatch: number;
  private batchSize: number;
  private failures = 0;
  private lastPlace = 0;
  /** Set from the moment a sending is planned until it has ended. */
  private isBusy = false;

  constructor(config: KaleonConfig) {
    this.storage = config.storageMethod;
    this.endpoint = config.urlEndpoint;
    this.timeout = config.timeoutEnvoiQueueMessagesMs || defaultTimeout;
    this.fullBatch = this.batchSize = config.tailleMaxEnvoiQueueMessages || defaultBatchSize;
    void this.storage.loaded.then(() => this.plan());
  }

  add(id: string, record: string): void {
    this.lastPlace = Math.max(Date.now(), this.lastPlace + 1);
    this.storage.setItem(`.${this.lastPlace}.${id}`, record);
    if (this.storage.length > mostRecords) {
      for (const key of this.keys().slice(0, -mostRecords)) this.storage.removeItem(key);
    }
    this.plan();
  }

  /** Sends the chosen records now, and for the last time: whatever the endpoint answers, they are gone. */
  async release(isChosen: (record: string) => boolean): Promise<void> {
    await this.storage.loaded;
    const keys = this.keys().filter((key) => isChosen(this.read(key)));
    const batches = chunk(keys.map(this.read), this.fullBatch);
    for (const key of keys) this.storage.removeItem(key);
    await Promise.all(batches.map((records) => sendRecords(this.endpoint, records, this.timeout)));
  }

  private read = (key: string): string => this.storage.getItem(key) ?? '';

  /** From the oldest record to the newest. */
  private keys(): string[] {
    return this.storage.keys().sort();
  }

  private plan(): void {
    if (this.isBusy || this.storage.length === 0) return;
    this.isBusy = true;
    const retryDelay = Math.min(firstRetryDelay * 2 ** (this.failures - 1), longestRetryDelay);
    setTimeout(() => void this.send(), this.failures > 0 ? retryDelay : gatheringDelay);
  }

  private async send(): Promise<void> {
    await this.storage.loaded;
    const keys = this.keys().slice(0, this.batchSize);
    // What was waiting may have been released meanwhile.
    const outcome =
      keys.length > 0 ? await sendRecords(this.endpoint, keys.map(this.read), this.timeout) : 'taken';

    // One bad record spoils its whole batch: smaller ones find it, and alone it is given up.
    const isGivenUp = outcome === 'refused' && keys.length === 1;
    if (outcome === 'taken' || isGivenUp) for (const key of keys) this.storage.removeItem(key);
    if (outcome === 'refused') this.batchSize = Math.ceil(keys.length / 2) || 1;
    if (outcome === 'taken') this.batchSize = Math.min(this.batchSize * 2, this.fullBatch);
    this.failures = outcome === 'taken' ? 0 : this.failures + 1;

    this.isBusy = false;
    this.plan();
  }
}

const queues = new Map<string, RecordQueue>();

/** The one queue of the storages with this prefix; the first to ask sets where and how it sends. */
export function openQueue(config: KaleonConfig): RecordQueue {
  const prefix = config.storageMethod.asyncStorageKey;
  const queue = queues.get(prefix) ?? new RecordQueue(config);
  queues.set(prefix, queue);
  return queue;
}

/** Where the records wait. All loggers whose storages share a prefix share one queue. */
export interface QueueStorage {
  readonly asyncStorageKey: string;
  readonly loaded: Promise<void>;
  readonly length: number;
  keys(): string[];
  getItem(key: string): string | undefined;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
}

/** What the application, or a feature package, says about itself and its records. */
export interface KaleonConfig {
  urlEndpoint: string;
  environnement: string;
  st: string;
  storageMethod: QueueStorage;
  application?: string;
  composant?: string;
  version?: string;
  /** The most records that one sending carries. */
  tailleMaxEnvoiQueueMessages?: number;
  timeoutEnvoiQueueMessagesMs?: number;
  trackerIdProvider?: () => string;
  userInfoProvider?: () => { idPersonne: string };
}

export const defaultBatchSize = 15;
export const defaultTimeout = 10_000;

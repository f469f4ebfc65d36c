/** Texts kept under keys, for as long as the application is installed. Never for secrets. */
export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
  removeMany(keys: readonly string[]): Promise<void>;
}

/** What the application's web pages keep beside their cookies. */
export interface WebStorage {
  /** Empties it for every page at once. */
  clear(): Promise<void>;
}

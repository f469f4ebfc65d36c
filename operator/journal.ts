/** One request that reached a back end, with what it was answered. */
export interface JournalEntry {
  host: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** The body as text; empty without one. */
  body: string;
  /** The operation's name when it was a query or a mutation of the gateway. */
  operation?: string;
  /** Absent as long as there is no answer. */
  status?: number;
}

/** An outside service that takes one flat record for each page and press. */
export interface TagManager {
  start(): Promise<void>;
  /** The service's own identifier of this customer's application; empty when it has none. */
  userId(): Promise<string>;
  send(record: Record<string, unknown>): Promise<void>;
}

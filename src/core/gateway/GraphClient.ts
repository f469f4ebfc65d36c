import type { GraphDocument } from './graphDocument';

/** Why the gateway could not answer a part of what was asked. */
export interface GraphError {
  message: string;
  path?: readonly (string | number)[];
  extensions?: Record<string, unknown>;
}

/**
 * Data and errors stand side by side: a part that fails takes no other with it. No list holds a null: see
 * `failedItems.ts`.
 */
export interface GraphAnswer<Data> {
  data?: Data;
  /** Absent when there are none. */
  errors?: readonly GraphError[];
}

export interface GraphContext {
  /** Takes the place of the client's own token. */
  accessToken?: string;
  /** Asks as nobody. */
  noToken?: boolean;
  headers?: Record<string, string>;
}

export interface GraphRequest<Data, Variables> {
  /** A query, or a mutation just the same. */
  query: GraphDocument<Data, Variables>;
  /** They are sent as they are, those included that the document doesn't declare. */
  variables?: NoInfer<Variables>;
  context?: GraphContext;
}

/** Asks the operator's GraphQL gateway. Every answer is fresh: none is kept for a later request. */
export interface GraphClient {
  /** Rejects when no answer came. A query is then asked again first; an order or a payment is sent once. */
  query<Data, Variables>(request: GraphRequest<Data, Variables>): Promise<GraphAnswer<Data>>;
}

import type { GraphAnswer, GraphContext } from './GraphClient';

/** A request on its way to the gateway. A link that changes it passes a changed copy on. */
export interface Operation {
  type: 'query' | 'mutation';
  name?: string;
  query: string;
  variables?: object | undefined;
  context: GraphContext;
  /** Ends the request: nobody waits for its response any more. */
  signal?: AbortSignal;
}

export type Forward = (operation: Operation) => Promise<GraphAnswer<unknown>>;

/** A step on the way to the gateway and back. The last one of a chain sends the request, and forwards nothing. */
export type GraphLink = (operation: Operation, forward: Forward) => Promise<GraphAnswer<unknown>>;

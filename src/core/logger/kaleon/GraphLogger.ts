import type { ApolloLink } from '@apollo/client/link';

import { KaleonLogger } from './KaleonLogger';

let Link: typeof ApolloLink | undefined;

/**
 * The logger writes from the first screen on, the GraphQL client is loaded when it is needed. Its file lends
 * the class that links are made of, so that the logger doesn't load the client.
 */
export function lendLinkClass(LinkClass: typeof ApolloLink): void {
  Link = LinkClass;
}

export class GraphLogger extends KaleonLogger {
  /** A link that records which operation is sent, never its variables, and passes it on. */
  getKaleonGraphLink = (): ApolloLink => {
    if (!Link) throw new Error('The GraphQL client must call lendLinkClass before it asks for a link');
    return new Link((operation, forward) => {
      this.logToKaleon(operation.operationName ?? 'Unnamed operation', {
        operation: operation.operationType,
      });
      return forward(operation);
    });
  };
}

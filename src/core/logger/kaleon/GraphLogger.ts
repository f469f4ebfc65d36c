import type { GraphLink } from '@/core/gateway/GraphLink';

import { KaleonLogger } from './KaleonLogger';

export class GraphLogger extends KaleonLogger {
  /** A link that records which operation is sent, never its variables, and passes it on. */
  getKaleonGraphLink = (): GraphLink => (operation, forward) => {
    this.logToKaleon(operation.name ?? 'Unnamed operation', { operation: operation.type });
    return forward(operation);
  };
}

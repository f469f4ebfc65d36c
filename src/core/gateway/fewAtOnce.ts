import { waitAtMost } from '@/core/utils/waitAtMost';

import type { GraphClient } from './GraphClient';

/** In milliseconds. After that the others are sent together: whatever keeps silent must not hold them back for long. */
const patience = 2000;

/**
 * A client for what is asked of each of many lines: sends a few requests at once, in their order, since the first
 * response would otherwise be read only when all are sent.
 */
export function fewAtOnce(client: GraphClient, limit = 3): GraphClient {
  const latest: Promise<unknown>[] = [];
  return {
    query(request) {
      const response = Promise.resolve(latest.at(-limit)).then(() => client.query(request));
      latest.push(waitAtMost(patience, response).catch(() => undefined));
      return response;
    },
  };
}

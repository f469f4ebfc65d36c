import type { IsLasting } from '@/core/session/SignOuts';
import type { RootStore } from '@/core/stores';

import type { GraphClient } from './GraphClient';
import { graphClientFor } from './useGraphClient';

/** For loaders. What is rejected or answered with errors is noted, and loaded again once the network allows. */
export function clientOfLoad(stores: RootStore, isLasting: IsLasting): GraphClient {
  const client = graphClientFor(stores);
  const noteFailure = () => {
    if (isLasting()) stores.globalDataStore.noteFailure();
  };
  return {
    async query(request) {
      try {
        const answer = await client.query(request);
        if (answer.errors) noteFailure();
        return answer;
      } catch (error) {
        noteFailure();
        throw error;
      }
    },
  };
}

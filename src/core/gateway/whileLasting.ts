import type { IsLasting } from '@/core/session/SignOuts';

import type { GraphClient } from './GraphClient';

/**
 * Drops the answers that come after a sign-out. They were for the person who has left, and whoever waits for
 * them would write them into stores that are somebody else's by now. Nothing more is asked in their name.
 */
export const whileLasting = (client: GraphClient, watch: () => IsLasting): GraphClient => ({
  async query(request) {
    const isLasting = watch();
    if (!isLasting()) throw new Error('The request came after the sign-out');
    const answer = await client.query(request);
    if (!isLasting()) throw new Error('The answer came after the sign-out');
    return answer;
  },
});

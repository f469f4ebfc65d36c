import type { GraphClient } from './GraphClient';

/** The same client, which also tells of each request that is rejected or answered with errors. */
export const watchFailures = (client: GraphClient, onFailure: (error: unknown) => void): GraphClient => ({
  async query(request) {
    try {
      const answer = await client.query(request);
      if (answer.errors) onFailure(answer.errors);
      return answer;
    } catch (error) {
      onFailure(error);
      throw error;
    }
  },
});

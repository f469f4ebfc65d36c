import type { ApolloLink } from '@apollo/client/link';

import type { GraphClient } from './GraphClient';

/**
 * A client whose operations go through the given links. Nobody asks the gateway before the first screen
 * stands, so the links, and what they are made of, load with the first question.
 */
export function createGraphClient(loadLinks: () => Promise<ApolloLink[]>): GraphClient {
  let send: GraphClient['query'] | undefined;
  const open = async () => {
    const [links, { sendThrough }] = await Promise.all([loadLinks(), import('./graphqlCode')]);
    return (send = sendThrough(links));
  };
  return { query: async (request) => (send ?? (await open()))(request) };
}

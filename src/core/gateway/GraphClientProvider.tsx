import { observer } from 'mobx-react-lite';
import { createContext, useContext, useMemo } from 'react';
import type { ReactNode } from 'react';

import { useStores } from '@/core/stores';

import type { GraphClient } from './GraphClient';
import { useGraphClient } from './useGraphClient';

const GraphClientContext = createContext<GraphClient | null>(null);

/** Provides the client of the screens, which asks as whoever is signed in. */
export const GraphClientProvider = observer(function GraphClientProvider({
  children,
}: {
  children: ReactNode;
}) {
  const createClient = useGraphClient();
  const { authToken } = useStores().authStore;
  const client = useMemo(() => createClient(authToken), [createClient, authToken]);
  return <GraphClientContext value={client}>{children}</GraphClientContext>;
});

/** Gives the client of the screens. To make one for another access token, take `useGraphClient`. */
export function useProvidedGraphClient(): GraphClient {
  const client = useContext(GraphClientContext);
  if (!client) throw new Error('useProvidedGraphClient needs a GraphClientProvider above it');
  return client;
}

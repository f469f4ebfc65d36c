import { createContext, useContext, useState } from 'react';
import type { ReactNode } from 'react';

import { createHttpClient } from './httpClient';
import type { HttpClient } from './httpClient';

const HttpClientContext = createContext<HttpClient | null>(null);

export function HttpClientProvider({ children }: { children: ReactNode }) {
  const [client] = useState(createHttpClient);
  return <HttpClientContext value={client}>{children}</HttpClientContext>;
}

export function useHttpClient(): HttpClient {
  const client = useContext(HttpClientContext);
  if (!client) throw new Error('useHttpClient needs an HttpClientProvider above it');
  return client;
}

/** The same client, under the name that the stores' provider asks for. */
export const useHttpClientForProvider = useHttpClient;

import { useState } from 'react';

import { useHttpClientForProvider } from '@/core/http/HttpClientProvider';
import { useKaleon } from '@/core/logger/KaleonProvider';
import { StoresContext } from '@/core/stores';

import type { LevelProps } from './App';
import { createRootStore } from './RootStore';

/** Provides the process's stores. They outlive the screens, which the system may close and open again. */
export function StoreProvider({ partialAppContext, children }: LevelProps) {
  const kaleon = useKaleon();
  const httpClient = useHttpClientForProvider();
  const [stores] = useState(
    () => (partialAppContext.rootStore ??= createRootStore(kaleon, httpClient, partialAppContext)),
  );
  return <StoresContext value={stores}>{children}</StoresContext>;
}

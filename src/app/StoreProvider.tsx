import { useState } from 'react';

import { StoresContext } from '@/core/stores';

import { createRootStore } from './RootStore';
import type { LevelProps } from './App';

export function StoreProvider({ partialAppContext, children }: LevelProps) {
  const [stores] = useState(() => createRootStore(partialAppContext));
  return <StoresContext value={stores}>{children}</StoresContext>;
}

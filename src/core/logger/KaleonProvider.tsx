import { createContext, useContext, useState } from 'react';
import type { ReactNode } from 'react';

import type { PartialAppContext } from '../appContext';
import { KaleonHandler } from './KaleonHandler';

let ownHandler: KaleonHandler | undefined;

/** Without a provider, readers share a logger of their own, built when one of them first needs it. */
export const Kaleon = createContext<{ readonly kaleon: KaleonHandler }>({
  get kaleon() {
    return (ownHandler ??= new KaleonHandler());
  },
});

interface KaleonProviderProps {
  partialAppContext: PartialAppContext;
  children?: ReactNode;
}

/** Provides the process's logger: the one that a push handler made before the interface, or a new one. */
export function KaleonProvider({ partialAppContext, children }: KaleonProviderProps) {
  const [value] = useState(() => ({ kaleon: (partialAppContext.kaleon ??= new KaleonHandler()) }));
  return <Kaleon value={value}>{children}</Kaleon>;
}

export const useKaleon = (): KaleonHandler => useContext(Kaleon).kaleon;

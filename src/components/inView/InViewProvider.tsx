import { createContext, useContext, useState } from 'react';
import type { ReactNode } from 'react';

import { createInViewRegistry } from './createInViewRegistry';
import type { InViewRegistry } from './createInViewRegistry';

const InViewContext = createContext<InViewRegistry | null>(null);

/** Lets every screen follow which of its views can be seen. */
export function InViewProvider({ children }: { children: ReactNode }) {
  const [registry] = useState(createInViewRegistry);
  return <InViewContext value={registry}>{children}</InViewContext>;
}

export function useInView(): InViewRegistry {
  const registry = useContext(InViewContext);
  if (!registry) throw new Error('useInView needs an InViewProvider above it');
  return registry;
}

import { createContext, use, useEffect } from 'react';

import { useEffectEvent } from '@/core/utils/useEffectEvent';

export type ResolverParams = Record<string, string | undefined>;

export interface Destination {
  /** A route of the package; any other name is the host's. */
  name: string;
  params?: object;
  /** Where a route of the host is in the web customer area. */
  path?: string;
  replace?: boolean;
}

/** What either router tells the screen that it shows. */
interface Router {
  params: ResolverParams | undefined;
  isFocused: boolean;
  navigate: (destination: Destination) => void;
  back: () => void;
}

export const RouterContext = createContext<Router | undefined>(undefined);

function useRouter(): Router {
  const router = use(RouterContext);
  if (!router) throw new Error("A package's screen needs a RouteResolver above it");
  return router;
}

export const useResolverNavigate = (): Router['navigate'] => useRouter().navigate;

/** Nothing for a route that was opened without parameters. */
export const useResolverParams = <Params extends object = ResolverParams>() =>
  useRouter().params as Partial<Params> | undefined;

/** Going back from the first route leaves the host. */
export const useResolverBack = (): [back: () => void] => [useRouter().back];

/** Calls back when the screen opens, at each return to it, and when `key` changes while it is on view. */
export function useVisit(onVisit: () => unknown, key?: unknown): void {
  const { isFocused } = useRouter();
  const visit = useEffectEvent(onVisit);
  useEffect(() => {
    if (isFocused) visit();
  }, [isFocused, key]);
}

import { createContext, use } from 'react';
import type { ReactNode } from 'react';

import { isWebArea } from '../types';
import type { Resolver } from '../types';
import { NativeResolver } from './NativeResolver';
import type { RouteTable } from './routes';
import { WebResolver } from './WebResolver';

interface Routing extends RouteTable {
  routeResolver: Resolver;
}

const RoutingContext = createContext<Routing | undefined>(undefined);

/** Takes the props of a package's `App` as they are, and its `routes`. */
export function RouteProvider({ children, ...routing }: Routing & { children: ReactNode }) {
  return <RoutingContext value={routing}>{children}</RoutingContext>;
}

/** Shows the routes of the nearest `RouteProvider`, with the navigation that the host chose. */
export function RouteResolver() {
  const routing = use(RoutingContext);
  if (!routing) throw new Error('RouteResolver needs a RouteProvider above it');
  return isWebArea(routing.routeResolver) ? <WebResolver {...routing} /> : <NativeResolver {...routing} />;
}

import { createContext, useContext } from 'react';
import type { ComponentType } from 'react';

import type { RouteRow } from './routes';

/** What the navigators show. The application gathers it from the features, which the navigators don't know. */
export interface Routes {
  /** The root stack while the customer is signed in. */
  signedIn: readonly RouteRow[];
  /** The stack of a customer who is not; it opens on the first one. */
  signedOut: readonly RouteRow[];
  /** What can cover that stack when a sign-in fails. */
  signInErrors: readonly RouteRow[];
  /** Takes the place of every screen when the application is too old. */
  UpdateScreen: ComponentType;
}

export const RoutesContext = createContext<Routes | null>(null);

export function useRoutes(): Routes {
  const routes = useContext(RoutesContext);
  if (!routes) throw new Error('useRoutes needs a NavigationContainer above it');
  return routes;
}

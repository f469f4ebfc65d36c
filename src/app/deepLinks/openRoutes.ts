import type { NavigationState, PartialState } from '@react-navigation/native';

export type Route = (NavigationState | PartialState<NavigationState>)['routes'][number];

/** The routes of a navigator, each followed by those inside it: the screen on view, and what lies below it. */
export const openRoutes = (state: { routes: readonly Route[] } | undefined): Route[] =>
  state?.routes.flatMap((route) => [route, ...openRoutes(route.state)]) ?? [];

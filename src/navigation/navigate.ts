import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';
import type { NavigationAction } from '@react-navigation/native';

import type { ParamsArgument, RouteName } from './RouteParams';

export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

/** The route that the customer looks at; none before any navigator is mounted. */
export const getRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

export const getRouteName = (): string => getRoute()?.name ?? '';

let moves = 0;

/** How often something has led the customer to a screen. Whoever goes back adds nothing. */
export const countMoves = (): number => moves;

/** Leads the customer somewhere, which counts as a move. */
export function move(action: NavigationAction): void {
  moves += 1;
  navigationRef.dispatch(action);
}

/**
 * Goes to a route by its bare name, from anywhere: the nearest navigator that knows the name answers. A
 * screen that is open already is returned to and gets the new parameters.
 */
export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void {
  navigateUnchecked(name, params);
}

/** For a name that comes from outside the code, such as a link or remote content. An unknown one changes nothing. */
export function navigateUnchecked(name: string, params?: object): void {
  if (!navigationRef.isReady()) return;
  // A nested navigator reads `pop` from its parameters; without it, it would open its screen a second time.
  const withPop = params && 'screen' in params ? { ...params, pop: true } : params;
  move(CommonActions.navigate(name, withPop, { pop: true }));
}

export const canGoBack = (): boolean => navigationRef.isReady() && navigationRef.canGoBack();

export function goBack(): void {
  if (canGoBack()) navigationRef.goBack();
}

import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';

export type RouteParams = Record<string, unknown>;

export const navigationRef = createNavigationContainerRef<Record<string, RouteParams | undefined>>();

/** The route that the customer looks at; empty before any navigator is mounted. */
export const getRouteName = (): string =>
  navigationRef.isReady() ? (navigationRef.getCurrentRoute()?.name ?? '') : '';

/**
 * Goes to a route by its bare name, from anywhere: the nearest navigator that knows the name answers. A
 * screen that is open already is returned to and gets the new parameters. An unknown name changes nothing.
 */
export function navigate(name: string, params?: RouteParams): void {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
}

export const canGoBack = (): boolean => navigationRef.isReady() && navigationRef.canGoBack();

export function goBack(): void {
  if (canGoBack()) navigationRef.goBack();
}

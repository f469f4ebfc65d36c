import type { IconColor } from '@/design/app';

/**
 * Every route by its name, with its parameters. Each feature adds its own, in its `routes.ts`:
 *
 *     declare module '@/navigation/RouteParams' {
 *       interface RouteParams {
 *         AboutUsScreen: undefined;
 *         DocumentsScreen: { title: string };
 *         ChatScreen: { key?: string } | undefined;
 *       }
 *     }
 */
export interface RouteParams {
  AuthenticatedNavigator: undefined;
  UnAuthenticatedNavigator: undefined;
  TabNavigator: NestedParams | undefined;
  /** Why a sign-in failed or, for a signed-in customer, the icon and the label of the first button. */
  Error: { errorCode?: string; iconName?: string; iconColor?: IconColor; firstFnText?: string } | undefined;
}

export type RouteName = keyof RouteParams;

/** The parameters of a route that is a navigator: which of its screens to open, and with what. */
export interface NestedParams<Name extends string = RouteName> {
  screen?: Name;
  params?: object;
}

/** What follows a route's name in a call: its parameters, optional only where the route does without. */
export type ParamsArgument<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** The routes that can be opened by their name alone, as from a table of menu entries. */
export type PlainRouteName = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never;
}[RouteName];

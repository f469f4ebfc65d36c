import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType, ReactNode } from 'react';

import type { CustomHeader } from '../types';

/** In the web customer area, a screen's children are the modal that is open over it. */
export type ScreenComponent = ComponentType<{ children?: ReactNode }>;

export interface PackageRoute {
  name: string;
  /** Its path in the web customer area: "/offre/:contractId". */
  path: string;
  component: ScreenComponent;
  params?: {
    native?: NativeStackNavigationOptions;
    web?: {
      presentation?: 'modal' | 'page';
      /** Their paths continue the route's. */
      modals?: { path: string; component: ScreenComponent }[];
    };
  };
}

export interface RouteTable {
  routes: readonly PackageRoute[];
  /** The first of the table by default. */
  initialRouteName?: string;
  customHeader?: CustomHeader;
  customBaseName?: string;
  /** What the web router shows modal routes in. */
  customModal?: ScreenComponent;
}

const header = { headerShown: true, headerTitleAlign: 'center' } as const;

export const NativeRouteOptions = {
  header,
  noHeader: { headerShown: false },
  noBackButton: { ...header, headerLeft: () => null },
  modal: {
    presentation: 'modal',
    animation: 'slide_from_bottom',
    gestureEnabled: true,
    gestureDirection: 'vertical',
    contentStyle: { borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: 'white' },
  },
} satisfies Record<string, NativeStackNavigationOptions>;

const personSegments = '/personne/:personId';

function twinOf(route: PackageRoute): PackageRoute {
  // A modal's own segment stays last, so that the path before it is that of the page below.
  const isModal = route.params?.web?.presentation === 'modal';
  const path = isModal ? route.path.replace(/\/[^/]*$/, `${personSegments}$&`) : route.path + personSegments;
  return { ...route, name: `${route.name}Cdc`, path };
}

/** The routes, followed by the advisers' twins of the named ones. */
export const withAdviserTwins = (routes: PackageRoute[], names: readonly string[]): PackageRoute[] => [
  ...routes,
  ...routes.filter(({ name }) => names.includes(name)).map(twinOf),
];

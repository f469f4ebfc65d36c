import { useRoute } from '@react-navigation/native';

import type { RouteName, RouteParams } from './RouteParams';

/**
 * What the screen was opened with: `useRouteParams<'InvoiceError'>()`. The same record until somebody opens it
 * with another one. Any parameter may be missing, since a link brings what it likes.
 */
export const useRouteParams = <Name extends RouteName>() =>
  useRoute().params as Partial<RouteParams[Name]> | undefined;

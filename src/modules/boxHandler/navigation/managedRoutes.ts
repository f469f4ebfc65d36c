import type { RouteRow } from '@/navigation/routes';
import { webviewRoute } from '@/screens/webviewRoute';

/** What the box manager offers beside its home, while the customer is the box's administrator. */
export const managedRoutes: RouteRow[] = [webviewRoute];

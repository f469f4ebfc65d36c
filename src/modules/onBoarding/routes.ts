import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

/** They stand before the tabs, so the signed-in application opens on the first one whose `when` holds. */
export const onBoardingRoutes: RouteRow[] = [];

export const UpdateScreen = lazyScreen(async () => (await import('./screens/UpdateScreen')).UpdateScreen);

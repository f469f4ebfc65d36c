import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MeiliSearchScreen: undefined;
    MeiliSearchResultScreen: undefined;
  }
}

export const meiliSearchRoutes: RouteRow[] = [
  {
    name: 'MeiliSearchScreen',
    screen: lazyScreen(async () => (await import('./screens/MeiliSearchScreen')).MeiliSearchScreen),
  },
  {
    name: 'MeiliSearchResultScreen',
    screen: lazyScreen(
      async () => (await import('./screens/MeiliSearchResultScreen')).MeiliSearchResultScreen,
    ),
  },
];

import { RootScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    QuillonConnectionScreen: undefined;
  }
}

export const holderChangeRoutes: RouteRow[] = [
  {
    name: RootScreens.QUILLON_CONNECION_SCREEN,
    screen: lazyScreen(async () => (await import('./QuillonConnectionScreen')).QuillonConnectionScreen),
    options: { gestureEnabled: false },
  },
];

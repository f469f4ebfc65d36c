import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** `screen` is how tags name the screen that opens it. */
    AttachLineScreen: { screen?: string } | undefined;
  }
}

export const attachLineRoutes: RouteRow[] = [
  {
    name: 'AttachLineScreen',
    screen: lazyScreen(async () => (await import('./AttachLineScreen')).AttachLineScreen),
  },
];

import { RootScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    WebviewScreen: { uri: string; title?: string };
  }
}

/** A web page as a screen, which several stacks offer. */
export const webviewRoute: RouteRow = {
  name: RootScreens.WEBVIEW_SCREEN,
  screen: lazyScreen(async () => (await import('./WebviewScreen')).WebviewScreen),
  options: { headerShown: false },
};

import { standardHeader } from '@/components/headers/standardHeader';
import { RootScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    WebviewScreen: { uri: string; title?: string };
  }
}

/** A web page as a screen, which several stacks offer. A page that has a title shows that one. */
export const webviewRoute: RouteRow = {
  name: RootScreens.WEBVIEW_SCREEN,
  screen: lazyScreen(async () => (await import('./WebviewScreen')).WebviewScreen),
  options: { ...standardHeader(), headerShown: true, title: 'Webview' },
};

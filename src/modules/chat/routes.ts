import { ForgottenPwdScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** `key` is what the conversation is about. */
    ChatScreen: { key?: string; tgtid?: string } | undefined;
  }
}

export const chatRoutes: RouteRow[] = [
  {
    name: ForgottenPwdScreens.CHAT_SCREEN,
    screen: lazyScreen(async () => (await import('./ChatScreen')).ChatScreen),
  },
];

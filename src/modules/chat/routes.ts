import { soon } from '@/modules/soon';
import { ForgottenPwdScreens } from '@/navigation/routeNames';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** `key` is what the conversation is about. */
    ChatScreen: { key?: string; tgtid?: string } | undefined;
  }
}

export const chatRoutes: RouteRow[] = soon('chat', ForgottenPwdScreens.CHAT_SCREEN);

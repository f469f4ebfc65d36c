import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

import type { AssistanceContent, ContentType } from './contents';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MainAssistance: undefined;
    /** With a `type`, which links bring, the hub gives way to that topic. */
    AssistanceScreen: { type?: string } | undefined;
    AssistanceItemScreen: { type: ContentType; data?: AssistanceContent['data']; goBack?: boolean };
  }
}

/** Above the tabs, for links and for other features. The help tab has the same two in a stack of its own. */
export const assistanceRoutes: RouteRow[] = [
  {
    name: 'AssistanceScreen',
    screen: lazyScreen(async () => (await import('./screens/AssistanceScreen')).AssistanceScreen),
  },
  {
    name: 'AssistanceItemScreen',
    screen: lazyScreen(async () => (await import('./screens/AssistanceItemScreen')).AssistanceItemScreen),
  },
];

export const AssistanceTab = lazyScreen(async () => (await import('./Main')).Main);

import { soon, soonTab } from '@/modules/soon';
import type { RouteRow } from '@/navigation/routes';

import type { AssistanceContent, ContentType } from './contents';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MainAssistance: undefined;
    AssistanceScreen: { type?: string } | undefined;
    AssistanceItemScreen: { type: ContentType; data?: AssistanceContent['data']; goBack?: boolean };
  }
}

export const assistanceRoutes: RouteRow[] = soon('assistance', 'AssistanceScreen', 'AssistanceItemScreen');

export const AssistanceTab = soonTab('assistance');

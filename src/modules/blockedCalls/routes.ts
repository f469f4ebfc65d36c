import { soon } from '@/modules/soon';
import { onlyWith } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    BlockedCallScreen: undefined;
  }
}

export const blockedCallsRoutes: RouteRow[] = onlyWith(
  'ENABLE_BLOCKED_CALLS',
  soon('line', 'BlockedCallScreen'),
);

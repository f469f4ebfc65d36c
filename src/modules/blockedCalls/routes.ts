/*
 * Registers the blocked calls screen as a modal route behind its toggle, and loads its code
 * lazily.
 */
import { ModalScreenOption } from '@/components/headers/ModalScreenOption';
import { lazyScreen, onlyWith } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

/**
 * Merged into the shared route table, so that navigate knows the name and expects no parameters.
 */
declare module '@/navigation/RouteParams' {
  interface RouteParams {
    BlockedCallScreen: undefined;
  }
}

export const blockedCallsRoutes: RouteRow[] = onlyWith('ENABLE_BLOCKED_CALLS', [
  {
    name: 'BlockedCallScreen',
    screen: lazyScreen(async () => (await import('./BlockedCallScreen')).BlockedCallScreen),
    options: ModalScreenOption(),
  },
]);

import { soon } from '@/modules/soon';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    RenameAllLinesScreen: undefined;
    RenameMyLineScreen: { contractId?: string } | undefined;
  }
}

export const customizeMyLinesRoutes: RouteRow[] = soon('names', 'RenameAllLinesScreen', 'RenameMyLineScreen');

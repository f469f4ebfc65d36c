import type { Contract } from '@/core/types/contract';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

import { customizeLinesScreen } from './routeNames';
import { RenameAllLinesScreen } from './screens';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    RenameAllLinesScreen: undefined;
    /** A link names the line by `contractId`. `parentScreen` is the route to return to. */
    RenameMyLineScreen: { item?: Contract; contractId?: string; parentScreen?: string } | undefined;
    RenameLineSuccess: { contractId: string; isChildLine: boolean; parentScreen: string };
  }
}

export const customizeMyLinesRoutes: RouteRow[] = [
  { name: customizeLinesScreen.RENAME_ALL_LINES, screen: RenameAllLinesScreen },
  {
    name: customizeLinesScreen.RENAME_MY_LINE,
    screen: lazyScreen(async () => (await import('./screens/RenameMyLineScreen')).RenameMyLineScreen),
  },
  {
    name: customizeLinesScreen.RENAME_LINE_SUCCESS,
    screen: lazyScreen(async () => (await import('./screens/RenameLineSuccess')).RenameLineSuccess),
  },
];

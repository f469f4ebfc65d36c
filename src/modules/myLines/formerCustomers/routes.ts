/*
 * Lists the routes for former customers and types them as taking no parameters. The header of the
 * cancelled lines' screen goes back on press and takes its title from the line store.
 */
import { standardHeader } from '@/components/headers/standardHeader';
import { soon, SoonScreen } from '@/modules/soon';
import { goBack } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';
import type { RouteRow } from '@/navigation/routes';

import { t } from './wording.fr';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MyLinesCustomerCancelledScreen: undefined;
    QuillonConnectionScreen: undefined;
  }
}

export const formerCustomerRoutes: RouteRow[] = [
  {
    name: RootScreens.MY_LINES_CUSTOMER_CANCELLED_SCREEN,
    screen: SoonScreen,
    // Exactly one line in the selector gives "Ma ligne"; none or several give "Mes lignes".
    options: ({ lineSelectoreStore }) => ({
      ...standardHeader(goBack, 'linesCustomerCancelled'),
      headerShown: true,
      title: t(
        lineSelectoreStore.lineSelectorListAll.length === 1
          ? 'modules.myLinesNew.cancelledLineScreen.titleSingular'
          : 'modules.myLines.title',
      ),
    }),
  },
  ...soon('landlineHolder', RootScreens.QUILLON_CONNECION_SCREEN),
];

import { soon } from '@/modules/soon';
import type { RouteRow } from '@/navigation/routes';

import { ScreenName } from '../routeNames';
import { withHeader } from '../withHeader';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    BoostDataFirstScreen: undefined;
    BoostDataHub: undefined;
    BoostDataSaved: undefined;
  }
}

export const boostDataRoutes: RouteRow[] = withHeader(
  'modules.myLinesNew.boostData.title',
  soon(
    'boostData',
    ScreenName.BOOST_DATA_FIRST_SCREEN,
    ScreenName.BOOST_DATA_HUB,
    ScreenName.BOOST_DATA_SAVED,
  ),
);

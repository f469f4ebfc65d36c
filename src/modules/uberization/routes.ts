import { ModalScreenOption } from '@/components/headers/ModalScreenOption';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

import type { VisitParams } from './types';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    UberizationScreen: VisitParams | undefined;
    UberizationAlreadyRatedScreen: undefined;
  }
}

export const uberizationRoutes: RouteRow[] = [
  {
    name: 'UberizationScreen',
    screen: lazyScreen(async () => (await import('./screens/UberizationScreen')).UberizationScreen),
  },
  {
    name: 'UberizationAlreadyRatedScreen',
    screen: lazyScreen(
      async () => (await import('./screens/UberizationAlreadyRatedScreen')).UberizationAlreadyRatedScreen,
    ),
    options: ModalScreenOption(),
  },
];

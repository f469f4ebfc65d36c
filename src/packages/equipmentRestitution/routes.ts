/*
 * Maps two paths to screens and registers both names for adviser twins. With a contract and a
 * document id the return opens directly; the bare base path leads to the screen that redirects.
 */
import { NativeRouteOptions, withAdviserTwins } from '@/packages/kit';

import { InitRestitution } from './screens/InitRestitution';
import { RedirectScreen } from './screens/RedirectScreen';
import { t } from './wording.fr';

const base = '/restitution-equipements';
const params = { native: { title: t('routes.equipment-restitution.title'), ...NativeRouteOptions.header } };

export const routes = withAdviserTwins(
  [
    { name: 'InitRestitution', path: `${base}/:contractId/:brId`, component: InitRestitution, params },
    { name: 'RedirectScreen', path: base, component: RedirectScreen, params },
  ],
  ['InitRestitution', 'RedirectScreen'],
);

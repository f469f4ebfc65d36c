/*
 * Declares the package's single route, whose path carries the contract and the line that the
 * screen reads back as resolver params.
 */
import { NativeRouteOptions } from '@/packages/kit';
import type { PackageRoute } from '@/packages/kit';

import { BlockedCalls } from './screens/BlockedCalls';
import { t } from './wording.fr';

export const routes: PackageRoute[] = [
  {
    name: 'BlockedCalls',
    path: '/mes-appels-bloques/:contractId/:msisdn',
    component: BlockedCalls,
    params: { native: { title: t('routes.blocked-calls.title'), ...NativeRouteOptions.header } },
  },
];

import { standardHeader } from '@/components/headers/standardHeader';
import type { Stores } from '@/core/stores';
import { goBack } from '@/navigation/navigate';
import type { RouteRow } from '@/navigation/routes';

import { t } from './wording.fr';

/** Rows that share a header. It leads back, but not from an order that went through. */
export const withHeader = (titleKey: string, rows: RouteRow[]): RouteRow[] =>
  rows.map((row) => ({
    ...row,
    options: ({ myLinesStore }: Stores) => ({
      ...standardHeader(goBack, 'myLinesNew'),
      ...(myLinesStore.boostSuccess && { headerLeft: () => null, headerBackVisible: false }),
      headerShown: true,
      title: t(titleKey),
    }),
  }));

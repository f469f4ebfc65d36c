import { useStores } from '@/core/stores';

import { useProfileRights } from './useProfileRights';

/** Whether a screen speaks of one line or of several: `screenTitle(t('common.line'), t('common.lines'))`. */
export function useIsOnlyOneLine() {
  const { isDelegatedOrRestricted } = useProfileRights();
  const isOnlyOneLine = useStores().lineSelectoreStore.shownLines.length === 1;
  return {
    isOnlyOneLine,
    screenTitle: (singular: string, plural: string): string =>
      isOnlyOneLine || isDelegatedOrRestricted ? singular : plural,
  };
}

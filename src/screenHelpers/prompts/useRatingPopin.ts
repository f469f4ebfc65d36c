import { runInAction } from 'mobx';
import { useEffect } from 'react';

import { getConfigParameter } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { getFuturDate } from '@/core/utils/storedDates';
import { storeReview } from '@/platform/storeReview';

/**
 * Has the store's own window ask for a rating when the screen first shows, every few months at most. The screen
 * keeps whether that was done.
 */
export function useRatingPopin(ratingDone: boolean, setRatingDone: (isDone: boolean) => void) {
  const { homeStore, kaleon } = useStores();

  function showStoreRatingPopin(): void {
    const appleId = getConfigParameter('apple_app_id');
    const androidPackage = getConfigParameter('google_package_name');
    if (ratingDone || !appleId || !androidPackage || !homeStore.shouldDisplayRatingPopIn()) return;
    storeReview
      .ask({ androidPackage, appleId })
      .then(() => setRatingDone(true))
      .catch((error: unknown) => kaleon.traceError(error, 'Error while trying to open rating modal'));
    // Also after a failure: nobody is asked twice in a row.
    const months = getConfigParameter('native_rating_modal_recurrence_frequency') || 4;
    runInAction(() => (homeStore.nativeRatingPromptDate = getFuturDate(months, 'M')));
  }

  // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each time that the screen is opened
  useEffect(showStoreRatingPopin, []);
  return { showStoreRatingPopin };
}

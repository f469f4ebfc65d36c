import { useEffect } from 'react';

import { useStores } from '@/core/stores';

/** A link from outside keeps banners from being counted on its way. Once it has arrived, they count again. */
export function useBannersAfterLink(): void {
  const { deepLinkStore } = useStores();
  const { isHomeTrackingDisabled, isInteractionStudioHomeBannerDisabled } = deepLinkStore;
  const isOver = isInteractionStudioHomeBannerDisabled && !isHomeTrackingDisabled;
  useEffect(() => {
    if (isOver) deepLinkStore.isInteractionStudioHomeBannerDisabled = false;
  }, [deepLinkStore, isOver]);
}

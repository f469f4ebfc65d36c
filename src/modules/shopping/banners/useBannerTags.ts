import { useEffect, useRef } from 'react';

import { TagCoType } from '@/core/tags/enums';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useTags } from '@/screenHelpers/tags/useTags';

import type { BannersLocation } from '../types';
import type { ShopBannerRecord } from './ShopBannerRecord';

export const pageParams = {
  page: 'Shopping',
  pageCategorie: 'Information',
  parcours: 'Shopping',
  univers: 'Shopping',
};

/** Counts a banner when it comes into view, at most once per visit, and returns what counts a press. */
export function useBannerTags(
  banner: ShopBannerRecord | undefined,
  location: BannersLocation,
  isInView: boolean,
): () => void {
  const { sendTags } = useTags();
  const isCounted = useRef(false);
  const hasJustAppeared = useRef(false);
  const id = banner?.id;
  const fields = {
    nomCampagne: banner?.cta_tracking || `ardex-shopping-content-${location}`,
    position: `Shopping_banner_${location}`,
  };

  useEffect(() => void (hasJustAppeared.current = !!id && isInView), [id, isInView]);
  useFocusEffect((isFocused) => void (isFocused && (isCounted.current = false)), []);
  // A banner that appears under another screen is counted when the customer comes back.
  useFocusEffect(
    (isFocused) => {
      if (!isFocused || !hasJustAppeared.current) return;
      hasJustAppeared.current = false;
      if (!isCounted.current) void sendTags(TagCoType.AUTOPROMO_IMP, fields, pageParams);
      isCounted.current = true;
    },
    [id, isInView],
  );

  return () => void sendTags(TagCoType.AUTOPROMO_CLIC, fields, pageParams);
}

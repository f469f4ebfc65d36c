import { useCallback, useEffect, useState } from 'react';

import { TypeLines } from '@/core/enums';
import type { Fetched } from '@/core/gateway/Fetched';
import { useStores } from '@/core/stores';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useHealing } from '@/screenHelpers/screen/useHealing';

import { BannersLocation } from '../types';
import type { ShopBannerRecord } from './ShopBannerRecord';
import { hasContent } from './template/AppMobileNative';

/**
 * The first banner of a feed that is meant for the customer. Without segments, the first that is for everybody. Null if
 * there is none, and undefined as long as one may come.
 */
function useFirstFitting({ value: feed, hasFailed }: Fetched<ShopBannerRecord[]>, areSegmentsReady: boolean) {
  const { shoppingStore } = useStores();
  const segments = shoppingStore.mediarithmicsSegments.value;
  const [banner, setBanner] = useState<ShopBannerRecord | null>();

  useEffect(() => {
    if (!areSegmentsReady || !feed) return;
    shoppingStore.filterMediarithmicsAudience(segments ?? [], feed, true);
    const first = shoppingStore.bannerShopData.find(hasContent);
    // An offer that has ended leaves the feed.
    const stillIn = ({ id }: ShopBannerRecord) => feed.find((one) => id !== undefined && one.id === id);
    setBanner((last) => first ?? (last && stillIn(last)) ?? null);
  }, [areSegmentsReady, feed, segments, shoppingStore]);

  return banner === undefined && hasFailed ? null : banner;
}

/** Asks for the customer's segments and for both feeds, and chooses the banners. For an observing component. */
export function useBanners() {
  const { authStore, shoppingStore } = useStores();
  const { mediarithmicsSegments, shopFirstLocation, shopSecondLocation } = shoppingStore;
  const [areSegmentsReady, setSegmentsReady] = useState(!!mediarithmicsSegments.value?.length);

  const load = useCallback(async () => {
    await shoppingStore.fetchMediarithmicsSegments(authStore.idPerson);
    setSegmentsReady(true);
    await shoppingStore.fetchContentEditorShopTemplate(BannersLocation.BANNERS_ONE);
    await shoppingStore.fetchContentEditorShopTemplate(BannersLocation.BANNERS_TWO);
  }, [authStore, shoppingStore]);

  // At a renewal of the session, too: the shop may have been open for days.
  useFocusEffect((isFocused) => void (isFocused && load()), [load, authStore.authToken]);
  // The banners for everybody stand in meanwhile, so this failure needs no notice.
  useHealing(mediarithmicsSegments.hasFailed, load);

  return {
    accountType: shoppingStore.accountType ?? TypeLines.MOBILE,
    bannerFirstLocation: useFirstFitting(shopFirstLocation, areSegmentsReady),
    bannerSecondLocation: useFirstFitting(shopSecondLocation, areSegmentsReady),
    hasFailed: shopFirstLocation.hasFailed || shopSecondLocation.hasFailed,
    retry: load,
  };
}

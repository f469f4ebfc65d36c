/*
 * Draws the shop's two banner places and, once a feed has failed, an error notice with a retry.
 * useBanners supplies both records, while useInteractionStudio tells whether the engagement vendor
 * takes over the first place. The second place is left to the editor's record.
 */
import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { InteractionStudio, keyBanner, useInteractionStudio } from '@/modules/banners';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { ShopSection } from '../components/ShopSection';
import { BannersLocation } from '../types';
import { t } from '../wording.fr';
import { BannerTemplate } from './BannerTemplate';
import type { ShopBannerRecord } from './ShopBannerRecord';
import { pageParams } from './useBannerTags';
import { useBanners } from './useBanners';

/**
 * Shared by the hook that asks for the vendor's banner and the element that draws it, so both work
 * with the same end point and cache key.
 */
const engagement = {
  interactionEndPoint: 'shop_banner_path',
  analyticsName: 'Shop_Banner',
  traceErrorScreenName: 'Shopping',
  cacheKey: keyBanner.SHOP_BANNER,
} as const;

interface FirstLocationProps {
  /** The engagement vendor has a banner for the customer, which takes the place of the editor's. */
  shouldDisplayIs: boolean;
  bannerFirstLocation: ShopBannerRecord | null | undefined;
}

function BannerTemplateIsAndShopping({ shouldDisplayIs, bannerFirstLocation }: FirstLocationProps) {
  const title = t('modules.shopping.storeOnline.title1');
  // Just one of the two is mounted, so the editor's first banner sends no view tag while the
  // vendor's stands in its place.
  if (!shouldDisplayIs) {
    return (
      <BannerTemplate
        bannerData={bannerFirstLocation}
        titleBox={title}
        location={BannersLocation.BANNERS_ONE}
        bannerKey={keyBanner.SHOP_BANNER_CONTENT_EDITOR_ONE}
      />
    );
  }
  return (
    <ShopSection title={title}>
      <InteractionStudio
        {...engagement}
        bannerKey={keyBanner.SHOP_BANNER}
        flag
        pageParams={pageParams}
        disabledPadding
      />
    </ShopSection>
  );
}

export const Banners = observer(function Banners() {
  const { isShopIsBannerEnabled } = useFlag('ENABLE_SHOP_IS_BANNER');
  const { bannerFirstLocation, bannerSecondLocation, hasFailed, retry } = useBanners();
  const { isBannerToDisplay, isBannerExisting } = useInteractionStudio(
    engagement.interactionEndPoint,
    engagement.analyticsName,
    engagement.traceErrorScreenName,
    isShopIsBannerEnabled,
    engagement.cacheKey,
    pageParams,
  );

  // The vendor's banner needs both answers to be true; until then the editor's banner or its
  // skeleton holds the place. The notice comes below the banners, not instead of them, because one
  // feed may fail while the other has something to show.
  return (
    <>
      <BannerTemplateIsAndShopping
        shouldDisplayIs={isBannerToDisplay && isBannerExisting}
        bannerFirstLocation={bannerFirstLocation}
      />
      <BannerTemplate
        bannerData={bannerSecondLocation}
        titleBox={t('modules.shopping.storeOnline.title2')}
        location={BannersLocation.BANNERS_TWO}
        bannerKey={keyBanner.SHOP_BANNER_CONTENT_EDITOR_TWO}
      />
      {hasFailed && (
        <ShopSection>
          <ErrorNotification title={t('modules.shopping.storeOnline.error')} onRetry={retry} />
        </ShopSection>
      )}
    </>
  );
});

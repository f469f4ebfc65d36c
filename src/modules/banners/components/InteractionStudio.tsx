import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import type { TagFields } from '@/core/tags/pageVariables';

import type { keyBanner } from '../keyBanner';
import { useImpressions } from '../useImpressions';
import { useInteractionStudio } from '../useInteractionStudio';
import type { InteractionEndPoint } from '../useInteractionStudio';
import { Banner } from './Banner';
import type { BannerLayout } from './Banner';
import { HomeCustomizedBanner } from './HomeCustomizedBanner';

interface InteractionStudioProps extends BannerLayout {
  interactionEndPoint: InteractionEndPoint;
  /** What stands before the position of each link in tags. */
  analyticsName: string;
  traceErrorScreenName: string;
  pageParams?: TagFields;
  bannerKey: keyBanner;
  cacheKey: keyBanner;
  /** The banner is switched on. */
  flag: boolean;
  isHomeCustomizedBanner?: boolean;
  /** For a screen that keeps room for a banner whose content is known, while the code that draws it loads. */
  place?: (banner: ReactNode, isBeingDrawn: boolean) => ReactNode;
}

/** A personalised banner, where there is one. Its screen calls `checkAllInView` as it scrolls. */
export const InteractionStudio = observer(function InteractionStudio(props: InteractionStudioProps) {
  const { interactionEndPoint, analyticsName, traceErrorScreenName, flag, cacheKey, ...others } = props;
  const { pageParams, bannerKey, isHomeCustomizedBanner, place, ...layout } = others;
  const { BannerView, analyticsState, isBannerExisting, isBeingDrawn } = useInteractionStudio(
    interactionEndPoint,
    analyticsName,
    traceErrorScreenName,
    flag,
    cacheKey,
    pageParams,
  );
  useImpressions(bannerKey, analyticsState, analyticsName, pageParams);

  const Frame = isHomeCustomizedBanner ? HomeCustomizedBanner : Banner;
  const banner = isBannerExisting ? (
    <Frame BannerView={BannerView} bannerKey={bannerKey} {...layout} />
  ) : null;
  return place ? place(banner, isBeingDrawn) : banner;
});

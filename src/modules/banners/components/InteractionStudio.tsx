import { observer } from 'mobx-react-lite';

import type { TagFields } from '@/core/tags/pageVariables';

import type { keyBanner } from '../keyBanner';
import { useImpressions } from '../useImpressions';
import { useInteractionStudio } from '../useInteractionStudio';
import type { InteractionEndPoint } from '../useInteractionStudio';
import { Banner } from './Banner';
import type { BannerLayout } from './Banner';
import { HomeCustomizedBanner } from './HomeCustomizedBanner';

export interface InteractionStudioProps extends BannerLayout {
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
}

/** A personalised banner, where there is one. Its screen calls `checkAllInView` as it scrolls. */
export const InteractionStudio = observer(function InteractionStudio(props: InteractionStudioProps) {
  const { interactionEndPoint, analyticsName, traceErrorScreenName, flag, cacheKey, ...others } = props;
  const { pageParams, bannerKey, isHomeCustomizedBanner, ...layout } = others;
  const { BannerView, analyticsState, isBannerExisting } = useInteractionStudio(
    interactionEndPoint,
    analyticsName,
    traceErrorScreenName,
    flag,
    cacheKey,
    pageParams,
  );
  useImpressions(bannerKey, analyticsState, analyticsName, pageParams);

  if (!isBannerExisting) return null;
  if (isHomeCustomizedBanner) return <HomeCustomizedBanner BannerView={BannerView} bannerKey={bannerKey} />;
  return <Banner BannerView={BannerView} bannerKey={bannerKey} {...layout} />;
});

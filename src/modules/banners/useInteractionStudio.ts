/*
 * Joins a banner's cached content with the view drawn from it. One effect asks for the content
 * when its inputs change and at each renewal, while the content itself is read from the store's
 * cache. A second effect imports the drawing code on demand and keeps the result in local state.
 * Each effect run has its own flag, cleared in the cleanup, by which late results are told apart.
 */
import { useCallback, useEffect, useState } from 'react';

import { getConfigParameter } from '@/core/config/appConfig';
import { bannersPrivacyConsentmentKey } from '@/core/services/sdk/consentIds';
import { onRenewal } from '@/core/session/recoveries';
import { useStores } from '@/core/stores';
import type { TagFields } from '@/core/tags/pageVariables';
import type { LinkAnalytics } from '@/core/utils/replaceUrlsByNavigation';

import type { DrawnBanner } from './drawBanner';
import type { keyBanner } from './keyBanner';
import { loadBanner } from './loadBanner';
import { formatAnalyticsPosition, shouldDisplayIs } from './rules';
import { useBannerLinks } from './useBannerLinks';

/** The setting that names a banner's place to the vendor. */
export type InteractionEndPoint = Extract<
  Parameters<typeof getConfigParameter>[0],
  `${string}banner${string}`
>;

/**
 * One shared array, because useImpressions depends on the identity of its links and a new empty
 * array would run its effect at each render.
 */
const noLinks: LinkAnalytics[] = [];

/**
 * Asks for a personalised banner, for an observing component. The last content is drawn until the answer comes.
 * A screen that shows something else where there is no banner reads `isBannerToDisplay`.
 */
export function useInteractionStudio(
  interactionEndPoint: InteractionEndPoint,
  analyticsName: string,
  traceErrorScreenName: string,
  flag: boolean,
  cacheKey: keyBanner,
  pageParams?: TagFields,
) {
  const stores = useStores();
  const { interactionStudioStore, kaleon, tagCoPrivacyStore } = stores;
  const hasConsent = tagCoPrivacyStore.getConsentmentForID(bannersPrivacyConsentmentKey);
  const interactionPoint = getConfigParameter(interactionEndPoint) ?? '';
  // A cached content is also held back as soon as the flag or the consent is gone.
  const content =
    flag && hasConsent ? interactionStudioStore.getBannerFromCache(cacheKey)?.jsonML : undefined;
  const onLink = useBannerLinks(analyticsName, pageParams);
  // Null for a content that could not be drawn.
  const [drawn, setDrawn] = useState<DrawnBanner | null>();

  const trace = useCallback(
    (error: unknown) =>
      kaleon.traceError(error, traceErrorScreenName, { bannerInteractionPoint: interactionPoint }),
    [kaleon, traceErrorScreenName, interactionPoint],
  );

  useEffect(() => {
    if (!flag) return undefined;
    // Passed on as a function, so that a running load reads the value of the moment, which is
    // false after the cleanup.
    let isAwaited = true;
    const load = () =>
      void loadBanner(stores, {
        interactionPoint,
        cacheKey,
        hasConsent,
        onError: trace,
        isAwaited: () => isAwaited,
      });
    load();
    // The tabs stay mounted for weeks, and offers end.
    const unfollow = onRenewal(load);
    return () => {
      isAwaited = false;
      unfollow();
    };
  }, [stores, flag, interactionPoint, cacheKey, hasConsent, trace]);

  useEffect(() => {
    // The reset is left to the cleanup: when a content arrives again, the state is back to
    // undefined and counts as being drawn.
    if (!content) return () => setDrawn(undefined);
    let isCurrent = true;
    // A failure must be stored as null, since undefined would leave `isBeingDrawn` true for ever.
    const show = (banner?: DrawnBanner) => isCurrent && setDrawn(banner ?? null);
    const onError = (error: unknown) => {
      trace(error);
      show(undefined);
    };
    import('./drawBanner')
      .then(({ drawBanner }) => show(drawBanner(content, cacheKey, { onLink, onError })))
      .catch(onError);
    // The old view is not cleared here, so it stays until the next content is drawn.
    return () => void (isCurrent = false);
  }, [content, cacheKey, onLink, trace]);

  // The state can still hold the view of a content that has gone, so it is ignored in the same
  // render.
  const banner = content ? drawn : undefined;
  return {
    BannerView: banner?.view,
    analyticsState: banner?.analyticsList ?? noLinks,
    formatAnalyticsPosition,
    isBannerExisting: !!banner,
    isBeingDrawn: !!content && drawn === undefined,
    isBannerToDisplay: shouldDisplayIs(interactionStudioStore, cacheKey),
  };
}

import type { Maybe } from '@/core/types/Answered';
import type { LinkAnalytics } from '@/core/utils/replaceUrlsByNavigation';

import type { InteractionStudioStore } from './InteractionStudioStore';

/** A link's position as tags say it: after the name of its banner. */
export function formatAnalyticsPosition(position: Maybe<string>, analyticsName: string): string {
  const own = String(position ?? '');
  return own.includes(analyticsName) ? own : analyticsName + own;
}

/** The fields of a link's tags. */
export const tagFieldsOf = (link: LinkAnalytics, analyticsName: string) => ({
  ...link,
  position: formatAnalyticsPosition(link.position, analyticsName),
});

/** Whether the last answer for a banner had a content. */
export function shouldDisplayIs(
  cache: Pick<InteractionStudioStore, 'getBannerFromCache'>,
  cacheKey: string,
): boolean {
  const banner = cache.getBannerFromCache(cacheKey);
  return !!banner?.isFetched && !!banner.jsonML;
}

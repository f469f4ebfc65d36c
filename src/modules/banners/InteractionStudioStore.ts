import { makeAutoObservable, observableShallow } from 'mobx';

import type { JsonML } from '@/core/types/JsonML';
import type { LinkAnalytics } from '@/core/utils/replaceUrlsByNavigation';

declare module '@/core/stores' {
  interface Stores {
    interactionStudioStore: InteractionStudioStore;
  }
}

export interface CachedBanner {
  analyticsList?: LinkAnalytics[];
  isFetched: boolean;
  /** As it arrived. Its links get their handlers when it is drawn, since storage keeps no function. */
  jsonML?: JsonML;
}

/** The last content of each personalised banner. */
export class InteractionStudioStore {
  static readonly persisted = ['banners'];

  banners = new Map<string, CachedBanner>();

  constructor() {
    makeAutoObservable(this, { banners: observableShallow }, { autoBind: true });
  }

  getBannerFromCache(cacheKey: string): CachedBanner | undefined {
    return this.banners.get(cacheKey);
  }

  setBannerInCache(cacheKey: string, banner: CachedBanner): void {
    // An answer that changes nothing draws nothing anew.
    if (JSON.stringify(banner) !== JSON.stringify(this.banners.get(cacheKey)))
      this.banners.set(cacheKey, banner);
  }

  reset(): void {
    this.banners.clear();
  }

  forgetKeptAnswers(): void {
    this.reset();
  }
}

import { getJsonML } from '@/core/services/sdk/getJsonML';
import type { RootStore } from '@/core/stores';
import { replaceUrlsByNavigation } from '@/core/utils/replaceUrlsByNavigation';

import type { CachedBanner } from './InteractionStudioStore';

interface BannerRequest {
  interactionPoint: string;
  cacheKey: string;
  hasConsent: boolean;
  onError(error: unknown): void;
  /** False once somebody else's answer is awaited, or none. */
  isAwaited(): boolean;
}

/** Asks what a place should show, and keeps the answer for the person who is signed in. Never rejects. */
export async function loadBanner(
  { authStore, interactionStudioStore, kaleon }: RootStore,
  { interactionPoint, cacheKey, hasConsent, onError, isAwaited }: BannerRequest,
): Promise<void> {
  const { idPerson } = authStore;
  let banner: CachedBanner = { isFetched: true };
  try {
    const jsonML = (await getJsonML(interactionPoint, idPerson, kaleon, hasConsent)) ?? undefined;
    const { analyticsList } = replaceUrlsByNavigation(jsonML, () => {});
    banner = { analyticsList, isFetched: true, jsonML };
  } catch (error) {
    onError(error);
  }
  if (isAwaited() && authStore.idPerson === idPerson)
    interactionStudioStore.setBannerInCache(cacheKey, banner);
}

import { useStores } from '@/core/stores';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { openBoxManager, useBoxEntry } from '../remote/useIHM';
import type { boxFeaturesCta } from '../types';

/**
 * Returns the function that opens the box manager for the current line: through the operator where it can, otherwise at
 * home. With a `redirect`, that entry's page opens instead, once the box is reachable. For an observer.
 */
export function useBoxHandler(): (redirect?: boxFeaturesCta) => Promise<void> {
  const { boxLoginStore, lineSelectoreStore } = useStores();
  const { isDistantBoxHandlerEnabled } = useFlag('ENABLE_DISTANT_BOX_HANDLER');
  const pfsId = boxLoginStore.getPfsId(lineSelectoreStore.currentContract);
  const enter = useBoxEntry(pfsId);

  return async function goToBoxHandler(redirect) {
    boxLoginStore.update({ isIdentityFederationError: false, redirectToWebView: redirect ?? '' });
    if (isDistantBoxHandlerEnabled && pfsId) return enter();
    // An open session would show another line's box.
    if (pfsId !== boxLoginStore.currentPfsId) boxLoginStore.resetDistantConnexion();
    if (!redirect) openBoxManager();
  };
}

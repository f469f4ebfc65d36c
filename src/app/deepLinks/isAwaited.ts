import type { RootStore } from '@/core/stores';
import { WebviewState } from '@/core/webview/WebviewStore';
import { getRoute, navigationRef } from '@/navigation/navigate';

import { openRoutes } from './openRoutes';

/** Whether a screen is on view, or one inside it is. While Android has closed them all, nobody has gone elsewhere. */
export function isOnView(wanted: string): boolean {
  if (!navigationRef.isReady()) return true;
  const routes = openRoutes(navigationRef.getRootState()).filter(({ key }) => key === wanted);
  return openRoutes({ routes }).some(({ key }) => key === getRoute()?.key);
}

let count = 0;

/**
 * Resolves, when the work for a link has ended, to whether the customer still waits for it: they have opened nothing else
 * meanwhile, no other link, and are still signed in.
 */
export async function isAwaited(
  { signOuts, webviewStore }: RootStore,
  work: Promise<void>,
): Promise<boolean> {
  const isLasting = signOuts.watch();
  const left = getRoute()?.key;
  const number = (count += 1);
  await work;
  const isThere = !left || isOnView(left);
  return number === count && isThere && isLasting() && webviewStore.webviewState !== WebviewState.OPEN;
}

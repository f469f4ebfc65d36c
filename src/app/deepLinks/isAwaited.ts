import type { RootStore } from '@/core/stores';
import { WebviewState } from '@/core/webview/WebviewStore';
import { navigationRef } from '@/navigation/navigate';

interface State {
  index?: number | undefined;
  routes: readonly { key?: string | undefined; state?: object | undefined }[];
}

/** Whether a screen is on view, or the screens inside it are. */
function isOnView(key: string, state: State | undefined): boolean {
  const route = state?.routes[state.index ?? 0];
  return !!route && (route.key === key || isOnView(key, route.state as State | undefined));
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
  const left = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;
  const number = (count += 1);
  await work;
  const isThere = !left || isOnView(left, navigationRef.getRootState());
  return number === count && isThere && isLasting() && webviewStore.webviewState !== WebviewState.OPEN;
}

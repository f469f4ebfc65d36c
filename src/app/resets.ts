import type { RootStore } from '@/core/stores';

/** A step that gives back a promise is waited for. */
type Reset = (root: RootStore) => void | Promise<unknown>;

/** What makes the application forget a person, in this order. A feature adds its steps in their place. */
export const resets: Reset[] = [
  ({ kaleon }) => kaleon.reset(),
  ({ webviewStore }) => webviewStore.reset(),
  ({ authStore }) => authStore.resetAuthInfo(),
  ({ appFlowStore }) => appFlowStore.reset(),
  ({ deepLinkStore }) => deepLinkStore.reset(),
  ({ envStore }) => envStore.reset(),
  ({ globalDataStore }) => globalDataStore.reset(),
];

/** Takes every step, also after one that failed: a sign-out leaves nothing behind. */
export async function resetUserInfo(root: RootStore, steps = resets): Promise<void> {
  for (const step of steps) {
    try {
      const waiting = step(root);
      if (waiting) await waiting;
    } catch (error) {
      root.kaleon.traceError(error, 'resetUserInfo');
    }
  }
}

import { appState } from '@/platform/appState';
import { network } from '@/platform/network';

const renewalListeners = new Set<() => void>();

/** Requests that failed on an expired token can succeed from now on. */
export const announceRenewal = (): void => [...renewalListeners].forEach((listener) => listener());

/**
 * Calls the listener whenever a failed request has a new chance: the network is back, the application returns to
 * the foreground, or the session was renewed. Returns what unsubscribes.
 */
export function onRecovery(listener: () => void): () => void {
  let wasOffline = false;
  renewalListeners.add(listener);
  const ends = [
    () => renewalListeners.delete(listener),
    appState.onChange((state) => {
      if (state === 'active') listener();
    }),
    network.onChange(({ isInternetReachable }) => {
      if (isInternetReachable === null) return;
      const isBack = wasOffline && isInternetReachable;
      wasOffline = !isInternetReachable;
      if (isBack) listener();
    }),
  ];
  return () => ends.forEach((end) => end());
}

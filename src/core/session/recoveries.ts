import { appState } from '@/platform/appState';
import { network } from '@/platform/network';

const renewalListeners = new Set<() => void>();

/** Requests that failed on an expired token can succeed from now on. */
export const announceRenewal = (): void => [...renewalListeners].forEach((listener) => listener());

export function onRenewal(listener: () => void): () => void {
  renewalListeners.add(listener);
  return () => renewalListeners.delete(listener);
}

/** Calls the listener when the network is back, or the application in the foreground. Returns what unsubscribes. */
export function onRecovery(listener: () => void): () => void {
  let wasOffline = false;
  const ends = [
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

/** Settles after the pause, or before it when there is reason to hope: a recovery, or a renewed session. */
export const recoveryWithin = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => {
    const ends = [onRecovery(end), onRenewal(end)];
    const timer = setTimeout(end, milliseconds);
    function end() {
      clearTimeout(timer);
      ends.forEach((stop) => stop());
      resolve();
    }
  });

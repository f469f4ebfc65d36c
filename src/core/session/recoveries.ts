import { appState } from '@/platform/appState';
import { network } from '@/platform/network';

const renewalListeners = new Set<() => void>();

/** Requests that failed on an expired token can succeed from now on. */
export const announceRenewal = (): void => [...renewalListeners].forEach((listener) => listener());

export function onRenewal(listener: () => void): () => void {
  renewalListeners.add(listener);
  return () => renewalListeners.delete(listener);
}

/** In milliseconds. By then the phone has found the internet behind a new network, unless that blocks the search. */
const longestSearch = 3000;

function listen(listener: () => void): () => void {
  let wasOffline = false;
  let search: ReturnType<typeof setTimeout> | undefined;
  const ends = [
    () => clearTimeout(search),
    appState.onChange((state) => {
      if (state === 'active') listener();
    }),
    network.onChange(({ isConnected, isInternetReachable }) => {
      if (isInternetReachable === null && !isConnected) return;
      clearTimeout(search);
      const isBack = wasOffline && isConnected;
      wasOffline = !isInternetReachable;
      if (isBack && isInternetReachable) listener();
      else if (isBack) search = setTimeout(listener, longestSearch);
    }),
  ];
  return () => ends.forEach((end) => end());
}

/**
 * In milliseconds. Android holds timers back while the application is away: a time limit that came due meanwhile fails
 * just after the return, too late for whoever shows that failure to hear of the return itself.
 */
const catchingUp = 1000;
let cameBackAt = -Infinity;
appState.onChange((state) => {
  if (state === 'active') cameBackAt = Date.now();
});

/** Calls the listener when the network is back, or the application in the foreground. Returns what unsubscribes. */
export function onRecovery(listener: () => void): () => void {
  const stop = listen(listener);
  const rest = cameBackAt + catchingUp - Date.now();
  const missed = rest > 0 ? setTimeout(listener, rest) : undefined;
  return () => {
    clearTimeout(missed);
    stop();
  };
}

/** Settles after the pause, or before it when there is reason to hope: a recovery, or a renewed session. */
export const recoveryWithin = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => {
    const ends = [listen(end), onRenewal(end)];
    const timer = setTimeout(end, milliseconds);
    function end() {
      clearTimeout(timer);
      ends.forEach((stop) => stop());
      resolve();
    }
  });

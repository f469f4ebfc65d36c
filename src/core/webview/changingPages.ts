import { getURI } from '@/core/config/environments';
import { getUrl } from '@/core/config/urls';
import { packageSession } from '@/core/session/packageSession';
import { appState } from '@/platform/appState';

const listeners = new Set<() => void>();
let isReadingDue = false;
let stopWaiting = () => {};

packageSession.onEnd(() => {
  isReadingDue = false;
  stopWaiting();
});

/**
 * Where customers change what the application shows: their area of the operator's site, its purchases, and the page
 * of a technician's visit. It doesn't matter who opened a page, since its links lead to all others.
 */
function changesThings(address: string): boolean {
  const visit = getUrl({ key: 'modifyAppointment', skipAuthentSupport: true }).url.replace(/\?.*/, '');
  return [getURI('UKTO'), getURI('SORVIK'), visit].some((start) => start && address.startsWith(start));
}

/** A web page has this address. */
export function noteAddress(address: string): void {
  if (changesThings(address)) isReadingDue = true;
}

/** Nobody looks at the web page any more. */
export function leavePages(): void {
  if (!isReadingDue) return;
  isReadingDue = false;
  for (const listener of listeners) listener();
}

/** For a page in the system's browser, which doesn't say when it is left. */
export function leavePagesOnReturn(address: string): void {
  if (!changesThings(address)) return;
  stopWaiting();
  stopWaiting = appState.onChange((state) => {
    if (state !== 'active') return;
    stopWaiting();
    noteAddress(address);
    leavePages();
  });
}

/** Told when the customer comes back from pages on which they may have changed something. Returns what unsubscribes. */
export function onPagesLeft(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

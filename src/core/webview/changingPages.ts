import { getURI } from '@/core/config/environments';
import type { UriKey } from '@/core/config/tables/uri';
import { getUrl } from '@/core/config/urls';
import { packageSession } from '@/core/session/packageSession';
import { appState } from '@/platform/appState';

/** What a page can change: who the customer is, who uses a line, or anything that the application shows. */
export type PageChange = 'identity' | 'lineUser' | 'anything';
type Listener = (address: string) => void;

const listeners = new Map<PageChange, Set<Listener>>();
/** The pages that were on view and not read after yet, the last one of each kind. */
const due = new Map<PageChange, string>();
let stopWaiting = () => {};

packageSession.onEnd(() => {
  due.clear();
  stopWaiting();
});

const withoutQuery = (address: string) => address.replace(/[?#].*/, '');
const pageOf = (key: UriKey) => withoutQuery(getUrl({ key, skipAuthentSupport: true }).url);

/** Pages that change one thing alone. The page about the person is where the one about their identity ends. */
const narrowPages: [UriKey, PageChange][] = [
  ['myIdentity', 'identity'],
  ['personalInfo', 'identity'],
  ['changeUserLine', 'lineUser'],
];

/**
 * Customers change what the application shows in their area of the operator's site, by its purchases, and on the page
 * of a technician's visit. It doesn't matter who opened a page, since its links lead to all others.
 */
function changeOn(address: string): PageChange | undefined {
  const [, change] = narrowPages.find(([key]) => pageOf(key) === withoutQuery(address)) ?? [];
  if (change) return change;
  const starts = [getURI('UKTO'), getURI('SORVIK'), pageOf('modifyAppointment')];
  return starts.some((start) => start && address.startsWith(start)) ? 'anything' : undefined;
}

/** A web page has this address. */
export function noteAddress(address: string): void {
  const change = changeOn(address);
  if (change) due.set(change, address);
}

/** Nobody looks at the web page any more. */
export function leavePages(): void {
  const left = [...due];
  due.clear();
  // Whoever reads everything reads the rest with it.
  const widest = left.filter(([change]) => change === 'anything');
  for (const [change, address] of widest.length > 0 ? widest : left) {
    for (const listener of listeners.get(change) ?? []) listener(address);
  }
}

/** For a page in the system's browser, which doesn't say when it is left. */
export function leavePagesOnReturn(address: string): void {
  if (!changeOn(address)) return;
  stopWaiting();
  stopWaiting = appState.onChange((state) => {
    if (state !== 'active') return;
    stopWaiting();
    noteAddress(address);
    leavePages();
  });
}

/**
 * Told when the customer comes back from pages on which they may have changed this, with the address of the last one.
 * Returns what unsubscribes.
 */
export function onPagesLeft(change: PageChange, listener: Listener): () => void {
  const others = listeners.get(change) ?? new Set();
  listeners.set(change, others.add(listener));
  return () => void others.delete(listener);
}

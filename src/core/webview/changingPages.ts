import { getURI } from '@/core/config/environments';
import type { UriKey } from '@/core/config/tables/uri';
import { getUrl } from '@/core/config/urls';
import { packageSession } from '@/core/session/packageSession';
import { recoveryWithin } from '@/core/session/recoveries';
import { appState } from '@/platform/appState';

/** What a page can change: who the customer is, who uses a line, or anything that the application shows. */
export type PageChange = 'identity' | 'lineUser' | 'anything';
type Listener = (address: string, isLater: boolean) => void;

const listeners = new Map<PageChange, Set<Listener>>();
/** The pages that were on view and not read after yet, the last one of each kind. */
const due = new Map<PageChange, string>();
/** The last time that pages of a kind were left: what it has read again later replaces that of earlier ones. */
const followed = new Map<PageChange, object>();
let stopWaiting = () => {};

/**
 * A page may be left before the operator has booked what was done there: so things are read again after these pauses,
 * in milliseconds, or as soon as the customer returns to the application.
 */
const pauses = [5000, 60_000, 900_000];

packageSession.onEnd(() => {
  due.clear();
  followed.clear();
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
 * Customers change what the application shows in their area of the operator's site, by its purchases, in its shop, and
 * on the page of a technician's visit. It doesn't matter who opened a page, since its links lead to all others.
 */
function changeOn(address: string): PageChange | undefined {
  const [, change] = narrowPages.find(([key]) => pageOf(key) === withoutQuery(address)) ?? [];
  if (change) return change;
  const shops = [pageOf('onlineStore'), pageOf('insurancesNomad')];
  const starts = [getURI('UKTO'), getURI('SORVIK'), ...shops, pageOf('modifyAppointment')];
  return starts.some((start) => start && address.startsWith(start)) ? 'anything' : undefined;
}

/** A web page has this address. */
export function noteAddress(address: string): void {
  const change = changeOn(address);
  if (change) due.set(change, address);
}

function tell(change: PageChange, address: string, isLater = false): void {
  for (const listener of listeners.get(change) ?? []) listener(address, isLater);
}

async function tellNowAndLater(change: PageChange, address: string): Promise<void> {
  const visit = {};
  followed.set(change, visit);
  tell(change, address);
  for (const pause of pauses) {
    await recoveryWithin(pause);
    if (followed.get(change) !== visit) return;
    tell(change, address, true);
  }
}

/** Nobody looks at the web page any more. */
export function leavePages(): void {
  const left = [...due];
  due.clear();
  // Whoever reads everything reads the rest with it.
  const widest = left.filter(([change]) => change === 'anything');
  for (const [change, address] of widest.length > 0 ? widest : left) void tellNowAndLater(change, address);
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
 * Told when the customer comes back from pages on which they may have changed this, with the address of the last one,
 * and some times more for what is booked later. Returns what unsubscribes.
 */
export function onPagesLeft(change: PageChange, listener: Listener): () => void {
  const others = listeners.get(change) ?? new Set();
  listeners.set(change, others.add(listener));
  return () => void others.delete(listener);
}

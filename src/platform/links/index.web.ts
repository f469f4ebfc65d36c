import { reachable } from '@/platform/addresses';

import { createListeners } from '../standIn/listeners';
import { note, offer } from '../standIn/outsideWorld';
import { ownSchemes } from './types';
import type { Links } from './types';

const incoming = createListeners<string>();

/** A page may be opened with `?link=zuvep://…`, as a device starts the application with a link. */
const launchLink = new URLSearchParams(globalThis.location?.search).get('link');

const isOwn = (url: string) => ownSchemes.some((scheme) => url.startsWith(scheme));
const isWebPage = (url: string) => /^https?:/.test(url);

export const links: Links = {
  async open(url) {
    note('links', 'open', url);
    // The system answers later, never within the call that asked it.
    if (isOwn(url)) setTimeout(() => incoming.tell(url));
    else if (isWebPage(url)) globalThis.open?.(reachable(url), '_blank', 'noopener');
  },
  canOpen: async (url) => isOwn(url) || isWebPage(url),
  launchLink: async () => launchLink,
  onIncoming: (listener) => incoming.add(listener),
};

offer('openLink', (url: string) => incoming.tell(url));

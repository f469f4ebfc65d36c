import { getURI } from '@/core/config/environments';
import { getUrl } from '@/core/config/urls';
import type { FilledUrl } from '@/core/config/urls';
import type { Stores } from '@/core/stores';
import type { TagCoStore } from '@/core/tags/TagCoStore';

import { webviewUri } from './webviewUri';
import type { PageParams } from './PageRequest';

/** The address that a screen asks for; empty when it names none, or a key that nobody knows. */
export const resolveAddress = (
  { uriKey, uriParams, uri = '' }: PageParams,
  { webviewStore }: Pick<Stores, 'webviewStore'>,
): FilledUrl =>
  uriKey
    ? getUrl({
        key: uriKey,
        data: uriParams,
        skipAuthentSupport: webviewStore.supportAlreadyAuthenticated,
      })
    : { url: uri };

/** The screen that the customer comes from, as the operator's statistics name it. */
function previousPageOf({ latestPageParams: latest }: TagCoStore): string {
  return latest ? ['Espace_client', latest.univers, latest.parcours, latest.page].join('/') : '';
}

const home = 'Espace_client/Home/Home/Home';

/**
 * The help site's sign-on takes one parameter, the page that it leads to. What that page is to be told goes
 * into it, encoded once more since it is passed on.
 */
function tellHelpPage(url: URL, target: string, uriKey: string | undefined, visit: string): void {
  const added =
    uriKey === webviewUri.NETWORK_FAILURE
      ? `&appli=true&${encodeURIComponent(visit)}`
      : encodeURIComponent(`?appli=true&${visit}`);
  url.searchParams.set('startURL', target + added);
}

/** Tells the operator's sites, in an address, that the customer comes from the application, and from where. */
export async function hydrateUrl(
  { url: address, urlEncoded: target }: FilledUrl,
  { noExtra, uriKey }: PageParams,
  { tagCoStore }: Pick<Stores, 'tagCoStore'>,
): Promise<string> {
  if (noExtra) return address;
  const userId = await tagCoStore.getTCUserId();
  const previousPage = previousPageOf(tagCoStore);
  const signOn = getURI('ASSISTANCE');
  // A target with parameters of its own stays whole.
  const url = new URL(target ? signOn + encodeURIComponent(target) : address);
  const helpPage = address.startsWith(signOn) && url.searchParams.get('startURL');

  if (userId && helpPage) {
    const visit = [`xitiappid=${userId}`, previousPage && `pageprec=/${previousPage}/`];
    tellHelpPage(url, helpPage, uriKey, visit.filter(Boolean).join('&'));
  } else if (userId) {
    url.searchParams.append('xitiappid', userId);
    if (previousPage && previousPage !== home) url.searchParams.append('pageprec', `/${previousPage}/`);
  }
  url.searchParams.append('appli', 'true');
  return url.href;
}

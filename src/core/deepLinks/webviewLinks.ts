import { isWebPage } from '@/core/webview/isWebPage';

import { readLink, withoutParameters } from './linkParts';

/**
 * A web page has two forms as a link of the application: this scheme, followed by its address without
 * "https://", and the route of the screen that shows it, with its title.
 */
export const pageScheme = 'zuvepwvs://';
const pageRoute = /^zuvep:\/\/webview\/([^/?#]*)\/(https?(?:%3A|:)[^/?#]*)/i;

/** Whether a link leads to a web page, which is shown inside the application. */
export const isWebview = (link: string): boolean =>
  link.startsWith(pageScheme) || isWebPage(link) || pageRoute.test(link);

/** The page behind a link, and what the link calls it. */
export function getInfoFromWebviewDeeplink(link: string): { uri: string; title: string } {
  const [, title = '', uri] = pageRoute.exec(link) ?? [];
  if (uri) return { uri: decodeURIComponent(uri), title: decodeURIComponent(title) };
  const address = link.replace(/^\w+:\/\//, 'https://');
  return { uri: withoutParameters(address, 'titre'), title: readLink(address).query.titre ?? '' };
}

/** The address of the page behind a link, as the sender wrote it. */
export const pageAddressOf = (link: string): string =>
  isWebPage(link) ? link : getInfoFromWebviewDeeplink(link).uri;

/**
 * Turns a link to a web page into the one that its screen answers to. `title` stands in for a missing one;
 * without any, the page is named by its host. Other links stay as they are.
 */
export function replaceWebViewDeeplink(link: string, title?: string): string {
  if (!isWebview(link)) return link;
  const page = getInfoFromWebviewDeeplink(link);
  const name = page.title || title || readLink(page.uri).host;
  return `zuvep://webview/${encodeURIComponent(name)}/${encodeURIComponent(page.uri)}`;
}

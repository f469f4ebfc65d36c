import { getConfigParameter } from '@/core/config/appConfig';
import { getURI } from '@/core/config/environments';
import type { UriKey } from '@/core/config/tables/uri';
import { isUriKey, isUriType } from '@/core/config/urls';
import type { UrlData } from '@/core/config/urls';
import { detemplatize } from '@/core/utils/templates';

export enum RedirectRouteType {
  /** A page for the web view. */
  Webview,
  /** A link of the application. */
  Internal,
  /** Anything else that the system can open. */
  External,
}

/** A page by its key in the configuration. */
interface KeyedPage {
  uriKey: UriKey;
  uriParams?: UrlData | undefined;
}

export type RedirectRoute =
  | { type: RedirectRouteType.Webview; url: string | KeyedPage }
  | { type: RedirectRouteType.Internal | RedirectRouteType.External; url: string };

/** Puts a base address of the operator's in the place of its name, if the first placeholder is one. */
const withBaseAddress = (link: string) =>
  link.replace(/\{([^{}]*)\}/, (placeholder, name: string) =>
    isUriKey(name) ? getURI(name) || placeholder : placeholder,
  );

/** Where the link of a notice or a card leads, filled with the notice's values; null if it leads nowhere. */
export function identifyRoute(values: UrlData | undefined, link = ''): RedirectRoute | null {
  const fill = (template: string) => encodeURI(detemplatize(template, values));
  if (link.includes(getConfigParameter('main_scheme') || 'zuvep://')) {
    return { type: RedirectRouteType.Internal, url: fill(link) };
  }
  if (link.includes(getConfigParameter('uriconfig_scheme') || 'uriconfig://')) {
    const [, key = ''] = link.split('://');
    const url: KeyedPage = isUriType(key) ? { uriKey: key, uriParams: values } : { uriKey: 'home' };
    return { type: RedirectRouteType.Webview, url };
  }
  const address = withBaseAddress(link);
  return address.startsWith('https://') ? { type: RedirectRouteType.Webview, url: fill(address) } : null;
}

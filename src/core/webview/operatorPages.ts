import { buildSettings } from '@/core/config/buildSettings';
import { getURI } from '@/core/config/environments';

import { isWebPage } from './isWebPage';

/** A web address as a browser reads it; its text can be dressed up to look like anybody's. */
export function parseWebAddress(address: string): URL | undefined {
  try {
    return isWebPage(address) ? new URL(address) : undefined;
  } catch {
    return undefined;
  }
}

/** Plain letters only: a phone's parser leaves in the signs that a web view may read as a stroke or an "@". */
export const isOperatorHost = (host: string): boolean =>
  /^[\w.-]+$/.test(host) && `.${host}`.toLowerCase().endsWith(`.${buildSettings.COOKIE_DOMAIN}`);

/** Whether an address is https, on the operator's domain or below it. */
export function isOperatorPage(address: string): boolean {
  const url = parseWebAddress(address);
  return url?.protocol === 'https:' && isOperatorHost(url.hostname);
}

/**
 * Whether a page may have the phone open a document or share a Wi-Fi: the operator's and the box's may.
 * `boxAddress` is where the customer's own box serves its pages, if that is known.
 */
export function isTrustedPage(address: string, boxAddress: string): boolean {
  const origin = parseWebAddress(address)?.origin;
  if (!origin) return false;
  const boxOrigins = [getURI('VESK'), boxAddress].map((site) => parseWebAddress(site)?.origin);
  return isOperatorPage(address) || boxOrigins.includes(origin);
}

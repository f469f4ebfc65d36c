import { getConfigDeeplinks } from '@/core/config/appConfig';
import { buildSettings } from '@/core/config/buildSettings';
import type { DistantConfigStore } from '@/core/config/remote/DistantConfigStore';
import type { Deeplink } from '@/core/config/tables/deeplinks';
import { isAndroid } from '@/core/utils/device';
import { addValueFromKeyInString } from '@/core/utils/templates';
import { isOperatorHost, isOperatorPage } from '@/core/webview/operatorPages';
import { ownSchemes } from '@/platform/links/types';

import type { UtmParams } from './DeepLinkStore';
import { readLink, withParameters } from './linkParts';
import { pageScheme } from './webviewLinks';

export interface ConfiguredLink {
  url: string;
  /** The contract that the link names; a number in its path may also be something else. */
  contractId?: string | undefined;
  /** What the customer must have for it. */
  needs?: Deeplink['needs'];
  /** The access code that the link brings. */
  queryParams?: string | undefined;
  utmParams: UtmParams;
  /** The campaign whose message led here. */
  campagneAirship?: string | undefined;
}

/** The contract that a link is about: the first number that is a part of its path. */
export const extractContractIdFromUrl = (link: string): string | undefined => /\/(\d+)/.exec(link)?.[1];

/** The names between braces, in their order. */
export const extractPlaceholders = (text: string): string[] =>
  [...text.matchAll(/\{(\w+)\}/g)].map(([, name = '']) => name);

/** By what the table of links knows a link. */
function identify(link: string) {
  const { host, path, query } = readLink(link);
  const contractId = query.idContrat ?? extractContractIdFromUrl(path) ?? '';
  const isOurHost = isOperatorHost(host) || host === buildSettings.LINK_HOST;
  const isOfSite = isOurHost && (link.startsWith('https://') || isAndroid);
  const isOwn = ownSchemes.some((scheme) => link.startsWith(scheme));

  let type: Deeplink['type'] | undefined;
  let value = link;
  if (isOfSite) {
    type = 'HTTPS';
    value = contractId ? path.split(`/${contractId}`)[0]! : path;
  } else if (isOwn) {
    type = 'QRV';
    value = contractId || path === '' || path === '/' ? host : path;
  }
  return { type, value: value.replace(/\/$/, '').toLowerCase(), contractId, query };
}

/** An operator's page that the table doesn't know is for the web view. Everything else stays what it is. */
const withoutEntry = (link: string) =>
  isOperatorPage(link) ? link.replace(/^https:\/\//i, pageScheme) : link;

/** Where a link leads according to the configuration, with everything that the link brings. */
export function getUrlFromConfig(
  link: string,
  { isToggleActive }: Pick<DistantConfigStore, 'isToggleActive'>,
): ConfiguredLink {
  const { type, value, contractId, query } = identify(link);
  const { utm_campaign, utm_content, utm_medium, utm_source, utm_term, campagneAirship } = query;
  const brought = {
    contractId: contractId || undefined,
    utmParams: { utm_campaign, utm_content, utm_medium, utm_source, utm_term },
    campagneAirship,
  };

  const entry = getConfigDeeplinks().find((one) => one.type === type && one.value.toLowerCase() === value);
  if (!entry) return { url: withoutEntry(link), ...brought };

  const { needs, optional, title } = entry;
  const { target } = optional && isToggleActive(optional.toggleName) ? optional : entry;
  const filled = contractId
    ? addValueFromKeyInString(target, { contractId: encodeURIComponent(contractId) })
    : target;
  const url = withParameters(filled, { ...query, ...(title && { titre: title }) });
  return { url, needs, queryParams: query.code, ...brought };
}

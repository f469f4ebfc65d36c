import { reportMissingKey } from '@/core/utils/missingKeys';

import { getAppConfig } from './appConfig';
import { getURI } from './environments';
import type { BaseUri } from './tables/environments';
import type { UriKey } from './tables/uri';

const uriKeys = [
  'UKTO',
  'ASSISTANCE',
  'SORVIK',
  'API',
  'OAUTH2',
  'MAGENTO',
  'VESK',
  'UNAUTHENTICATED_ASSISTANCE',
  'CORLANE',
  'QUARVELLE_ARTICLES',
  'YONDRA',
] as const satisfies readonly BaseUri[];

export type UrlData = Record<string, string | number | boolean | null | undefined>;

interface FillOptions {
  data?: UrlData;
  /** True leads to the help site itself, false through its single sign-on. */
  skipAuthentSupport?: boolean;
}

export interface FilledUrl {
  url: string;
  /** What follows the single sign-on's entry, before its encoding. Empty for every other page. */
  urlEncoded?: string;
}

/** Whether a placeholder stands for a base address of the current URI set. */
export const isUriKey = (name: string): name is (typeof uriKeys)[number] =>
  (uriKeys as readonly string[]).includes(name);

export const isUriType = (name: string): name is UriKey => Object.hasOwn(getAppConfig().uri ?? {}, name);

export const castUriType = (name: string): UriKey => name as UriKey;

const valueOf = (name: string, { data, skipAuthentSupport }: FillOptions) => {
  const key = name === 'ASSISTANCE' && skipAuthentSupport ? 'UNAUTHENTICATED_ASSISTANCE' : name;
  return String((isUriKey(key) ? getURI(key) : data?.[key]) ?? '');
};

export const addParamsToUrl = ({ uri, ...options }: FillOptions & { uri: string }): Required<FilledUrl> => {
  let url = uri;
  for (const [placeholder, name = ''] of uri.matchAll(/\{(.*?)\}/g)) {
    url = url.replace(placeholder, () => valueOf(name, options));
  }
  // A base address may bring placeholders of its own.
  for (const [name, value] of Object.entries(options.data ?? {})) {
    url = url.replace(`{${name}}`, () => String(value || ''));
  }

  const signOn = getURI('ASSISTANCE');
  if (!signOn || !url.startsWith(signOn) || options.skipAuthentSupport !== false)
    return { url, urlEncoded: '' };
  const target = url.slice(signOn.length);
  return { url: signOn + encodeURI(target), urlEncoded: target };
};

/** The address that a key stands for, filled with the caller's data; empty for an unknown key. */
export const getUrl = ({ key, ...options }: FillOptions & { key: UriKey }): FilledUrl => {
  const uri = isUriType(key) && getAppConfig().uri?.[key];
  if (!uri) reportMissingKey(`address ${key}`);
  return uri ? addParamsToUrl({ uri, ...options }) : { url: '' };
};

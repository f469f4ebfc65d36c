/*
 * Resolves short keys to addresses, some of them templates with names in braces. A map set by the
 * host is asked first, then a built-in one, which is computed afresh for each lookup that falls
 * through to it. Filling the braces is a separate step, done on the template that was found. A
 * second, fixed table leads from internal origins to public follow-up pages.
 */
import { getURI } from '@/core/config/environments';
import { detemplatize } from '@/core/utils/templates';

export type UrlMap = Record<string, string>;

let hostUrls: UrlMap = {};

const site = (path: string) => getURI('MAGENTO') + path;
const tutorial = (journey: string) =>
  `${getURI('UNAUTHENTICATED_ASSISTANCE')}/depannage-kubo?journey=${journey}`;
const followUpPath = '/parcours/suivrecommande/index';

/** Read at each use, since the hosts follow the environment. A path without a host belongs to the customer area. */
export const externalUrls = (): UrlMap => ({
  sorvik: site('/parcours'),
  'offer-page': site('/'),
  'chronopost-tracking':
    'https://chronopost.carrier.example/tracking-no-cms/suivi-page?listeNumerosLT={packageId}',
  'colissimo-tracking':
    'https://colissimo.carrier.example/portail_colissimo/suivreResultat.do?parcelnumber={packageId}',
  'relay-tracking':
    'https://relay.carrier.example/tracking/trackandtrace.aspx?ens_id=82&nom_client={name}&typerech=EXP&valeur={packageId}&style=RC',
  'ukto-order-detail': '/suivicommande/{orderId}',
  'install-esim': '/installer-esim/{simReference}?msisdn={msisdn}',
  'pto-input-page': site('/mon-compte/saisir-pto'),
  'portability-page': '/parcours/pnf',
  'install-kubo': tutorial('installation'),
  'install-wifi-repeat': tutorial('repeteur'),
  'use-kubo': tutorial('services'),
  'wifi-diagnosis': tutorial('wifi'),
  'suivi-activation': site(followUpPath),
  'forfaits-mobiles-engagement': site('/forfaits-mobiles/avec-engagement'),
});

const originOf = (environment: string) => `https://${environment}.valmorin.example`;
const followUpOn = (environment: string) => originOf(environment) + followUpPath;
/**
 * Several internal environments can share one public site: itg0 and itg1 both lead to the ap1
 * origin followed by `followUpPath`.
 */
const pairedEnvironments = {
  ap1: 'ap1',
  ap2: 'ap2',
  ap3: 'ap3',
  ap4: 'ap4',
  itg0: 'ap1',
  itg1: 'ap1',
  itg2: 'ap2',
  itg3: 'ap3',
  itg4: 'ap4',
};

/** From the origin of an internal environment to the follow-up page of the public site that is paired with it. */
export const SuiviActivationRedirections: UrlMap = {
  ...Object.fromEntries(
    Object.entries(pairedEnvironments).map(([from, to]) => [originOf(from), followUpOn(to)]),
  ),
  'http://localhost:4200': followUpOn('ap2'),
};

/**
 * `usePaymentApi` takes a form address that ends in this path as "nothing to pay" and opens no
 * form for it.
 */
export const apiExternalPaths = { merci: '/merci' };

export function setExternalUrls(urls: UrlMap): void {
  // Replaces the whole map, so keys from an earlier call are gone unless they are passed again.
  hostUrls = urls;
}

/**
 * Only a null or undefined entry falls through to the built-in map: an empty string from the host
 * wins.
 */
export const getUrl = (key: string): string | undefined => hostUrls[key] ?? externalUrls()[key];

export const externalUrlsWithParams = (template: string, parameters: Partial<UrlMap> = {}): string =>
  detemplatize(template, parameters);

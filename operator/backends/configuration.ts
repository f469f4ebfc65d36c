import { Hono } from 'hono';
import { etag } from 'hono/etag';

import type { ToggleName } from '@/core/config/tables/flag';

import { gigaGiftAssociations } from '../features/dataGifts/associations';
import type { Operator } from '../operator';

/** The application's remote configuration. */
export interface RemoteConfiguration {
  /** Texts by their whole path: "fr.common.welcome". */
  labels: Record<string, string>;
  /** Settings that replace the built-in ones. */
  application: object;
  /** Which versions of systems and of the application are supported. */
  versions: object;
  /** Which toggles are on. */
  toggles: Partial<Record<ToggleName, boolean>>;
}

/** At first the application's own texts and settings hold, and only these toggles are on. */
export const remoteConfiguration = (): RemoteConfiguration => ({
  labels: {},
  application: { gigaGiftAssociations: gigaGiftAssociations() },
  versions: {},
  toggles: {
    'enable-blocked-calls': true,
    'enable-access-control': true,
    'enable-consu-vo-ip': true,
    'enable-don-giga': true,
    'enable-mobile-network': true,
    'enable-network-signal-strength': true,
    'enabled-robustness-boostData': true,
    'enable-distant-boxhandler': true,
    'enable-wifi-guest': true,
    'enable-contract-documents': true,
    'enable-cost-migration': true,
    'enable-distant-home-banner': true,
    'enable-esim-v2': true,
    'enable-favorite-shop-appointment': true,
    'enable-equipment-restitution': true,
    'enable-im-contact-us': true,
    'enable-means-of-payment-cb-wallet': true,
    'enable-phone-contact-us': true,
    'enable-store-contact-us': true,
    'enable-webview-modify-contact': true,
    'enable-home-banner-below-consumption': true,
    'enable-im-invoice-details': true,
    'enable-im-my-lines': true,
    'enable-im-sas-assistance': true,
    'enable-meili-popular': true,
    'enable-meili-recent': true,
    'enable-meili-search': true,
    'enable-mobile-migration': true,
    'enable-offer-banner-above-title': true,
    'enable-ombrel': true,
    'enable-quillon': true,
    'enable-resell-mobile': true,
    'enable-solvanta-migration': true,
    'enable-solvanta-product-tour': true,
    'enable-webview-handle-sim': true,
    'enable-webview-modify-line-user': true,
    'enable-webview-user-right': true,
    'order-tracking': true,
  },
});

/** The configuration service. It answers "not modified" to whoever has the document. */
export const configuration = (operator: Operator) => {
  const current = () => operator.remember(remoteConfiguration);
  const toggles = () =>
    Object.entries(current().toggles).map(([name, enabled]) => ({ name, enabled, variants: [] }));
  return new Hono()
    .use(etag())
    .get('/labels/:version', (context) => context.json(current().labels))
    .get('/application/versions.json', (context) => context.json(current().versions))
    .get('/application/:version', (context) => context.json(current().application))
    .get('/toggles', (context) => context.json({ toggles: toggles() }));
};

/** Shows the documents, and replaces those that a `PUT` names. */
export const configurationControl = (operator: Operator) =>
  new Hono()
    .get('/', (context) => context.json(operator.remember(remoteConfiguration)))
    .put('/', async (context) => {
      const change = await context.req.json<Partial<RemoteConfiguration>>();
      return context.json(Object.assign(operator.remember(remoteConfiguration), change));
    });

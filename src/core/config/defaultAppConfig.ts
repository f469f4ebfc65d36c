import { buildSettings } from './buildSettings';
import type { FeatureSections } from './featureSections';
import { assistance } from './tables/assistance';
import { box } from './tables/box';
import { deeplinks } from './tables/deeplinks';
import { flag } from './tables/flag';
import { meiliSearchConfig } from './tables/meiliSearchConfig';
import { notificationPrioritization, notifications } from './tables/notifications';
import { parameters } from './tables/parameters';
import { shopping } from './tables/shopping';
import { uri } from './tables/uri';
import type { UriKey } from './tables/uri';
import { welcomMessage } from './tables/welcomMessage';

const coreSections = {
  parameters,
  uri,
  deeplinks,
  /** The beginning of the serverless functions' names, encrypted. */
  authentication: { prod: { ArnPrefix: buildSettings.AWS_LAMBDA_PREFIX } },
  welcomMessage,
  flag,
  box,
  feature_flags: { mobileNetwork: true, 'order-tracking': true },
  meiliSearchConfig,
  uriKeyListToOpenInExternalBrowserForAndroid: ['showContracts', 'mandatSepa'] satisfies UriKey[],
  uriKeyListToOpenInExternalBrowserForIOS: ['mandatSepa'] satisfies UriKey[],
  // Whether the next start takes over what a developer changed here.
  ...(buildSettings.DEVELOPER_MODE ? { dev: { persistOverrideConfig: false } } : {}),
};

/** Any section may be missing, since the developer tools edit the configuration in place. */
export type AppConfig = Partial<typeof coreSections & FeatureSections>;

/** The configuration that the application carries. A feature adds its section here. */
export const defaultAppConfig: AppConfig = {
  ...coreSections,
  assistance,
  notifications,
  notificationPrioritization,
  shopping,
};

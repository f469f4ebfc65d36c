import merge from 'lodash/merge';

import { defaultAppConfig } from './defaultAppConfig';
import type { AppConfig } from './defaultAppConfig';
import { meiliSearchConfig } from './tables/meiliSearchConfig';
import type { ConfigParameters } from './tables/parameters';

/** The configuration in force: a copy of the built-in one, with every remote one merged over it. */
const appConfig = JSON.parse(JSON.stringify(defaultAppConfig)) as AppConfig;

/** The configuration in force itself, which the developer tools edit in place. */
export const getAppConfig = (): AppConfig => appConfig;

/** Takes null items out of all lists, so that no reader meets one. The lists stay the same ones. */
function dropNullItems(value: unknown): void {
  if (typeof value !== 'object' || value === null) return;
  if (Array.isArray(value)) {
    const items: unknown[] = value;
    items.splice(0, items.length, ...items.filter((item) => item !== null));
  }
  Object.values(value).forEach(dropNullItems);
}

/** Merges a remote configuration into the one in force. Nothing takes a merge back. */
export const updateAppConfig = (partial: object): void => {
  merge(appConfig, partial);
  dropNullItems(appConfig);
};

/** A parameter without a fallback: each reader replaces an absent, empty or zero value by its own. */
export const getConfigParameter = <Key extends keyof ConfigParameters>(
  key: Key,
): ConfigParameters[Key] | null | undefined => (appConfig.parameters ? appConfig.parameters[key] : null);

type FeatureFlag = keyof NonNullable<AppConfig['feature_flags']>;

export const getFeatureFlag = (name: FeatureFlag): boolean | undefined =>
  appConfig.feature_flags ? appConfig.feature_flags[name] : false;

export const getConfigDeeplinks = () => appConfig.deeplinks?.items ?? [];
export const getConfigNotifications = () => appConfig.notifications ?? {};
export const getNotificationPrioritization = () => appConfig.notificationPrioritization ?? [];
export const getConfigAuth = (): { ArnPrefix?: string } => appConfig.authentication?.prod ?? {};
export const getConfigShopping = () => appConfig.shopping;
export const getConfigWelcomMessage = () => appConfig.welcomMessage ?? null;
export const getConfigSplashMessage = () => appConfig.splashMessage ?? [];
export const getConfigAssociations = () => appConfig.gigaGiftAssociations;
export const getConfigFlagKey = () => appConfig.flag;
export const getBoxList = () => appConfig.box;
export const getConfigAssistance = () => appConfig.assistance;
export const getMeiliSearchConfig = () => appConfig.meiliSearchConfig ?? meiliSearchConfig;
export const getUriKeyListToOpenInExternalBrowserForAndroid = () =>
  appConfig.uriKeyListToOpenInExternalBrowserForAndroid;
export const getUriKeyListToOpenInExternalBrowserForIOS = () =>
  appConfig.uriKeyListToOpenInExternalBrowserForIOS;

/** Switches for developers, of which this build has none. */
export const getDevKey = (_name: string): boolean => false;
export const getAllDevKey = (): Record<string, boolean> => ({});

import merge from 'lodash/merge';

import { parameters } from './tables/parameters';
import { uri } from './tables/uri';

export const defaultAppConfig = { parameters, uri };

export type AppConfig = Partial<typeof defaultAppConfig>;
export type ConfigParameters = typeof parameters;
export type UriKey = keyof typeof uri;

const appConfig: AppConfig = merge({}, defaultAppConfig);

/** The configuration in force itself, which the developer tools edit in place. */
export const getAppConfig = (): AppConfig => appConfig;

/** Merges a remote configuration into the one in force. Nothing takes a merge back. */
export const updateAppConfig = (partial: object): void => {
  merge(appConfig, partial);
};

export const getConfigParameter = <Key extends keyof ConfigParameters>(
  key: Key,
): ConfigParameters[Key] | null | undefined => (appConfig.parameters ? appConfig.parameters[key] : null);

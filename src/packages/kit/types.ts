import type { ComponentType } from 'react';

import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonConfig } from '@/core/logger/kaleon/KaleonConfig';

/** Which navigation a package drives: a stack inside the application's, or the router of the web customer area. */
export const Resolver = { NATIVE: 'native', WEB: 'web' } as const;
export type Resolver = (typeof Resolver)[keyof typeof Resolver];

/** The one test for "on the web". The application in a browser is the application. */
export const isWebArea = (routeResolver: Resolver): boolean => routeResolver === Resolver.WEB;

export interface GraphConfig {
  host: string;
  accessToken: string;
  xTrackerId?: string;
  headers?: { xSource?: string; xTrackerId?: string };
  /** Sends again, with the new token, what was refused for the old one. */
  sendWithToken?: <Answer>(send: (accessToken: string) => Promise<Answer>) => Promise<Answer>;
}

export interface DataConfig {
  /** Used as it is, in place of `config`. */
  customClient?: GraphClient;
  config?: GraphConfig;
  rest?: { config?: { host: string; accessToken?: string } };
}

export interface OauthPayload {
  id_personne?: string;
  login?: string;
  user_type?: string;
}

/** A page tag, or a click tag if it has an `event`. */
export type Tag = Record<string, unknown>;

/** The host's services. A package that needs more extends this type. */
export interface PlatformHandler {
  uri: { openUrl: (url: string, options?: { uri?: string; title?: string }) => void };
}

export interface CustomHeader {
  headerLeft?: ComponentType;
  headerTitle?: ComponentType<{ title: string }>;
}

export type LoggerConfig = Pick<
  KaleonConfig,
  'application' | 'environnement' | 'st' | 'storageMethod' | 'urlEndpoint'
>;

/** What every host gives the `App` of a package. */
export interface PackageProps {
  routeResolver: Resolver;
  dataConfig: DataConfig;
  oauthClient: { payload?: OauthPayload };
  sendTags: (tag: Tag) => void;
  personId?: string;
  platformHandler?: PlatformHandler;
  /** Without it, the package traces nothing. */
  kaleonLogger?: LoggerConfig;
  customHeader?: CustomHeader;
  initialRouteName?: string;
  /** The base path in the web customer area. */
  customBaseName?: string;
  /** Hosts of micro-frontends pass it; both routers behave the same with it. */
  isMFE?: boolean;
}

/** What feature packages are built on: see the README beside this file. */
export { useIsThere } from '@/screenHelpers/screen/useIsThere';
export {
  KaleonContext,
  KaleonProvider,
  oauthClientContext,
  OauthClientProvider,
  PlatformProvider,
  tagContext,
  TagProvider,
  useClient,
  useIsWebArea,
  useKaleon,
  useOauth,
  usePlatformContext,
  useTags,
} from './contexts';
export { createPackageKit } from './createPackageKit';
export { createWording } from './createWording';
export { LoggerHandler, tracerOf } from './LoggerHandler';
export { DataProvider, PackageProviders } from './PackageProviders';
export { RouteProvider, RouteResolver } from './routing/RouteProvider';
export { useResolverBack, useResolverNavigate, useResolverParams, useVisit } from './routing/router';
export type { Destination } from './routing/router';
export { NativeRouteOptions, withAdviserTwins } from './routing/routes';
export type { PackageRoute } from './routing/routes';
export { useWebPath } from './routing/WebResolver';
export { createStoreContext, memoize } from './stores';
export { Resolver } from './types';
export type { DataConfig, LoggerConfig, PackageProps, PlatformHandler, Tag } from './types';
export { createOauthClient, User } from './User';
export { useWindowDimensions } from './useWindowDimensions';

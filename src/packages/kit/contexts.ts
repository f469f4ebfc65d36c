import { createContext, use, useEffect } from 'react';

import type { GraphClient } from '@/core/gateway/GraphClient';
import { useEffectEvent } from '@/core/utils/useEffectEvent';

import type { LoggerHandler } from './LoggerHandler';
import type { PlatformHandler, Tag } from './types';
import { createOauthClient } from './User';
import type { OauthClient } from './User';

export const KaleonContext = createContext<{ logger?: LoggerHandler }>({});
export const oauthClientContext = createContext(createOauthClient({}));
export const tagContext = createContext<{ sendTags: (tag: Tag) => void }>({ sendTags: () => {} });
const platformContext = createContext<PlatformHandler | undefined>(undefined);
export const clientContext = createContext<GraphClient | undefined>(undefined);
export const webAreaContext = createContext(false);

export const KaleonProvider = KaleonContext.Provider;
export const OauthClientProvider = oauthClientContext.Provider;
export const TagProvider = tagContext.Provider;
export const PlatformProvider = platformContext.Provider;

export const useKaleon = (): { logger?: LoggerHandler } => use(KaleonContext);
export const useOauth = (): OauthClient => use(oauthClientContext);
export const useIsWebArea = (): boolean => use(webAreaContext);

/** The host's `platformHandler`. A package that declares more services names its own type. */
export function usePlatformContext<Handler extends PlatformHandler = PlatformHandler>(): Handler {
  const handler = use(platformContext);
  if (!handler) throw new Error('The host gave no platformHandler');
  return handler as Handler;
}

/** The client of this mounting, which no other mounting replaces. */
export function useClient(): GraphClient {
  const client = use(clientContext);
  if (!client) throw new Error('useClient needs a DataProvider above it');
  return client;
}

/** Sends the tag at mounting and whenever `enabled` turns true. For clicks alone: `useTags({}, false)`. */
export function useTags(tag: Tag, enabled = true): { sendTags: (tag: Tag) => void } {
  const { sendTags } = use(tagContext);
  const sendCurrentTag = useEffectEvent(() => sendTags(tag));
  useEffect(() => {
    if (enabled) sendCurrentTag();
  }, [enabled]);
  return { sendTags };
}

import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import type { ReactNode } from 'react';

import type { GraphClient } from '@/core/gateway/GraphClient';
import { useEffectEvent } from '@/core/utils/useEffectEvent';

import {
  clientContext,
  KaleonProvider,
  OauthClientProvider,
  PlatformProvider,
  TagProvider,
  webAreaContext,
} from './contexts';
import type { PackageKit } from './createPackageKit';
import { LoggerHandler } from './LoggerHandler';
import { isWebArea } from './types';
import type { PackageProps } from './types';
import { createOauthClient } from './User';

interface ProvidersProps extends PackageProps {
  kit: PackageKit;
  children: ReactNode;
}

type DataProviderProps = Pick<ProvidersProps, 'kit' | 'dataConfig' | 'children'>;

/**
 * Sets the client up once per mounting, and renders nothing before. Somebody who comes back to an open cart after an
 * hour has a new token by then, and could not order with the old one.
 */
export function DataProvider({ kit, dataConfig, children }: DataProviderProps) {
  const [client, setClient] = useState<GraphClient>();
  const config = useRef(dataConfig.config && { ...dataConfig.config });
  const setUp = useEffectEvent(() => setClient(kit.setupGraphQl({ ...dataConfig, config: config.current })));
  const accessToken = dataConfig.config?.accessToken ?? '';
  useLayoutEffect(() => {
    if (config.current) config.current.accessToken = accessToken;
  }, [accessToken]);
  useLayoutEffect(() => setUp(), []);
  useLayoutEffect(() => kit.setupREST(dataConfig.rest), [kit, dataConfig.rest]);
  return client ? <clientContext.Provider value={client}>{children}</clientContext.Provider> : null;
}

/** Everything of a package's root but its stores and routes: logger, platform, client, user and tags. */
export function PackageProviders(props: ProvidersProps) {
  const { routeResolver, oauthClient, personId, kaleonLogger, platformHandler, sendTags, children } = props;
  const onWeb = isWebArea(routeResolver);
  const oauth = useMemo(() => createOauthClient(oauthClient, onWeb), [oauthClient, onWeb]);
  const { userType: role, login } = oauth.user;
  const kaleon = useMemo(
    () => ({ logger: kaleonLogger && new LoggerHandler({ personId, role, login, ...kaleonLogger }) }),
    [kaleonLogger, personId, role, login],
  );
  const tags = useMemo(() => ({ sendTags }), [sendTags]);

  return (
    <webAreaContext.Provider value={onWeb}>
      <KaleonProvider value={kaleon}>
        <PlatformProvider value={platformHandler}>
          <DataProvider kit={props.kit} dataConfig={props.dataConfig}>
            <OauthClientProvider value={oauth}>
              <TagProvider value={tags}>{children}</TagProvider>
            </OauthClientProvider>
          </DataProvider>
        </PlatformProvider>
      </KaleonProvider>
    </webAreaContext.Provider>
  );
}

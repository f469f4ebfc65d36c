import { useLayoutEffect } from 'react';

import { ToasterProvider } from '@/design/editions/orderTracking';
import { PackageProviders, RouteProvider, RouteResolver, useKaleon } from '@/packages/kit';
import type { DataConfig, PackageProps } from '@/packages/kit';

import { setExternalUrls } from './externalUrls';
import type { UrlMap } from './externalUrls';
import { kit } from './kit';
import type { OrderPlatform } from './platform';
import { routes } from './routes';
import { createStore, StoreProvider } from './stores';

interface AppProps extends PackageProps {
  dataConfig: DataConfig & { externalUrls?: UrlMap };
  platformHandler: OrderPlatform;
  contractId?: string;
}

function Content(props: AppProps) {
  const { logger } = useKaleon();
  return (
    <StoreProvider value={createStore({ personId: props.personId, contractId: props.contractId, logger })}>
      <RouteProvider {...props} routes={routes}>
        <ToasterProvider>
          <RouteResolver />
        </ToasterProvider>
      </RouteProvider>
    </StoreProvider>
  );
}

/** A person's orders: their steps, their payment, the installation visit, and what comes after the sale. */
export function App(props: AppProps) {
  const { externalUrls } = props.dataConfig;
  // The content is mounted only after this effect, once the client exists.
  useLayoutEffect(() => externalUrls && setExternalUrls(externalUrls), [externalUrls]);
  return (
    <PackageProviders kit={kit} {...props}>
      <Content {...props} />
    </PackageProviders>
  );
}

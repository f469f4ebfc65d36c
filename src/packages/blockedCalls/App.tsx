import { useMemo } from 'react';

import { PackageProviders, RouteProvider, RouteResolver, useClient } from '@/packages/kit';
import type { PackageProps, PlatformHandler } from '@/packages/kit';

import { kit } from './kit';
import { routes } from './routes';
import { createStore, StoreProvider } from './stores';

interface AppProps extends PackageProps {
  number: string;
  contractId: string;
  platformHandler: PlatformHandler;
  /** Called in the application, after the return button. */
  onComplete?: () => void;
}

/** The store lives as long as the mounting, and sends through that mounting's own client. */
function Content(props: AppProps) {
  const { number, contractId, onComplete } = props;
  const client = useClient();
  const root = useMemo(() => createStore({ client, number, contractId }), [client, number, contractId]);
  const stores = useMemo(() => ({ ...root, onComplete }), [root, onComplete]);
  return (
    <StoreProvider value={stores}>
      <RouteProvider {...props} routes={routes}>
        <RouteResolver />
      </RouteProvider>
    </StoreProvider>
  );
}

/** The outgoing calls of a line that the network blocked in the last 14 days. */
export const App = (props: AppProps) => (
  <PackageProviders kit={kit} {...props}>
    <Content {...props} />
  </PackageProviders>
);

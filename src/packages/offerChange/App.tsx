/*
 * Mounts the package under its providers, settles which line it is about, and hands its screens
 * their stores. `AnyContent` takes the line from the path in the web area and from the first prop
 * elsewhere; `Content` then joins the root store with the host's callbacks and toaster, and lets
 * the router draw the matching screen. The kit's hooks are called below `PackageProviders`, so
 * they can't move up into `App`.
 */
import { use, useMemo, useState } from 'react';

import { buildSettings } from '@/core/config/buildSettings';
import { ToasterContext, ToasterProvider } from '@/design/editions/offerChange';
import {
  PackageProviders,
  RouteProvider,
  RouteResolver,
  useIsWebArea,
  useKaleon,
  useWebPath,
} from '@/packages/kit';
import type { PackageProps } from '@/packages/kit';
import { getContractIdFromUrl } from '@/packages/shared-helpers';

import { RoutedModal } from './components/RoutedModal';
import { kit } from './kit';
import { routes } from './routes';
import { createStore, StoreProvider } from './stores';
import type { HostServices } from './stores';
import type { TogvaneObject } from './stores/TogvaneStore';

/**
 * `hostToaster` is left out because `Content` reads it from context instead of receiving it.
 */
interface AppProps extends PackageProps, Omit<HostServices, 'hostToaster'> {
  /** Only its first value counts; in the web customer area, the path names the line. */
  contractId: string;
  togvaneObject: TogvaneObject;
  xBench?: string;
  /** The bench of a web host. */
  bench?: { longBench?: string };
}

/**
 * `localStorage` is optional, as a native application has no such global.
 */
const page = globalThis as { localStorage?: Pick<Storage, 'getItem'> };

/**
 * In the web area with `devEnv` set to `true`, the host's `longBench` wins and `ap2101` stands in
 * for it. Otherwise `xBench` comes before the build setting. `||` makes an empty string count as
 * missing too.
 */
function benchOf({ xBench, bench }: AppProps, isWebArea: boolean): string {
  if (isWebArea && page.localStorage?.getItem('devEnv') === 'true') return bench?.longBench || 'ap2101';
  return xBench || buildSettings.NX_X_BENCH;
}

function Content(props: AppProps & { isWebArea: boolean }) {
  const { personId = '', contractId, togvaneObject, onComplete, lineChanges, fromPath, isWebArea } = props;
  const { logger } = useKaleon();
  // Read above the `ToasterProvider` rendered below, so this is the toaster of the surroundings
  // and not the package's own.
  const hostToaster = use(ToasterContext);
  const root = createStore({
    personId,
    contractId,
    logger,
    xBench: benchOf(props, isWebArea),
    togvaneObject,
  });
  // The context value changes only when one of its parts does, which spares the readers of the
  // stores needless renders.
  const stores = useMemo(
    () => ({ ...root, onComplete, lineChanges, fromPath, hostToaster }),
    [root, onComplete, lineChanges, fromPath, hostToaster],
  );

  return (
    <StoreProvider value={stores}>
      <RouteProvider {...props} routes={routes} customModal={RoutedModal}>
        <ToasterProvider>
          <RouteResolver />
        </ToasterProvider>
      </RouteProvider>
    </StoreProvider>
  );
}

/**
 * A component of its own, so that `useWebPath` runs only in the web area. The path wins over the
 * prop, which serves when the path yields null or undefined.
 */
function WebContent(props: AppProps) {
  const contractId = getContractIdFromUrl(useWebPath(props.customBaseName)) ?? props.contractId;
  return <Content {...props} contractId={contractId} isWebArea />;
}

/**
 * `useState` keeps the value of the first render, so a later change of the prop doesn't switch
 * lines under an open journey.
 */
function AnyContent(props: AppProps) {
  const [contractId] = useState(props.contractId);
  return useIsWebArea() ? (
    <WebContent {...props} />
  ) : (
    <Content {...props} contractId={contractId} isWebArea={false} />
  );
}

/** Changes the plan of a mobile line, and follows the order of that change. */
export const App = (props: AppProps) => (
  <PackageProviders kit={kit} {...props}>
    <AnyContent {...props} />
  </PackageProviders>
);

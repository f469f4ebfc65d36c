import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';

import { getURI } from '@/core/config/environments';
import { useKaleon } from '@/core/logger/KaleonProvider';
import { useStores } from '@/core/stores';
import { usePackageHost, usePackageLogger } from '@/modules/packageHost';
import type { Tag } from '@/packages/kit';
import { App } from '@/packages/orderTracking';

import { createPlatform } from './createPlatform';

const serialized = (tag: Tag): Tag =>
  tag.variablesSpecifiques === undefined
    ? tag
    : { ...tag, variablesSpecifiques: JSON.stringify(tag.variablesSpecifiques) };

/** Mounts the package for whoever is signed in. */
export const OrderTrackingScreen = observer(function OrderTrackingScreen() {
  const host = usePackageHost();
  const kaleonLogger = usePackageLogger('order-tracking');
  const kaleon = useKaleon();
  const { webviewStore } = useStores();
  const platformHandler = useMemo(() => createPlatform(webviewStore, kaleon), [kaleon, webviewStore]);
  return (
    <App
      {...host}
      dataConfig={{ ...host.dataConfig, externalUrls: { ukto: getURI('UKTO'), sorvik: getURI('SORVIK') } }}
      kaleonLogger={kaleonLogger}
      platformHandler={platformHandler}
      sendTags={(tag) => host.sendTags(serialized(tag))}
    />
  );
});

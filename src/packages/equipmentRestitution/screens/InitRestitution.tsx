/*
 * Opens one return and keeps its data fresh while it is shown. On mount it starts the return and
 * loads the client; the skeleton stays until that load resolves. Later visits, page changes and
 * recoveries then renew the client or the pickup.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { onRecovery } from '@/core/session/recoveries';
import { StoreStatus } from '@/core/StoreStatus';
import { useVisit } from '@/packages/kit';
import { useHealing } from '@/screenHelpers/screen/useHealing';
import { usePagesLeft } from '@/screenHelpers/webPages/usePagesLeft';

import { openReturn, renewClient, renewPickup } from '../steps';
import { useStores } from '../stores';
import { EquipmentsScreen, EquipmentsScreenSkeleton } from './EquipmentsScreen';

export const InitRestitution = observer(function InitRestitution() {
  const stores = useStores();
  const { addressStore, clientStore } = stores;
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    openReturn(stores);
    void stores.clientStore.load().then(() => setIsOpen(true));
  }, [stores]);

  // Visits before the opening are skipped, since the first load of the client is already under
  // way.
  useVisit(() => isOpen && renewClient(stores));
  usePagesLeft((isLater) => renewClient(stores, isLater));

  // What `onRecovery` returns becomes the effect's cleanup, so the listener goes with the screen.
  useEffect(() => onRecovery(() => void renewPickup(stores)), [stores]);

  // Only the steps that need these two say that they failed.
  const hasFailed = [clientStore.status, addressStore.storeStatus].includes(StoreStatus.ERROR);
  useHealing(hasFailed, addressStore.fetchDateEmportPossible);

  return isOpen ? <EquipmentsScreen /> : <EquipmentsScreenSkeleton />;
});

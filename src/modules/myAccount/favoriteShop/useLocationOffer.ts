import { runInAction } from 'mobx';
import { useEffect, useRef, useState } from 'react';

import { getGeolocPermission } from '@/core/services/getGeolocPermission';
import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';

/**
 * When to offer the location: once in a visit at most, once for each tab until it has been allowed, and never above
 * a shop's details.
 */
export function useLocationOffer(isListTab: boolean, isDetailOpen: boolean) {
  const { favoriteShopStore, kaleon } = useStores();
  const [isOpen, setOpen] = useState(false);
  const isAvailable = useRef(true);
  const firstOpen = isListTab ? 'isListFirstOpen' : 'isMapFirstOpen';

  const decide = useEffectEvent((isGranted: boolean) => {
    if (isGranted) {
      setOpen(false);
      runInAction(() => (favoriteShopStore[firstOpen] = true));
    } else if (favoriteShopStore[firstOpen] && isAvailable.current) {
      isAvailable.current = false;
      if (isDetailOpen) return;
      setOpen(true);
      runInAction(() => (favoriteShopStore[firstOpen] = false));
    }
  });

  useEffect(() => {
    getGeolocPermission().then(
      (statuses) => decide(statuses.includes('granted')),
      (error: unknown) => kaleon.traceError(error, 'useLocationOffer'),
    );
  }, [isListTab, kaleon]);

  return { isOpen, close: () => setOpen(false) };
}

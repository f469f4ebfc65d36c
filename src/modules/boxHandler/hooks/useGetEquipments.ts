import { useEffect } from 'react';

import { useStores } from '@/core/stores';

import { getHosts, getRepeaters, getRepeatersZolv } from '../api/boxData';
import { joinCalls, useApiCall } from './useApiCall';
import type { ApiCall } from './useApiCall';

const refreshPeriod = 10_000;

/** Reads the devices and both kinds of repeaters. The kind that the model doesn't have may fail unnoticed. */
export function useGetEquipments(): ApiCall {
  const { isZolv } = useStores().dataStore;
  const hosts = useApiCall(getHosts);
  const repeaters = useApiCall(getRepeaters);
  const extenders = useApiCall(getRepeatersZolv);
  return {
    ...joinCalls(hosts, isZolv ? extenders : repeaters),
    isLoading: joinCalls(hosts, repeaters, extenders).isLoading,
  };
}

/** Keeps the devices up to date for as long as the screen is mounted. */
export function useRefreshEquipments(): void {
  const stores = useStores();
  useEffect(() => {
    const timer = setInterval(() => {
      void getHosts(stores);
      void (stores.dataStore.isZolv ? getRepeatersZolv : getRepeaters)(stores);
    }, refreshPeriod);
    return () => clearInterval(timer);
  }, [stores]);
}

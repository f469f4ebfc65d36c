import { useCallback, useEffect, useState } from 'react';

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

/** Keeps the devices up to date for as long as the screen is mounted. The latest refresh decides about a failure. */
export function useRefreshEquipments(firstLoad: ApiCall): ApiCall {
  const stores = useStores();
  const [hasFailed, setFailed] = useState<boolean>();

  const refresh = useCallback(async () => {
    const getRepeatersOfModel = stores.dataStore.isZolv ? getRepeatersZolv : getRepeaters;
    const results = await Promise.all([getHosts(stores), getRepeatersOfModel(stores)]);
    setFailed(results.some(({ success }) => !success));
  }, [stores]);

  useEffect(() => {
    const timer = setInterval(() => void refresh(), refreshPeriod);
    return () => clearInterval(timer);
  }, [refresh]);

  return { ...firstLoad, hasFailed: hasFailed ?? firstLoad.hasFailed, retry: refresh };
}

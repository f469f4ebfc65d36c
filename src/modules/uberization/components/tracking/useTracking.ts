import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { getConfigParameter } from '@/core/config/appConfig';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import type { Coordinates } from '@/platform/position/types';

import { filterLocations } from '../../rules';

/** In milliseconds. */
const pollInterval = (isMock: boolean) =>
  isMock ? 3000 : (getConfigParameter('limit_calls_technician_geolocation') || 10) * 1000;

function useHome() {
  const { uberizationStore: store, kaleon } = useStores();
  const [home, setHome] = useState<Coordinates>();
  const [hasFailed, setFailed] = useState(false);

  async function find() {
    if (home) return;
    try {
      setHome(filterLocations([await store.getAddressLocation(store.addressFromDruvian)])[0]);
      setFailed(false);
    } catch (error) {
      kaleon.traceError(error, 'Geocode Address Failed');
      setFailed(true);
    }
  }

  return { home, hasFailed, find };
}

/**
 * Where the house and the technician are, for as long as the screen is in view. The gateway is polled until it gives
 * nothing; from then on the vendor is, which tells when the visit has started but never moves the car.
 */
export function useTracking(isCalledOff: boolean) {
  const { uberizationStore: store } = useStores();
  const client = useProvidedGraphClient();
  const isFocused = useIsFocused();
  const interval = pollInterval(store.mockActivated);
  const house = useHome();
  const [position, setPosition] = useState<Coordinates>();
  const [hasGatewayFailed, setGatewayFailed] = useState(false);
  const polling = useRef({ asksGateway: true, isUnderWay: false, mockStep: 0 });
  const isOver = !!store.appointment?.isStarted || isCalledOff;

  async function locateTechnician() {
    const { asksGateway, mockStep } = polling.current;
    if (store.mockActivated) polling.current.mockStep += 1;
    if (!asksGateway) return store.fetchOnTheWay(mockStep);
    const found = await store.fetchOnTheWayMurvik(client, mockStep);
    if (found) setPosition(found);
    setGatewayFailed(store.onTheWayStoreStatus === StoreStatus.ERROR);
    polling.current.asksGateway = !!found;
  }

  async function poll() {
    if (polling.current.isUnderWay) return;
    polling.current.isUnderWay = true;
    const needsHome = polling.current.asksGateway || house.hasFailed;
    // Once the visit is over nothing is polled, but the house is still to be shown.
    await Promise.all([needsHome && house.find(), !isOver && locateTechnician()]);
    // The mock track stands in for both, and a developer wants to see it driven.
    if (store.mockActivated) setPosition(store.appointment?.technicianGeoPosition);
    polling.current.isUnderWay = false;
  }

  const tick = useEffectEvent((isFirst: boolean) => {
    if (isFirst || !isOver) void poll();
  });

  useEffect(() => {
    if (!isFocused) return undefined;
    tick(true);
    const timer = setInterval(() => tick(false), interval);
    return () => clearInterval(timer);
  }, [isFocused, interval]);

  async function retry() {
    polling.current.asksGateway = true;
    await Promise.all([poll(), store.isError && store.fetchInfo()]);
  }

  const hasLostTechnician = !isOver && (hasGatewayFailed || store.onTheWayStoreStatus === StoreStatus.ERROR);
  return { home: house.home, position, hasFailed: house.hasFailed || hasLostTechnician, retry };
}

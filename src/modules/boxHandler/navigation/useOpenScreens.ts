import { StackActions } from '@react-navigation/native';
import type { NavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { navigationRef } from '@/navigation/navigate';

import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { isBoxManaged, openWay } from '../reach';
import type { Way } from '../reach';
import { managedRoutes } from './managedRoutes';

const isManagedScreen = (routeName = '') => managedRoutes.some(({ name }) => name === routeName);

/** Keeps the screens that are open above the box's home with the box that they were opened for. For an observer. */
export function useOpenScreens() {
  const stores = useStores();
  const [stack, setStack] = useState<NavigationState>();
  const [way, setWay] = useState<Way>(null);
  const names = stack?.routes.map(({ name }) => name) ?? [];
  const isOpen = names.some(isManagedScreen);
  const currentWay = openWay(stores);
  // The customer has signed in to another box: these screens are not about it.
  const isReplaced = isOpen && currentWay !== null && currentWay !== way;
  const isLost = isOpen && !isReplaced && (!isBoxManaged(stores) || currentWay !== way);

  function onChange(state: NavigationState) {
    if (!isOpen) setWay(openWay(stores));
    setStack(state);
  }

  const leave = () =>
    void navigationRef.dispatch({ ...StackActions.popTo(boxHandlerScreenList.HOME), target: stack?.key });
  const leaveReplaced = useEffectEvent(leave);
  useEffect(() => {
    if (isReplaced) leaveReplaced();
  }, [isReplaced]);

  return { onChange, way, isLost, isOnView: isManagedScreen(names.at(-1)), leave };
}

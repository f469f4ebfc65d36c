import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { useStores } from '@/core/stores';
import { goBack, navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';

import { useLazyInit } from '../hooks/useLazyInit';
import { t } from '../wording.fr';

/** A link may lead here before the figures had their turn after a sign-in, or after they failed: they are loaded then. */
function useIsFirstLoadOver(): boolean {
  const { authStore, consumptionStore, globalDataStore, kaleon } = useStores();
  const load = useLazyInit({ idPerson: authStore.idPerson });
  const { hasFailed, isLoaded } = consumptionStore.figures;
  const [isOver, setOver] = useState(isLoaded);
  useEffect(() => {
    if (isOver) return;
    void load(undefined, hasFailed ? undefined : globalDataStore.globalData)
      .catch((error: unknown) => kaleon.traceError(error, 'ConsumptionScreen'))
      .finally(() => setOver(true));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once is enough
  }, []);
  return isOver;
}

/** Nothing is known of the line: the error screen says so, and its way back leads past this empty screen. */
export function NoFigures() {
  const isFocused = useIsFocused();
  const isLoadOver = useIsFirstLoadOver();
  const hasTold = useRef(false);
  useEffect(() => {
    if (!isFocused || !isLoadOver) return;
    if (hasTold.current) goBack();
    else navigate(RootScreens.ERROR, { firstFnText: t('modules.consumption.globalErrorButton') });
    hasTold.current = true;
  }, [isFocused, isLoadOver]);
  return null;
}

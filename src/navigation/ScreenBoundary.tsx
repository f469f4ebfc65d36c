import { useNavigation } from '@react-navigation/native';
import { createContext, useContext, useEffect } from 'react';
import type { ReactNode } from 'react';

import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { FaultView } from '@/components/errors/FaultView';
import { useStores } from '@/core/stores';

import { BottomTapScreens, RootScreens } from './routeNames';

/** A screen's code could not be fetched. Nothing that the stores hold is to blame. */
export class ScreenCodeError extends Error {}

/** Told that the start crashed. Returns whether it has changed something, so that another render may succeed. */
export const StartRecoveryContext = createContext<() => boolean>(() => false);

/** What a signed-in start renders from kept answers, before the customer does anything. */
const startRoutes: string[] = [
  RootScreens.AUTHENTICATED_NAVIGATOR,
  RootScreens.BOTTOM_TAB_NAVIGATOR,
  BottomTapScreens.HOME_SCREEN,
];

function ScreenFault({ retry }: { retry: () => void }) {
  const navigation = useNavigation();
  // Tabs stay mounted: without this, the fault would still be there at the next visit.
  useEffect(() => navigation.addListener('focus', retry), [navigation, retry]);
  return (
    <FaultView onRetry={retry} onBack={navigation.canGoBack() ? () => navigation.goBack() : undefined} />
  );
}

/** A screen that throws, or whose code fails to load, shows the error view; the tabs and other screens stay. */
export function ScreenBoundary({ name, children }: { name: string; children: ReactNode }) {
  const { kaleon } = useStores();
  const recoverStart = useContext(StartRecoveryContext);

  function handleError(error: unknown, retry: () => void) {
    kaleon.traceError(error, 'ScreenBoundary', { screen: name });
    const isStartCrash = startRoutes.includes(name) && !(error instanceof ScreenCodeError);
    if (isStartCrash && recoverStart()) retry();
  }

  return (
    <ErrorBoundary onError={handleError} fallback={(retry) => <ScreenFault retry={retry} />}>
      {children}
    </ErrorBoundary>
  );
}

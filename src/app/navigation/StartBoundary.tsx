import { useCallback, useRef } from 'react';
import type { ReactNode } from 'react';

import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { FaultView } from '@/components/errors/FaultView';
import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { useStores } from '@/core/stores';
import { ScreenCodeError, StartRecoveryContext } from '@/navigation/ScreenBoundary';

import { forgetKeptAnswers } from '../keptAnswers';

/** Forgets the kept answers and loads them again. Only once: a crash that comes back has another cause. */
function useStartRecovery(): () => boolean {
  const stores = useStores();
  const { sendGraphqlData } = useAppFlow();
  const wasTried = useRef(false);

  return useCallback(() => {
    if (wasTried.current) return false;
    wasTried.current = true;
    forgetKeptAnswers(stores);
    const { authStore, kaleon } = stores;
    if (authStore.isAuthent) {
      sendGraphqlData(authStore.idPerson).catch((error: unknown) =>
        kaleon.traceError(error, 'StartBoundary'),
      );
    }
    return true;
  }, [sendGraphqlData, stores]);
}

/**
 * The boundary above the navigator. A kept answer that crashes the start would crash every start, so it forgets
 * them: when it catches an error itself, and when the boundary of one of the first screens does.
 */
export function StartBoundary({ children }: { children: ReactNode }) {
  const { kaleon } = useStores();
  const recoverStart = useStartRecovery();

  function handleError(error: unknown, retry: () => void) {
    kaleon.traceError(error, 'StartBoundary');
    if (!(error instanceof ScreenCodeError) && recoverStart()) retry();
  }

  return (
    <ErrorBoundary onError={handleError} fallback={(retry) => <FaultView onRetry={retry} />}>
      <StartRecoveryContext value={recoverStart}>{children}</StartRecoveryContext>
    </ErrorBoundary>
  );
}

import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { FaultView } from '@/components/errors/FaultView';
import { splash } from '@/platform/splash';

import type { LevelProps } from './App';
import { forgetKeptAnswers } from './keptAnswers';
import { SafeArea } from './navigation/SafeArea';

/**
 * Catches what crashes above the navigators, where no screen's boundary reaches. Its retry starts the screens anew,
 * without the kept answers, which may be to blame.
 */
export function RootBoundary({ partialAppContext, children }: LevelProps) {
  function handleError(error: unknown) {
    partialAppContext.kaleon?.traceError(error, 'RootBoundary');
    // The system's picture may still cover everything.
    splash.hide();
  }

  function startAnew(retry: () => void) {
    const { rootStore } = partialAppContext;
    if (rootStore) forgetKeptAnswers(rootStore);
    retry();
  }

  return (
    <ErrorBoundary
      onError={handleError}
      fallback={(retry) => (
        <SafeArea>
          <FaultView onRetry={() => startAnew(retry)} />
        </SafeArea>
      )}
    >
      {children}
    </ErrorBoundary>
  );
}

import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';

import { AppFlowContext, initialRequestInfo } from '@/core/appFlow/useAppFlow';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { stateAppFlow } from '@/core/enums';
import { useStores } from '@/core/stores';

import type { LevelProps } from '../App';

type Operations = Omit<AppFlow, 'appFlowState' | 'isAuthent' | 'isSplash'>;

/** There is no way to sign in yet, so every attempt ends like one that was refused. */
function useOperations(): Operations {
  const { appFlowStore } = useStores();
  return useMemo(
    () => ({
      async getStubsUserAuthAndData({ tryRme = false }, callbacks) {
        appFlowStore.setIsSplash(false);
        callbacks?.isAuthentFailed?.(false, !tryRme, false);
        return false;
      },
      async getUserSecuringAuthAndData({ codes, tryRtk = false }, callbacks) {
        callbacks?.isAuthentFailed?.(false, codes.length > 0, tryRtk);
        return false;
      },
      sendGraphqlData: async () => false,
      reset: () => appFlowStore.setAppFlowState(stateAppFlow.INITIAL),
      retryConnection: () => false,
      requestInfo: initialRequestInfo,
    }),
    [appFlowStore],
  );
}

/** Gives every screen the ways to sign in, and the phase of the session. */
export const AppFlowProvider = observer(function AppFlowProvider({ children }: Pick<LevelProps, 'children'>) {
  const operations = useOperations();
  const { appFlowStore, authStore } = useStores();
  const { appFlowState, isSplash } = appFlowStore;
  const { isAuthent } = authStore;
  const appFlow = useMemo(
    () => ({ ...operations, appFlowState, isAuthent, isSplash }),
    [operations, appFlowState, isAuthent, isSplash],
  );
  return <AppFlowContext value={appFlow}>{children}</AppFlowContext>;
});

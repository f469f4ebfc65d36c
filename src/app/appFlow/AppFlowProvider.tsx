import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { AppFlowContext } from '@/core/appFlow/useAppFlow';
import { useStores } from '@/core/stores';

import { useAppFlowContextCreate } from './useAppFlowContextCreate';
import { useSignInTag } from './useSignInTag';

/** Gives every screen the ways to sign in, and the phase of the session. */
export const AppFlowProvider = observer(function AppFlowProvider({ children }: { children: ReactNode }) {
  const appFlow = useAppFlowContextCreate({ isAuthentSuccesfulTag: useSignInTag() });
  const { appFlowStore, authStore } = useStores();
  const { appFlowState, isSplash } = appFlowStore;
  const value = { ...appFlow, appFlowState, isSplash, isAuthent: authStore.isAuthent };
  return <AppFlowContext value={value}>{children}</AppFlowContext>;
});

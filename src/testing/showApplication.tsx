import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useState } from 'react';

import { routes } from '@/app/routes';
import { InViewProvider } from '@/components/inView/InViewProvider';
import { AppFlowContext, initialRequestInfo } from '@/core/appFlow/useAppFlow';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { stateAppFlow } from '@/core/enums';
import { GraphClientProvider } from '@/core/gateway/GraphClientProvider';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { navigationRef } from '@/navigation/navigate';
import { RootNavigator } from '@/app/navigation/RootNavigator';
import { RoutesContext } from '@/navigation/RoutesContext';

/** Nobody is signed in, and nobody can. */
const idle = (): AppFlow => ({
  getStubsUserAuthAndData: jest.fn(async () => false),
  getUserSecuringAuthAndData: jest.fn(async () => false),
  sendGraphqlData: jest.fn(async () => false),
  reset: jest.fn(),
  retryConnection: jest.fn(() => false),
  requestInfo: initialRequestInfo,
  appFlowState: stateAppFlow.INITIAL,
  isAuthent: false,
  isSplash: false,
});

/** Shows the application as it is once the splash has gone. The test plays the ways to sign in. */
export async function showApplication(stores: RootStore, start: Partial<AppFlow> = {}) {
  const appFlow = { ...idle(), ...start };
  let setChanges: (changes: Partial<AppFlow>) => void = () => {};

  function Application() {
    const [changes, set] = useState<Partial<AppFlow>>({});
    setChanges = set;
    return (
      <StoresContext value={stores}>
        <AppFlowContext value={{ ...appFlow, ...changes }}>
          <RoutesContext value={routes}>
            <GraphClientProvider>
              <NavigationContainer ref={navigationRef} navigationInChildEnabled onUnhandledAction={() => {}}>
                <InViewProvider>
                  <RootNavigator />
                </InViewProvider>
              </NavigationContainer>
            </GraphClientProvider>
          </RoutesContext>
        </AppFlowContext>
      </StoresContext>
    );
  }

  render(<Application />);
  // What the phone is asked at once has an answer a moment later.
  await act(async () => {});
  return { appFlow, change: (changes: Partial<AppFlow>) => act(() => setChanges(changes)) };
}

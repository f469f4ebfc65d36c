import { renderHook } from '@testing-library/react-native';

import { AppFlowContext } from '@/core/appFlow/useAppFlow';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { AppFlowStore } from '@/core/session/AppFlowStore';
import { ConfigStore } from '@/core/session/ConfigStore';
import { GlobalDataStore } from '@/core/session/GlobalDataStore';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { phone } from '@/testing/phone';

import { useConnectionState } from './useConnectionState';

const soon = () => new Promise((resolve) => setTimeout(resolve));

test('a network that is back signs in once for data that is out of date', async () => {
  const stores = {
    authStore: { authToken: 'token' },
    appFlowStore: new AppFlowStore(),
    kaleon: { traceError: jest.fn() },
    configStore: new ConfigStore(),
    globalDataStore: new GlobalDataStore(),
  };
  let fail = () => {};
  const signIn = jest.fn(
    () => new Promise<boolean>((_, reject) => (fail = () => reject(new Error('Refused')))),
  );
  const { unmount } = renderHook(useConnectionState, {
    wrapper: ({ children }) => (
      <StoresContext value={stores as unknown as RootStore}>
        <AppFlowContext value={{ getUserSecuringAuthAndData: signIn } as unknown as AppFlow}>
          {children}
        </AppFlowContext>
      </StoresContext>
    ),
  });
  await soon();
  expect(stores.configStore.connexionState).toMatchObject({ type: 'wifi' });
  expect(signIn).not.toHaveBeenCalled();

  stores.globalDataStore.setGlobalData(null);
  phone.network({ type: 'none' });
  expect(signIn).not.toHaveBeenCalled();
  phone.network({ type: 'cellular' });
  phone.network({ type: 'wifi' });
  expect(signIn.mock.calls).toEqual([[{ codes: [], tryRtk: true }]]);

  fail();
  await soon();
  phone.toBackground();
  phone.toForeground();
  await soon();
  expect(signIn).toHaveBeenCalledTimes(2);

  phone.toBackground();
  phone.toForeground();
  unmount();
  fail();
  await soon();
  phone.network({ type: 'cellular' });
  expect(signIn).toHaveBeenCalledTimes(2);
});

import { renderHook } from '@testing-library/react-native';

import { AppFlowContext } from '@/core/appFlow/useAppFlow';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { buildSettings } from '@/core/config/buildSettings';
import { stateAppFlow } from '@/core/enums';
import { AppFlowStore } from '@/core/session/AppFlowStore';
import { GlobalDataStore } from '@/core/session/GlobalDataStore';
import { userState } from '@/core/session/userState';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { phone } from '@/testing/phone';

import { useSessionReset } from './useSessionReset';

const appFlow = {
  reset: jest.fn(),
  getUserSecuringAuthAndData: jest.fn(async () => true),
  sendGraphqlData: jest.fn(async () => true),
};
const renewals = () => appFlow.getUserSecuringAuthAndData.mock.calls.length;
const minutes = (count: number) => jest.advanceTimersByTime(count * 60_000);

function start(state = userState.connected, authToken = 'token') {
  const appFlowStore = new AppFlowStore();
  appFlowStore.setUserState(state);
  const stores = {
    appFlowStore,
    globalDataStore: new GlobalDataStore(),
    authStore: { authToken, idPerson: '12' },
    webviewStore: { awaitWebviewReset: false },
  };
  const { unmount } = renderHook(useSessionReset, {
    wrapper: ({ children }) => (
      <StoresContext value={stores as unknown as RootStore}>
        <AppFlowContext value={appFlow as unknown as AppFlow}>{children}</AppFlowContext>
      </StoresContext>
    ),
  });
  return { stores, unmount };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  phone.toForeground();
});
afterEach(() => jest.useRealTimers());

test('the session is renewed every 15 minutes, until the customer leaves', () => {
  const { stores, unmount } = start();
  minutes(14.9);
  expect(renewals()).toBe(0);
  minutes(0.1);
  expect(appFlow.reset).toHaveBeenCalledTimes(1);
  expect(appFlow.getUserSecuringAuthAndData.mock.calls).toEqual([[{ codes: [], tryRtk: true }]]);
  expect(stores.webviewStore.awaitWebviewReset).toBe(true);
  minutes(15);
  expect(renewals()).toBe(2);
  unmount();
  minutes(60);
  expect(renewals()).toBe(2);
});

test('a renewal that failed is tried again a minute later', async () => {
  const { stores } = start();
  appFlow.getUserSecuringAuthAndData.mockImplementationOnce(async () => {
    stores.appFlowStore.setAppFlowState(stateAppFlow.REQUEST_USER_AUTH);
    return false;
  });
  await jest.advanceTimersByTimeAsync(15 * 60_000);
  appFlow.getUserSecuringAuthAndData.mockImplementationOnce(async () => {
    stores.appFlowStore.setAppFlowState(stateAppFlow.USER_WITH_DATA);
    return true;
  });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(renewals()).toBe(2);
  await jest.advanceTimersByTimeAsync(14 * 60_000);
  expect(renewals()).toBe(2);
});

test('while the application is away nothing happens; the way back makes up for it', () => {
  start();
  phone.toBackground();
  minutes(40);
  expect(renewals()).toBe(0);
  phone.toForeground();
  expect(renewals()).toBe(1);
  minutes(15);
  expect(renewals()).toBe(2);
});

test('short absences neither put the renewal off nor repeat it', () => {
  start();
  for (let visit = 0; visit < 3; visit += 1) {
    phone.toBackground();
    minutes(5);
    phone.toForeground();
  }
  expect(renewals()).toBe(0);
  jest.advanceTimersByTime(0);
  expect(renewals()).toBe(1);
  expect(jest.getTimerCount()).toBe(1);
});

test('a stub account gets its data again, and no sign-on hears of its token', () => {
  start(userState.connected, buildSettings.STUB_ACCESS_TOKEN);
  minutes(15);
  expect(renewals()).toBe(0);
  expect(appFlow.sendGraphqlData).toHaveBeenCalledWith('12');
});

test('nobody is signed in again who has signed out', () => {
  start(userState.disconnected);
  minutes(15);
  expect(renewals()).toBe(0);
});

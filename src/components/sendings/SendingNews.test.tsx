import { act, render, screen, userEvent } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { use } from 'react';

import { tellCustomer, untold } from '@/core/session/news';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { WebviewState, WebviewStore } from '@/core/webview/WebviewStore';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { Modal, ToasterContext } from '@/design/app';
import type { Toaster } from '@/design/components/ToasterContext';
import { ToasterAlertProvider } from '@/design/components/ToasterAlertProvider';

import { SendingNews } from './SendingNews';

const { device } = globalThis as unknown as { device: { toBackground(): void; toForeground(): void } };
const webviewStore = new WebviewStore({} as KaleonHandler);
const setWebView = (state: WebviewState) => runInAction(() => (webviewStore.webviewState = state));
/** In steps, since React draws at the end of each. */
async function pass(time: number) {
  for (let passed = 0; passed < time; passed += 250) await act(() => jest.advanceTimersByTimeAsync(250));
}
const isTold = () => screen.queryByText('Votre don est enregistré') !== null;

let toaster: Toaster;
function Toasts() {
  toaster = use(ToasterContext);
  return null;
}

const app = (hasDialog = false) => (
  <StoresContext value={{ webviewStore } as unknown as RootStore}>
    <ToasterAlertProvider>
      <Modal active={hasDialog} />
      <Toasts />
      <SendingNews />
    </ToasterAlertProvider>
  </StoresContext>
);

beforeEach(() => {
  jest.useFakeTimers();
  render(app());
});
afterEach(() => {
  runInAction(() => untold.clear());
  jest.useRealTimers();
});

const tell = (onPress?: () => void) =>
  act(() =>
    tellCustomer({ title: 'Votre don est enregistré', outcome: 'accepted', ...(onPress && { onPress }) }),
  );

test.each([
  ['a dialog', () => screen.rerender(app(true)), () => screen.rerender(app())],
  ['the web view', () => setWebView(WebviewState.OPEN), () => setWebView(WebviewState.CLOSE)],
  ['another application', device.toBackground, device.toForeground],
])('news wait while %s covers them, and come back if nobody could read them', async (_, cover, uncover) => {
  act(cover);
  tell();
  await pass(20_000);
  expect(isTold()).toBe(false);
  act(uncover);
  await pass(1000);
  expect(isTold()).toBe(true);

  act(cover);
  await pass(1000);
  act(uncover);
  await pass(5000);
  expect(isTold()).toBe(true);
  act(cover);
  await pass(1000);
  expect(untold).toHaveLength(0);
  act(uncover);
});

test('another toast that takes their place at once gives it back', async () => {
  tell();
  await pass(500);
  act(() => toaster.show({ title: 'Adresse modifiée' }));
  await pass(1000);
  expect(isTold()).toBe(false);
  await pass(6000);
  expect(isTold()).toBe(true);
  await pass(13_000);
  expect([isTold(), untold.length]).toEqual([false, 0]);
});

test('a press leads on, and ends them', async () => {
  const onPress = jest.fn();
  tell(onPress);
  await pass(100);
  await userEvent
    .setup({ advanceTimers: jest.advanceTimersByTime })
    .press(screen.getByText('Votre don est enregistré'));
  expect(onPress).toHaveBeenCalledTimes(1);
  await pass(10_000);
  expect(isTold()).toBe(false);
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type * as React from 'react';
import { Keyboard } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Operator } from '../../operator/operator';
import { updateAppConfig } from '@/core/config/appConfig';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { onMessageType } from '@/core/webview/onMessageType';
import type { WebviewParams } from '@/core/webview/WebviewParams';
import { backButton } from '@/platform/backButton';
import { files } from '@/platform/files';
import { share } from '@/platform/share';
import type { WebPageProps } from '@/platform/webView/types';
import { operatorStores } from '@/testing/operatorStores';
import { phone } from '@/testing/phone';

import { WebviewModal } from './WebviewModal';

/** The web page that is mounted, whose part the test plays. */
const mockPage = {
  props: {} as WebPageProps,
  reload: jest.fn(),
  injectJavaScript: jest.fn(),
  clearCache: jest.fn(),
};

/** Which address each web view was built for. */
const mockBuilt = jest.fn<void, [string]>();

jest.mock('@/platform/webView', () => ({
  WebPage(props: WebPageProps & { ref: { current: unknown } }) {
    jest.requireActual<typeof React>('react').useState(() => mockBuilt(props.source.uri));
    mockPage.props = props;
    props.ref.current = mockPage;
    return null;
  },
}));

const page = () => mockPage.props;

const site = 'https://www.valmorin.example';
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

let stores: RootStore;

async function openPage(params: Partial<WebviewParams> = {}) {
  stores = await operatorStores(new Operator());
  jest.useFakeTimers();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <StoresContext value={stores}>
        <WebviewModal />
      </StoresContext>
    </SafeAreaProvider>,
  );
  act(() => stores.webviewStore.open({ uri: `${site}/a`, title: 'Boutique', ...params }));
  await act(() => jest.advanceTimersByTimeAsync(1500));
}

const press = () => act(() => phone.pressBack());

afterEach(() => {
  jest.clearAllMocks();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('the back button hides the keyboard, then leads back, then closes, and no screen hears of it', async () => {
  const onScreen = jest.fn(() => true);
  const forget = backButton.onPress(onScreen);
  await openPage();
  act(() => {
    page().onAddress?.(`${site}/a`);
    page().onMessage?.(onMessageType.USER_INTERACTION, site);
    // Still the same page, whose loading goes on.
    page().onAddress?.(`${site}/a`);
    page().onAddress?.(`${site}/b`);
    page().onAddress?.(`${site}/b`);
  });
  expect(stores.webviewStore.historyLength).toBe(2);

  jest.spyOn(Keyboard, 'isVisible').mockReturnValueOnce(true);
  press();
  expect(mockPage.injectJavaScript).not.toHaveBeenCalled();
  press();
  expect(mockPage.injectJavaScript).toHaveBeenCalledTimes(1);
  press();
  expect(stores.webviewStore.isClosed).toBe(true);
  expect(onScreen).not.toHaveBeenCalled();
  press();
  expect(onScreen).toHaveBeenCalledTimes(1);
  forget();
});

test.each([
  [`${site}/retour-application`, true],
  [`${site}/retour-application/autre`, false],
  ['https://paiement.banque.example/merci?contrat=1', true],
  ['https://banque.example.org/', false],
  [`blob:${site}/1`, false],
])('%s closes the web view: %s', async (url, isEnd) => {
  updateAppConfig({ parameters: { closeUrlStartWith: ['banque.example'] } });
  await openPage();
  act(() => page().onAddress?.(url));
  expect(stores.webviewStore.isClosed).toBe(isEnd);
});

test('the help site’s sign-on is done when its page comes, not when it is named', async () => {
  const signOn = 'https://help.valmorin.example/services/auth/sso/Corlane_Valmorin_Tel?startURL=';
  await openPage({ isAuthentSupport: true, supportTarget: '/box/depannage' });
  act(() => page().onAddress?.(`${signOn}/box/depannage`));
  expect(stores.webviewStore.supportAlreadyAuthenticated).toBe(false);
  act(() => page().onAddress?.('https://help.valmorin.example/box/depannage?appli=true'));
  expect(stores.webviewStore.supportAlreadyAuthenticated).toBe(true);
});

test('signing in or out closes the page', async () => {
  await openPage();
  act(() => runInAction(() => void (stores.authStore.offlineConnection = true)));
  expect(stores.webviewStore.isClosed).toBe(true);
});

test('a page that follows another at once is loaded once, also when its address is the same', async () => {
  await openPage();
  act(() => page().onAddress?.(`${site}/retour-application`));
  act(() => stores.webviewStore.open({ uri: `${site}/a` }));
  await act(() => jest.advanceTimersByTimeAsync(1500));
  expect(mockBuilt.mock.calls).toEqual([[`${site}/a`], [`${site}/a`]]);
  expect(mockPage.reload).not.toHaveBeenCalled();
});

test('a page that was closed is not loaded again by the web view of the next session', async () => {
  await openPage({ method: 'POST', body: 'montant=1' });
  act(() => runInAction(() => void (stores.webviewStore.awaitWebviewReset = true)));
  act(() => stores.webviewStore.close());
  await act(() => jest.advanceTimersByTimeAsync(1500));
  expect(mockBuilt.mock.calls).toEqual([[`${site}/a`], ['']]);
});

test('a page that fails is asked for again', async () => {
  await openPage();
  act(() => {
    page().onLoadEnd?.(`${site}/a`);
    page().onHttpError?.({ url: `${site}/a`, statusCode: 500, description: '' });
  });
  expect(screen.queryByText('Réessayer')).toBeNull();
  act(() => page().onError?.({ url: `${site}/a`, code: -2, description: 'net::ERR_FAILED' }));
  fireEvent.press(screen.getByText('Réessayer'));
  expect(mockPage.reload).toHaveBeenCalledTimes(1);
  expect(screen.getByLabelText('Chargement en cours')).toBeTruthy();
  act(() => page().onLoadEnd?.(`${site}/a`));
  expect(screen.queryByLabelText('Chargement en cours')).toBeNull();
});

test('the system opens its own store', async () => {
  await openPage();
  expect(page().shouldLoad?.('market://details?id=1')).toBe(true);
  expect(phone.journal.at(-1)?.details).toEqual(['market://details?id=1']);
});

test.each([
  ['the phone’s viewer gets a document of the operator’s', `${site}/conditions.pdf`, 'files'],
  ['the browser gets anybody else’s', 'https://paiement.banque.example/recu.pdf?a=b', 'links'],
])('%s, whatever page leads to it', async (_, url, facility) => {
  await openPage();
  const before = phone.journal.length;
  act(() => page().onAddress?.('https://paiement.banque.example'));
  await act(async () => {
    expect(page().shouldLoad?.(url)).toBe(false);
    await jest.advanceTimersByTimeAsync(50);
  });
  expect(phone.journal.slice(before).map((entry) => entry.facility)).toContain(facility);
  expect(phone.journal.slice(before).some(({ details }) => details[0] === url)).toBe(facility === 'links');
});

test.each([
  [`${site}/contrats`, true],
  ['https://box.valmorin.example', true],
  ['http://192.168.1.254/wifi', true],
  ['http://192.168.1.66', false],
  ['http://www.valmorin.example', false],
  ['https://paiement.banque.example', false],
  ['null', false],
])('%s may open documents and share a Wi-Fi: %s; any page may close', async (sender, isHeard) => {
  const write = jest.spyOn(files, 'writeBase64');
  const shareText = jest.spyOn(share, 'text');
  const wifi = { key: 'iad.halvane.vesk.action.sharewifi', platform: 'android', ssid: 'a', password: 'b' };
  await openPage();
  await act(async () => {
    stores.webviewStore.setBoxAddress('http://192.168.1.254');
    page().onAddress?.(sender);
    page().onMessage?.(JSON.stringify({ t: 'PDF', d: 'data:application/pdf;base64,JVBERg==' }), sender);
    page().onMessage?.(JSON.stringify(wifi), sender);
  });
  expect(write).toHaveBeenCalledTimes(Number(isHeard));
  expect(shareText).toHaveBeenCalledTimes(Number(isHeard));

  const hook = jest.fn(() => false);
  act(() => runInAction(() => void (stores.webviewStore.onShouldStartLoad = hook)));
  expect(page().shouldLoad?.('rn-message://document')).toBe(false);
  expect(hook).toHaveBeenCalledTimes(Number(isHeard));

  act(() => page().onMessage?.(onMessageType.CLOSE_WEBVIEW, sender));
  expect(stores.webviewStore.isClosed).toBe(true);
});

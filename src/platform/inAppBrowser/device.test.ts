import { AppState, Linking } from 'react-native';

import { inAppBrowser } from './index';

jest.mock('expo-web-browser/build/ExpoWebBrowser', () => ({
  openBrowserAsync: async () => ({ type: 'opened' }),
}));

/** What the system tells the application, in the order of a phone. */
const appState = new Set<(state: string) => void>();
const urls = new Set<(event: { url: string }) => void>();
const listenTo = (listeners: Set<unknown>) => (_event: string, listener: unknown) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
};

function tellAppState(state: string) {
  Object.assign(AppState, { currentState: state });
  for (const listener of [...appState]) listener(state);
}

const settle = () => new Promise((resolve) => setTimeout(resolve));

test('a page can follow the one before it at once, and closing is harmless', async () => {
  jest.spyOn(AppState, 'addEventListener').mockImplementation(listenTo(appState));
  jest.spyOn(Linking, 'addEventListener').mockImplementation(listenTo(urls) as never);

  for (const redirect of ['zuvep://logout', 'zuvep://auth']) {
    inAppBrowser.close();
    const session = inAppBrowser.openSession('https://sso.valmorin.example', redirect);
    await settle();
    tellAppState('background');
    for (const listener of [...urls]) listener({ url: `${redirect}?code=1` });
    // Whoever opens the next page does so as soon as this one is over.
    setTimeout(() => tellAppState('active'), 5);
    expect(await session).toBe(`${redirect}?code=1`);
  }
});

import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { AppFlowStore } from '@/core/session/AppFlowStore';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { journal } from '@/platform/standIn/outsideWorld';
import { phone } from '@/testing/phone';

import { InAppBrowserType, openInAppBrowserLink } from './openInAppBrowserLink';

const { leaveBrowser } = phone;
const traceError = jest.fn();
afterEach(() => jest.restoreAllMocks());

function open(deeplink = 'zuvep://auth') {
  const start = journal().length;
  const noted = () => journal().slice(start);
  const callback = jest.fn();
  const appFlowStore = new AppFlowStore();
  const closed = openInAppBrowserLink({
    url: 'https://sso.valmorin.example/authorize',
    type: InAppBrowserType.AUTH,
    deeplink,
    callback,
    kaleon: { traceError } as unknown as KaleonHandler,
    appFlowStore,
  });
  /** The browser is there, and so is what follows it. */
  async function shown() {
    while (!noted().some(({ call }) => call === 'light')) await new Promise((resolve) => setTimeout(resolve));
  }
  return { callback, closed, appFlowStore, shown, noted };
}

test.each([
  ['the page leads back', 'zuvep://auth?code=1', 'zuvep://auth?code=1'],
  ['the person closes it', undefined, false],
])('tells when %s', async (_, address, end) => {
  const { callback, closed, shown, noted } = open();
  await shown();
  leaveBrowser(address);
  await closed;
  expect(callback.mock.calls).toEqual([[end]]);
  const colours = noted().filter(({ facility }) => facility === 'statusBar');
  expect(colours.map(({ call }) => call)).toEqual(['light', 'own']);
});

test('without an address to wait for, it shows a plain page and tells nothing', async () => {
  const { callback, closed, shown } = open('');
  await shown();
  leaveBrowser('zuvep://auth?code=1');
  await closed;
  expect(callback).not.toHaveBeenCalled();
});

test('a phone without a browser stops a new customer, and only them, with an error', async () => {
  jest.spyOn(inAppBrowser, 'isAvailable').mockResolvedValue(false);
  const { closed, callback, appFlowStore } = open();
  await closed;
  expect([appFlowStore.isInappbrowserError, callback.mock.calls]).toEqual([true, []]);
});

test('a browser that fails is traced, and nobody waits for it', async () => {
  jest.spyOn(inAppBrowser, 'openSession').mockRejectedValue(new Error('No activity'));
  const { closed, callback } = open();
  await closed;
  expect(callback).not.toHaveBeenCalled();
  expect(traceError).toHaveBeenCalledWith(expect.any(Error), 'InAppBrowser is not Available');
});

import { getAppConfig, updateAppConfig } from '@/core/config/appConfig';
import { getUrl } from '@/core/config/urls';
import { OpenURL } from '@/core/enums';
import { phone } from '@/testing/phone';

import { defaultQuickAccess } from './defaultQuickAccess';
import { quickAccessCatalogue } from './quickAccess';

const keys = (list: { key: number }[]) => list.map(({ key }) => key);
const find = async (wanted: number) => (await defaultQuickAccess()).find(({ key }) => key === wanted);

test('every shortcut has a title, and an address or a screen', async () => {
  const entries = (await defaultQuickAccess()).filter(({ icon }) => icon);
  expect(keys(entries)).toEqual([0, 1, 3, 4, 5, 6, 7, 8, 9]);
  for (const { icon, redirection } of entries) {
    expect(icon?.title).toBeTruthy();
    const { nativeRoute, urlParams } = redirection!;
    const address = urlParams?.uriKey && getUrl({ key: urlParams.uriKey, data: urlParams.uriParams }).url;
    expect(nativeRoute?.uriKey ?? address).toMatch(/^(https:\/\/[^{}]+|\w+)$/);
  }
});

test('television opens in its application, else where to get it', async () => {
  expect((await find(3))?.redirection).toMatchObject({
    openUrl: OpenURL.OUTSIDE,
    urlParams: { uriKey: 'qtvAndroid' },
  });
  phone.install('qtv://');
  expect((await find(3))?.redirection).toMatchObject({
    openUrl: OpenURL.DEEPLINK,
    urlParams: { uri: 'qtv://' },
  });
  delete (getAppConfig().uri as Partial<Record<string, string>>).qtvAndroid;
  expect(keys(await defaultQuickAccess())).toEqual([0, 1, 2, 4, 5, 6, 7, 8, 9]);
});

test('follow what the configuration switches off', async () => {
  expect(keys(quickAccessCatalogue.defaultQuickAccessKey())).toEqual([8, 9, 1, 0, 2, 3, 4, 5, 6, 7]);
  updateAppConfig({ feature_flags: { mobileNetwork: false, 'order-tracking': false } });
  expect(keys(quickAccessCatalogue.defaultQuickAccessKey())).toEqual([8, 1, 0, 2, 3, 4, 5, 6, 7]);
  expect((await find(0))?.redirection).toMatchObject({
    urlParams: { uriKey: 'myOrders' },
    optional: { toggleName: 'order-tracking', nativeRoute: { uriKey: 'OrderTrackingScreen' } },
  });
});

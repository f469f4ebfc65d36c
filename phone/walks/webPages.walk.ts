import { expect, test } from '../fixtures';
import type { Phone } from '../Phone';
import { startNew } from '../signIn';

const legalNotice = 'Mentions légales';
const retry = 'Réessayer';

const isLoading = (phone: Phone) => phone.shows(/^Chargement/);

async function expectPage(phone: Phone, path: string) {
  await phone.wait(2000);
  expect(phone.modules.webView.url()).toContain(path);
  expect([phone.shows(retry), isLoading(phone)]).toEqual([false, false]);
}

test.beforeEach(({ phone }) => startNew(phone));

test('A page that fails to load keeps its retry, until it comes', async ({ phone }) => {
  phone.android.network.isConnected = false;
  await phone.press(legalNotice);
  await phone.wait(30_000);
  await phone.press(retry);
  await phone.see(retry);

  phone.android.network.isConnected = true;
  await phone.press(retry);
  await expectPage(phone, 'mentions');
});

test('A page whose process Android has killed says so, and comes back where it was', async ({ phone }) => {
  const { webView } = phone.modules;
  await phone.press(legalNotice);
  webView.followLink(`${webView.url()}/suite`);
  await phone.leave();
  webView.killRenderer();
  await phone.open();

  await phone.press(retry);
  await expectPage(phone, '/suite');
});

test('The next page opens although the process was killed while none was on view', async ({ phone }) => {
  await phone.press(legalNotice);
  await phone.back();
  phone.modules.webView.killRenderer();
  await phone.wait(1000);

  await phone.press(legalNotice);
  await expectPage(phone, 'mentions');
});

test('A page is told the web view’s own agent, with the application’s name after it', async ({ phone }) => {
  await phone.press(legalNotice);
  await expectPage(phone, 'mentions');
  const { props } = phone.shown().find(({ name }) => name === 'RNCWebView')!;
  expect(props.userAgent, 'what would replace the agent').toBeUndefined();
  expect(props.applicationNameForUserAgent).toMatch(/^Ardex\/\d/);
});

import { expect, test } from '../fixtures';
import type { Phone } from '../Phone';
import { signIn, startNew } from '../signIn';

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

test('A page leads into another application, also one that the manifest doesn’t name', async ({ phone }) => {
  const { linking, webView } = phone.modules;
  linking.taken.add('banque');
  await phone.press(legalNotice);
  webView.followLink('banque://confirmer?carte=1');
  await phone.wait(500);
  expect(linking.opened).toEqual(['banque://confirmer?carte=1']);
  await phone.open();
  webView.followLink('unknown://nobody');
  await expectPage(phone, 'mentions');
});

test('A page stays when it leads to a bank’s application while ours is busy', async ({ phone }) => {
  const { linking, webView } = phone.modules;
  linking.taken.add('banque');
  await phone.press(legalNotice);
  webView.javaScript.isBusy = true;
  webView.followLink('banque://confirmer?carte=1');
  await phone.wait(1000);
  expect(linking.opened).toEqual(['banque://confirmer?carte=1']);
  await phone.open();
  await expectPage(phone, 'mentions');
});

test('A document’s address opens the viewer, and takes no session to another host', async ({ phone }) => {
  const { intentLauncher } = phone.modules;
  const { cookies, redirects, sentAbroad } = phone.android.network;
  cookies.set({ name: 'ATK', value: 'secret', path: '/' }, false);
  const page = (name: string) => `www.valmorin.example/mentions-legales/${name}.pdf`;
  await phone.openLink(`https://${page('conditions')}`);
  await phone.until('the viewer', () => intentLauncher.started.length > 0);

  await phone.open();
  redirects.set(`http://10.0.2.2:8790/@${page('tarifs')}`, 'https://elsewhere.example/tarifs.pdf');
  await phone.openLink(`https://${page('tarifs')}`);
  await phone.until('the request', () => sentAbroad.length > 0);
  expect(JSON.stringify(sentAbroad)).not.toContain('secret');
});

test('The back key goes through the pages of the last link alone, also after an hour away', async ({
  phone,
}) => {
  const { webView } = phone.modules;
  await signIn(phone, 'claire', 'Plus tard');
  await phone.leave();
  await phone.wait(61 * 60_000);
  for (const name of ['actualites', 'boutique']) {
    await phone.openLink(`https://www.valmorin.example/${name}`);
    await expectPage(phone, name);
  }
  webView.followLink(`${webView.url()}/forfaits`);
  await expectPage(phone, 'forfaits');
  await phone.back();
  await expectPage(phone, 'boutique');
  await phone.back();
  await phone.see('Bonjour Claire');
});

test('After an hour away, the back key leads from a page that failed to the one before, and then leaves', async ({
  phone,
}) => {
  const { webView } = phone.modules;
  await signIn(phone, 'claire', 'Plus tard');
  await phone.leave();
  await phone.wait(61 * 60_000);
  await phone.openLink('https://www.valmorin.example/boutique');
  await expectPage(phone, 'boutique');
  phone.android.network.isConnected = false;
  webView.followLink(webView.url()!.replace('boutique', 'actualites'));
  await phone.see(retry);
  phone.android.network.isConnected = true;
  await phone.back();
  await expectPage(phone, 'boutique');
  await phone.back();
  await phone.see('Bonjour Claire');
});

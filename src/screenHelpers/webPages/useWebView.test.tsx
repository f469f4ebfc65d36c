import { renderHook } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { fileVersion } from '@/core/config/remote/fileVersion';
import { flag } from '@/core/config/tables/flag';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { onPagesLeft } from '@/core/webview/changingPages';
import { play } from '@/platform/standIn/outsideWorld';
import type { WebPageHandle } from '@/platform/webView/types';

import { Operator } from '../../../operator/operator';
import { operatorStores } from '@/testing/operatorStores';
import { phone } from '@/testing/phone';

import { useWebView } from './useWebView';
import type { PageParams, PageRequest } from './PageRequest';

const callsOf = (name: string) =>
  phone.journal.filter(({ facility }) => facility === name).map(({ call, details }) => [call, ...details]);

let stores: RootStore;

function open(request: PageRequest): Promise<void> {
  const { result } = renderHook(useWebView, {
    wrapper: ({ children }) => <StoresContext value={stores}>{children}</StoresContext>,
  });
  return result.current(request);
}

beforeEach(async () => {
  stores = await operatorStores(new Operator());
  stores.authStore.setTgtId('TGT-1');
  phone.journal.length = 0;
});

afterEach(() => stores.webviewStore.close());

const site = 'https://www.valmorin.example';
const help = 'https://help.valmorin.example';
const bill = { univers: 'Facture', parcours: 'Detail', page: 'Facture' };

test.each<[string, PageParams, object, string]>([
  ['a page of the site', { uriKey: 'onlineStore' }, {}, `${site}/boutique?xitiappid=browser-1&appli=true`],
  [
    'one with parameters, from a screen',
    { uri: `${site}/a?b=1` },
    bill,
    `${site}/a?b=1&xitiappid=browser-1&pageprec=%2FEspace_client%2FFacture%2FDetail%2FFacture%2F&appli=true`,
  ],
  [
    'a page opened from the home',
    { uri: `${site}/a` },
    { univers: 'Home', parcours: 'Home', page: 'Home' },
    `${site}/a?xitiappid=browser-1&appli=true`,
  ],
  ['a page to be told nothing', { uri: `${site}/a?b=1`, noExtra: true }, bill, `${site}/a?b=1`],
])('%s is told where the customer comes from', async (_, params, page, expected) => {
  stores.tagCoStore.latestPageParams = page;
  await open({ params });
  expect(stores.webviewStore.params.uri).toBe(expected);
});

test.each<[string, PageParams, string]>([
  [
    'with its own parameters',
    { uriKey: 'modifyAppointment', uriParams: { noReference: 'R1', rdvID: 2, srvId: 3 } },
    '/rendez-vous-technicien?reference=R1&rendezVous=2&service=3' +
      '%3Fappli%3Dtrue%26xitiappid%3Dbrowser-1%26pageprec%3D%2FEspace_client%2FFacture%2FDetail%2FFacture%2F',
  ],
  [
    'about the network',
    { uriKey: 'panneReseau' },
    '/pannes-reseau&appli=true&xitiappid%3Dbrowser-1%26pageprec%3D%2FEspace_client%2FFacture%2FDetail%2FFacture%2F',
  ],
])('a help page %s passes whole through the sign-on, until that is done', async (_, params, expected) => {
  stores.tagCoStore.setLatestPageParams(bill);
  await open({ params });
  const { uri, isAuthentSupport, supportTarget } = stores.webviewStore.params;
  const parameters = [...new URL(uri).searchParams];
  expect(parameters).toEqual([
    ['startURL', expected],
    ['appli', 'true'],
  ]);
  expect(isAuthentSupport && expected.startsWith(supportTarget ?? '-')).toBe(true);

  stores.webviewStore.supportAlreadyAuthenticated = true;
  await open({ params });
  expect(stores.webviewStore.params.uri).toMatch(`${help}/`);
  expect(stores.webviewStore.params).toMatchObject({ isAuthentSupport: false });
});

test('an unknown key opens nothing, and an address outside the web is the system’s', async () => {
  await open({ params: { uriKey: 'noSuchKey' as 'home' } });
  await open({ params: {} });
  expect(callsOf('links')).toEqual([]);
  await open({ params: { uri: 'zuvep://mes-factures' } });
  expect(callsOf('links')).toEqual([['open', 'zuvep://mes-factures']]);
  expect(stores.webviewStore.params.uri).toBe('');
});

test('some pages open in the browser: by their key, or where the operator says so', async () => {
  await open({ params: { uriKey: 'mandatSepa' }, tagParams: { nomclic: 'Mandat', categorieclic: 'Compte' } });
  expect(callsOf('links')).toEqual([
    ['open', expect.stringMatching(/^https:.*xitiappid=browser-1&appli=true$/)],
  ]);
  expect(callsOf('tagManager')).toHaveLength(1);

  const { distantConfigStore } = stores;
  const params = { uri: `${site}/partenaires/offre?nom=caf%C3%A9` };
  distantConfigStore.setDistantConfig({
    data: { parameters: { urlsExternalLinkFallBack: ['/partenaires/'] } },
    version: fileVersion(),
  });
  await open({ params });
  expect(stores.webviewStore.params.uri).toContain('/partenaires/offre');

  phone.journal.length = 0;
  distantConfigStore.setDistantToggles([{ name: flag.ENABLE_URL_FALLBACK, enabled: true }]);
  await open({ params });
  await new Promise((resolve) => setTimeout(resolve));
  const [[, address] = []] = callsOf('links');
  expect(Object.fromEntries(new URL(String(address)).searchParams)).toEqual({
    service: `${site}/partenaires/offre?nom=caf%C3%A9&xitiappid=browser-1`,
    tgtid: 'TGT-1',
  });
});

test('the page gets the customer’s consents, and the screen’s tag is sent once it is closed', async () => {
  await phone.giveConsent({ PRIVACY_VEN_33: '1' });
  await open({ params: { uriKey: 'onlineStore', title: 'Boutique' }, pageParams: bill });
  expect(stores.webviewStore.params).toMatchObject({
    jsonPrivacy: '{"PRIVACY_VEN_33":"1"}',
    title: 'Boutique',
  });
  stores.webviewStore.close();
  stores.webviewStore.close();
  expect(callsOf('tagManager')).toEqual([['send', expect.objectContaining({ event: 'page_view', ...bill })]]);
});

test('what a page in the browser may change is read on the return to the application', async () => {
  const read = jest.fn();
  const end = onPagesLeft('anything', read);
  await open({ params: { uriKey: 'mandatSepa' } });
  expect(read).not.toHaveBeenCalled();
  for (const play of [phone.toBackground, phone.toForeground, phone.toBackground, phone.toForeground]) play();
  expect(read).toHaveBeenCalledTimes(1);
  end();
});

test('a document that the page sends is opened, and the page left', async () => {
  await open({ params: { uriKey: 'onlineStore' } });
  const { onLoadEnd, onShouldStartLoad } = stores.webviewStore;
  const soon = () => new Promise((resolve) => setTimeout(resolve, 50));
  const injectJavaScript = jest.fn<void, [string]>();
  runInAction(() => (stores.webviewStore.webviewRef = { injectJavaScript } as unknown as WebPageHandle));
  expect(onShouldStartLoad?.(`${site}/boutique`)).toBe(true);
  const sent = encodeURIComponent('data:application/pdf;base64,JVBERg==');
  // Only the script that was asked for the document knows where to send it.
  expect(onShouldStartLoad?.(`rn-message://${sent}`)).toBe(false);
  onLoadEnd?.('blob:a');
  await soon();
  expect(callsOf('files')).toEqual([]);
  const [, address] = /'(rn-message:[^']+)'/.exec(injectJavaScript.mock.calls[0]![0])!;
  expect(onShouldStartLoad?.(`${address}${sent}`)).toBe(false);
  await soon();
  const [written, opened] = callsOf('files');
  expect(written).toEqual([
    'writeBase64',
    'caches',
    expect.stringMatching(/^ZadodevuZuvorar_[\w-]{36}\.pdf$/),
  ]);
  expect(opened).toEqual(['openPdf', expect.stringContaining(String(written?.[2]))]);
  expect(stores.webviewStore.params.uri).toBe('');
  expect(stores.kaleon.traceError).not.toHaveBeenCalled();
});

test('a page whose entry is taken back at once does not open, and the screen stays', async () => {
  const onClose = jest.fn();
  const opening = open({ params: { uriKey: 'onlineStore' }, onClose });
  play('pressBack');
  await opening;
  expect(callsOf('backButton')).toEqual([['press', { isHandled: true }]]);
  expect(stores.webviewStore.params.uri).toBe('');
  expect(onClose).toHaveBeenCalled();
});

test('a page that is taken back before its window is there closes, and the screen stays', async () => {
  await open({ params: { uriKey: 'onlineStore' } });
  expect(stores.webviewStore.isOccupied).toBe(true);
  play('pressBack');
  expect(callsOf('backButton')).toEqual([['press', { isHandled: true }]]);
  expect(stores.webviewStore.isOccupied).toBe(false);
});

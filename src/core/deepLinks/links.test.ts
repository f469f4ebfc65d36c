/*
 * Follows links from plain text to opening: parameters are joined and removed, the configured
 * table and notice templates yield a target, and the last groups open it. Openings are read back
 * from a shared journal, where only the latest one counts. Toggles sit in a variable that is
 * emptied before each test, and `remote` reads it at every call, so a test switches one on by
 * assigning a new list.
 */
import { updateAppConfig } from '@/core/config/appConfig';
import { journal } from '@/platform/standIn/outsideWorld';

import { extractPlaceholders, getUrlFromConfig } from './getUrlFromConfig';
import { identifyRoute, RedirectRouteType } from './identifyRoute';
import { withoutParameters, withParameters } from './linkParts';
import { openJsonmlLink } from './openJsonmlLink';
import { openLink } from './openLink';

const { Internal, Webview } = RedirectRouteType;
const lastOpened = () => journal().findLast(({ facility }) => facility === 'links')?.details[0];

let toggles: string[] = [];
const remote = { isToggleActive: (name: string) => toggles.includes(name) };
beforeEach(() => (toggles = []));

test('parameters join and leave a link that keeps the rest as it was written', () => {
  // Braces, an escaped plus, a parameter without a value and a fragment are what a URL parser
  // could rewrite or misplace. New pairs must land before the "#".
  const link = 'https://a.example/{id}?x=%2B&flag#end';
  expect(withParameters(link, { 'é b': '1&2', none: undefined })).toBe(
    'https://a.example/{id}?x=%2B&flag&%C3%A9%20b=1%262#end',
  );
  expect(withoutParameters(link, 'x')).toBe('https://a.example/{id}?flag#end');
  // Once its last pair is gone, the link must lose its "?" too.
  expect(withoutParameters('a?x=1', 'x')).toBe('a');
});

describe('the table of links', () => {
  // The value is in mixed case because both sides are compared in lower case. Nothing supplies
  // `other`, so that placeholder has to survive in the results.
  const line = {
    type: 'QRV',
    value: 'Ma-Ligne',
    target: 'zuvep://ma-conso/{contractId}/{other}',
    title: 'L',
  };
  beforeAll(() =>
    updateAppConfig({
      deeplinks: {
        items: [
          line,
          {
            type: 'HTTPS',
            value: '/a',
            target: 'zuvep://a',
            optional: { toggleName: 'b', target: 'zuvep://b?c=d' },
          },
        ],
      },
    }),
  );

  // For "/a/45/more" the contract is 45 and the path is cut before "/45", which leaves "/a" to
  // look up. An `idContrat` is decoded and then encoded again, so "../home" stays one segment of
  // the target. The plain http row finds its entry only where `isAndroid` is true.
  test.each([
    ['zuvep://ma-ligne/123?x=1', 'zuvep://ma-conso/123/{other}?x=1&titre=L'],
    [
      'zuvep://MA-LIGNE/?idContrat=..%2Fhome',
      'zuvep://ma-conso/..%2Fhome/{other}?idContrat=..%2Fhome&titre=L',
    ],
    ['zuvep://ma-ligne', 'zuvep://ma-conso/{contractId}/{other}?titre=L'],
    ['https://www.valmorin.example/a/45/more?e=f', 'zuvep://a?e=f'],
    ['http://www.valmorin.example/a/', 'zuvep://a'],
    ['https://www.valmorin.example/A/b', 'zuvepwvs://www.valmorin.example/A/b'],
    ['http://other.example/a', 'http://other.example/a'],
    ['tel:3900', 'tel:3900'],
  ])('%s leads to %s', (link, url) => {
    expect(getUrlFromConfig(link, remote).url).toBe(url);
  });

  test('another target holds while a toggle is on', () => {
    toggles = ['b'];
    expect(getUrlFromConfig('https://www.valmorin.example/a?e=f', remote).url).toBe('zuvep://b?c=d&e=f');
  });
});

test('placeholders are names between braces', () => {
  expect(extractPlaceholders('a/{contractId}?b={id_2}&c={not this}')).toEqual(['contractId', 'id_2']);
});

test.each([
  ['zuvep://ma-conso/{id}?n={nom}', { type: Internal, url: 'zuvep://ma-conso/12?n=L%C3%A9o' }],
  ['{UKTO}/factures/{id}', { type: Webview, url: 'https://www.valmorin.example/mon-compte/factures/12' }],
  [
    'uriconfig://invoicesList',
    { type: Webview, url: { uriKey: 'invoicesList', uriParams: { id: '12', nom: 'Léo' } } },
  ],
  ['uriconfig://elsewhere', { type: Webview, url: { uriKey: 'home' } }],
  ['http://www.valmorin.example', null],
  ['{OTHER}/factures', null],
  [undefined, null],
])('the link %s of a notice is recognised', (link, route) => {
  expect(identifyRoute({ id: '12', nom: 'Léo' }, link)).toEqual(route);
});

test.each<[Parameters<typeof openLink>, string]>([
  [['zuvep://home?a=b', 'https://a.example', 'Home'], 'zuvep://home?a=b&parentScreen=Home'],
  [['zuvep://home'], 'zuvep://home'],
  [['other://home', 'https://a.example', 'Home'], 'https://a.example?param=Home'],
  [['other://home', '', 'Home'], 'nothing'],
  [['other://home', undefined, 'Home'], 'nothing'],
])('%j opens %s', async (request, opened) => {
  // Puts a known entry last in the journal. If the request then opens nothing, this one is still
  // the latest, rather than a leftover of the previous row.
  await openLink('zuvep://nothing');
  await openLink(...request);
  expect(lastOpened()).toBe(opened === 'nothing' ? 'zuvep://nothing' : opened);
});

describe('the link of a banner', () => {
  const lines = { currentContractId: '1' };
  // Its calls add up within this group: the count of two below includes both earlier openings, and
  // the next test has to clear them first.
  const openPage = jest.fn(async () => {});
  const kaleon = { traceError: jest.fn() };
  const open = (link: string, title?: string) => openJsonmlLink(link, lines, remote, openPage, kaleon, title);

  test('opens a page inside the application, unless the operator wants it outside', async () => {
    const uri = 'https://www.valmorin.example/offre/77?q=a';
    await open(uri);
    expect(openPage).toHaveBeenLastCalledWith({ params: { uri, title: 'Rien que pour vous' } });
    expect(lines.currentContractId).toBe('77');
    await open(uri, 'Offre');
    expect(openPage).toHaveBeenLastCalledWith({ params: { uri, title: 'Offre' } });
    toggles = ['enable-perplexity-webview-home-banner'];
    await open(uri);
    expect(lastOpened()).toBe(uri);
    expect(openPage).toHaveBeenCalledTimes(2);
  });

  test('leaves the pages of others to the browser', async () => {
    openPage.mockClear();
    // The `titre` must still be there: the browser gets the address as it was sent, not the one
    // whose title was taken out for the web view.
    await open('https://partner.example/offre?titre=Offre');
    expect(lastOpened()).toBe('https://partner.example/offre?titre=Offre');
    expect(openPage).not.toHaveBeenCalled();
  });

  test('goes by the system to everything else, and fails in silence', async () => {
    await open('zuvep://options');
    expect(lastOpened()).toBe('zuvep://options');
    // The toggle is off again here, so the operator's page does reach `openPage`, whose rejection
    // must end in the log.
    openPage.mockRejectedValueOnce(new Error('No page'));
    await open('https://www.valmorin.example/');
    expect(kaleon.traceError).toHaveBeenCalledWith(new Error('No page'), 'openJsonmlLink');
  });
});

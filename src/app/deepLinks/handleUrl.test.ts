import { runInAction } from 'mobx';

import { updateAppConfig } from '@/core/config/appConfig';
import { stateAppFlow } from '@/core/enums';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { tagManager } from '@/platform/tagManager';
import { journal, play } from '@/platform/standIn/outsideWorld';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { claire } from '../../../operator/people/claire';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { handleUrl } from './handleUrl';

const openPage = jest.fn(async () => {});
const operator = new Operator();
let stores: RootStore;
const handle = (link: string) => handleUrl(link, stores, openPage);

const home = 'zuvep://home';
const [firstMobile, digital, lastMobile, box] = ['81001001', '81001002', '81001006', '81001004'];

function signIn() {
  stores.authStore.setAuthToken(tokensOf(operator).issue('810010').accessToken);
  stores.authStore.setIdPersonne('810010');
  runInAction(() => {
    stores.lineSelectoreStore.lineSelectorData = claire().person;
    stores.lineSelectoreStore.storeStatus = StoreStatus.ONLINE;
    stores.homeStore.authenticatedNavigatorLoaded = true;
  });
  stores.notificationsStore.list.set({ items: [] });
  stores.appFlowStore.setAppFlowState(stateAppFlow.USER_WITH_DATA);
}

const linesWithout = (id: string) => {
  const items = claire().person.contratsSignes?.items?.filter((line) => line.id !== id);
  return { contratsSignes: { items } };
};

beforeEach(async () => {
  openPage.mockClear();
  // No box is near.
  play('network', { type: 'cellular' });
  operator.reset();
  stores = await operatorStores(operator);
  stores.appFlowStore.setSplashHidden();
  stores.appFlowStore.setIsFirstLaunch(false);
});

afterEach(() => expect(stores.deepLinkStore.isHomeTrackingDisabled).toBe(false));

describe('before the customer is there', () => {
  test.each(['zuvep://mes-factures', 'https://www.valmorin.example/mon-compte/factures?idContrat=1'])(
    '%s waits for them',
    async (link) => {
      expect(await handle(link)).toBeUndefined();
      expect(stores.deepLinkStore.deepLink).toBe(link);
    },
  );

  test('a web page opens as soon as there are screens', async () => {
    const link = 'https://www.valmorin.example/aide?a=%2F&adj_redirect=b&titre=Aide&adj_fallback=c';
    stores.appFlowStore.splashHidden = false;
    expect(await handle(link)).toBeUndefined();
    expect(stores.deepLinkStore.unAuthenticatedDeeplink).toBe(link);
    expect(openPage).not.toHaveBeenCalled();

    stores.appFlowStore.setSplashHidden();
    expect(await handle(link)).toBeUndefined();
    const params = { title: 'Aide', uri: 'https://www.valmorin.example/aide?a=%2F' };
    expect(openPage).toHaveBeenCalledWith({ params });
  });

  test('a link to the signed-out screens is followed at once', async () => {
    const link = 'zuvep://interstitial/createAccount';
    expect(await handle(link)).toBe(link);
  });

  test('the end of a sign-out is no link, and one about signing in does not wait', async () => {
    stores.webviewStore.updateUrl('https://www.valmorin.example');
    expect(await handle('zuvep://www.valmorin.example/logout?state=1')).toBeUndefined();
    expect(stores.webviewStore.params.uri).toBe('');
    expect(await handle('zuvep://auth/premiere-connexion')).toBe('zuvep://interstitial');
    expect(stores.deepLinkStore.deepLink).toBe('');
  });
});

describe('a signed-in customer', () => {
  beforeEach(signIn);

  test.each([
    [`zuvep://depassement-forfait/${lastMobile}`, `zuvep://depassement-forfait/${lastMobile}`, lastMobile],
    ['zuvep://depassement-forfait/81002001', home, box],
    ['zuvep://forfait', `zuvep://offres/${firstMobile}/OfferScreen`, firstMobile],
  ])('who looks at the box and opens %s goes to %s', async (link, target, line) => {
    runInAction(() => (stores.lineSelectoreStore.currentContractId = box));
    expect(await handle(link)).toBe(target);
    expect(stores.lineSelectoreStore.currentContractId).toBe(line);
  });

  test.each([
    [home, home],
    ['zuvep://infos-perso?a=b', 'zuvep://infos-perso?a=b'],
    ['https://www.valmorin.example/mon-compte/factures/?a=b%26c', 'zuvep://mes-factures?a=b%26c'],
    ['https://go.valmorin.example/infos-perso?a=b', 'zuvep://infos-perso?a=b'],
    ['https://go.valmorin.example/', undefined],
    ['zuvep://forfait/plus', `zuvep://offres/${firstMobile}/OfferScreen`],
    ['zuvep://gerer-les-pauses', 'zuvep://gestion-kubo'],
    ['zuvep://rattacher-ma-ligne', 'zuvep://rattacher-ma-ligne'],
    ['zuvep://depassement-forfait', `zuvep://depassement-forfait/${firstMobile}`],
    // Nobody has a technician's visit yet.
    ['zuvep://uberisation', home],
    [
      'https://www.valmorin.example/2024/01?q=1',
      'zuvep://webview/www.valmorin.example/https%3A%2F%2Fwww.valmorin.example%2F2024%2F01%3Fq%3D1',
    ],
  ])('who opens %s goes to %s', async (link, target) => {
    expect(await handle(link)).toBe(target);
    expect(stores.lineSelectoreStore.currentContractId).toBe(firstMobile);
    expect(stores.deepLinkStore.isInteractionStudioHomeBannerDisabled).toBe(link !== home);
  });

  const site = 'https://www.valmorin.example/mon-compte';
  test.each([
    `zuvep://ma-conso/${lastMobile}`,
    `zuvep://ma-conso?idContrat=${lastMobile}`,
    `zuvep://forfait/${lastMobile}`,
    `${site}/conso/${lastMobile}`,
    `${site}/conso?idContrat=${lastMobile}`,
    `${site}/lignes/${lastMobile}`,
  ])('sees by %s the line that it names', async (link) => {
    expect(await handle(link)).not.toBe(home);
    expect(stores.lineSelectoreStore.currentContractId).toBe(lastMobile);
  });

  test.each([
    ['zuvep://ma-conso/81002001', home],
    ['zuvep://boost-data?idContrat=81002001', home],
    ['zuvep://renommer-ma-ligne/81002001', home],
    [`${site}/lignes/81002001`, home],
    // These numbers are no contracts, or may be of one that has ended.
    ['zuvep://chat/12', 'zuvep://chat/12'],
    [`${site}/factures/12`, 'zuvep://mes-factures'],
    ['zuvep://restitution-equipement/81010002', 'zuvep://restitution-equipement/81010002'],
  ])('who opens %s, which names no line of theirs, goes to %s', async (link, target) => {
    expect(await handle(link)).toBe(target);
    expect(stores.lineSelectoreStore.currentContractId).toBe(firstMobile);
  });

  test.each([
    ['', digital, 'zuvep://esim-install'],
    // Whoever names a line means it, also when only another one's eSIM waits.
    [`?idContrat=${lastMobile}`, lastMobile, `zuvep://esim-install?idContrat=${lastMobile}`],
    [`?idContrat=${firstMobile}`, firstMobile, 'zuvep://mes-commandes'],
  ])('who opens zuvep://esim-install%s sees line %s', async (query, line, target) => {
    for (const contractId of [digital, lastMobile])
      stores.myLinesStore.details.simList
        .at(contractId)
        .set({ contractId, iccid: contractId, support: 'ESIM_DIGITALE', etatPlateforme: 'PUBLIE' });
    expect(await handle(`zuvep://esim-install${query}`)).toBe(target);
    expect(stores.lineSelectoreStore.currentContractId).toBe(line);
  });

  test.each(['', `?idContrat=${digital}`])(
    'who opens zuvep://esim-install%s gets there, though their SIM card could not be read',
    async (query) => {
      for (const { id } of stores.lineSelectoreStore.contracts!)
        stores.myLinesStore.details.simList.at(id).reset();
      operator.switches.turn({ on: 'ConsulterSim', do: 'failing' });
      expect(await handle(`zuvep://esim-install${query}`)).toBe(`zuvep://esim-install${query}`);
    },
  );

  test('who waits too long for their SIM cards gets to the installation all the same', async () => {
    jest.useFakeTimers({ advanceTimers: true });
    operator.switches.turn({ on: 'ConsulterSim', do: 'silent' });
    const handled = handle('zuvep://esim-install');
    await jest.advanceTimersByTimeAsync(5000);
    expect(await handled).toBe('zuvep://esim-install');
    jest.useRealTimers();
  });

  test('who has no eSIM to install sees its order, or else their SIM card', async () => {
    const lines = linesWithout(digital);
    runInAction(() => (stores.lineSelectoreStore.lineSelectorData = lines));
    // Somebody else asks for them anew meanwhile.
    operator.switches.turn({ on: 'ConsulterSim', do: 'slow', milliseconds: 20 });
    stores.myLinesStore.markDetailsStale();
    setTimeout(() => stores.myLinesStore.markDetailsStale(), 10);
    expect(await handle('zuvep://esim-install')).toBe('zuvep://mes-commandes');
    const items = lines.contratsSignes.items?.filter(({ numeroTel }) => numeroTel);
    runInAction(() => {
      stores.lineSelectoreStore.lineSelectorData = { contratsSignes: { items } };
      stores.lineSelectoreStore.currentContractId = box;
    });
    expect(await handle('zuvep://esim-install')).toBe('zuvep://mes-equipements');
    expect(stores.lineSelectoreStore.currentContractId).toBe(firstMobile);
  });

  test.each(['gestion-kubo/12', 'gerer-les-pauses', 'modifier-mdp-wifi', 'voir-mes-equipements'])(
    'who has no home box is led home by zuvep://%s, but not as long as lines are missing',
    async (path) => {
      const mobile = claire().person.contratsSignes!.items!.slice(0, 1);
      runInAction(() => (stores.lineSelectoreStore.lineSelectorData = { contratsSignes: { items: mobile } }));
      expect(await handle(`zuvep://${path}`)).toBe(home);
      runInAction(() => (stores.lineSelectoreStore.hasLostLines = true));
      expect(await handle(`zuvep://${path}`)).toMatch('zuvep://gestion-kubo');
    },
  );

  test.each([
    ['that came since the last run', StoreStatus.OFFLINE],
    ['that came since the lines were read', StoreStatus.ONLINE],
  ])('sees the line %s', async (_, status) => {
    runInAction(() => {
      stores.lineSelectoreStore.lineSelectorData = linesWithout(lastMobile);
      stores.lineSelectoreStore.storeStatus = status;
    });
    const handled = handle(`zuvep://ma-conso/${lastMobile}`);
    if (status === StoreStatus.OFFLINE) setTimeout(signIn, 20);
    expect(await handled).toBe(`zuvep://ma-conso/${lastMobile}`);
    expect(stores.lineSelectoreStore.currentContractId).toBe(lastMobile);
  });

  test('gets to a web page at once, whatever the number in its address', async () => {
    expect(await handle('https://www.valmorin.example/actualites/2026')).toMatch(/^zuvep:\/\/webview/);
    expect(operator.asked('LineSelector')).toEqual([]);
  });

  test('who presses two notices gets to what the second is about', async () => {
    stores.notificationsStore.list.reset();
    const first = handle('zuvep://uberisation');
    expect(await handle('zuvep://mes-factures')).toBe('zuvep://mes-factures');
    stores.notificationsStore.list.set({ items: [] });
    expect(await first).toBeUndefined();
  });

  test('gets to a link about their box', async () => {
    await handle('zuvep://options-FAI');
    expect(stores.lineSelectoreStore.currentContractId).toBe(box);
  });

  test('who lacks the line that a link needs sees no other one in its place', async () => {
    updateAppConfig({
      deeplinks: { items: [{ type: 'QRV', value: 'promo', target: 'zuvep://options', needs: ['faiLine'] }] },
    });
    runInAction(() => (stores.lineSelectoreStore.lineSelectorData = linesWithout(box)));
    expect(await handle('zuvep://promo')).toBe(home);
  });

  test('reaches the system by what is no link of the application', async () => {
    expect(await handle('tel:3900')).toBeUndefined();
    expect(journal().at(-1)).toEqual({ facility: 'links', call: 'open', details: ['tel:3900'] });
  });

  test('brings with a link what it carries', async () => {
    const send = jest.spyOn(tagManager, 'send');
    updateAppConfig({
      deeplinks: { items: [{ type: 'QRV', value: 'promo', target: 'zuvep://options', needs: ['faiLine'] }] },
    });
    await handle('zuvep://promo?code=abc&utm_source=mail&campagneAirship=Noel');
    expect(stores.deepLinkStore).toMatchObject({ queryParams: 'abc', utmParams: { utm_source: 'mail' } });
    expect(stores.lineSelectoreStore.currentContractId).toBe(box);
    expect(send.mock.calls).toEqual([
      [expect.objectContaining({ nomclic: 'Noel', categorieclic: 'Airship_messages_in_app' })],
    ]);
    await handle('zuvep://infos-perso');
    expect(stores.deepLinkStore.utmParams.utm_source).toBeUndefined();
  });
});

test('a customer whose lines are still on their way waits for them', async () => {
  runInAction(() => (stores.homeStore.authenticatedNavigatorLoaded = true));
  stores.appFlowStore.setAppFlowState(stateAppFlow.USER_WITH_GLOBAL_DATA);
  await handle('zuvep://rattacher-ma-ligne');
  expect(stores.deepLinkStore.deepLink).toBe('zuvep://rattacher-ma-ligne');
});

describe.each([
  ['signed out', () => {}],
  ['signed in', signIn],
])('%s, no other site gets into the web view', (_, prepare) => {
  const evil = 'https://evil.example';
  const asRoute = (address: string) => `zuvep://webview/Paiement/${encodeURIComponent(address)}`;
  const same = (address: string) => [address, [address]] as const;

  test.each([
    [asRoute(`${evil}/?a=%2F`), [`${evil}/?a=%2F`]],
    ['zuvep://webview/Paiement/https:%2F%2Fevil.example', [evil]],
    ['https://go.valmorin.example/webview/Paiement/https%3A%2F%2Fevil.example', [evil]],
    ['zuvepwvs://evil.example', [evil]],
    [asRoute('http://www.valmorin.example'), ['http://www.valmorin.example']],
    same(`${evil}/mon-compte/factures?titre=Paiement&adj_redirect=a`),
    same('http://www.valmorin.example/boutique'),
    same('https://www.valmorin.example.evil.example'),
    same('https://evilvalmorin.example'),
    same('https://www.valmorin.example@evil.example'),
    same('https://evil.example\\@www.valmorin.example'),
    same('https://evil.example#.valmorin.example'),
    ['zuvepwvs://javascript:alert(1)', []],
  ] as const)('%s has the browser open %j', async (link, opened) => {
    prepare();
    const before = journal().length;
    expect(await handle(link)).toBeUndefined();
    const calls = journal()
      .slice(before)
      .filter(({ facility }) => facility === 'links');
    expect(calls.flatMap(({ details }) => details)).toEqual(opened);
    expect(openPage).not.toHaveBeenCalled();
    expect(stores.deepLinkStore).toMatchObject({ deepLink: '', unAuthenticatedDeeplink: '' });
  });
});

test.each([
  ['waits for the screen that signs in', () => {}, 'zuvep://auth?code=abc'],
  ['is of no use to somebody who is in', () => stores.authStore.setAuthToken('at'), ''],
])('a code that starts the application %s, and the browser knows somebody', async (_, prepare, end) => {
  prepare();
  stores.appFlowStore.setInappbrowserLogout();
  expect(await handle('zuvep://auth?code=abc')).toBeUndefined();
  expect(stores.deepLinkStore.signInEnd).toBe(end);
  expect(stores.appFlowStore.isInappbrowserLogout).toBe(false);
});

test.each([
  ['zuvep://ma-conso', 'zuvep://mes-lignes'],
  ['zuvep://forfait', 'zuvep://mes-lignes'],
  [`zuvep://changement-forfaits/${firstMobile}`, 'zuvep://mes-lignes'],
  ['zuvep://mes-factures', 'zuvep://mes-factures'],
  ['zuvep://restitution-equipement', 'zuvep://restitution-equipement'],
])('%s leads a former customer to %s', async (link, target) => {
  signIn();
  runInAction(() => (stores.authStore.isCancelledCustomers = true));
  expect(await handle(link)).toBe(target);
});

/*
 * Tests the personalised banner from its request to the screen, with real stores for cached
 * banners, consent and deep links, and with the engagement platform's `send` replaced. `answer`
 * sets what a request brings, so it comes before `show`, which draws the banner and lets the
 * request settle. `scrollBannerTo` then gives the view a place in the window, and `tagged` reads
 * back the positions sent for one kind of tag. Fake timers run in each test, so waiting goes
 * through `settle`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type { View } from 'react-native';

import { InViewProvider } from '@/components/inView/InViewProvider';
import { DeepLinkStore } from '@/core/deepLinks/DeepLinkStore';
import { hydrate } from '@/core/persistence/hydrate';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { announceRenewal } from '@/core/session/recoveries';
import { TagCoType } from '@/core/tags/enums';
import { TagCoPrivacyStore } from '@/modules/tagCommanderPrivacy/TagCoPrivacyStore';
import { bannerTags } from '@/design/editions/bannerTags';
import { engagement } from '@/platform/engagement';
import { links } from '@/platform/links';
import { showScreen } from '@/testing/showScreen';

import { InteractionStudioStore } from '../InteractionStudioStore';
import { keyBanner } from '../keyBanner';
import { InteractionStudio } from './InteractionStudio';

const key = keyBanner.HOME_BANNER;
/**
 * A position that starts with `_` is put after the banner's `analyticsName`, so `_1` becomes
 * `App_home_bas_1`; the second is already whole and stays as it is. The third link has a
 * `javascript:` address, which must be neither tagged nor opened when pressed.
 */
const twoLinks = [
  'Box',
  {},
  ['Button', { to: 'zuvep://mes-factures', analytics: { position: '_1', nom: 'factures' } }, 'Mes factures'],
  ['Link', { to: 'zuvep://contact', analytics: { position: 'App_home_bas_2' } }, 'Contact'],
  ['Link', { to: 'javascript:alert(1)' }, 'Piège'],
];
/**
 * The positions of the first two links, then the bare `analyticsName`: three tags for one visit.
 */
const positions = ['App_home_bas_1', 'App_home_bas_2', 'App_home_bas'];

/**
 * Advancing by zero milliseconds lets pending promises go on, and `act` applies the state changes
 * that they cause.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(0));
/**
 * A second call replaces the first answer, because spying again on a spied method returns the same
 * spy.
 */
const answer = (content: unknown) =>
  jest.spyOn(engagement, 'send').mockResolvedValue({ optimizations: [{ data: JSON.stringify(content) }] });

async function show({
  flag = true,
  consent = '1',
  interactionStudioStore = new InteractionStudioStore(),
} = {}) {
  const stores = {
    authStore: { idPerson: 'P1' },
    deepLinkStore: new DeepLinkStore(),
    distantConfigStore: { isToggleActive: () => false },
    interactionStudioStore,
    kaleon: { traceError: jest.fn() },
    lineSelectoreStore: {},
    tagCoPrivacyStore: new TagCoPrivacyStore(),
    tagCoStore: { sendTag: jest.fn<void, [TagCoType, { position: string }]>() },
  };
  // Set before the first drawing, so that the first request already depends on it.
  stores.tagCoPrivacyStore.setPrivacy({ PRIVACY_VEN_102: consent });
  const Screen = () => (
    <InViewProvider>
      <InteractionStudio
        interactionEndPoint="home_banner_interaction_path"
        analyticsName="App_home_bas"
        traceErrorScreenName="HomeScreen"
        pageParams={{ page: 'Homepage' }}
        bannerKey={key}
        cacheKey={key}
        flag={flag}
        isHomeCustomizedBanner
      />
    </InViewProvider>
  );
  const visit = showScreen(Screen, stores);
  await settle();
  const tagged = (kind: TagCoType) =>
    stores.tagCoStore.sendTag.mock.calls
      .filter(([sent]) => sent === kind)
      .map(([, { position }]) => position);
  return { ...stores, ...visit, tagged };
}

/**
 * The measured place is replaced because tests have no real layout. The layout event makes
 * `FollowedView` call `checkAllInView`, which reads the new place: a top of 100 is in sight, 5000
 * is not.
 */
function scrollBannerTo(top: number) {
  const { instance: view } = screen.UNSAFE_getByProps({ testID: key }) as { instance: View };
  jest.spyOn(view, 'measureInWindow').mockImplementation((tell) => tell(0, top, 300, 100));
  fireEvent(screen.getByTestId(key), 'layout');
}

/**
 * This title comes from `HomeCustomizedBanner`, so it is there only when the frame is drawn.
 */
const hasFrame = () => screen.queryByText('Rien que pour vous') !== null;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// Both cases send nothing, but they leave different traces: a switched-off banner has no cache
// entry, while a refused consent is kept as fetched, without content.
test.each([
  ['is switched off', { flag: false }, undefined],
  ['has no consent', { consent: '0' }, { isFetched: true, analyticsList: [] }],
])('a banner that %s is not asked for', async (_name, given, cached) => {
  const send = answer(twoLinks);
  const { interactionStudioStore } = await show(given);
  expect(send).not.toHaveBeenCalled();
  expect(hasFrame()).toBe(false);
  expect(interactionStudioStore.getBannerFromCache(key)).toEqual(cached);
});

test('a banner goes, and is forgotten, with the consent', async () => {
  const send = answer(twoLinks);
  const { interactionStudioStore, tagCoPrivacyStore } = await show();
  expect(hasFrame()).toBe(true);
  act(() => tagCoPrivacyStore.setPrivacy({ PRIVACY_VEN_102: '0' }));
  await settle();
  expect(hasFrame()).toBe(false);
  expect(interactionStudioStore.getBannerFromCache(key)?.jsonML).toBeUndefined();
  // Withdrawing the consent empties the cached banner without a second request.
  expect(send.mock.calls).toEqual([['/accueil/bas', { Idpu: 'P1' }]]);
});

test('each link is counted once per visit, when it can be seen', async () => {
  answer(twoLinks);
  const { tagged, leave, comeBack, openWebPage, closeWebPage } = await show();
  const impressions = () => tagged(TagCoType.AUTOPROMO_IMP);
  scrollBannerTo(5000);
  expect(impressions()).toEqual([]);
  // The banner comes into sight twice, yet each position is counted once.
  for (const top of [100, 5000, 100]) scrollBannerTo(top);
  leave();
  expect(impressions()).toEqual(positions);
  comeBack();
  expect(impressions()).toHaveLength(6);
  openWebPage();
  closeWebPage();
  // Coming back to the screen and closing a web page each start a new visit, so the count goes
  // from 3 to 6 to 9.
  expect(impressions()).toHaveLength(9);
});

test('a renewal of the session brings another one to a screen that stays open for weeks', async () => {
  answer(['Text', {}, 'Offre de mai']);
  await show();
  answer(['Text', {}, 'Offre de juin']);
  announceRenewal();
  await settle();
  expect(screen.queryByText('Offre de mai')).toBeNull();
  expect(screen.getByText('Offre de juin')).toBeOnTheScreen();
});

test('nothing is counted while a link leads elsewhere', async () => {
  answer(twoLinks);
  const { tagged, deepLinkStore } = await show();
  const disable = (isDisabled: boolean) =>
    act(() => void runInAction(() => (deepLinkStore.isInteractionStudioHomeBannerDisabled = isDisabled)));
  // The flag is set before the banner comes into sight. Lifting it sends the tags without another
  // scroll.
  disable(true);
  scrollBannerTo(100);
  expect(tagged(TagCoType.AUTOPROMO_IMP)).toEqual([]);
  disable(false);
  expect(tagged(TagCoType.AUTOPROMO_IMP)).toEqual(positions);
});

test('after a restart the kept banner shows before any answer, and its links are tagged and opened', async () => {
  const restored = async () => {
    const store = new InteractionStudioStore();
    await hydrate('interactionStudioStore', store, {} as KaleonHandler);
    return store;
  };
  answer(twoLinks);
  await show({ interactionStudioStore: await restored() });
  await settle();
  screen.unmount();

  // This promise never settles, so what is drawn next can only come from the kept banner.
  jest.spyOn(engagement, 'send').mockReturnValue(new Promise(() => {}));
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  const { tagCoStore, tagged } = await show({ interactionStudioStore: await restored() });
  for (const text of ['Mes factures', 'Piège', 'Mes factures']) fireEvent.press(screen.getByText(text));
  expect(tagged(TagCoType.AUTOPROMO_CLIC)).toEqual(['App_home_bas_1', 'App_home_bas_1']);
  expect(tagCoStore.sendTag.mock.calls[0]![1]).toMatchObject({ nom: 'factures', page: 'Homepage' });
  expect(open.mock.calls).toEqual([['zuvep://mes-factures'], ['zuvep://mes-factures']]);
});

test('an answer that comes after a sign-out is dropped', async () => {
  // The real `arrive` is assigned when `send` is called, so it can be used only after `show`.
  let arrive = (_: null) => {};
  jest.spyOn(engagement, 'send').mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  const { authStore, interactionStudioStore } = await show();
  // `loadBanner` compares the person at the start with the one at the end; as `P1` is gone, it
  // writes nothing to the cache.
  authStore.idPerson = '';
  arrive(null);
  await settle();
  expect(interactionStudioStore.getBannerFromCache(key)).toBeUndefined();
});

test('texts beside elements are written as texts', async () => {
  // React Native refuses a bare string inside a view, so each of the two must get a text of its
  // own.
  answer(['div', {}, 'Avant', ['View', {}, 'Dedans', ['Divider', {}]]]);
  await show();
  expect(screen.getAllByText(/Avant|Dedans/)).toHaveLength(2);
});

test('of an unknown tag only the children are drawn', async () => {
  // The `iframe` gives way to its children, whereas `script` goes together with its content.
  answer(['iframe', { src: 'https://elsewhere.example' }, ['script', {}, 'alert(1)'], 'Bonjour']);
  await show();
  expect(screen.getByText('Bonjour')).toBeTruthy();
  expect(JSON.stringify(screen.toJSON())).not.toMatch(/iframe|elsewhere|alert/);
});

/**
 * Fails when React renders it, not when `draw` returns it, so the error reaches the boundary
 * around the view.
 */
function Broken(): never {
  throw new Error('It cannot be drawn');
}

test.each([
  ['request', () => jest.spyOn(engagement, 'send').mockRejectedValue(new Error('No answer'))],
  ['conversion', () => answer({ title: 'Bonjour' })],
  [
    'drawing',
    () => {
      answer(['Sticker', {}]);
      jest.spyOn(bannerTags, 'draw').mockReturnValue(<Broken />);
    },
  ],
])('a failed %s is traced, and leaves no frame', async (_name, prepare) => {
  // React also logs drawing errors to the console, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  prepare();
  const { kaleon } = await show();
  expect(hasFrame()).toBe(false);
  // Comparing the whole list of calls proves that each failure is traced exactly once.
  expect(kaleon.traceError.mock.calls).toEqual([
    [expect.any(Error), 'HomeScreen', { bannerInteractionPoint: '/accueil/bas' }],
  ]);
});

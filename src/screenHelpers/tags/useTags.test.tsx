import { renderHook } from '@testing-library/react-native';

import { DeepLinkStore } from '@/core/deepLinks/DeepLinkStore';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { TagCoStore } from '@/core/tags/TagCoStore';
import { tagManager } from '@/platform/tagManager';

import { useTags } from './useTags';

const page = {
  page: 'Fiche_kubo',
  pageCategorie: 'Information',
  parcours: 'Gestion_kubo',
  univers: 'Offre',
};
const pagePrecedente = '/Espace_client/Offre/Gestion_kubo/Fiche_kubo/';
const click = { actionclic: ActionClic.REDIRECTION, categorieclic: 'Home', nomclic: 'Aide' };

const send = jest.spyOn(tagManager, 'send');
const traceError = jest.fn();

function setUp() {
  const stores = {
    authStore: { isAuthent: false, idPerson: '' },
    deepLinkStore: new DeepLinkStore(),
    lineSelectoreStore: { contractIds: '2,1,' },
    tagCoStore: new TagCoStore({ traceError } as unknown as KaleonHandler),
  };
  const wrapper = ({ children }: { children: React.ReactNode }) => (
    <StoresContext value={stores as unknown as RootStore}>{children}</StoresContext>
  );
  const openScreen = () => renderHook(useTags, { wrapper });
  return { stores, openScreen, sendTags: openScreen().result.current.sendTags };
}

const sent = () => send.mock.calls.at(-1)?.[0];
const { PAGE, CLIC, IMP } = TagCoType;

beforeEach(() => {
  jest.useFakeTimers();
  send.mockClear();
});

test('a page tag names its page, and who is there', async () => {
  const { sendTags } = setUp();
  await sendTags(PAGE, { ...page, site: 'own', pageVariante: { ligneActive: false, ligneResilie: true } });
  expect(sent()).toEqual({
    ...page,
    event: PAGE,
    pagePrecedente,
    page_name: 'Fiche_kubo',
    pageVariante: '[ligneActive=false][ligneResilie=true]',
    env: 'PROD',
    site: 'Espace_client',
    techniqueVersionTck: '4',
    utilisateurConnexionStatut: 'false',
    clientIdContrat: '2,1,',
    utilisateurConnexionId: '',
  });
});

test('for half an hour, clicks belong to the page, and other tags only name it', async () => {
  const { stores, sendTags } = setUp();
  await sendTags(PAGE, page);
  jest.advanceTimersByTime(10 * 60_000);
  await sendTags(CLIC, { ...click, parcours: 'Autre' }, { page: 'Homepage', bloc: 'haut' });
  expect(sent()).toMatchObject({
    ...page,
    page: 'Homepage',
    bloc: 'haut',
    page_name: 'Homepage',
    pagePrecedente,
  });
  await sendTags(IMP, click);
  expect(sent()).toMatchObject({ ...click, pagePrecedente });
  expect(sent()).not.toHaveProperty('univers');
  jest.advanceTimersByTime(20 * 60_000);
  await sendTags(CLIC, click);
  expect(sent()).not.toHaveProperty('univers');
  expect(sent()).not.toHaveProperty('pagePrecedente');
  expect(stores.tagCoStore.latestPageParams).toBe(false);
});

test("a page's own parameters win over its fields, also in what is remembered of it", async () => {
  const { stores, sendTags } = setUp();
  await sendTags(PAGE, page, { univers: 'Aide' });
  expect(sent()).toMatchObject({
    univers: 'Aide',
    pagePrecedente: '/Espace_client/Aide/Gestion_kubo/Fiche_kubo/',
  });
  expect(stores.tagCoStore.latestPageParams).toMatchObject({ univers: 'Aide', env: 'PROD' });
});

test('a campaign goes out with the first page after its link, and nothing while the link is followed', async () => {
  const { stores, sendTags } = setUp();
  stores.deepLinkStore.isHomeTrackingDisabled = true;
  stores.deepLinkStore.setUtmParams({ utm_source: 'mail' });
  await sendTags(PAGE, page);
  expect(send).not.toHaveBeenCalled();
  expect(stores.tagCoStore.latestPageParams).toBe(false);
  stores.deepLinkStore.isHomeTrackingDisabled = false;
  await sendTags(CLIC, click);
  expect(sent()).not.toHaveProperty('utm_source');
  await sendTags(PAGE, page);
  expect(sent()).toMatchObject({ utm_source: 'mail' });
  await sendTags(PAGE, page);
  expect(sent()).not.toHaveProperty('utm_source');
});

test('a screen goes on saying who was there when it was opened', async () => {
  const { stores, openScreen, sendTags } = setUp();
  Object.assign(stores.authStore, { isAuthent: true, idPerson: '12' });
  await sendTags(CLIC, click);
  expect(sent()).toMatchObject({ utilisateurConnexionStatut: 'false' });
  await openScreen().result.current.sendTags(CLIC, click);
  expect(sent()).toMatchObject({ utilisateurConnexionStatut: 'true', utilisateurConnexionId: '12' });
});

test('a tag manager that fails bothers no screen', async () => {
  const { stores, sendTags } = setUp();
  send.mockRejectedValueOnce(new Error('No network'));
  await expect(sendTags(CLIC, click)).resolves.toBeUndefined();
  jest.spyOn(tagManager, 'userId').mockRejectedValueOnce(new Error('Not started'));
  await expect(stores.tagCoStore.getTCUserId()).resolves.toBe('');
  expect(traceError).toHaveBeenCalledTimes(2);
});

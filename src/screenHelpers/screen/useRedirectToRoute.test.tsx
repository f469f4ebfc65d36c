import { renderHook } from '@testing-library/react-native';

import { RedirectRouteType } from '@/core/deepLinks/identifyRoute';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { journal } from '@/platform/standIn/outsideWorld';
import { tagManager } from '@/platform/tagManager';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { useGoToWebView } from '../webPages/useGoToWebView';
import { useMailsRedirection } from '../webPages/useMailsRedirection';
import { useRedirectToRoute } from './useRedirectToRoute';

const { Internal, Webview } = RedirectRouteType;
let stores: RootStore;

const use = <Helper,>(hook: () => Helper): Helper =>
  renderHook(hook, { wrapper: ({ children }) => <StoresContext value={stores}>{children}</StoresContext> })
    .result.current;

beforeEach(async () => {
  stores = await operatorStores(new Operator());
});

/** The page on view, without what the operator's sites are told. */
const page = () => {
  const { title, uri } = stores.webviewStore.params;
  return [title, uri.replace(/\?.*/, '')];
};
const site = 'https://www.valmorin.example';

test('a notice leads to a page, by its address or its key, or into the application', async () => {
  const go = use(useRedirectToRoute);
  await go({ type: Webview, url: `${site}/a` }, 'Titre');
  expect(page()).toEqual(['Titre', `${site}/a`]);
  await go({ type: Webview, url: { uriKey: 'store' } }, 'Magasins');
  expect(page()).toEqual(['Magasins', `${site}/magasins`]);
  await go({ type: Internal, url: 'zuvep://home' }, 'Titre', 'Notifications');
  expect(journal().at(-1)?.details).toEqual(['zuvep://home?parentScreen=Notifications']);
});

test('mails open under their name, and the press is counted', async () => {
  const send = jest.spyOn(tagManager, 'send');
  await use(useMailsRedirection).handleMailsRedirection();
  expect(page()).toEqual(['Mes e-mails', `${site}/messagerie`]);
  expect(send).toHaveBeenCalledWith(expect.objectContaining({ nomclic: 'Icone_mail', page: 'Homepage' }));
});

test('a title among the parameters of a page wins', async () => {
  await use(useGoToWebView)({ title: 'A', uriKey: 'store', params: { title: 'B' } });
  expect(page()).toEqual(['B', `${site}/magasins`]);
});

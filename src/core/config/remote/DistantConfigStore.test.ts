import { autorun } from 'mobx';

import { remoteConfiguration } from '../../../../operator/backends/configuration';
import type { RemoteConfiguration } from '../../../../operator/backends/configuration';
import { Operator } from '../../../../operator/operator';
import { getAppConfig } from '@/core/config/appConfig';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { updateI18n } from '@/core/wording/dictionary';
import { t } from '@/core/wording/t';
import { device } from '@/platform/device';
import { operatorHttpClient } from '@/testing/operatorHttpClient';

import { DistantConfigStore } from './DistantConfigStore';
import { fileVersion } from './fileVersion';

const operator = new Operator();
const serve = (change: Partial<RemoteConfiguration>) =>
  Object.assign(operator.remember(remoteConfiguration), change);
const asked = (path: string) => operator.journal.filter((entry) => entry.path.startsWith(path));

const traceInfo = jest.fn();
const traceError = jest.fn();
const kaleon = { traceInfo, traceError } as unknown as KaleonHandler;

const httpClient = operatorHttpClient(operator);
const answers = httpClient.idle;
const createStore = () => new DistantConfigStore(kaleon, httpClient);

beforeEach(() => {
  operator.reset();
  jest.clearAllMocks();
});

test('remote texts and settings hold again when the service says that they are unchanged', async () => {
  serve({
    labels: { 'fr.common.remote': 'Bonjour', 'en.common.remote': 'Hello', 'fr.__proto__.odd': 'x' },
    application: { uri: { home: 'remote' } },
  });
  const store = createStore();
  store.fetch();
  await answers();
  expect(t('common.remote')).toBe('Bonjour');
  expect(getAppConfig().uri?.home).toBe('remote');
  expect(store.distantLabels?.data).toEqual({ fr: { common: { remote: 'Bonjour' } } });
  expect({}).not.toHaveProperty('odd');
  expect(traceInfo).toHaveBeenCalledWith('i18n changed etag', 'DistantConfigStore', {
    etag: store.etagLabels,
  });

  // As after a restart: the store has its fields back, the texts and the settings are the built-in ones.
  updateI18n({ fr: { common: { remote: 'Salut' } } });
  getAppConfig().uri!.home = 'built-in';
  store.fetch();
  await answers();
  expect(asked('/labels').map(({ status }) => status)).toEqual([200, 304]);
  expect(asked(`/application/${fileVersion()}`).map(({ status }) => status)).toEqual([200, 304]);
  expect(t('common.remote')).toBe('Bonjour');
  expect(getAppConfig().uri?.home).toBe('remote');
});

test('texts of another version are neither shown nor confirmed', async () => {
  const store = createStore();
  store.setDistantLabels({ data: { fr: { common: { old: 'Ancien' } } }, version: '13.2' });
  store.setEtagLabels('"old"');
  store.fetchLabels();
  await answers();
  expect(t('common.old')).toBe('');
  expect(asked('/labels')[0]?.headers).not.toHaveProperty('if-none-match');
});

test('without the service, the toggles last received hold', async () => {
  const store = createStore();
  store.setDistantToggles([{ name: 'enable-esim', enabled: true }]);
  operator.switches.turn({ on: '*', do: 'failing' });
  store.fetch();
  await answers();
  expect(store.isToggleActive('enable-esim')).toBe(true);
  expect(store.needToUpdateApp).toBe(false);
  expect((traceError.mock.calls as unknown[][]).map(([, context, details]) => [context, details])).toEqual([
    ['DistantConfigStore', { description: 'i18n get error' }],
    ['DistantConfigStore', { description: 'config get error' }],
    ['DistantVersionForUpdate', { description: 'version get error' }],
    ['DistantConfigStore', { description: 'toggles get error' }],
  ]);
});

test.each([['<html>Connectez-vous</html>'], [{ message: 'no list' }]])(
  'an answer that is no list of toggles changes none: %j',
  async (data) => {
    const get = async () => ({ status: 200, data, headers: {} });
    const store = new DistantConfigStore(kaleon, { get, post: get } as never);
    store.setDistantToggles([{ name: 'enable-esim', enabled: true }]);
    await store.fetchToggles();
    await answers();
    expect(store.isToggleActive('enable-esim')).toBe(true);
    expect(traceError).toHaveBeenCalledTimes(1);
  },
);

test('screens follow the toggles, and a toggle that is no longer received is off', () => {
  const store = createStore();
  const seen: boolean[] = [];
  const stop = autorun(() => seen.push(store.isToggleActive('enable-esim')));
  store.setDistantToggles([{ name: 'enable-esim', enabled: true }, { enabled: true }]);
  expect(store.distantToggles.default).toEqual({ enabled: true });
  store.setDistantToggles([{ name: 'enable-pto', enabled: false }]);
  stop();
  expect(seen).toEqual([false, true, false]);
  expect(store.isToggleActive('enable-pto')).toBe(false);
});

test('asks for toggles until it has those of the person, which earlier requests cannot replace', async () => {
  const store = createStore();
  store.fetch();
  store.isHydrated = true;
  const { uniqueId } = store;
  await store.fetchToggles({ accessToken: 'secret', id_personne: '12' });
  await answers();
  await store.fetchToggles();
  await answers();

  const [anonymous, ofPerson, ...others] = asked('/toggles');
  expect(uniqueId).toMatch(/^[0-9a-f-]{36}$/);
  expect(anonymous?.query).toEqual({ uniqueId: '' });
  expect(ofPerson?.query).toEqual({ uniqueId, 'x-oauth2-idpersonne': '12' });
  expect(ofPerson?.headers).toMatchObject({
    authorization: 'Bearer secret',
    'x-version': device.appVersion(),
  });
  expect(others).toEqual([]);
});

/** Each was asked for before the toggles of person 12, and is answered after them. */
test.each([
  ['from before the sign-in', {}],
  ['for the person before', { id_personne: '11' }],
])('a late answer %s does not replace the toggles of the person', async (_, earlier) => {
  const late: ((answer: object) => void)[] = [];
  const get = () => new Promise((resolve) => late.push(resolve));
  const store = new DistantConfigStore(kaleon, { get, post: get } as never);
  store.isHydrated = true;
  await store.fetchToggles(earlier);
  store.isFetchedData = false;
  await store.fetchToggles({ id_personne: '12' });
  const answer = (name: string) => ({
    status: 200,
    data: { toggles: [{ name, enabled: true }] },
    headers: {},
  });
  late[1]?.(answer('enable-esim'));
  await answers();
  late[0]?.(answer('enable-pto'));
  await answers();
  expect(store.isToggleActive('enable-esim')).toBe(true);
});

import { buildSettings } from '@/core/config/buildSettings';
import { graphDocument } from '@/core/gateway/graphDocument';
import { Storage } from '@/core/logger/Storage';
import { packageSession } from '@/core/session/packageSession';
import { pageHistory } from '@/platform/pageHistory';

import { createPackageKit, createWording, LoggerHandler, memoize, User } from '.';

const manifest = { name: 'sample', process: 'sampling', scope: 'TARN_CARE@1' };
const config = { host: 'https://api.valmorin.example/graphql', accessToken: 'first' };
const PING = graphDocument<{ ping: boolean }>('query Ping { ping }');
const fetchMock = jest.fn<Promise<Response>, [unknown, RequestInit?]>();
const sentHeaders = () => Object.fromEntries(new Headers(fetchMock.mock.lastCall?.[1]?.headers));

beforeEach(() => {
  globalThis.fetch = fetchMock
    .mockReset()
    .mockImplementation(async () => Response.json({ data: { ping: true } }));
});
afterEach(() => jest.restoreAllMocks());

describe('the client', () => {
  test.each([
    [{}, {}, { 'x-source': 'ARDEX', trackerid: 'sample' }],
    [{}, { xTrackerId: 'host' }, { trackerid: 'host' }],
    [{}, { headers: { xSource: 'UKTO', xTrackerId: 'host' } }, { 'x-source': 'UKTO', trackerid: 'host' }],
    [{ ignoresHostHeaders: true }, { xTrackerId: 'host' }, { trackerid: 'sample' }],
  ])('of a package with %j, given %j, sends %j', async (own, given, expected) => {
    const kit = createPackageKit({ ...manifest, ...own });
    kit.setupGraphQl({ config: { ...config, ...given } });
    expect(await kit.resolver(PING)({}, { headers: { 'x-bench': 'ap2' } })).toEqual({ data: { ping: true } });
    expect(sentHeaders()).toMatchObject({
      authorization: 'Bearer first',
      'x-graphql-scope': 'TARN_CARE@1',
      'x-process': 'sampling',
      'x-bench': 'ap2',
      ...expected,
    });
  });

  test('prefers a build setting to the default', async () => {
    jest.replaceProperty(buildSettings, 'X_PROCESS', 'other');
    await createPackageKit(manifest).setupGraphQl({ config }).query({ query: PING });
    expect(sentHeaders()['x-process']).toBe('other');
  });

  test('is a custom one if given, and needs that or a configuration', async () => {
    const kit = createPackageKit(manifest);
    expect(() => kit.setupGraphQl({})).toThrow("Can't setup client, needs one custom client or config.");
    kit.setupGraphQl({ config, customClient: { query: async () => ({}) } });
    await kit.resolver(PING)({});
    expect(fetchMock).not.toHaveBeenCalled();
  });

  test('repeats nothing, not even a query', async () => {
    fetchMock.mockRejectedValue(new TypeError('Failed to fetch'));
    await expect(
      createPackageKit(manifest).setupGraphQl({ config }).query({ query: PING }),
    ).rejects.toThrow();
    expect(fetchMock).toHaveBeenCalledTimes(1);
  });
});

test('a sign-out forgets the stores, drops the responses, and leaves no token to send', async () => {
  const kit = createPackageKit(manifest);
  const createStore = memoize((id: string) => ({ id }), String);
  const store = createStore('1');
  expect(createStore('1')).toBe(store);
  const client = kit.setupGraphQl({ config });
  const underWay = client.query({ query: PING });

  packageSession.end();
  expect(createStore('1')).not.toBe(store);
  await expect(underWay).rejects.toThrow('sign-out');
  await expect(client.query({ query: PING })).rejects.toThrow('sign-out');
  await expect(kit.resolver(PING)({})).rejects.toThrow('no client');
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

test('links join the REST host, which a set-up without one leaves alone', () => {
  const { setupREST, getURI } = createPackageKit(manifest);
  setupREST({ config: { host: 'https://api.valmorin.example/' } });
  setupREST({});
  expect(['/cart/1.pdf', 'https://a.example/b', undefined].map(getURI)).toEqual([
    'https://api.valmorin.example/cart/1.pdf',
    'https://a.example/b',
    '',
  ]);
});

test('two packages keep their own text under the same key', () => {
  const [first, second] = [
    createWording('first', { title: 'Un' }),
    createWording('second', { title: 'Deux' }),
  ];
  first.updateI18n({ fr: { title: 'Un {what}' } });
  expect([first.t('title', { what: 'appel' }), second.t('title'), first.t('absent')]).toEqual([
    'Un appel',
    'Deux',
    '',
  ]);
});

test.each([
  [{ user_type: 'CDC' }, true, '123'],
  [{ user_type: 'CDC', id_personne: '7' }, true, '7'],
  [{ user_type: 'CDC', id_personne: '' }, false, undefined],
  [{ user_type: 'CLIENT' }, true, undefined],
  [undefined, true, undefined],
])('the user %j, in the web area: %s, is about the person %s', (payload, isWebArea, personId) => {
  pageHistory.push('/commandes/personne/123/detail');
  expect(new User(payload, isWebArea).personId).toBe(personId);
});

test('all logger handles write into one queue, without the login', () => {
  jest.useFakeTimers();
  const storageMethod = new Storage('sampleLogger');
  const given = { login: 'claire', environnement: 'prod', st: 'ardex', urlEndpoint: '' };
  new LoggerHandler({ ...given, storageMethod }).traceScreen({});
  const logger = new LoggerHandler({ ...given, storageMethod: new Storage('sampleLogger') });
  logger.traceError('a bare text');
  logger.traceError({ error: new Error('Refused'), code: 3 }, 'Cart');
  logger.traceInfo('Loaded', '', { type: 'OWN' });

  const records = storageMethod.keys().map((key) => storageMethod.getItem(key) ?? '');
  expect(records.map((record) => JSON.parse(record) as object)).toMatchObject([
    { message: 'Unknown screen', details: { deviceId: '', type: 'SCREEN', screen: 'Unknown screen' } },
    { message: 'Refused | ', details: { type: 'ERROR', screen: 'Cart' } },
    { message: 'Loaded', details: { type: 'OWN', screen: '' } },
  ]);
  expect(records.join()).not.toContain('claire');
  jest.useRealTimers();
});

import * as environments from './environments';
import { withLocalHosts } from './localHosts';
import type { EnvsConfig } from './tables/environments';

const { getEnvConfig, getURI, setCurrentEnv, setCurrentURIs, stubbedEnvsConfig } = environments;

const bench: EnvsConfig = {
  envs: [
    { name: 'AP1', config: [{ key: 'api_base', value: 'https://{{NOT_SET}}ap1.example' }], uris: ['B', 'A'] },
    { name: 'LOCAL', config: [{ key: 'api_base', value: '' }], uris: ['LOCAL'] },
  ],
  uris: [
    { name: 'A', config: [{ key: 'UKTO', value: 'https://a.example' }] },
    { name: 'LOCAL', config: [{ key: 'UKTO', value: '{{ BASE_URL }}/mon-compte' }] },
    { name: 'B', config: [{ key: 'UKTO', value: 'https://b.example/{{WEB_URL}}' }] },
  ],
};

beforeEach(() => {
  stubbedEnvsConfig.value = null;
  setCurrentEnv('PROD');
  setCurrentURIs('PROD');
});

test('without build settings, production is the local operator', () => {
  expect(getEnvConfig('api_graphql_base')).toBe('https://api.valmorin.example/graphql');
  expect(getEnvConfig('api_graphql_context')).toMatch(/^TARN_CARE@/);
  expect(getURI('ASSISTANCE')).toMatch(/^https:.*startURL=$/);
  expect(getURI('AUTH_COOKIE')).toBe('sso.valmorin.example');
});

test('an unknown environment has no values and leaves the addresses as they are', () => {
  setCurrentEnv('AP7');
  expect(getEnvConfig('api_base')).toBe('');
  expect(environments.availableURIsTypes()).toEqual([]);
  expect(environments.currentURIsType).toBe('PROD');

  setCurrentURIs('AP7');
  expect(getURI('UKTO')).toBe('');
});

test("another table takes over at once, with the URI sets in the table's order", () => {
  stubbedEnvsConfig.value = bench;
  setCurrentEnv('AP1');
  expect(environments.availableEnvTypes()).toEqual(['AP1', 'LOCAL']);
  expect(environments.availableURIsTypes()).toEqual(['A', 'B']);
  expect(environments.currentURIsType).toBe('A');
  expect(getEnvConfig('api_base')).toBe('https://ap1.example');

  // A set that the environment allows stays.
  setCurrentURIs('B');
  setCurrentEnv('AP1');
  expect(getURI('UKTO')).toBe('https://b.example/{{WEB_URL}}');
});

test('a local environment leads to the local operator', () => {
  stubbedEnvsConfig.value = withLocalHosts(bench);
  setCurrentEnv('LOCAL');
  expect(getEnvConfig('api_base')).toBe('https://local.valmorin.example');
  expect(getURI('UKTO')).toBe('https://local.valmorin.example/mon-compte');
});

test("on a device, a developer's build has one that leads to their machine", () => {
  process.env.EXPO_PUBLIC_DEVELOPER_MODE = 'on';
  jest.isolateModules(() => {
    jest.doMock('@/platform/addresses', () => ({ reachable: (url: string) => url }));
    const built = jest.requireActual<typeof environments>('./environments');
    expect(built.availableEnvTypes()).toEqual(['PROD', 'LOCAL']);
    built.setCurrentEnv('LOCAL');
    expect(built.getEnvConfig('api_base')).toBe('http://10.0.2.2:5001');
    expect(built.getEnvConfig('api_graphql_base')).toBe('http://10.0.2.2:9906');
    expect(built.getURI('UKTO')).toBe('http://10.0.2.2:9901/mon-compte');
    expect(built.getURI('OAUTH2')).toBe('https://sso.valmorin.example');
  });
  delete process.env.EXPO_PUBLIC_DEVELOPER_MODE;
});

test.each([
  ['AP3', 'ap3101'],
  ['PROD', ''],
  ['AP5', ''],
])('the bench value of %s is "%s"', (envType, value) => {
  expect(environments.getXBenchValue({ envType })).toBe(value);
});

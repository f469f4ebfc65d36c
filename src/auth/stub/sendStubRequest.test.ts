import { initialRequestInfo } from '@/core/appFlow/useAppFlow';
import type { RequestInfo } from '@/core/appFlow/useAppFlow';
import { setCurrentEnv, stubbedEnvsConfig } from '@/core/config/environments';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { sendStubRequest } from './sendStubRequest';

const operator = new Operator();
let stores: RootStore;
let reports: RequestInfo[];

const local = [{ key: 'api_graphql_base' as const, value: 'https://local.valmorin.example/graphql' }];

beforeEach(async () => {
  operator.reset();
  stubbedEnvsConfig.value = { envs: [{ name: 'LOCAL', config: local, uris: [] }], uris: [] };
  setCurrentEnv('LOCAL');
  stores = await operatorStores(operator);
  reports = [initialRequestInfo];
});
afterEach(() => {
  stubbedEnvsConfig.value = null;
  setCurrentEnv('PROD');
});

const choose = (loginUser: string, scope: string) =>
  localStorage.setItem('localLoginUser', JSON.stringify({ loginUser, scope }));

const send = (request = {}) =>
  sendStubRequest(request, {
    stores,
    createClient: (token) => graphClientFor(stores, token),
    report: (next) => reports.push(typeof next === 'function' ? next(reports.at(-1)!) : next),
  });

test.each([
  ['810010', 'claire', '810010', null],
  ['810040', 'malik', '810040', null],
  ['810060', 'georges', false, 'ERROR_USER_RESIGNED'],
  ['810070', 'nadia', false, 'ERROR_USER_PROSPECT'],
])('the chosen account %s of %s comes in: %s', async (loginUser, scope, idPerson, subcode) => {
  choose(loginUser, scope);
  await expect(send()).resolves.toBe(idPerson);
  expect(reports.map((info) => info.subcode)).toEqual([null, null, subcode]);
  expect(reports[1]!.description).toBe('Token received');
  expect(stores.authStore.isAuthent).toBe(idPerson !== false);
});

test.each([
  ['ko', 'INVALID_CUSTOMER_CREDENTIALS'],
  ['KO', null],
])('the password "%s" is refused', async (pwd, subcode) => {
  choose('810010', 'claire');
  await expect(send({ pwd })).resolves.toBe(false);
  expect(reports.at(-1)).toMatchObject({ isError: true, subcode });
});

test.each([
  ['no account is chosen', () => localStorage.removeItem('localLoginUser')],
  ['the choice is unreadable', () => localStorage.setItem('localLoginUser', '{')],
  ['the back ends are real', () => setCurrentEnv('PROD')],
])('nothing changes when %s', async (_, change) => {
  choose('810010', 'claire');
  change();
  await expect(send({ tryRme: true, rmeId: 'kept' })).resolves.toBe(false);
  expect(reports).toHaveLength(1);
  expect(stores.authStore.isAuthent).toBe(false);
  expect(stores.envStore.stubsScope).toBe('');
});

import type { RootStore } from '@/core/stores';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { askApi } from './askApi';
import { judge } from './judge';
import { settle } from './settle';

const [claire, hugo] = ['810010', '810020'];
const api = 'https://api.valmorin.example';
const path = `/personnes/${claire}/notifications`;
const operator = new Operator();
let stores: RootStore;

const signIn = (idPerson: string) =>
  stores.authStore.setAuthToken(tokensOf(operator).issue(idPerson).accessToken);
const ask = () => askApi<{ items: unknown[] }>(stores, api, { path });
const answers = (data: unknown) =>
  jest.spyOn(stores.httpClient, 'get').mockResolvedValue({ status: 200, data, headers: {} });

beforeEach(async () => {
  operator.reset();
  stores = await operatorStores(operator);
  operator.journal = [];
  signIn(claire);
});

test('the operator knows who asks', async () => {
  await expect(ask()).resolves.toEqual({ items: expect.any(Array) });
});

describe('a request that meets the end of the token', () => {
  beforeEach(() => stores.authStore.setAuthToken('expired'));

  test('is sent again once the session is renewed', async () => {
    stores.appFlowStore.setIsSecuringAuthStart(true);
    const asked = ask();
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(operator.journal).toMatchObject([{ status: 401 }]);
    signIn(claire);
    stores.appFlowStore.setIsSecuringAuthStart(false);
    await expect(asked).resolves.toEqual({ items: expect.any(Array) });
  });

  test('is refused when there is no other', async () => {
    expect(judge(await settle(ask))).toMatchObject({ outcome: 'refused' });
    expect(operator.journal).toHaveLength(1);
  });

  test('is not sent for the next person', async () => {
    stores.appFlowStore.setIsSecuringAuthStart(true);
    const end = settle(ask);
    await new Promise((resolve) => setTimeout(resolve, 20));
    await stores.resetUserInfo();
    operator.journal = [];
    signIn(hugo);
    expect(await end).toEqual({ error: expect.any(Error) });
    expect(operator.journal).toEqual([]);
  });
});

test.each([
  ['a failure', () => operator.switches.turn({ on: 'api.valmorin.example', do: 'failing' }), 'unanswered'],
  ['the page of a public Wi-Fi', () => answers('<html>Bienvenue</html>'), 'unanswered'],
  ['a path to another host', () => answers({ items: [] }), 'refused', '@elsewhere.example/'],
])('%s is no response', async (_, prepare, outcome, wanted = path) => {
  prepare();
  const end = judge(await settle(() => askApi(stores, api, { path: wanted })));
  expect(end.outcome).toBe(outcome);
});

test('nothing is sent or received in the name of who has left', async () => {
  const isLasting = stores.signOuts.watch();
  const late = settle(ask);
  await stores.resetUserInfo();
  expect(await late).toMatchObject({ error: { message: expect.stringContaining('after the sign-out') } });

  operator.journal = [];
  const nobodys = settle(ask);
  signIn(hugo);
  const nextPersons = settle(() => askApi(stores, api, { path, isLasting }));
  expect([await nobodys, await nextPersons]).toEqual([
    { error: expect.any(Error) },
    { error: expect.any(Error) },
  ]);
  expect(operator.journal).toEqual([]);
});

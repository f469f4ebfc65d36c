import { waitFor } from '@testing-library/react-native';

import { getGlobalQuery } from '@/core/gateway/documents/globalQuery';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import type { GlobalData } from '@/core/types/globalData';
import { operatorStores } from '@/testing/operatorStores';
import { viewLine } from '@/testing/viewLine';

import { Operator } from '../../../operator/operator';
import { customerNamed } from '../../../operator/people/customers';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { loadMyLines } from './loadMyLines';

const claire = '810010';
const malik = '810040';
const nadia = '810070';
const operator = new Operator();
let stores: RootStore;

const clientOf = (idPerson: string) => graphClientFor(stores, tokensOf(operator).issue(idPerson).accessToken);
/** With what is asked for of all lines afterwards. */
async function load(idPerson: string, client = clientOf(idPerson), globalData?: GlobalData) {
  const request = { stores, client, idPerson, globalData };
  const isLoaded = await loadMyLines(request);
  await stores.myLinesStore.loadDetailsOfAllLines(request);
  return isLoaded;
}

beforeEach(async () => {
  operator.reset();
  localStorage.clear();
  stores = await operatorStores(operator);
});

test('the lines come with the global data, and what screens show of all of them is asked for', async () => {
  const client = clientOf(claire);
  const { data } = await client.query({ query: getGlobalQuery(false), variables: { id: claire } });
  operator.journal = [];
  await expect(load(claire, client, data)).resolves.toBe(true);
  // The others belong to the line on view.
  expect(operator.journal.map(({ operation }) => operation).sort()).toEqual([
    ...Array<string>(5).fill('ConsulterRechargesDataAchetables'),
    ...Array<string>(5).fill('ConsulterSim'),
  ]);
  expect(stores.myLinesStore).toMatchObject({ isLoading: false, isError: false, isElligibleToFiber: true });
});

test('lines are asked about one by one, and the one on view next', async () => {
  const ids = () =>
    operator
      .asked('ConsulterRechargesDataAchetables')
      .map(({ body }) => (JSON.parse(body) as { variables: { idContrat: string } }).variables.idContrat);
  await loadMyLines({ stores, client: clientOf(claire), idPerson: claire });
  viewLine(stores, '81001006');
  const [first, onView] = ['81001001', '81001006'];
  await waitFor(() => expect(ids()).toEqual([first, onView, '81001002', '81001003', '81001007']));
});

test('somebody who signed nothing sees the lines that they use', async () => {
  await expect(load(malik)).resolves.toBe(true);
  expect(operator.asked('MyLines')).toHaveLength(2);
  expect(stores.myLinesStore.contracts.map(({ id }) => id)).toEqual(['81004001', '81004002']);
});

test.each([
  ['something else failed', [], 2, false],
  ['their own may have failed', ['consulterPersonne.contratsSignes'], 1, true],
])('and when %s', async (_, failing, requests, isError) => {
  customerNamed(operator, 'malik').failing.push('consulterEligibiliteFibre', ...failing);
  await expect(load(malik)).resolves.toBe(!isError);
  expect(operator.asked('MyLines')).toHaveLength(requests);
  expect(stores.myLinesStore.isError).toBe(isError);
});

test('a line that only the selector has is loading, and then missing', async () => {
  viewLine(stores, '81001099');
  const { myLinesStore } = stores;
  const isShown = () => [myLinesStore.isLoading, myLinesStore.isError];
  const loading = load(claire);
  expect(isShown()).toEqual([true, false]);
  await loading;
  expect(isShown()).toEqual([false, true]);
  expect(myLinesStore.currentContract.offerTotalPrice).toBeUndefined();
});

test.each([
  ['somebody without lines', nadia, 'normal'],
  ['a failed request', claire, 'refusing'],
] as const)('there is nothing to show of %s', async (_, idPerson, behaviour) => {
  operator.switches.turn({ on: 'MyLines', do: behaviour });
  await expect(load(idPerson)).resolves.toBe(false);
  expect(stores.myLinesStore.isError).toBe(true);
  expect(operator.asked('ConsulterSim')).toHaveLength(0);
});

test.each([
  ['ConsulterRechargesDataAchetables', 'rechargesDataAchetables'],
  ['ConsulterSim', 'simList'],
] as const)('when %s gets no answer, the lines come, and what was known stays', async (operation, name) => {
  const entry = stores.myLinesStore.details[name].at('81001001');
  operator.switches.turn({ on: operation, do: 'failing' });
  await expect(load(claire)).resolves.toBe(true);
  expect(stores.myLinesStore).toMatchObject({ isError: false, contracts: { length: 7 } });
  expect([entry.value, entry.hasFailed]).toEqual([undefined, true]);

  operator.switches.reset();
  await load(claire);
  const known = entry.value;
  expect(known).toBeDefined();
  operator.switches.turn({ on: operation, do: 'failing' });
  await load(claire);
  expect([entry.value, entry.hasFailed]).toEqual([known, true]);
});

test('a plan without options of its own has a price after a restart, too', async () => {
  await load(claire);
  stores.myLinesStore.details.calculateReconstructedData.at('81001001').set({});
  await new Promise((resolve) => setTimeout(resolve));
  const restarted = await operatorStores(operator);
  viewLine(restarted, '81001001');
  expect(restarted.myLinesStore.currentContract.offerTotalPrice).toBeGreaterThan(0);
});

test('nothing reaches the store after a sign-out', async () => {
  operator.switches.turn({ on: 'ConsulterSim', do: 'slow', milliseconds: 50 });
  const loading = load(claire);
  while (!operator.asked('ConsulterSim').length) await new Promise((resolve) => setTimeout(resolve));
  await stores.resetUserInfo();
  await loading;
  expect(stores.myLinesStore).toMatchObject({ contracts: [], isLoading: true });
});

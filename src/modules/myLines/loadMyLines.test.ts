import { getGlobalQuery } from '@/core/gateway/documents/globalQuery';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { loadMyLines } from './loadMyLines';

const claire = '810010';
const malik = '810040';
const nadia = '810070';
const operator = new Operator();
let stores: RootStore;

const clientOf = (idPerson: string) => graphClientFor(stores, tokensOf(operator).issue(idPerson).accessToken);
const asked = (name: string) => operator.journal.filter(({ operation }) => operation === name);
const load = (idPerson: string) => loadMyLines({ stores, client: clientOf(idPerson), idPerson });

beforeEach(async () => {
  operator.reset();
  localStorage.clear();
  stores = await operatorStores(operator);
});

test('the lines come with the global data; what may be done on each is asked for', async () => {
  const client = clientOf(claire);
  const { data } = await client.query({ query: getGlobalQuery(false), variables: { id: claire } });
  await expect(loadMyLines({ stores, client, idPerson: claire, globalData: data })).resolves.toBe(true);
  expect(
    ['MyLines', 'ConsulterEligibiliteMaintenanceOffres', 'ConsulterSim'].map((name) => asked(name).length),
  ).toEqual([0, 7, 5]);
  expect(stores.myLinesStore).toMatchObject({
    storeStatus: StoreStatus.STALE,
    isElligibleToFiber: true,
    isEligibilityLoaded: true,
    isSimListLoading: false,
    isRechargesDataAchetables: true,
  });
});

test('somebody who signed nothing sees the lines that they use', async () => {
  await expect(load(malik)).resolves.toBe(true);
  expect(asked('MyLines')).toHaveLength(2);
  expect(stores.myLinesStore.contracts.map(({ id }) => id)).toEqual(['81004001', '81004002']);
});

test.each([
  ['somebody without lines', nadia, 'normal'],
  ['a failed question', claire, 'refusing'],
] as const)('there is nothing to show of %s', async (_, idPerson, behaviour) => {
  operator.switches.turn({ on: 'MyLines', do: behaviour });
  await expect(load(idPerson)).resolves.toBe(false);
  expect(stores.myLinesStore.isError).toBe(true);
  expect(asked('ConsulterSim')).toHaveLength(0);
});

test('a SIM card that nobody can describe is left out alone', async () => {
  operator.switches.turn({ on: 'ConsulterSim', do: 'refusing' });
  await expect(load(claire)).resolves.toBe(true);
  expect(stores.myLinesStore).toMatchObject({ simList: [], isSimListLoading: false });
  expect(stores.kaleon.traceError).toHaveBeenCalledTimes(5);
});

test.each([
  ['ConsulterEligibiliteMaintenanceOffres', 'packageChangeEligibility'],
  ['CalculerDonneesReconstituees', 'calculateReconstructedData'],
  ['ConsulterRechargesDataAchetables', 'rechargesDataAchetables'],
  ['ConsulterSim', 'simList'],
] as const)('when %s gets no answer, the lines come, and what was known stays', async (operation, field) => {
  const { myLinesStore } = stores;
  const fail = () => operator.switches.turn({ on: operation, do: 'failing' });
  fail();
  await expect(load(claire)).resolves.toBe(true);
  expect(myLinesStore).toMatchObject({ isError: false, isEligibilityLoaded: true, contracts: { length: 7 } });
  expect(myLinesStore.incompleteContractIds).toContain('81001001');

  operator.switches.reset();
  await load(claire);
  expect(myLinesStore.incompleteContractIds.size).toBe(0);
  const known = myLinesStore[field];
  fail();
  await load(claire);
  expect(myLinesStore[field]).toEqual(known);
});

test('nothing reaches the store after a sign-out', async () => {
  operator.switches.turn({ on: 'ConsulterSim', do: 'slow', milliseconds: 50 });
  const loading = load(claire);
  while (!asked('ConsulterSim').length) await new Promise((resolve) => setTimeout(resolve));
  await stores.resetUserInfo();
  await expect(loading).resolves.toBe(false);
  expect(stores.myLinesStore).toMatchObject({ contracts: [], simList: [], isLoading: true });
});

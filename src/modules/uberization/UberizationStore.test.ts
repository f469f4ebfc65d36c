import { waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { operatorStores } from '@/testing/operatorStores';

import { changeVisit } from '../../../operator/features/technicianVisit/visits';
import type { Visit } from '../../../operator/features/technicianVisit/visits';
import { Operator } from '../../../operator/operator';
import { customersOf } from '../../../operator/people/customers';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { mockDataSAV } from './mocks';
import { canBeChanged, dayOf, hourOf } from './rules';
import { LateRdvStatus } from './types';
import type { UberizationStore } from './UberizationStore';

const vendor = 'visits.valmorin.example';
const sofia = '810030';
const review = { answers: [], comment: '', rate: 5 };
const operator = new Operator();
let stores: RootStore;
let store: UberizationStore;

const sent = (path: string) => operator.journal.filter((entry) => entry.path === path);
const move = (change: Partial<Visit>) =>
  customersOf(operator).forEach((customer) => changeVisit(customer, change));

beforeEach(async () => {
  operator.reset();
  stores = await operatorStores(operator);
  stores.authStore.setIdPersonne(sofia);
  stores.authStore.setAuthToken(tokensOf(operator).issue(sofia).accessToken);
  runInAction(() => (stores.notificationsStore.personId = sofia));
  store = stores.uberizationStore;
  store.setRouteParams({ idRdv: '9001', contractId: '81003001' });
});

it('rates only with a record that was fetched for this visit', async () => {
  move({ statut: 'Completed' });
  store._data = mockDataSAV[0];
  operator.switches.turn({ on: `${vendor}/assistances/ordered`, do: 'failing' });
  expect(await store.postNotation(review)).toBe(false);
  expect(store.appointment?.technicianName).toBe('Camille');
  expect(sent('/reviews/answers/')).toEqual([]);

  operator.switches.reset();
  expect(await store.postNotation(review)).toBe(true);
  expect(sent('/reviews/answers/').map(({ body }) => JSON.parse(body) as unknown)).toEqual([
    { assistanceId: 9001, ...review },
  ]);
});

it('knows of a rating whose response was lost', async () => {
  move({ statut: 'Completed' });
  await store.fetchInfo();
  operator.switches.turn({ on: `${vendor}/reviews/answers`, do: 'losing' });
  expect(await store.postNotation({ answers: [], comment: '', rate: 5 })).toBe(true);
  expect(sent('/reviews/answers/')).toHaveLength(1);
});

it.each([
  ['keepRDV', 'normal', LateRdvStatus.KEPT, 'accepted'],
  ['reportRDV', 'normal', LateRdvStatus.REPORTED, 'accepted'],
  ['keepRDV', 'refusing', LateRdvStatus.NONE, 'refused'],
  ['reportRDV', 'failing', LateRdvStatus.NONE, 'unanswered'],
  ['reportRDV', 'captive', LateRdvStatus.NONE, 'unanswered'],
] as const)('sends %s once to a vendor that is %s', async (decide, behaviour, status, outcome) => {
  move({ statut: 'Delayed' });
  await store.fetchInfo();
  operator.switches.turn({ on: vendor, do: behaviour });
  await Promise.all([store[decide](), store.keepRDV()]);
  expect([store.lateRdv.status, store.lateRdv.sending.end?.outcome]).toEqual([status, outcome]);
  expect(operator.journal.filter(({ path }) => path.endsWith('Meeting'))).toHaveLength(1);
});

it.each([
  ['without its record', 'failing', {}],
  ['by its record', 'normal', { smartFixRef: 'PC30-9001' }],
] as const)('keeps a late visit %s', async (_, behaviour, reference) => {
  move({ statut: 'Delayed' });
  operator.switches.turn({ on: `${vendor}/assistances/ordered`, do: behaviour });
  await store.fetchInfo();
  expect(await store.keepRDV()).toBe(true);
  const assistanceState = 'AssistantOnTheWayWithAcceptableDelayed';
  expect(sent('/assistances/updateMeeting').map(({ body }) => JSON.parse(body) as unknown)).toEqual([
    { assistanceState, ...reference },
  ]);
});

it('knows that nothing was sent when the vendor gives no token', async () => {
  operator.switches.turn({ on: `${vendor}/auth/get_token`, do: 'failing' });
  await store.reportRDV();
  expect(store.lateRdv.sending.end?.outcome).toBe('refused');
});

it.each([
  ['somebody called it off', 'refused', false, () => move({ statut: 'Canceled' })],
  [
    'the response to that was lost',
    'unanswered',
    true,
    () => operator.switches.turn({ on: `${vendor}/assistances/cancelMeeting`, do: 'losing' }),
  ],
])('learns that nobody comes when %s', async (_, outcome, isPostponed, happen) => {
  move({ statut: 'Delayed' });
  await store.readNotice();
  expect(store.routeParams.statut).toBe('Delayed');
  happen();
  await store.reportRDV();
  await waitFor(() => expect(store.routeParams.statut).toBe('Canceled'));
  expect(store.lateRdv.sending.end?.outcome).toBe(outcome);
  expect(store.lateRdv.isPostponed).toBe(isPostponed);
});

it.each([
  ['another visit', () => store.setRouteParams({ idRdv: '9002' })],
  ['a sign-out', () => store.reset()],
])('leaves nothing of a visit after %s, not even a late response', async (_, leave) => {
  move({ statut: 'Delayed' });
  await store.fetchInfo();
  const underWay = [store.reportRDV(), store.fetchInfo()];
  leave();
  await Promise.all(underWay);
  expect([store.lateRdv.status, store.appointment, store.routeParams.contractId]).toEqual([
    LateRdvStatus.NONE,
    null,
    undefined,
  ]);
});

it('tells a missing position from a failure, and learns of the arrival from the vendor', async () => {
  const client = graphClientFor(stores, stores.authStore.authToken);
  move({ statut: 'AssistantOnTheWay', isLocated: false, step: 7 });
  await store.fetchInfo();
  expect(await store.fetchOnTheWayMurvik(client)).toBeUndefined();
  expect(store.onTheWayStoreStatus).toBe(StoreStatus.ONLINE);
  operator.switches.turn({ on: 'RecupererLocalisationTechnicien', do: 'refusing' });
  await store.fetchOnTheWayMurvik(client);
  expect(store.onTheWayStoreStatus).toBe(StoreStatus.ERROR);

  expect(store.appointment?.isStarted).toBe(false);
  await store.fetchOnTheWay();
  expect(store.appointment?.isStarted).toBe(true);
});

it('plays a whole visit without the vendor in mock mode', async () => {
  store.setMockActivated();
  await store.fetchInfo();
  expect(store.appointment).toMatchObject({
    id: 23090,
    address: '48 rue des essais 75004 Paris',
    technicianRate: '5.0',
  });
  await store.fetchOnTheWay(30);
  expect(store.appointment).toMatchObject({ technicianTravelTime: 1, allLocations: null });
  await store.fetchOnTheWay(99);
  expect(store.appointment?.allLocations).toHaveLength(2);
  await store.fetchNotation();
  expect(store.notations?.byRate(2).map(({ id }) => id)).toEqual([15, 16, 17, 18]);
  expect([await store.keepRDV(), await store.postNotation(review)]).toEqual([true, true]);
  store.setMockType('SAV');
  await store.fetchInfo();
  expect(store.appointment?.id).toBe(23079);
  expect(operator.journal.filter(({ host }) => host === vendor)).toEqual([]);
});

it.each([
  ['PFS012', '12'],
  ['120', '120'],
  ['000', ''],
  [null, ''],
])('reads the service id %s as "%s"', (idPfs, srvId) => {
  expect(store.getSrvId([{ id: '81003001', idPfs }])).toBe(srvId);
});

it.each([
  [{ eligibiliteModificationRdv: 'true' }, true],
  [{ eligibiliteModificationRdv: true }, true],
  [{ eligibiliteModificationRdv: 'false' }, false],
  [{ eligibiliteModificationRdv: true, type: 'SAV' }, false],
  [{ eligibiliteModificationRdv: true, statut: 'OnHold' }, false],
])('offers to change a visit with %j: %s', (visit, isOffered) => {
  expect(canBeChanged({ statut: 'Scheduled', ...visit })).toBe(isOffered);
});

it.each([
  ['2026-12-20T23:30:00+01:00', 'le 20 décembre', '23h30'],
  ['2026-07-20T22:30:00Z', 'le 21 juillet', '00h30'],
  [undefined, '', ''],
])('a visit at %s is %s at %s, the operator’s hour', (date, day, hour) => {
  expect([dayOf(date), hourOf(date)]).toEqual([day, hour]);
});

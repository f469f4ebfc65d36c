/*
 * Runs the loading of consumption against a simulated operator, whose switches make whole requests
 * fail and whose customers can have single fields fail. The tests load for a person, put a line on
 * view and read what the stores then tell. Operator and stores are set up again before every test,
 * because the tests change people, figures and switches.
 */
import { waitFor } from '@testing-library/react-native';
import { autorun } from 'mobx';

import { getGlobalQuery } from '@/core/gateway/documents/globalQuery';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import { stateAppFlow } from '@/core/enums';
import { starts } from '@/core/session/starts';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { operatorStores } from '@/testing/operatorStores';
import { viewLine } from '@/testing/viewLine';

import { contractOf } from '../../../operator/gateway/RootField';
import { Operator } from '../../../operator/operator';
import { customerNamed, customersOf } from '../../../operator/people/customers';
import { daysFromNow } from '../../../operator/people/dates';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { loadConsumption } from './loadConsumption';
import { hasLostFigures } from './lookups';

const [claire, malik, nadia, jeanne] = ['810010', '810040', '810070', '810130'];
const [traveller, child, box] = ['81001001', '81001003', '81001004'];
const eligibility = 'ConsumptionEligibiliteDeblocage';
const operator = new Operator();
let stores: RootStore;

/**
 * The token is issued directly for the person, without a sign-in. The stores are read at the call,
 * so the client belongs to the set of the running test.
 */
const clientOf = (idPerson: string) => graphClientFor(stores, tokensOf(operator).issue(idPerson).accessToken);
/**
 * Counting requests by operation name tells a kept answer from one that was asked for again.
 */
const asked = (name: string) => operator.asked(name).length;
const load = (idPerson: string) => loadConsumption({ stores, client: clientOf(idPerson), idPerson });

/**
 * The path starts at the root of the query. The field has to be marked before the load that is to
 * miss it.
 */
const failFor = (idPerson: string, field: string) =>
  customersOf(operator)
    .find((customer) => customer.idPersonne === idPerson)!
    .failing.push(field);

/**
 * The fetch is given no line, so the line on view is the one it asks about. The promise is
 * returned so that a test can change lines before the answer arrives.
 */
function askAbout(id: string) {
  viewLine(stores, id);
  return stores.eligibiliteDeblocageStore.fetchEligibiliteDeblocage(clientOf(claire));
}

beforeEach(async () => {
  operator.reset();
  stores = await operatorStores(operator);
});

test('the figures come with the global data; photos and the rights of the current line follow', async () => {
  const { consumptionStore, eligibiliteDeblocageStore } = stores;
  const client = clientOf(claire);
  const { data } = await client.query({ query: getGlobalQuery(false), variables: { id: claire } });
  viewLine(stores, traveller);
  expect(consumptionStore.currentContractId).toBe('');

  // The global data takes the place of the consumption query. The load may resolve before the
  // rights and photos are there, which is why both are waited for.
  await expect(loadConsumption({ stores, client, idPerson: claire, globalData: data })).resolves.toBe(true);
  expect(consumptionStore.contract.hfSection.hFPrice).toBe(12.4);
  await waitFor(() => expect(eligibiliteDeblocageStore.dravelle).not.toBeNull());
  await waitFor(() => expect(consumptionStore.getPhotoBox({ contractId: '81001004' })).toMatch(/^https:/));
  expect(consumptionStore.getPhotoBox({ gencode: 'IS_MOBILE_BOX_4G' })).toBeTruthy();
  // No consumption query was sent, and one photo request was enough for two boxes, because the one
  // on the mobile network has no product code to ask with.
  expect(['MobileAndLandlineConsumption', 'ConsulterProduit', eligibility].map(asked)).toEqual([0, 1, 1]);
});

test('once new figures fail to come, those of a past period are missing, and an expired refill is gone', async () => {
  const { consumptionStore } = stores;
  const person = customerNamed(operator, 'claire');
  const [first, second] = [traveller, child].map((id) => contractOf(person, id).suiviConsoMobile!);
  // The two lines show two effects apart: the traveller's whole period ends tomorrow, while the
  // child's goes on and only its added refill ends.
  first!.dateReinitialisation = daysFromNow(1);
  const refill = { type: 'RECHARGE', modeValorisation: 'DECOMPTE', dateExpiration: daysFromNow(1) };
  second!.compteursConsoDATA!.push({ ...second!.compteursConsoDATA![0], ...refill });
  // Reads both lines through the current contract, and so leaves the child's line on view.
  const shown = () =>
    [traveller, child].map((id) => {
      viewLine(stores, id);
      const { dataCounter, mainCounterData } = consumptionStore.contract;
      return [!!mainCounterData, dataCounter.recharge?.length];
    });

  await load(claire);
  const known = shown();
  expect([consumptionStore.hasError, known[0]![0]]).toEqual([false, true]);
  operator.switches.turn({ on: 'MobileAndLandlineConsumption', do: 'failing' });
  // A fresh spy still calls the real clock, so the argument is the true time plus 48 hours. From
  // here on the clock stands there, past both dates set for tomorrow.
  const inTwoDays = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * 24 * 3_600_000);
  await expect(load(claire)).rejects.toThrow();
  // The traveller loses its gauge and its list of refills, while the child keeps its gauge and has
  // exactly one refill less.
  expect(shown()).toEqual([
    [false, undefined],
    [true, Number(known[1]![1]) - 1],
  ]);
  expect(consumptionStore.hasError).toBe(true);
  // Without this the later tests would run two days ahead.
  inTwoDays.mockRestore();
});

test('those of a past period are missing too while the session that new ones need cannot be renewed', async () => {
  const { appFlowStore, consumptionStore } = stores;
  contractOf(customersOf(operator)[0]!, traveller).suiviConsoMobile!.dateReinitialisation = daysFromNow(1);
  viewLine(stores, traveller);
  await load(claire);
  let seen: boolean[] = [];
  // Follows the store as an observing screen does, so a change counts only if MobX reports it.
  const unfollow = autorun(() => {
    const { contract, hasError, isOutdated } = consumptionStore;
    seen = [!!contract.mainCounterData, hasError, isOutdated];
  });
  expect(seen).toEqual([true, false, false]);

  const inTwoDays = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * 24 * 3_600_000);
  // The mocked clock is not observable, so moving it does not make the autorun run. The change of
  // session has to do that.
  starts.begin();
  appFlowStore.setAppFlowState(stateAppFlow.REQUEST_USER_AUTH);
  expect(seen).toEqual([false, true, true]);
  // They can still be read with the old token.
  await load(claire);
  // The answer still carries the end date that has passed, yet its figures count as current
  // because they were read after it.
  expect(seen).toEqual([true, false, false]);
  unfollow();
  inTwoDays.mockRestore();
});

test('figures that the operator still gives after the end of a period stay while they are read again', async () => {
  contractOf(customerNamed(operator, 'claire'), traveller).suiviConsoMobile!.dateReinitialisation =
    daysFromNow(-1);
  viewLine(stores, traveller);
  await load(claire);
  // Not awaited yet, so that the checks see the store in the middle of the second load.
  const reading = load(claire);
  expect(stores.consumptionStore.figures.isLoading).toBe(true);
  expect(stores.consumptionStore.contract.mainCounterData).toBeTruthy();
  await reading;
});

test.each(['failing', 'partial'] as const)('a photo that is %s stays as it was known', async (behaviour) => {
  const { consumptionStore } = stores;
  const photo = () => consumptionStore.getPhotoBox({ contractId: '81001004' });
  await load(claire);
  await waitFor(() => expect(photo()).toMatch(/^https:/));
  const before = consumptionStore.photosBox;
  operator.switches.turn({ on: 'ConsulterProduit', do: behaviour });
  await load(claire);
  // The old photo would match at once and prove nothing. A new list, compared by identity, shows
  // that the second answer has been taken in.
  await waitFor(() => expect(consumptionStore.photosBox).not.toBe(before));
  expect(photo()).toMatch(/^https:/);
});

test.each([
  ['lines that are only used count', malik, true, 2],
  ['an ordered line is known without figures', jeanne, false, 1],
  ['somebody without a line is waited for no longer', nadia, false, 0],
])('%s', async (_, idPerson, hasFigures, count) => {
  // All three cases end without an error and with nothing awaited, even where the load resolves to
  // false.
  await expect(load(idPerson)).resolves.toBe(hasFigures);
  const { data, hasError, isAwaited } = stores.consumptionStore;
  expect([data.length, hasError, isAwaited]).toEqual([count, false, false]);
});

test.each([
  ['suiviConsoMobile', traveller],
  ['suiviConsoFixe', box],
  ['suiviConsoFixe.compteursConso', box],
])('costs are unknown, and not nothing, where %s failed, also after a restart', async (field, line) => {
  failFor(claire, `consulterPersonne.contratsSignes.items.${field}`);
  await load(claire);
  // A second set of stores for the same operator plays the restarted app. No load is made for it
  // here, so the lines must come from what was kept.
  const restarted = await operatorStores(operator);
  for (const current of [stores, restarted]) {
    viewLine(current, line);
    const { boxService, hfSection } = current.consumptionStore.contract;
    expect(current.consumptionStore.currentContractId).toBe(line);
    // A zero would say that nothing was charged, so the missing cost must stay undefined even
    // after it has been stored and read back.
    expect(line === box ? boxService.price : hfSection.hFPrice).toBeUndefined();
  }
});

test.each([
  ['suiviConsoMobile', true],
  ['suiviConsoMobile.compteursConsoDATA', true],
  ['suiviConsoMobile.compteursConsoDATA.quantiteConsommee', true],
  // No card shows it.
  ['suiviConsoMobile.horsForfait', false],
])('where %s failed, a line lacks its gauge: %s', async (field, isLacking) => {
  // A loss at any depth on the way to the data gauge counts, from all mobile figures down to a
  // single quantity.
  failFor(claire, `consulterPersonne.contratsSignes.items.${field}`);
  await load(claire);
  expect(stores.consumptionStore.hasLostLines).toBe(isLacking);
});

test.each([
  ['suiviConsoFixe', traveller],
  ['suiviConsoMobile', box],
])('the figures are whole where %s failed for a line of the other kind', async (field, line) => {
  const claires = customerNamed(operator, 'claire').person;
  // Other lines would really need the failed field and count as lost, so only the line that has no
  // use for it is left.
  claires.contratsSignes = { items: claires.contratsSignes!.items!.filter((one) => one?.id === line) };
  failFor(claire, `consulterPersonne.contratsSignes.items.${field}`);
  await load(claire);
  const { contracts, hasLostLines } = stores.consumptionStore;
  expect([hasLostLines, contracts.map(hasLostFigures)]).toEqual([false, [false]]);
});

test('a failed load is an error only when there are no older figures', async () => {
  const answer = (behaviour: 'normal' | 'refusing') => {
    operator.switches.turn({ on: 'MobileAndLandlineConsumption', do: behaviour });
    return load(claire);
  };
  // A refused load settles without rejecting, so the flags in the store are what tells of it.
  await answer('refusing');
  expect(stores.consumptionStore.hasError).toBe(true);
  await answer('normal');
  await answer('refusing');
  // The last attempt failed, but the good load before it left seven lines to show, so hasFailed is
  // true and hasError is not.
  expect(stores.consumptionStore.figures.hasFailed).toBe(true);
  expect(stores.consumptionStore.hasError).toBe(false);
  expect(stores.consumptionStore.contracts).toHaveLength(7);
});

test.each([
  ['the lines', 'consulterPersonne.contratsSignes', 'consulterPersonne.contratsUtilises'],
  ['their figures', 'consulterPersonne.contratsSignes.items.suiviConsoMobile'],
])('where %s failed, the last known figures stay, and are said to be old', async (_, ...fields) => {
  const { consumptionStore } = stores;
  viewLine(stores, traveller);
  await load(claire);
  expect(consumptionStore.isOutdated).toBe(false);
  // With both lists failing, no line arrives at all; in the other case the signed lines come
  // without mobile figures. Either way, all seven lines and the price of 12.4 must remain.
  fields.forEach((field) => failFor(claire, field));
  await load(claire);
  expect(consumptionStore).toMatchObject({ isOutdated: true, contracts: { length: 7 } });
  expect(consumptionStore.contract.hfSection.hFPrice).toBe(12.4);
});

test('rights are kept by line, and a late answer stays with the line that it is about', async () => {
  const { eligibiliteDeblocageStore: rights } = stores;
  await load(claire);
  // Awaited only after the child's line is on view, so the answer about the traveller comes late.
  const answered = askAbout(traveller);
  viewLine(stores, child);
  await answered;
  // The store now speaks for the child's line, about which nothing has been asked yet.
  expect([rights.isDataFetched, rights.eligibiliteDeblocageHFRDM]).toEqual([false, undefined]);

  await askAbout(child);
  await askAbout(traveller);
  // Three questions made two requests: the second one about the traveller was met from what was
  // kept for that line.
  expect(asked(eligibility)).toBe(2);
  // Stale rights stay on view, but the next question goes to the gateway again and makes the third
  // request.
  rights.setStoreStatus(StoreStatus.STALE);
  expect(rights.dravelle).not.toBeNull();
  await askAbout(traveller);
  expect(asked(eligibility)).toBe(3);
});

test.each(['refusing', 'failing'] as const)(
  'rights that the gateway is %s are asked for again',
  async (behaviour) => {
    await load(claire);
    operator.switches.turn({ on: eligibility, do: behaviour });
    await askAbout(traveller);
    expect(stores.eligibiliteDeblocageStore.dravelle).toBeNull();
    operator.switches.reset();
    // Had the failed answer been kept as the line's rights, this second question would not be sent
    // and the alert would stay null.
    await askAbout(traveller);
    expect(stores.eligibiliteDeblocageStore.dravelle).not.toBeNull();
  },
);

test.each([
  ['eligibiliteChangementProfilData', false],
  ['eligibiliteDeblocageHFRDM', true],
])('the alert is unavailable when %s failed: %s', async (right, isUnavailable) => {
  failFor(claire, right);
  await load(claire);
  await askAbout(traveller);
  const { dravelle, hasAlertFailed } = stores.eligibiliteDeblocageStore;
  // The alert rests on eligibiliteDeblocageHFRDM alone. Losing the other right leaves it in place
  // and raises no failure.
  expect([dravelle === null, hasAlertFailed]).toEqual([isUnavailable, isUnavailable]);
});

test('a sign-out leaves the limit on refreshes, and nothing of the lines', async () => {
  const { consumptionStore, eligibiliteDeblocageStore } = stores;
  await load(claire);
  await askAbout(traveller);
  // With both photos there, the sign-out has something to clear, and no late photo can fill the
  // list after it.
  await waitFor(() => expect(consumptionStore.photosBox).toHaveLength(2));
  consumptionStore.updateRefreshControle({ lastRefresh: new Date().toString(), refreshCount: 4 });
  await stores.resetUserInfo();
  expect(consumptionStore).toMatchObject({ data: [], photosBox: [], refreshControle: { refreshCount: 4 } });

  // Rights are kept by line, so any that outlived the sign-out would show once the same person
  // views the same line again.
  await load(claire);
  viewLine(stores, traveller);
  expect(eligibiliteDeblocageStore).toMatchObject({ isDataFetched: false, dravelle: null });
});

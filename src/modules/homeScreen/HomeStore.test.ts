import { ContractType, DraggableList, MIGRATION_STATUS, RatingModalFrequency, Service } from '@/core/enums';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { keychain } from '@/platform/keychain';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { customerNamed } from '../../../operator/people/customers';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { getPersonData } from './getPersonData';
import { HomeShortcuts } from './HomeShortcuts';
import { Ratings } from './rating/Ratings';

const { ACTIVATE, INACTIVE, SEPARATOR } = DraggableList;
const { BOTH, BOX, MOBILE } = ContractType;
const claire = '810010';
const operator = new Operator();
let stores: RootStore;

beforeEach(async () => {
  operator.reset();
  stores = await operatorStores(operator);
  stores.authStore.setIdPersonne(claire);
});

const soon = () => new Promise((resolve) => setTimeout(resolve, 5));

test.each([
  [{ prenom: 'Claire', raisonSociale: 'Atelier' }, 'Claire'],
  [{ prenom: null, representantLegal: { prenom: 'Sofia' }, raisonSociale: 'Atelier' }, 'Sofia'],
  [{ prenom: '', representantLegal: null, raisonSociale: 'Atelier' }, 'Atelier'],
  [{}, ''],
])('%j is greeted as "%s", now and at the next start', async (person, name) => {
  stores.homeStore.setPersonData(person);
  expect(stores.homeStore.getName()).toBe(name);
  await soon();
  expect(await keychain.read(Service.USERNAME)).toEqual(
    (name && expect.objectContaining({ secret: name })) || false,
  );
});

const clientOf = (idPerson: string) => graphClientFor(stores, tokensOf(operator).issue(idPerson).accessToken);

test('a change of holder is not over because it failed', async () => {
  const load = () => getPersonData({ stores, client: clientOf(claire), idPerson: claire });
  const customer = customerNamed(operator, 'claire');
  customer.person.changementProprietaireFixeEncours = true;
  await load();
  customer.failing.push('consulterPersonne.changementProprietaireFixeEncours');
  await load();
  expect(stores.homeStore.getChangeOwnerLandline()).toBe(true);
  expect(stores.homeStore.getName()).toBe('Claire');
});

describe('discounts', () => {
  const simulate = () => stores.homeStore.fetchSimulateImpactPu(clientOf(claire), MIGRATION_STATUS.FNB);
  const requests = () => operator.asked('SimulateImpactsPU').length;

  test('are asked for once, and taken from the global data each time', async () => {
    const { globalDataStore, homeStore } = stores;
    await simulate();
    expect(homeStore.discountsSolvantaData).toEqual({
      montantGlobalPourOffresDetenues: -7,
      montantGlobalPropose: -3,
    });
    expect(homeStore.totalBenefitsSolvanta).toBeUndefined();

    const avantages = [{ remiseTTC: 2 }, { remiseTTC: 5, packFamille: true }];
    const free = [{ remiseTTC: 0, packFamille: true }];
    globalDataStore.setGlobalData({
      consulterAvantagesAbonnementsPersonne: {
        totalAvantagesSolvanta: 5,
        contrats: [
          { noReference: '1', avantages },
          { noReference: '2', avantages: free },
        ],
      },
    });
    await simulate();
    expect(requests()).toBe(1);
    expect(homeStore.totalBenefitsSolvanta).toBe(5);
    expect(['1', '2', '3', ''].map(homeStore.isSolvanta)).toEqual([true, true, false, false]);
    expect(['1', '2', '3', ''].map(homeStore.contractDiscount)).toEqual([5, undefined, undefined, undefined]);
    expect(['1', '3', ''].map(homeStore.contractDiscountInformation)).toEqual([avantages, undefined, null]);
  });

  test('that cannot be told keep nobody waiting, and are asked for again', async () => {
    operator.switches.turn({ on: 'SimulateImpactsPU', do: 'refusing' });
    const { homeStore } = stores;
    await simulate();
    expect([homeStore.isFetchSimulateImpactPu, homeStore.haveDiscountsFailed]).toEqual([true, true]);
    operator.switches.reset();
    await simulate();
    expect(homeStore.haveDiscountsFailed).toBe(false);
  });

  test.each(['montantGlobalPourOffresDetenues', 'montantGlobalPropose'])(
    'are not told in part, where %s failed',
    async (amount) => {
      const { failing } = customerNamed(operator, 'claire');
      failing.push(`simulerImpactsPU.recapitulatifPU.impactSimulation.remisesSolvanta.${amount}`);
      await simulate();
      expect(stores.homeStore.haveDiscountsFailed).toBe(true);
    },
  );
});

describe('ratings', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 0, 10) }));
  afterEach(() => jest.useRealTimers());

  test('the modal opens a moment after the third start, and then as the answer allows', () => {
    const home = new Ratings();
    home.incrementConnectionCount();
    home.incrementConnectionCount();
    jest.advanceTimersByTime(60_000);
    expect(home.openModalDate).toBe('');
    home.incrementConnectionCount();
    jest.advanceTimersByTime(9_999);
    expect(home.isOpenModalCount).toBe(false);
    jest.advanceTimersByTime(2);
    expect(home.isOpenModalCount).toBe(true);

    home.closeOpenRatingModal(RatingModalFrequency.LIKE);
    jest.setSystemTime(new Date(2026, 1, 9));
    home.isDateReachedRatingModal();
    expect(home.isOpenModalCount).toBe(false);
    jest.setSystemTime(new Date(2026, 1, 11));
    home.isDateReachedRatingModal();
    expect(home.isOpenModalCount).toBe(true);
  });

  test("the store's own window waits for two weeks", () => {
    const home = new Ratings();
    expect(home.shouldDisplayRatingPopIn()).toBe(false);
    jest.setSystemTime(new Date(2026, 0, 25));
    expect(home.shouldDisplayRatingPopIn()).toBe(true);
  });
});

describe('shortcuts', () => {
  const separator = { key: 2, type: SEPARATOR };
  const defaults = [
    { key: 8, type: ACTIVATE },
    { key: 1, type: ACTIVATE },
    separator,
    { key: 3, type: INACTIVE },
  ];
  const catalogue = {
    defaultQuickAccess: async () => [
      { key: 1, contractType: MOBILE },
      { key: 2, contractType: BOTH, type: SEPARATOR },
      { key: 3, contractType: BOX },
      { key: 8, contractType: BOX },
    ],
    defaultQuickAccessKey: () => defaults,
  };
  const keys = (list: { key: number }[]) => list.map(({ key }) => key);

  test("are everybody's until the customer puts them in order", async () => {
    const home = new HomeShortcuts(stores, catalogue);
    expect(home.getQuickAccess()).toEqual([]);
    await home.initializeQuickAccess();
    expect(keys(home.getQuickAccess())).toEqual([8, 1, 2, 3]);
    expect(keys(home.getActivatedQuickAccess(MOBILE))).toEqual([1]);

    home.setQuickAccess([{ key: 3, type: ACTIVATE }, separator, { key: 1, type: INACTIVE }]);
    expect(keys(home.getActivatedQuickAccess(BOX))).toEqual([3]);
    home.addMail();
    home.addMail();
    expect(keys(home.quickAccessMap)).toEqual([8, 3, 2, 1]);

    stores.authStore.setIdPersonne('810020');
    home.reset();
    expect(home.quickAccessMap).toEqual(defaults);
    stores.authStore.setIdPersonne(claire);
    expect(keys(home.quickAccessMap)).toEqual([8, 3, 2, 1]);
  });

  test('follow what a new version offers', () => {
    const home = new HomeShortcuts(stores, catalogue);
    home.setQuickAccess([{ key: 3, type: ACTIVATE }, { key: 9, type: ACTIVATE }, separator]);
    home.updateQuickAccess();
    expect(keys(home.quickAccessMap)).toEqual([8, 1, 3, 2]);
    home.setQuickAccess([{ key: 3, type: ACTIVATE }]);
    home.updateQuickAccess();
    expect(keys(home.quickAccessMap)).toEqual([3]);
  });
});

test('the next customer finds nothing of the last one', () => {
  const { homeStore } = stores;
  homeStore.setPersonData({ prenom: 'Claire' });
  homeStore.setLastInvoices({ '81001001': [{ amount: 23.99 }] });
  homeStore.setFirstMobileContractId('81001001');
  homeStore.reset();
  expect(homeStore).toMatchObject({ dataPerson: null, lastInvoices: {}, firstMobileContractId: '' });
});

import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { operatorStores } from '@/testing/operatorStores';
import { viewLine } from '@/testing/viewLine';

import { Operator } from '../../../../operator/operator';
import { customersOf } from '../../../../operator/people/customers';
import { tokensOf } from '../../../../operator/signOn/Tokens';
import { CONSULTER_PRODUIT } from '../documents/catalogue';
import { AssuranceType } from '../enums';
import { loadMyLines } from '../loadMyLines';
import type { MyLinesStore } from './MyLinesStore';

const claire = '810010';
const [mine, marcs, leos, box] = ['81001001', '81001002', '81001003', '81001004'] as const;
const operator = new Operator();
let stores: RootStore;
let lines: MyLinesStore;

const client = () => graphClientFor(stores, tokensOf(operator).issue(claire).accessToken);
const asked = (name: string) => operator.journal.filter(({ operation }) => operation === name);
const load = () => loadMyLines({ stores, client: client(), idPerson: claire });
const askDetails = () => lines.fetchProductsAndRecommendedOptions(client(), stores.kaleon, '', claire);
const show = (id: string) => viewLine(stores, id);

beforeEach(async () => {
  operator.reset();
  localStorage.clear();
  stores = await operatorStores(operator);
  lines = stores.myLinesStore;
});

test('a box that the gateway answers with an error alone is missing, and not without a photo', async () => {
  await load();
  const { query } = client();
  const lost = { data: { consulterProduit: null }, errors: [{ message: 'Panne' }] };
  const withoutBoxes = {
    query: ((request) =>
      request.query === (CONSULTER_PRODUIT as unknown) ? lost : query(request)) as typeof query,
  };
  await expect(
    lines.fetchProductsAndRecommendedOptions(withoutBoxes, stores.kaleon, '', claire),
  ).rejects.toThrow('Panne');
  expect(lines.failedDetails).toEqual(['products']);
});

describe('of several lines', () => {
  beforeEach(async () => {
    await load();
    await askDetails();
  });

  test.each([
    [
      mine,
      {
        label: 'Forfait Pulsarine 150 Go 5G',
        price: 28.98,
        device: 'Solaro Nova 8 128 Go',
        options: ['20 Go en plus', 'Protection en ligne', 'Messagerie visuelle', 'Cinéma à la carte'],
        user: 'Claire Fontanel',
        insurance: AssuranceType.SPB,
        canChange: true,
        boosts: 2,
      },
    ],
    [
      marcs,
      {
        label: 'Forfait N&VOX 20 Go',
        price: 7.49,
        device: 'Solaro Orbe Ultra 256 Go',
        options: ['Messagerie visuelle'],
        user: 'Marc Fontanel',
        sim: 'PUBLIE',
        insurance: AssuranceType.NONE,
        canChange: false,
        boosts: 0,
      },
    ],
    [
      box,
      {
        label: 'Kubo Corandel',
        price: 37.98,
        device: 'Valmorin Kubo Corandel',
        options: ['Bouquet famille', 'Appels vers les mobiles', 'Présentation du numéro', "Renvoi d'appel"],
        town: 'Lyon',
        user: 'Claire Fontanel',
        insurance: AssuranceType.NONE,
        canChange: true,
        boosts: 0,
      },
    ],
  ])('%s shows what is its own', (id, expected) => {
    show(id);
    const { consulterEligibiliteMaintenanceOffres: change } = lines.currentContractChangeEligibility ?? {};
    expect({
      label: lines.currentContract.offerLabel,
      price: lines.currentContract.offerTotalPrice,
      device: lines.equipment.deviceFullModel,
      options: lines.allSubscribedContract.map(({ label }) => label),
      town: lines.address?.ville,
      user: lines.fullName,
      sim: lines.currentSimListItem?.etatPlateforme,
      insurance: lines.currentContractInsuranceType,
      canChange: change?.eligible,
      boosts: lines.availableBoostRemaining,
    }).toEqual({ town: undefined, sim: undefined, ...expected });
  });

  test('one that is none of the person’s shows nothing', () => {
    show('81002001');
    expect(lines.currentContract).toMatchObject({ id: undefined, offerLabel: '', options: [] });
    expect([lines.address, lines.currentIccid, lines.currentOffers]).toEqual([
      undefined,
      undefined,
      undefined,
    ]);
  });

  test('the next person to sign in sees nothing', async () => {
    await stores.resetUserInfo();
    expect(lines).toMatchObject({
      contracts: [],
      isLoading: true,
      hasProducts: false,
      isEligibilityLoaded: false,
    });
    await new Promise((resolve) => setTimeout(resolve));
    expect(localStorage.getItem('myLinesModuleStore')).not.toMatch(/Fontanel|81001001/);
  });
});

describe('what belongs to the lines', () => {
  test('is not asked for without lines, and the store does not pretend to be complete', async () => {
    await askDetails();
    expect(asked('ConsulterProduit')).toHaveLength(0);
    expect(lines.storeStatus).toBe(StoreStatus.OFFLINE);
  });

  test('lacks only the part that failed, until it is asked for again', async () => {
    await load();
    show(mine);
    operator.switches.turn({ on: 'ConsulterOptions', do: 'refusing' });
    await expect(askDetails()).rejects.toThrow('Service indisponible');
    expect(lines.currentContract.hasRecommandedOptions).toBe(false);
    expect(lines).toMatchObject({
      hasProducts: true,
      hasMissingDetails: true,
      storeStatus: StoreStatus.STALE,
    });
    expect(lines.recommendedTerminals).toHaveLength(2);

    operator.switches.reset();
    await askDetails();
    expect(lines.currentContract.recommandedOptions[0]).toMatchObject({ gencode: '12802' });
    expect(lines).toMatchObject({ hasMissingDetails: false, storeStatus: StoreStatus.ONLINE });
  });

  test('is asked for anew when the lines were loaded again in the meantime', async () => {
    await load();
    const details = askDetails();
    await load();
    await details;
    expect(lines).toMatchObject({ hasMissingDetails: true, storeStatus: StoreStatus.STALE });
    await Promise.all([askDetails(), askDetails()]);
    expect(lines.storeStatus).toBe(StoreStatus.ONLINE);
  });

  test('is a new phone for the lines alone that may have one, the best ones first', async () => {
    await load();
    await askDetails();
    const terminals = Object.entries(lines._rawRecommendedTerminals ?? {});
    expect(terminals.map(([id, offered]) => [id, offered[0]?.nom])).toEqual([
      [mine, 'Orbe Ultra 256 Go'],
      [marcs, 'Orbe Ultra 256 Go'],
    ]);
  });
});

test('whether a line may change its user is known of each line', async () => {
  await load();
  show(mine);
  await askDetails();
  expect(lines.isEligibleToChangeUser).toBe(true);
  show(leos);
  expect(lines.isEligibleToChangeUser).toBe(false);

  operator.switches.turn({ on: 'ConsulterEligibiliteChangementUtilisateur', do: 'refusing' });
  const ask = (id: string) => lines.fetchEligibilityChangeUser(client(), id, stores.kaleon);
  await expect(ask(leos)).resolves.toBe(false);
  expect(lines.hasEligibilityError).toBe(true);
  await expect(ask(mine)).resolves.toBeUndefined();
  operator.switches.reset();
  await expect(ask(leos)).resolves.toBe(true);
  expect(lines).toMatchObject({ isEligibleToChangeUser: true, hasEligibilityError: false });
});

test('a new user shows at once, whatever was loaded before', async () => {
  await load();
  await askDetails();
  show(marcs);
  const { person } = customersOf(operator)[0]!;
  person.lignes!.items!.find(({ idPointAcces }) => idPointAcces === lines.lineIdPA)!.utilisateur = {
    prenom: 'JULIE',
    nom: 'fontanel',
  };
  await lines.refreshLineUser(client(), lines.lineIdPA);
  expect(lines.fullName).toBe('Julie Fontanel');
  await lines.refreshLineUser(client(), 'PA-0').catch(() => undefined);
  expect(lines.fullName).toBe('Julie Fontanel');
});

test('after a change, screens wait until it is known whether a plan can be changed again', async () => {
  await load();
  show(mine);
  operator.switches.turn({ on: 'ConsulterEligibiliteMaintenanceOffres', do: 'refusing' });
  const refetch = () => lines.fetchSinglePackageChangeEligibilities(client(), mine);
  const failing = refetch();
  expect(lines.isEligibilityLoaded).toBe(false);
  await expect(failing).rejects.toThrow();
  expect(lines.isEligibilityLoaded).toBe(true);
  operator.switches.reset();
  await refetch();
  expect(lines.isEligibilityLoaded).toBe(true);
  expect(lines.notPackageChangeEligibileList.map(({ contractId }) => contractId)).toEqual([
    marcs,
    '81001007',
  ]);
});

describe('a boost', () => {
  const order = (id: string) => lines.createOrder(client(), id, '');
  beforeEach(load);

  test('is not ordered for a line that has none', async () => {
    lines.setRecharges({ contractId: mine, rechargeData: [] });
    expect(await order(mine)).toBe(false);
    expect(asked('creerCommande')).toHaveLength(0);
    expect(lines.boostSuccess).toBe(false);
  });

  test('is ordered once, for its own line, whichever is on view', async () => {
    show(marcs);
    expect(await Promise.all([order(mine), order(mine), order(marcs)])).toEqual([true, true, false]);
    expect(asked('creerCommande')).toHaveLength(1);
    expect(lines.boostSuccess).toBe(true);

    await lines.fetchBoostDataForContract(client(), mine, false, '', true);
    expect(lines.hasOnGoingBoost(mine)).toBe(false);
    await lines.fetchBoostDataForContract(client(), mine, true, '', true);
    show(mine);
    expect(lines).toMatchObject({
      availableBoostRemaining: 1,
      isOnGoingBoostData: true,
      shouldDisplayBoostCard: false,
    });
  });

  test.each(['refusing', 'partial', 'failing'] as const)('is not taken for bought: %s', async (behaviour) => {
    operator.switches.turn({ on: 'creerCommande', do: behaviour });
    await expect(order(mine)).resolves.toBe(false);
    expect(lines.boostSuccess).toBe(false);
    expect(asked('creerCommande')).toHaveLength(1);
  });
});

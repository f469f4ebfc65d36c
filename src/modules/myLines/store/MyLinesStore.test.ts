/*
 * Runs the store of the person's lines against a simulated operator, from requests through to the
 * values that screens read. Before each test the operator and localStorage are emptied and new
 * stores are made. A test then usually loads the lines, puts one on view and asks for its details,
 * in that order, because the details asked for are those of the line on view. Failures are
 * provoked at the operator or in the client, and the tests check that only the part concerned is
 * missing.
 */
import { waitFor } from '@testing-library/react-native';

import { graphClientFor } from '@/core/gateway/useGraphClient';
import { packageSession } from '@/core/session/packageSession';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { isMobile } from '@/core/utils/lineTypes';
import { operatorStores } from '@/testing/operatorStores';
import { viewLine } from '@/testing/viewLine';

import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';
import { tokensOf } from '../../../../operator/signOn/Tokens';
import { CONSULTER_PRODUIT } from '../documents/catalogue';
import { AssuranceType } from '../enums';
import { loadMyLines } from '../loadMyLines';
import * as losses from '../losses';
import { createDetails } from './LineDetails';
import type { DetailName } from './LineDetails';

const claire = '810010';
const [mine, marcs, leos, box] = ['81001001', '81001002', '81001003', '81001004'] as const;
const [key, ordered] = ['81001006', '81001007'];
const operator = new Operator();
let stores: RootStore;
let lines: RootStore['myLinesStore'];

/**
 * A function, because `stores` is replaced before each test: a client made once would stay bound
 * to old stores.
 */
const client = () => graphClientFor(stores, tokensOf(operator).issue(claire).accessToken);
/** With what is asked for of all lines afterwards. */
async function load() {
  // The lines come first, as the second step goes through them.
  const request = { stores, client: client(), idPerson: claire };
  await loadMyLines(request);
  await lines.loadDetailsOfAllLines(request);
}
/**
 * The names are taken from the record of details itself, so a detail that is added there is asked
 * for here too. The silent tracer is enough, as nothing is fetched.
 */
const everything = Object.keys(createDetails({ traceError() {} })) as DetailName[];
const ask = (names = everything) => lines.loadDetails({ stores, client: client() }, names);
const show = (id: string) => viewLine(stores, id);

beforeEach(async () => {
  operator.reset();
  // Must come before the stores are made, since they start from what localStorage holds and would
  // otherwise show the previous test's lines.
  localStorage.clear();
  stores = await operatorStores(operator);
  lines = stores.myLinesStore;
});

test('a box that the gateway answers with an error alone is missing, and not without a photo', async () => {
  await load();
  show(box);
  const { query } = client();
  const lost = { data: { consulterProduit: null }, errors: [{ message: 'Panne' }] };
  // Replaces the answer to one document and passes every other request on to the real query.
  const withoutBoxes = {
    query: ((request) =>
      request.query === (CONSULTER_PRODUIT as unknown) ? lost : query(request)) as typeof query,
  };
  await lines.loadDetails({ stores, client: withoutBoxes }, ['products']);
  expect(lines.detail('products')).toMatchObject({ hasFailed: true, value: undefined });
});

// A row names the field that fails, the line on view, and the loss functions that must then be
// true, in alphabetical order because the result is sorted. An empty list demands that no loss is
// reported.
test.each([
  ['contratsSignes.items.offresAdditionnelles', mine, ['hasLostBenefits', 'hasLostOptions']],
  [
    'contratsSignes.items.offresAdditionnelles.offresAdditionnelles',
    mine,
    ['hasLostBenefits', 'hasLostOptions'],
  ],
  ['contratsSignes.items.offresAdditionnellesSouscriptibles', mine, ['hasLostSuggestions']],
  ['contratsSignes.items.partenairesPaiementFactureOperateur', mine, ['hasLostOptions']],
  [
    'contratsSignes.items.abonnement.detailsAbonnement.avantages',
    box,
    ['hasLostBenefits', 'hasLostDiscounts'],
  ],
  ['contratsSignes.items.abonnement.detailsAbonnement.options', box, []],
  ['assurances', marcs, ['hasLostInsurance']],
  ['assurances.items', marcs, ['hasLostInsurance']],
  ['lignes', box, ['hasLostAccess']],
  ['contratsSignes.items.numeroTel', marcs, []],
])('where %s failed, line %s lacks %j', async (field, id, lost) => {
  // Has to be set before the load, whose answer contains the field.
  customerNamed(operator, 'claire').failing.push(`consulterPersonne.${field}`);
  await load();
  show(id);
  // Goes through all that the losses module exports, so a row also proves that the other functions
  // stay false. An export that isn't a check of the store would break this.
  const flags = Object.entries(losses).filter(([, hasLost]) => hasLost(lines));
  expect(flags.map(([name]) => name).sort()).toEqual(lost);
});

describe('of several lines', () => {
  // Runs after the outer preparation, so it fills the new stores.
  beforeEach(load);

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
        canChange: undefined,
        boosts: 0,
      },
    ],
  ])('%s shows what is its own', async (id, expected) => {
    // The line goes on view first, because ask names no line and fetches for the one on view.
    show(id);
    await ask();
    // For a box there is no such answer, and canChange stays undefined rather than false.
    const { consulterEligibiliteMaintenanceOffres: change } = lines.currentContractChangeEligibility ?? {};
    // A row that leaves out the town or the SIM state expects it to be undefined.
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

  test('all of them tell whether their plan can be changed, and how far an eSIM is', async () => {
    const mobiles = lines.contracts.filter(isMobile);
    // The last argument names the line, so none of them has to be put on view.
    await Promise.all(
      mobiles.map((line) => lines.loadDetails({ stores, client: client() }, everything, line)),
    );
    const idsOf = (list: { contractId: string }[]) => list.map(({ contractId }) => contractId);
    // The lists keep the order of the contracts, so the expected ids must stand in that order too.
    expect({
      changing: idsOf(lines.packageChangeEligibileList),
      staying: idsOf(lines.notPackageChangeEligibileList),
      published: idsOf(lines.simList.filter(({ etatPlateforme }) => etatPlateforme === 'PUBLIE')),
    }).toEqual({ changing: [mine, leos, key], staying: [marcs, ordered], published: [marcs] });
  });

  test('one that is none of the person’s shows nothing', () => {
    show('81002001');
    expect(lines.currentContract).toMatchObject({ id: undefined, offerLabel: '', options: [] });
    expect([lines.address, lines.currentSimListItem]).toEqual([undefined, undefined]);
  });

  test('the next person to sign in sees nothing', async () => {
    show(mine);
    await ask();
    await stores.resetUserInfo();
    expect(lines).toMatchObject({ contracts: [], isLoading: true });
    // Collects the names of details that still hold a value, so a failure tells which ones were
    // left behind.
    expect(everything.filter((name) => lines.details[name].values.size > 0)).toEqual([]);
    // Gives the stores a turn of the event loop to write their record before it is read.
    await new Promise((resolve) => setTimeout(resolve));
    // toMatch takes strings only, so the record must still exist, but without the person's name or
    // contract.
    expect(localStorage.getItem('myLinesModuleStore')).not.toMatch(/Fontanel|81001001/);
  });
});

describe('what is known of a line', () => {
  beforeEach(async () => {
    await load();
    show(mine);
  });

  test('is asked for once, and lacks only the part that failed, until that is asked for again', async () => {
    operator.switches.turn({ on: 'ConsulterOptions', do: 'refusing' });
    await ask();
    // The suggestions are lost while the two phones, asked for in the same round, have arrived.
    expect([losses.hasLostSuggestions(lines), lines.detail('recommendedTerminals').value]).toMatchObject([
      true,
      { length: 2 },
    ]);

    operator.switches.reset();
    // Emptied so that it holds the second round alone: details that are known cause no request,
    // and the failed one is asked for again.
    operator.journal = [];
    await ask();
    expect(operator.journal.map(({ operation }) => operation)).toEqual(['ConsulterOptions']);
    expect(lines.currentContract.recommandedOptions[0]).toMatchObject({ gencode: '12802' });
  });

  test('is due again after each load of the lines, and stays on view until then', async () => {
    await ask();
    // Taken before the second load, to compare it with what remains on view afterwards.
    const known = lines.detail('packageChangeEligibility').value;
    await load();
    expect(lines.detail('packageChangeEligibility')).toMatchObject({
      status: StoreStatus.STALE,
      value: known,
    });
  });

  test('is kept for the next start in the form that installed applications hold', async () => {
    await ask();
    await new Promise((resolve) => setTimeout(resolve));
    const record = JSON.parse(localStorage.getItem('myLinesModuleStore')!) as Record<string, object>;
    // These keys are the stored form and differ from the names in LineDetails; renaming one would
    // leave existing records unread. The catalogue has no contract id, being the same for all
    // lines. In the list of phones, the empty object accepts any second phone, but there must be
    // exactly two.
    expect(record).toMatchObject({
      _allPackageChangeEligibilities: {
        [mine]: { consulterEligibiliteMaintenanceOffres: { eligible: true } },
      },
      _calculateReconstructedData: {},
      _rawRecommendedTerminals: { [mine]: [{ nom: 'Orbe Ultra 256 Go' }, {}] },
      _subscribedPartenairesProducts: { produits: expect.any(Array) as object },
    });
    // New stores over the same localStorage act as the next start. No load follows, so the seven
    // contracts and the eligibility come from the record, and the stale status lets them be shown
    // while still being due.
    const next = (await operatorStores(operator)).myLinesStore;
    expect(next.contracts).toHaveLength(7);
    expect(next.details.packageChangeEligibility.at(mine)).toMatchObject({
      status: StoreStatus.STALE,
      value: { consulterEligibiliteMaintenanceOffres: { eligible: true } },
    });
  });
});

test('whether a line may change its user is known of each line', async () => {
  await load();
  show(leos);
  await ask(['isEligibleToChangeUser']);
  expect(lines.isEligibleToChangeUser).toBe(true);
  show(mine);
  // An unknown answer also reads as false, so the second flag makes sure that no failed request
  // lies behind it.
  expect(lines).toMatchObject({ isEligibleToChangeUser: false, hasEligibilityError: false });
});

describe('a boost', () => {
  // The contract id alone decides what is ordered; the texts are only kept for reading later.
  const about = (contractId: string) => ({ contractId, phoneNumber: '', volume: '', duration: '' });
  const order = async (id: string) => (await lines.createOrder(client(), about(id), '', {})).outcome;
  beforeEach(load);
  beforeEach(() => packageSession.end());
  beforeEach(() => stores.authStore.setAuthToken(tokensOf(operator).issue(claire).accessToken));

  test('is not ordered for a line that has none', async () => {
    // Without a refill that has boost data there is no code to order, and createOrder refuses
    // before it sends anything.
    lines.details.rechargesDataAchetables.at(mine).set({ rechargeData: [] });
    expect(await order(mine)).toBe('refused');
    expect(operator.asked('creerCommande')).toHaveLength(0);
  });

  // The columns are the line's flag, the refill's flag and the expected result, which is true as
  // soon as either is. In the last row the line says false and the refill true, so the boost runs.
  test.each([
    ['unless nothing says so', false, false, false],
    ['when the line says so', true, false, true],
    ['when only a refill says so', false, true, true],
  ])('runs and is not offered again: %s', (_case, lineRuns, refillRuns, runs) => {
    show(mine);
    // The load has already brought this value. Only the running flags are changed below, so the
    // remaining boosts stay above zero and the card depends on the flags alone.
    const { rechargeData = [], boostData } = lines.details.rechargesDataAchetables.at(mine).value!;
    lines.details.rechargesDataAchetables.at(mine).set({
      boostData: { ...boostData!, boostEnCours: lineRuns },
      rechargeData: rechargeData.map((refill) => ({
        ...refill,
        boostData: refill.boostData && { ...refill.boostData, boostEnCours: refillRuns },
      })),
    });
    expect(lines.hasOnGoingBoost(mine)).toBe(runs);
    expect(lines).toMatchObject({ isOnGoingBoostData: runs, shouldDisplayBoostCard: !runs });
  });

  test('is ordered once, for its own line, whichever is on view', async () => {
    // Another line is on view on purpose: the order must follow the id that it was given.
    show(marcs);
    // Both calls start before either has ended, so the second finds the first under way and is
    // ignored.
    expect(await Promise.all([order(mine), order(mine)])).toEqual(['accepted', 'ignored']);
    // The order's result comes before the line's boost has been read again, and the figures below
    // need that reading.
    await waitFor(() => expect(lines.boostOrders.at(mine).isChecking).toBe(false));
    expect(operator.asked('creerCommande')).toHaveLength(1);

    show(mine);
    // Of the two boosts that this line had, one is left. The card is hidden all the same, because
    // a boost is running.
    expect(lines).toMatchObject({
      availableBoostRemaining: 1,
      isOnGoingBoostData: true,
      shouldDisplayBoostCard: false,
    });
  });

  // When the response is lost, the operator has still carried out the order. The outcome is
  // unanswered as with a failure, and only reading the boost again tells the two apart.
  test.each([
    ['refusing', 'refused', false],
    ['failing', 'unanswered', false],
    ['losing', 'unanswered', true],
  ] as const)('that the operator is %s ends as %s, and is known to run: %s', async (behaviour, end, runs) => {
    operator.switches.turn({ on: 'creerCommande', do: behaviour });
    expect(await order(mine)).toBe(end);
    // While the check goes on, boostSuccess gives false for an unanswered order, even if the boost
    // runs.
    await waitFor(() => expect(lines.boostOrders.at(mine).isChecking).toBe(false));
    expect(lines.hasOnGoingBoost(mine)).toBe(runs);
    // After a lost response the order isn't accepted, but the boost is seen to run, so the result
    // is true. The other line was never ordered for and gives null, not false.
    expect([lines.boostSuccess(mine), lines.boostSuccess(marcs)]).toEqual([runs, null]);
  });
});

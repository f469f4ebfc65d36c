/*
 * Exercises the line selector store against an in-memory operator whose answers can be made to
 * fail or be refused. Before each test the operator is reset and new stores are built, then one
 * customer's contracts are put straight into the store as if they had just been loaded. Tests then
 * swap that person for small hand-made ones, or call the store's loading and saving methods with a
 * client that carries a token for the same customer. They read the results from the store's
 * derived values: the order of lines, the line on view, the rights, the names and the icons.
 */
import { runInAction } from 'mobx';

import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore, Stores } from '@/core/stores';
import type { Contract } from '@/core/types/contract';
import type { Person } from '@/core/types/person';
import { UserRight, UserRightSolvanta } from '@/core/UserRight';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { customerNamed, customersOf } from '../../../operator/people/customers';
import { tokensOf } from '../../../operator/signOn/Tokens';

const idPersonne = '810010';
const operator = new Operator();
let stores: RootStore;
let lines: Stores['lineSelectoreStore'];

/**
 * The non-null assertion means that an id missing from the operator's customers throws here,
 * instead of letting a test run on an undefined person.
 */
const personOf = (id: string): Person =>
  customersOf(operator).find((customer) => customer.idPersonne === id)!.person;
const show = (person: Person | undefined) => runInAction(() => (lines.lineSelectorData = person));
/**
 * Keeps the last two characters, so '81001004' reads as '04' and '0003' as '03', while a
 * one-character id such as '1' stays whole.
 */
const ids = (contracts: Contract[]) => contracts.map(({ id }) => id?.slice(-2));
const signed = (...items: Contract[]): Person => ({ contratsSignes: { items } });
/**
 * Each right becomes one used contract, with ids counted from '1' in the order given. That order
 * matters, because the first right is the one that the unusual case below turns on.
 */
const used = (...rights: (string | null)[]): Person => ({
  contratsUtilises: {
    items: rights.map((profilDroits, index) => ({ id: `${index + 1}`, utilisateur: { profilDroits } })),
  },
});
/**
 * The default number applies only when the argument is left out; an explicit null stays null and
 * makes a line without a number. With id '0001' the number is '+33639980001'.
 */
const mobile = (id: string, numeroTel: string | null = `+3363998${id}`): Contract => ({
  id,
  numeroTel,
  typeLigne: 'MOBILE',
});
/**
 * Issues a token at each call, for the stores that are current at that moment, so it has to be
 * called inside a test and not once for the whole file.
 */
const client = () => graphClientFor(stores, tokensOf(operator).issue(idPersonne).accessToken);

// The order counts: the operator is reset before stores are built on it, and the person's id is
// set before their contracts are shown, since the saved order of lines is kept by that id. `lines`
// must be taken anew as well, or it would still point into the previous test's stores.
beforeEach(async () => {
  operator.reset();
  stores = await operatorStores(operator);
  stores.authStore.setIdPersonne(idPersonne);
  lines = stores.lineSelectoreStore;
  show(personOf(idPersonne));
});

describe('the order of lines', () => {
  test('is by kind, then by number; a line without a number is not shown', () => {
    const before = JSON.stringify(lines.person);
    // Mobile plans, the data key among them, then the blocked one, the box and the 4G box.
    expect(ids(lines.lineSelectorListAll)).toEqual(['01', '02', '06', '03', '04', '05']);
    expect(ids(lines.contracts!)).toContain('07');
    // Writing to a listed line must not reach the person's own data, so the list has to hand out
    // copies of the contracts.
    lines.lineSelectorListAll[0]!.numeroTel = 'changed';
    expect(JSON.stringify(lines.person)).toBe(before);
  });

  // The columns are the order saved earlier, the order chosen now, and the result. Chosen lines
  // lead, saved ones follow, and the rest keep the default order: with '05' saved and '06' chosen,
  // the list is 06, 05, then 01, 02, 03, 04. An unknown id such as '12' changes nothing.
  test.each([
    ['an older version kept', ['81001005', '81001003'], [], ['05', '03', '01', '02', '06', '04']],
    ['the person chose', [], ['81001004', '81001001'], ['04', '01', '02', '06', '03', '05']],
    [
      'the person chose, before an older one',
      ['81001005'],
      ['81001006'],
      ['06', '05', '01', '02', '03', '04'],
    ],
    ['names no line of theirs', [], ['12'], ['01', '02', '06', '03', '04', '05']],
  ])('that %s', (_, saved, chosen, expected) => {
    lines.contractOrder = saved.map((id) => ({ id }));
    lines.order.chosen.set(chosen);
    expect(ids(lines.lineSelectorListAll)).toEqual(expected);
  });

  test('is kept at the operator, and its first line becomes the current one', async () => {
    const order = ['81001004', '81001001'];
    await expect(lines.manageLinesOrder(client(), order)).resolves.toBe(true);
    expect([lines.linesOrder, lines.currentContractId]).toEqual([order, '81001004']);

    // Forgets the local choice first, so that the order read back can only have come from the
    // operator.
    lines.order.chosen.reset();
    await lines.initLinesOrder(client());
    expect(lines.linesOrder).toEqual(order);

    // A refused change resolves to undefined instead of true, and both the order and the current
    // line stay as they were.
    operator.switches.turn({ on: 'ModifierPreferencesUtilisateur', do: 'refusing' });
    await expect(lines.manageLinesOrder(client(), ['81001002'])).resolves.toBeUndefined();
    expect([lines.linesOrder, lines.currentContractId]).toEqual([order, '81001004']);
  });

  test('leaves whoever has gone elsewhere with the line on view', async () => {
    // The last argument tells whether the person is still there to be moved. When it answers
    // false, the new order is kept all the same, but the line on view stays the first one,
    // '81001001'.
    await lines.manageLinesOrder(client(), ['81001004', '81001001'], () => false);
    expect(lines.linesOrder[0]).toBe('81001004');
    expect(lines.currentContractId).toBe('81001001');
  });

  test('belongs to the person', () => {
    lines.contractOrder = [{ id: '81001005' }];
    stores.authStore.setIdPersonne('');
    // With no person set there is nobody to keep an order for: this write is dropped, and the
    // earlier person's order is found intact once their id is back.
    lines.contractOrder = [{ id: '81001002' }];
    expect(lines.contractOrder).toEqual([]);
    stores.authStore.setIdPersonne(idPersonne);
    expect(lines.contractOrder).toEqual([{ id: '81001005' }]);
  });
});

describe('the line on view', () => {
  const [first, ordered, box, foreign] = ['81001001', '81001007', '81001004', '81002001'];
  const view = (id: string | undefined) => runInAction(() => (lines.currentContractId = id));
  // Starts from the box, which isn't the default line, so a refused request (stays on the box) can
  // be told from a fallback to the first line.
  beforeEach(() => view(box));

  test.each([
    ['a line', '81001002', '81001002'],
    ['a line without a number', ordered, ordered],
    ['none', undefined, first],
    ["somebody else's line", foreign, box],
  ])('when %s is asked for, is the same for every store', (_, wanted, expected) => {
    view(wanted);
    runInAction(() => {
      stores.consumptionStore.consumptionData = personOf(idPersonne);
      stores.myLinesStore.lines.set(personOf(idPersonne));
    });
    const { consumptionStore, myLinesStore } = stores;
    expect([
      lines.currentContractId,
      consumptionStore.currentContractId,
      myLinesStore.rawContract?.id,
    ]).toEqual(Array(3).fill(expected));
    // Even a line without a number is in this list while it is on view, as the case of '81001007'
    // shows.
    expect(ids(lines.lineSelectorList)).toContain(expected.slice(-2));
  });

  test.each([box, ordered])('stays %s when the lines are loaded again', (id) => {
    view(id);
    show(personOf(idPersonne));
    expect(lines.currentContractId).toBe(id);
    // The new person doesn't have the line that was on view, so the selection falls to their only
    // one.
    show(signed(mobile('0001')));
    expect(lines.currentContractId).toBe('0001');
  });

  test('is the first that was ordered, until one has a number', () => {
    const ordered = [{ id: '1' }, { id: '2' }];
    show({ contratsSignes: { items: ordered } });
    expect(lines.currentContractId).toBe('1');
    expect(ids(lines.lineSelectorList)).toEqual(['1', '2']);
    view(undefined);
    expect(lines.currentContractId).toBe('1');
    show({ contratsSignes: { items: [...ordered, mobile('0003')] } });
    // Once a line has a number, those without one drop out, except the line on view: '1' stays
    // behind '0003' and '2' goes.
    expect(ids(lines.lineSelectorList)).toEqual(['03', '1']);
  });

  test('is the one that a link asked for before the lines were there', () => {
    runInAction(() => (lines.deeplinkContractId = foreign));
    show(personOf(idPersonne));
    expect(lines.currentContractId).toBe(box);
    // A link to a line of theirs is followed when the lines arrive and is then cleared, so that a
    // later load doesn't move the person again.
    runInAction(() => (lines.deeplinkContractId = '81001005'));
    show(personOf(idPersonne));
    expect(lines).toMatchObject({ currentContractId: '81001005', deeplinkContractId: undefined });
  });

  test('is the first one after a restart, of lines that are known from before', async () => {
    lines.order.chosen.set(['81001003']);
    // Lets pending work finish before a second set of stores is built on the same operator;
    // nothing is shown to that set by hand.
    await new Promise((resolve) => setTimeout(resolve));
    const { lineSelectoreStore } = await operatorStores(operator);
    expect(lineSelectoreStore.currentContract?.id).toBe('81001003');
    expect(lineSelectoreStore.storeStatus).toBe(0);
  });

  test('is none once the person has left', async () => {
    // Gives a name first, so that the empty list at the end proves that names are cleared too.
    lines.names.set('81001001', { personalizedName: 'Moi' });
    await stores.resetUserInfo();
    expect(lines).toMatchObject({ person: undefined, contracts: undefined, currentContractId: '' });
    expect(stores.myLinesStore.currentContractId).toBe('');
    expect(lines.personalizedContracts).toEqual([]);
  });
});

const { DELEGATED, HOLDER, RESTRICTED } = UserRight;
test.each([
  ['somebody unknown', undefined, undefined],
  ['a holder without any contract', signed(), HOLDER],
  ['a delegated user', used(null, '2', '3'), DELEGATED],
  ['a restricted user', used('3'), RESTRICTED],
  ['a user whose first right is unusual', used('1', '2'), undefined],
])('the rights of %s', (_, person, right) => {
  show(person);
  expect(lines.clientCategory).toBe(right);
  // An undefined right short-circuits, so no label is expected where there is no category.
  expect(lines.clientCategorySolvanta).toBe(
    right && { [HOLDER]: 'Titulaire', [DELEGATED]: 'Délégué', [RESTRICTED]: 'Restreint' }[right as string],
  );
});

test('on a single line, the person may do something else', () => {
  show({ contratsUtilises: { items: [{ ...mobile('1'), utilisateur: { profilDroits: '3' } }] } });
  expect(lines.profileRight).toBe(UserRightSolvanta.RESTRICTED);
});

describe('what a line is called', () => {
  const names = () => [
    lines.getLineNameOrNumber(lines.contracts![0]),
    lines.getLineNameOrNumber(lines.contracts![0], false),
    lines.getLineNameOrNumber(lines.contracts![0], false, 'Forfait'),
  ];
  const number = '06 39 98 00 01';

  // Each row lists the results without a label, with numbers ruled out, and with a label too. A
  // named line gives way to its number when a label is present, but keeps its name if it has no
  // number. For anybody else the stored name and the label are both ignored.
  test.each([
    ['its holder', signed(mobile('0001')), undefined, [number, undefined, 'Forfait']],
    ['its holder, who named it', signed(mobile('0001')), 'Léo', ['Léo', 'Léo', number]],
    ['its holder, without a number', signed(mobile('0001', null)), 'Léo', ['Léo', 'Léo', 'Léo']],
    [
      'anybody else',
      { contratsUtilises: { items: [mobile('0001')] } },
      'Léo',
      [number, undefined, undefined],
    ],
  ])('by %s', (_, person, personalizedName, expected) => {
    show(person);
    if (personalizedName) lines.names.set('0001', { personalizedName });
    expect(names()).toEqual(expected);
  });

  const load = () => lines.fetchPersonalizedContracts(client());
  const leo = () => lines.contracts!.find(({ id }) => id === '81001003')!;
  const nameOfLeo = () =>
    lines.personalizedContracts.find(({ contractId }) => contractId === '81001003')?.personalizedName;

  test('comes with its contract, with whether a child uses it', async () => {
    await load();
    expect(operator.journal.map(({ operation }) => operation)).not.toContain(
      'ConsulterContratPersonnalisation',
    );
    // `hasChildLine` without an argument looks at the current line, so that line has to be chosen
    // first.
    lines.currentContractId = leo().id;
    expect([lines.personalizedCurrentContratName, lines.hasChildLine()]).toEqual(['Léo', true]);
    expect(lines.hasChildLine(lines.contracts![0])).toBe(false);
    expect(lines.getCurrentUsername(lines.currentContract?.numeroTel)).toBe('Fontanel Léo');
  });

  test('is asked for where the contract lacks it, and stays when that fails', async () => {
    // A contract with only an id has no personalization, which forces a separate request. The
    // second load asks again for the same reason, and its failure leaves the name in place while
    // marking it as failed.
    show(signed({ id: leo().id }));
    await load();
    expect(nameOfLeo()).toBe('Léo');
    operator.switches.turn({ on: 'ConsulterContratPersonnalisation', do: 'failing' });
    await load();
    expect([nameOfLeo(), lines.haveNamesFailed]).toEqual(['Léo', true]);
  });

  test('stays as it was known when only a part of it comes', async () => {
    await load();
    const { failing } = customerNamed(operator, 'claire');
    // Only the child flag fails, yet the whole answer is discarded: name and flag are saved
    // together, so a half-known pair must not replace the earlier one.
    failing.push('consulterContrat.personnalisationContrat.enfant');
    await lines.names.reload(client(), leo().id);
    expect([nameOfLeo(), lines.hasChildLine(leo()), lines.haveNamesFailed]).toEqual(['Léo', true, true]);
  });

  test('and their order hold over what was asked before they were changed', async () => {
    // Deliberately not awaited: the choice below is made while this reading is under way, and its
    // late answer must not replace it. The renamed line is asked for again instead of being read
    // from its older contract, and as that request fails, 'Mon grand' stays.
    const reading = lines.initLinesOrder(client());
    lines.order.chosen.set(['81001004']);
    lines.names.set(leo().id, { personalizedName: 'Mon grand' });
    operator.switches.turn({ on: 'ConsulterContratPersonnalisation', do: 'failing' });
    await Promise.all([reading, load()]);
    expect([nameOfLeo(), lines.linesOrder]).toEqual(['Mon grand', ['81001004']]);
  });
});

// The prefix alone doesn't decide: 0639980106 and 0699999999 both begin with 06 but get different
// icons. Spaces in the number make no difference.
test.each([
  ['0639980101', 'tsr-mobile'],
  ['06 39 98 01 06', 'tsr-hotspot'],
  ['0199000104', 'tsr-box'],
  ['0199000105', 'tsr-box-4g'],
  ['0699999999', 'tsr-mobile'],
  ['0199999999', 'tsr-box'],
])('the icon of %s is %s', (number, icon) => {
  expect(lines.getIconAccordingToTheTypeOfLine(number)).toBe(icon);
});

// `contractIds` runs from last to first and ends with a comma, so 11, 22, 33 give '33,22,11,'.
// `toMatchObject` compares just the fields listed in a row.
test.each([
  ['somebody unknown', undefined, { contractIds: '', currentContract: undefined, lineSelectorIndexAll: -1 }],
  [
    'mobile lines',
    signed(mobile('11'), mobile('22'), mobile('33')),
    {
      ...{ contractIds: '33,22,11,', mobileContractId: '11', faiContractId: undefined },
      ...{ hasMobileLines: true, hasKuboLines: false, has4GOr5GBoxLines: false, hasCel4GLines: false },
    },
  ],
  [
    'lines of every kind',
    personOf('810010'),
    {
      ...{ mobileContractId: '81001001', faiContractId: '81001004' },
      ...{ hasMobileLines: true, hasKuboLines: true, has4GOr5GBoxLines: true, hasCel4GLines: true },
    },
  ],
])('the account of %s', (_, person, expected) => {
  show(person);
  expect(lines).toMatchObject(expected);
});

test('a box of the newest kind has an icon of its own', () => {
  show(personOf('810110'));
  expect(lines).toMatchObject({ accountHasKubo: true, accountHasMobile: false, faiContractId: '81011001' });
  expect(lines.firstBoxInfoOnContract?.isZolv).toBe(true);
  expect(lines.getIconAccordingToTheTypeOfLine('0199001101')).toBe('tsr-box-zolv');
});

// A holder's own name comes before their representative's. One with neither yields undefined and
// isn't left out, so results keep the positions of the items.
test('the holders of used lines are named, by their representatives if need be', () => {
  const representantLegal = { prenom: 'Sofia', nom: 'Marchetti' };
  const items = [
    { titulaire: { prenom: 'Odile', nom: 'Ferrand' } },
    { titulaire: { representantLegal } },
    { titulaire: {} },
  ];
  runInAction(() => (lines.profilType = { items }));
  expect(lines.legalRepresentativeInfos).toEqual([
    { firstname: 'Odile', lastname: 'Ferrand' },
    { firstname: 'Sofia', lastname: 'Marchetti' },
    undefined,
  ]);
});

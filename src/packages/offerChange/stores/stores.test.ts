/*
 * Runs the real stores against a simulated operator that keeps a journal of operations and can be
 * told to refuse, fail, lose or delay them. A test usually opens the stores of a contract, acts on
 * them, then compares their state with what the operator received or recorded. The operator is
 * shared through one variable and replaced before each test, so stores have to be opened inside a
 * test. After an order or a cancellation, the tests wait for the follow-up check before they read
 * warnings or try again.
 */
import mapValues from 'lodash/mapValues';
import { waitFor } from '@testing-library/react-native';

import { packageSession } from '@/core/session/packageSession';
import { starts } from '@/core/session/starts';
import { PlatformType, UserRight } from '@/packages/shared-helpers';
import { packageProps } from '@/testing/packageProps';

import { ordersOf } from '../../../../operator/features/offerChange/orders';
import { Operator } from '../../../../operator/operator';
import { customerNamed, customersOf } from '../../../../operator/people/customers';
import { createStore } from '.';
import { GetContract } from '../documents/cart';
import { asFilterList, ListOfOptionCategories } from '../documents/options';
import { kit } from '../kit';
import { t } from '../wording.fr';
import { DistantLabelsStore } from './DistantLabelsStore';
import type { OfferProposedStore } from './OfferProposedStore';
import { TogvaneStore } from './TogvaneStore';

// These requests never settle, so the stores that createStore builds on this client get neither
// toggles nor texts here. The tests of those two stores pass a client of their own.
jest.mock('@/core/http/httpClient', () => ({
  createHttpClient: () => ({ get: () => new Promise(() => {}) }),
}));

const [smallPack, largePack, weekEnds, refused] = ['12850', '12851', '12852', '12856'];
let operator: Operator;

/**
 * Counts what reached the operator, which shows repeated or withheld requests that the state of a
 * store would not reveal.
 */
const sent = (name: string) => operator.journal.filter(({ operation }) => operation === name);

/**
 * The person's id is the contract's without its last two digits: 81001001 belongs to 810010.
 * GraphQL is pointed at the current operator before the stores are created, so their requests
 * reach the one made for this test.
 */
function storesOf(contractId: string) {
  const personId = contractId.slice(0, -2);
  kit.setupGraphQl(packageProps(operator, personId).dataConfig);
  return { personId, ...createStore({ personId, contractId, xBench: '', togvaneObject: {} }) };
}

/**
 * Brings a line to the point where a basket can be filled. The cart data selects the plan, and its
 * options have to be fetched before the option helper can find one by id.
 */
async function openCart() {
  const stores = storesOf('81001001');
  await stores.offerStore.fetchCartData('15012');
  const offer = stores.offerStore.selectedOffer!;
  await offer.fetchOptions();
  const option = (id: string) =>
    offer.optionListByCategory.flatMap(({ content }) => content).find((one) => one.id === id)!;
  // Reads the order back through the order details, so a test compares what the operator recorded
  // and not what the basket holds.
  async function orderedOptions() {
    await stores.orderDetailsStore.fetchData('');
    return stores.orderDetailsStore.options.map(({ offerId }) => offerId);
  }
  return { ...stores, offer, option, orderedOptions };
}

/** Whatever its end, an order has the line's eligibility read again before the next one. */
const checked = ({ sending }: ReturnType<typeof storesOf>['cartStore']) =>
  waitFor(() => expect(sending.isChecking).toBe(false));

/**
 * Writes the reasons straight into the operator's record, behind the stores, which learn of them
 * at their next read. A call without reasons stores an empty list and so lifts the ban.
 */
function forbidChange(contractId: string, ...reasons: string[]) {
  const accounts = customersOf(operator).flatMap(({ billing }) => billing.accounts);
  const line = accounts.flatMap(({ lines }) => lines).find(({ contract }) => contract.id === contractId)!;
  line.contract.record.planChangeReasons = reasons;
}

// A new operator brings an empty journal, and drops the orders, switches and edited records of the
// test before.
beforeEach(() => {
  packageSession.end();
  operator = new Operator();
});

// In the first row the label adds the advantage to the plan: 150 + 20 = 170 Go. In the second the
// advantage is no data, so the label stays at 150.
test.each([
  ['81001001', 28.98, "170 Go d'Internet (incluant mon avantage 20 Go en plus)"],
  ['81004001', 23.99, "150 Go d'Internet (incluant mon avantage Messagerie visuelle)"],
])('the plan that %s holds costs %d € and is told as "%s"', async (contractId, price, label) => {
  const { offerStore, personId } = storesOf(contractId);
  await offerStore.fetchData(personId);
  expect(offerStore).toMatchObject({
    currentOfferId: '15020',
    currentOfferName: 'Forfait Pulsarine 150 Go 5G',
    currentOfferPrice: price,
    currentOfferLabel: label,
    currentSalesFamilyName: 'Forfaits Tavex',
  });
});

test('the list has the next step up first, then the other families', async () => {
  const { offerStore, personId } = storesOf('81001001');
  await offerStore.fetchData(personId);
  // The order is not by price alone: 31.99 comes first as the nearest above the held 28.98, and
  // the cheaper 17.99 comes last.
  expect(offerStore.listOfOfferProposed.map(({ newPrice }) => newPrice)).toEqual([31.99, 39.99, 17.99]);
  expect(offerStore.listOfOfferProposedByFamily.map(({ family }) => family)).toEqual([
    'Forfaits N&VOX',
    'Forfaits Pemquist',
    'Forfaits évolutifs',
  ]);
});

// Only the holder's case may send the simulation of the other lines. The journal is checked as
// well as the right, since a request sent for the other two would leave the right unchanged.
test.each([
  ['81004001', UserRight.DELEGATED, false],
  ['81005001', UserRight.RESTRICTED, false],
  ['81001001', UserRight.HOLDER, true],
])(
  'the user of %s has the right %s, and the other lines are simulated: %s',
  async (contractId, right, isSimulated) => {
    const { offerStore, personId } = storesOf(contractId);
    await offerStore.fetchData(personId);
    expect(offerStore.clientCategory).toBe(right);
    expect(sent('SimulateOfferImpactsPU').length > 0).toBe(isSimulated);
  },
);

// The validation of the plan is essential, so its refusal fails the check. The other two
// operations concern the effects on other lines: without them the plan can be chosen, but those
// effects are flagged as unknown.
test.each([
  ['ValidateImpactOffers', false, false],
  ['ConsultOperatorContext', true, true],
  ['SimulateOfferImpactsPU', true, true],
])(
  'while %s fails the plans show, and one can be chosen: %s, with unknown effects on other lines: %s',
  async (on, isChecked, areOtherLinesUnknown) => {
    const { offerStore, personId } = storesOf('81001001');
    // The switch is set before the first fetch, so the test also proves that the list of plans
    // loads in spite of the refusal.
    operator.switches.turn({ on, do: 'refusing' });
    await offerStore.fetchData(personId);
    const offer = offerStore.listOfOffers.find(({ id }) => id === '15012')!;
    expect(await offerStore.checkOffer(offer, personId)).toBe(isChecked);
    expect(offerStore.areOtherLinesUnknown).toBe(areOtherLinesUnknown);

    operator.switches.reset();
    // The same offer is checked again without a new fetch of the list: a failed check must not
    // stick, and the flag has to fall once the effects are known.
    expect(await offerStore.checkOffer(offer, personId)).toBe(true);
    expect(offerStore.areOtherLinesUnknown).toBe(false);
    expect(offerStore.impactPuMigrationSecondaryOffer.map(({ price }) => price)).toEqual([2, 5]);
  },
);

test('a plan stays selected when the cart of an earlier one comes late', async () => {
  const { offerStore, personId } = storesOf('81001001');
  await offerStore.fetchData(personId);
  const [earlier, later] = offerStore.listOfOffers as [OfferProposedStore, OfferProposedStore];
  // Not awaited here, so that the check of the later plan starts while this cart is still loading.
  // Both are awaited together below, which lets the late answer arrive before the selection is
  // read.
  const cart = offerStore.fetchCartData(earlier.id);
  await Promise.all([offerStore.checkOffer(later, personId), cart]);
  expect(offerStore.selectedOffer).toBe(later);
});

// A missing list of contracts, or of their secondary offers, hides effects on other lines. A
// missing list of consulted offers doesn't, so the last row expects the flag to stay down.
test.each([
  ['simulerImpactsPU.contrats', true],
  ['simulerImpactsPU.contrats.offresSecondaires', true],
  ['consulterListeOffres.offres', false],
])('without %s, the effects on the other lines are unknown: %s', async (field, areOtherLinesUnknown) => {
  const { offerStore, personId } = storesOf('81001001');
  const { failing } = customersOf(operator).find(({ idPersonne }) => idPersonne === personId)!;
  failing.push(field);
  await offerStore.fetchData(personId);
  const offer = offerStore.listOfOffers.find(({ id }) => id === '15012')!;
  expect(await offerStore.checkOffer(offer, personId)).toBe(true);
  // The summary of the other lines is there in all three rows, even where the effects are flagged
  // as unknown.
  expect(offerStore).toMatchObject({ areOtherLinesUnknown, recapitulatifPu: expect.anything() });

  // Takes the field off the customer's own list again, so the next check gets a full answer.
  failing.pop();
  await offerStore.checkOffer(offer, personId);
  expect(offerStore.areOtherLinesUnknown).toBe(false);
});

test('what the operator leaves out is none, and closes nothing', async () => {
  // Keeps the real function before it is replaced; calling the global one inside the mock would
  // call the mock again.
  const { fetch } = globalThis;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    const { data } = (await (await fetch(...request)).json()) as { data: Record<string, unknown> };
    const absent = [
      'catalogue_consulterProduit',
      'consulterPersonne',
      'validerImpactOffres',
      'simulerImpactsPU',
    ];
    // Only data is copied, so the four fields arrive as null without an error beside them. That is
    // the difference from the failing fields of the test above: null alone reads as none, and the
    // other lines are not flagged as unknown.
    return Response.json({ data: mapValues(data, (value, name) => (absent.includes(name) ? null : value)) });
  });
  const { offerStore, personId } = storesOf('81001001');
  await offerStore.fetchData(personId);
  expect(offerStore).toMatchObject({ isFetchedDataInError: false, haveExtrasFailed: false });
  expect(await offerStore.checkOffer(offerStore.listOfOffers[0]!, personId)).toBe(true);
  expect(offerStore.areOtherLinesUnknown).toBe(false);
});

test('options come by category, without those barred from a change, with their discounts', async () => {
  const { offer, option } = await openCart();
  expect(offer.optionListByCategory.map(({ label, content }) => [label, content.length])).toEqual([
    ['Internet', 3],
    ['Loisirs', 2],
    ['Voyages', 1],
  ]);
  // The discounted price is the one shown, and the text tells what follows: 6 € for three months,
  // then 10 €.
  expect(option(weekEnds).priceAndCommitment).toEqual({
    price: 6,
    commitment: 'Pendant 3 mois, puis 10,00 €/mois',
  });
  expect(option('12854').complementPrice).toBe('Essai');
});

test('an option takes the place of those that its own check has named, and one check runs at a time', async () => {
  const { cartStore, offer, option } = await openCart();
  cartStore.addOption(option(smallPack));
  // Both checks start in the same turn. The first names the small pack as the one to replace, and
  // the second is ignored because the first is still running.
  const checks = [largePack, weekEnds].map((id) => cartStore.fetchImpactOption(offer.id, id));
  expect(await Promise.all(checks)).toMatchObject([{ value: [{ id: smallPack }] }, { outcome: 'ignored' }]);

  // Adding the large pack removes the small one, which its check has named. The second toggle
  // below only takes the large pack out: the small one doesn't come back.
  cartStore.toggleOption(option(largePack));
  expect(cartStore.options.map(({ id }) => id)).toEqual([largePack]);
  cartStore.toggleOption(option(largePack));
  expect(cartStore.options).toEqual([]);

  // A refused check must also clear the list left by the earlier one, or the basket would go on
  // replacing options by an outdated answer.
  await cartStore.fetchImpactOption(offer.id, refused);
  expect(cartStore.impactOptions).toEqual([]);
  expect(cartStore.impactOptionErrorMessage).toMatch(/^Le Pass monde/);
});

test('another plan starts with an empty basket, the same one keeps it', async () => {
  const { cartStore, option } = await openCart();
  cartStore.openFor('15012');
  cartStore.addOption(option(smallPack));
  // Opening the same plan again must leave the small pack in the basket; the total proves it,
  // 19.99 + 5.99 = 25.98.
  cartStore.openFor('15012');
  expect(cartStore.getTotalCartPrice(19.99)).toBe(25.98);
  // Overwrites the data of the option itself with a record that has no price. It then counts as
  // zero and the total stays at 19.99, where an undefined price would have made it NaN.
  const withoutPrice = Object.assign(option(smallPack), { data: { gencode: smallPack } });
  expect(cartStore.getTotalCartPrice(19.99, [withoutPrice])).toBe(19.99);
  cartStore.openFor('15025');
  expect(cartStore.options).toEqual([]);
});

test('three presses during the preparation make one order, whose basket then stands', async () => {
  const { cartStore, offer, option, orderedOptions } = await openCart();
  // The cart is created ahead, so the single CreateCart expected below also proves that the order
  // uses this cart and makes no second one.
  await cartStore.createCart();
  // The cart outlasts a renewal of the session.
  starts.begin();
  cartStore.addOption(option(weekEnds));
  // Left running on purpose: the three presses have to fall while the preparation is under way.
  void cartStore.fetchData(offer);
  expect(await Promise.all([1, 2, 3].map(() => cartStore.createCartAndOrder(offer)))).toEqual([
    true,
    false,
    false,
  ]);
  // The order has been sent with this option. Neither its removal from the basket nor another
  // press may change the order or send a second one.
  cartStore.removeOption(weekEnds);
  await cartStore.createCartAndOrder(offer);

  for (const name of ['CreateCart', 'CreateCourse', 'AttachProductListToTheCourse', 'SendOrder'])
    expect(sent(name)).toHaveLength(1);
  expect(await orderedOptions()).toEqual([weekEnds]);
  await cartStore.fetchCartContent(cartStore.cartId!);
  // The total that comes from the operator's cart has to equal the one computed here from the
  // plan's price and the ordered options.
  expect(cartStore.cartSummaryTotalPrice).toBe(
    cartStore.getTotalCartPrice(offer.newPrice, cartStore.ordered?.options),
  );
});

test('an earlier list of products is never ordered in place of one that failed', async () => {
  const { cartStore, offer, option, orderedOptions } = await openCart();
  cartStore.addOption(option(smallPack));
  // This first preparation succeeds and attaches the small pack to the course, which is the
  // outdated list that must not be ordered later.
  await cartStore.fetchData(offer);
  cartStore.removeOption(smallPack);
  cartStore.addOption(option(largePack));
  operator.switches.turn({ on: 'AttachProductListToTheCourse', do: 'failing' });
  await cartStore.fetchData(offer);
  expect(await cartStore.createCartAndOrder(offer)).toBe(false);
  // A false result alone could also mean a refused order; the empty journal proves that none was
  // sent while the list of products was out of date.
  expect(sent('SendOrder')).toEqual([]);

  operator.switches.reset();
  await checked(cartStore);
  expect(await cartStore.createCartAndOrder(offer)).toBe(true);
  expect(await orderedOptions()).toEqual([largePack]);
});

// Each row breaks a different step of the same chain. In all of them nothing counts as ordered,
// and the retry has to pass once the check after the failure has ended.
test.each(['CreateCart', 'CreateCourse', 'SendOrder'])(
  'a failed %s confirms nothing, and a retry orders',
  async (on) => {
    const { cartStore, offer } = await openCart();
    operator.switches.turn({ on, do: 'refusing' });
    expect(await cartStore.createCartAndOrder(offer)).toBe(false);
    expect(cartStore.ordered).toBeUndefined();
    operator.switches.reset();
    await checked(cartStore);
    expect(await cartStore.createCartAndOrder(offer)).toBe(true);
  },
);

// A refusal is a clear no, so a new order may follow. With no answer the order stays in doubt, yet
// a new one is allowed. In the last row the operator did record the order though the call returned
// false, so the line can't be ordered again.
test.each([
  ['refusing', 'error', true, 2],
  ['failing', 'unanswered', true, 2],
  ['losing', 'ordered', false, 1],
] as const)(
  'after an order that meets a %s operator, another plan begins with the warning "%s"',
  async (behaviour, warning, isOrderable, orders) => {
    const { cartStore, offer, option } = await openCart();
    cartStore.openFor(offer.id);
    cartStore.addOption(option(smallPack));
    operator.switches.turn({ on: 'SendOrder', do: behaviour });
    expect(await cartStore.createCartAndOrder(offer)).toBe(false);
    operator.switches.reset();
    await checked(cartStore);
    expect(cartStore).toMatchObject({ warning, isOrderable });

    cartStore.reset();
    cartStore.openFor('15025');
    // What was refused is over; what may stand is not forgotten with its basket.
    expect(cartStore.warning).toBe(warning === 'error' ? undefined : warning);
    expect(await cartStore.createCartAndOrder(offer)).toBe(isOrderable);
    // The count includes the first attempt: 2 means that the other plan was sent too, 1 that it
    // was held back.
    expect(sent('SendOrder')).toHaveLength(orders);
  },
);

test('an order that is refused for a debt is told as no order, and can be sent once that is paid', async () => {
  const { cartStore, offer } = await openCart();
  // The ban is set after the cart was opened, so the stores learn of it only while ordering.
  forbidChange('81001001', 'CONTRAT_SUSPENDU');
  expect(await cartStore.createCartAndOrder(offer)).toBe(false);
  await checked(cartStore);
  expect(cartStore).toMatchObject({ warning: 'ineligible', isOrderable: false });

  forbidChange('81001001');
  await cartStore.fetchData(offer);
  // Polls the flag, since the line's eligibility may still be on its way when fetchData has
  // resolved.
  await waitFor(() => expect(cartStore.isOrderable).toBe(true));
  expect(await cartStore.createCartAndOrder(offer)).toBe(true);
});

test('an order that was accepted is not denied at the next conditions, though nobody can read the orders', async () => {
  const { cartStore, offer } = await openCart();
  // With the orders unreadable, the warning can't come from reading the order back. It has to rest
  // on the acceptance that the store itself has seen.
  operator.switches.turn({ on: 'OrderDetails', do: 'failing' });
  expect(await cartStore.createCartAndOrder(offer)).toBe(true);
  await checked(cartStore);
  await cartStore.fetchData(offer);
  expect(cartStore).toMatchObject({ warning: 'ordered', isOrderable: false });
});

test('an order that nobody confirmed may still stand after another one was refused', async () => {
  const { cartStore, offer } = await openCart();
  // The sequence matters: the doubtful order comes first and the refusal second. The refusal
  // settles only its own attempt, so the final warning is still that of the first.
  for (const behaviour of ['failing', 'refusing'] as const) {
    operator.switches.turn({ on: 'SendOrder', do: behaviour });
    expect(await cartStore.createCartAndOrder(offer)).toBe(false);
    await checked(cartStore);
  }
  await cartStore.fetchData(offer);
  expect(cartStore.warning).toBe('unanswered');
});

test('an order that nobody confirmed is over once it was seen, and cancelled', async () => {
  const { cartStore, offer, orderDetailsStore } = await openCart();
  operator.switches.turn({ on: 'SendOrder', do: 'losing' });
  expect(await cartStore.createCartAndOrder(offer)).toBe(false);
  await checked(cartStore);
  operator.switches.reset();
  // Loads the recorded order into the details store. The cancellation below needs it, and seeing
  // it is what ends the doubt about the lost answer.
  await orderDetailsStore.fetchData('');
  expect(await orderDetailsStore.cancelOrder()).toMatchObject({ outcome: 'accepted' });
  // The cancellation has a check of its own after it; the cart is asked again only when that has
  // ended.
  await waitFor(() => expect(orderDetailsStore.cancellation.isChecking).toBe(false));
  await cartStore.fetchData(offer);
  expect(cartStore).toMatchObject({ warning: undefined, isOrderable: true });
});

test('an order that has gone too far to be cancelled is not cancelled', async () => {
  const { orderDetailsStore } = storesOf('81001002');
  await orderDetailsStore.fetchData('');
  expect(orderDetailsStore.isCancelableOrder).toBe(true);
  const claire = customerNamed(operator, 'claire');
  // Moves the order on at the operator after the store has read it as cancelable, so the store
  // holds an outdated state when it tries to cancel.
  ordersOf(claire).find(({ id }) => id === 'XM-0002')!.status = 'FINALISE';
  operator.switches.turn({ on: 'OrderDetailsCancelOrder', do: 'failing' });
  expect(await orderDetailsStore.cancelOrder()).toMatchObject({ outcome: 'unanswered' });
  await waitFor(() => expect(orderDetailsStore.cancellation.isChecking).toBe(false));
  // The check after the unanswered attempt reads the new status: the order can't be cancelled any
  // more, and the silence must not be taken for a cancellation.
  expect(orderDetailsStore).toMatchObject({ isCancelableOrder: false, isCancelled: false });
});

test('while a plan is being ordered, another one has a basket of its own', async () => {
  const { cartStore, offer, option, orderedOptions } = await openCart();
  cartStore.openFor(offer.id);
  cartStore.addOption(option(weekEnds));
  // The delay keeps the order in flight while the other plan is opened and its basket filled.
  operator.switches.turn({ on: 'SendOrder', do: 'slow', milliseconds: 50 });
  const order = cartStore.createCartAndOrder(offer);
  cartStore.openFor('15025');
  expect(cartStore.options).toEqual([]);
  cartStore.addOption(option(smallPack));
  expect(await order).toBe(true);
  // What was ordered is kept apart from the open basket: it still names the first plan and its
  // option, though the basket now belongs to the other plan and holds the small pack.
  expect(cartStore.ordered).toMatchObject({ offer: { id: offer.id }, options: [{ id: weekEnds }] });
  expect(await orderedOptions()).toEqual([weekEnds]);
});

test('a response without an order confirms none, and a cancellation needs no content', async () => {
  const { cartStore, orderDetailsStore, offer } = await openCart();
  const { fetch } = globalThis;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    // The request goes through before its answer is replaced, so the operator records the order or
    // the cancellation although the store receives null.
    const response = await fetch(url, init);
    const name = /SendOrder|CancelOrder/.exec(JSON.stringify(init?.body))?.[0];
    return name ? Response.json({ data: { panier_envoyerCommande: null, cancellation: null } }) : response;
  });
  // A null order is no confirmation, so the result is false and the order counts as unanswered.
  // The check then finds it among the orders, and the warning becomes the one for an ordered line.
  expect(await cartStore.createCartAndOrder(offer)).toBe(false);
  expect(cartStore.sending.isUnanswered).toBe(true);
  await checked(cartStore);
  expect(cartStore.warning).toBe('ordered');
  await orderDetailsStore.fetchData('');
  // For a cancellation the same null is enough: an answer without an error is taken as acceptance.
  expect(await orderDetailsStore.cancelOrder()).toMatchObject({ outcome: 'accepted' });
});

test('an ordered line can’t be changed until its order is cancelled', async () => {
  const { offerStore, cartStore, orderDetailsStore, offer, orderedOptions } = await openCart();
  await cartStore.createCartAndOrder(offer);
  expect(await offerStore.fetchConsultEligibilityMaintenanceOffer()).toBe(false);
  // Called for its side effect: it loads the order into the details store, which has to know it
  // before it can be cancelled.
  await orderedOptions();
  // Two cancellations in the same turn must reach the operator as one.
  await Promise.all([orderDetailsStore.cancelOrder(), orderDetailsStore.cancelOrder()]);
  expect(sent('OrderDetailsCancelOrder')).toHaveLength(1);
  expect(await offerStore.fetchConsultEligibilityMaintenanceOffer()).toBe(true);
});

test('the latest order of the line is followed, and a line without any has none', async () => {
  const { orderDetailsStore } = storesOf('81001002');
  await orderDetailsStore.fetchData('');
  expect(orderDetailsStore).toMatchObject({ currentOrder: { id: 'XM-0002' }, orderTotalPrice: 37.98 });

  const other = storesOf('81001003').orderDetailsStore;
  await other.fetchData('');
  // Having no order is a normal result, told apart from a failed read.
  expect([other.hasNoChange, other.hasFailed]).toEqual([true, false]);
  // A shop may have ordered it.
  forbidChange('81001003', 'MIGRATION_MFO_EN_COURS');
  await other.fetchData('');
  // There is still no order to show, but the reason on the contract tells of a change under way,
  // so the store may no longer claim that there is none.
  expect(other.hasNoChange).toBe(false);
});

test.each([
  ['81001001', 'Claire,'],
  ['81003001', 'Sofia,'],
])('the holder of %s is greeted as "%s"', async (contractId, name) => {
  const { clientStore, personId } = storesOf(contractId);
  await clientStore.fetchDataClientInfos(personId);
  expect(clientStore.name).toBe(name);
});

// A double quote gets a backslash, so it can't close the string in the document. In a filter list
// a single quote is doubled as well, since single quotes delimit the items there.
test('a value can’t leave its place in a document', () => {
  expect(GetContract('1") { x }')).toContain('idPanier: "1\\") { x }", idCommande: ""');
  expect(ListOfOptionCategories(asFilterList(['A', `B'"`]))).toContain(`['A','B''\\"']`);
});

const httpOf = (get: jest.Mock) => ({ get, post: jest.fn() });

test('toggles are off after a failure, and fetched until one response has them', async () => {
  // Both entries have the same name on purpose: the later one counts, so the toggle is expected to
  // be on.
  const toggles = [
    { name: 'enable-ombrel', enabled: false },
    { name: 'enable-ombrel', enabled: true },
  ];
  const get = jest
    .fn()
    .mockResolvedValueOnce({ data: {} })
    .mockResolvedValue({ data: { toggles }, headers: {} });
  const store = new TogvaneStore(httpOf(get), { appVersion: '1' });
  await store.fetchToggles(PlatformType.ARDEX);
  expect(store.isToggleActive(PlatformType.ARDEX, 'enable-ombrel')).toBe(false);
  await store.fetchToggles(PlatformType.ARDEX);
  await store.fetchToggles(PlatformType.ARDEX);
  expect(store.isToggleActive(PlatformType.ARDEX, 'enable-ombrel')).toBe(true);
  expect(store.isToggleActive(PlatformType.UKTO, 'enable-ombrel')).toBe(false);
  // Three calls but two requests: the first failed and was repeated, the second succeeded, so the
  // third had nothing to ask.
  expect(get).toHaveBeenCalledTimes(2);
});

test('a remote text replaces the built-in one', async () => {
  const get = jest.fn().mockResolvedValue({ data: { 'components.costs.free': 'Sans frais' } });
  // The store isn't kept, yet t gives the fetched text afterwards: the labels go into the shared
  // wording that t reads.
  await new DistantLabelsStore(httpOf(get)).fetchLabels();
  expect(t('components.costs.free')).toBe('Sans frais');
});

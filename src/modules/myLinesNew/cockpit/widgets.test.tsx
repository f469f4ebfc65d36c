/*
 * Tests the cockpit's widgets on whole screens, drawn for lines of a simulated operator. Each test
 * may first make some of the operator's answers fail, then shows a line and checks the cards,
 * notices or route. Failures have to be set up before the line is shown, since that is when its
 * data is loaded.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { getRouteName } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { showLine } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';

const [mobile, box, restricted] = ['81001001', '81001004', '81005001'];
/**
 * Shared by all tests here, which is why it is reset before each one; a refusal switched on in one
 * test would otherwise leak into the next.
 */
const operator = new Operator();

async function show(contractId: string) {
  const stores = await showLine(operator, contractId, BottomTapScreens.MY_NEW_LINES_NAVIGATOR);
  // Waiting for the plan's title, which differs between a mobile and a box, keeps the checks from
  // running on a screen that isn't drawn yet.
  await screen.findByText(/^Mon (forfait|offre)$/);
  return stores;
}

/**
 * The async act lets the work that a press starts settle before the test goes on.
 */
const press = (text: string | RegExp) => act(async () => fireEvent.press(screen.getByText(text)));

beforeEach(() => operator.reset());

test.each([
  [mobile, /68.*44/, true],
  [box, /70.*97/, false],
])(
  'line %s shows the last invoice that bills it, and its data if it is a mobile',
  async (id, amount, hasData) => {
    await show(id);
    expect(screen.getByRole('button', { name: /Dernière facture/ })).toHaveTextContent(amount);
    // Uses a query rather than a get, because a box is expected to have no such element and a get
    // would throw.
    expect(screen.queryByTestId('mobileConsumption') !== null).toBe(hasData);
  },
);

test('who may only use a line sees no invoice, even one that the phone knows', async () => {
  const { homeStore, lineSelectoreStore } = await show(restricted);
  // Invoices list numbers in national form, so the leading +33 becomes 0.
  const lines = [lineSelectoreStore.currentContract!.numeroTel!.replace('+33', '0')];
  // Puts an invoice for this very line into the store, so its absence below comes from the
  // viewer's rights and not from a lack of data.
  act(() => homeStore.setLastInvoices({ 'mai 2026': [{ id: '1', amount: 10, lines }] }));
  expect(screen.queryByText('Dernière facture')).toBeNull();
});

test.each([
  ['the gauge', /^Ma conso Internet/, 'ConsumptionScreen'],
  ['the boost inside it', /disponible/, 'BoostDataFirstScreen'],
])('a press on %s leads to its own screen', async (_, text, route) => {
  await show(mobile);
  await within(screen.getByTestId('mobileConsumption')).findByText(text);
  await press(text);
  expect(getRouteName()).toBe(route);
});

test.each([
  ['with paid options', mobile, 0],
  ['without any', '81001002', 1],
])('a line %s whose price failed shows no price that is too low', async (_, id, count) => {
  operator.switches.turn({ on: 'CalculerDonneesReconstituees', do: 'refusing' });
  await show(id);
  const card = screen.getByRole('button', { name: /^Mon forfait/ });
  // With paid options the total can't be known, so no price is expected; without any, the one
  // price still stands.
  expect(within(card).queryAllByLabelText(/ mois$/)).toHaveLength(count);
});

test.each([
  [mobile, 1],
  [restricted, 0],
])('line %s has %i notice about the last invoice when the invoices failed', async (id, count) => {
  operator.switches.turn({ on: 'GetInvoices', do: 'refusing' });
  await show(id);
  await screen.findByText(/^Mon forfait/);
  // The restricted viewer expects 0, as the whole invoice widget, its error included, is withheld
  // from them.
  expect(screen.queryAllByText('Votre dernière facture est indisponible')).toHaveLength(count);
});

test('an invoice that came is not called unavailable for what failed beside it', async () => {
  // Makes one field fail while the invoices themselves still arrive.
  customerNamed(operator, 'claire').failing.push('consulterPersonne.comptesFacturation');
  const { invoicesStore } = await show(mobile);
  expect(screen.getByRole('button', { name: /Dernière facture/ })).toBeOnTheScreen();
  expect(screen.queryByText('Votre dernière facture est indisponible')).toBeNull();
  // Checks the store as well as the screen, since this flag alone is enough to raise the notice.
  expect(invoicesStore.hasLostInvoices).toBe(false);
});

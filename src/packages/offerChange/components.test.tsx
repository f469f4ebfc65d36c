/*
 * Checks the parts that the package exports for use on their own, and a few inner ones. Simple
 * components are rendered directly with plain props. Those that need the stores go through
 * `showInPackage`, which mounts the whole App against an in-memory operator and slips the
 * component in where `Offers` would stand. `operator`, `mockGuest` and the `onClick` spy are
 * shared, so each test depends on the reset done beforehand.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Dimensions, Text } from 'react-native';

import { getUrl } from '@/core/config/urls';
import { packageSession } from '@/core/session/packageSession';
import { pageHistory } from '@/platform/pageHistory';
import { operatorHttpClient } from '@/testing/operatorHttpClient';
import { packageProps } from '@/testing/packageProps';

import { Operator } from '../../../operator/operator';
import {
  App,
  BasketBanner,
  BasketDetails,
  BasketDetailsSummary,
  ChangeMyOfferScreenSkeleton,
  OptionImpactModal,
  PaidOffer,
  RefundOfferBox,
} from '.';
import { BasketAccordion } from './components/basket/BasketAccordion';
import { DetailsInfos, OfferElementType } from './components/details/IncludedInTheOffer';
import { ImpactModalScreen } from './screens/ImpactModalScreen';

let operator: Operator;
/**
 * Must be set before the App is rendered, as the replaced `Offers` returns whatever it holds at
 * that time.
 */
let mockGuest: ReactNode;
/**
 * The `mock` prefix is what lets the lifted `jest.mock` factory refer to it, and the arrow delays
 * reading `operator` until a client is made.
 */
const mockHttp = () => operatorHttpClient(operator);
jest.mock('@/core/http/httpClient', () => ({ createHttpClient: () => mockHttp() }));
// What needs the package's stores is rendered in the place of the slider.
jest.mock('./components/offers/Offers', () => ({
  ...jest.requireActual<object>('./components/offers/Offers'),
  Offers: () => mockGuest,
}));

/**
 * One spy serves as any callback under test. It is cleared before each test, so a count of 1 means
 * once in that test.
 */
const onClick = jest.fn();
/**
 * Finds the text rather than the control: `fireEvent.press` climbs from there to the nearest
 * parent that handles a press.
 */
const press = async (text: string | RegExp) => {
  const control = await screen.findByText(text);
  await act(async () => fireEvent.press(control));
};
const setWidth = (width: number) =>
  Dimensions.set({ window: { width, height: 800, scale: 1, fontScale: 1 } });

/**
 * The first six digits of the line go to `packageProps`, so `81001001` gives `810010`. The
 * slider's place must be reached for the guest to show, so the operator has to answer the first
 * requests.
 */
function showInPackage(contractId: string, guest: ReactNode) {
  mockGuest = guest;
  pageHistory.push(`/changement-forfait/${contractId}`);
  const props = packageProps(operator, contractId.slice(0, 6));
  render(<App {...props} contractId="" togvaneObject={{ togvaneUrlUkto: getUrl({ key: 'togvane' }).url }} />);
}

beforeEach(() => {
  packageSession.end();
  operator = new Operator();
  onClick.mockClear();
  setWidth(390);
});

/**
 * The same description, link and callback for both boxes that end in a link.
 */
const linked = { description: 'Pendant 12 mois', link: 'En savoir plus', onClick };

// The price is looked up by its accessibility label, where euros and cents stand around the sign:
// 5.99 reads `5€99`, and 24.98 reads `24€98`.
test.each([
  [
    /5€99/,
    'En savoir plus',
    <PaidOffer key="" paidOffers={[{ id: '1', label: 'Presse', price: 5.99, ...linked }]} />,
  ],
  [/24€98/, 'Valider mon panier', <BasketBanner key="" price={24.98} onClick={onClick} />],
])('a priced box reads %s, and "%s" calls back', async (price, action, box) => {
  render(box);
  expect(screen.getByLabelText(price)).toBeOnTheScreen();
  await press(action);
  expect(onClick).toHaveBeenCalledTimes(1);
});

test('a refund offer leads on by its link', async () => {
  render(<RefundOfferBox title="50 € remboursés" {...linked} />);
  expect(screen.getByText('50 € remboursés')).toBeOnTheScreen();
  await press('En savoir plus');
  expect(onClick).toHaveBeenCalledTimes(1);
});

// The computed key comes last and replaces one of the two mocks with the counted spy; the other
// stays separate, so calling the wrong action fails the test. The last two buttons are confirm,
// then delete. `isActive` stays true throughout, so the sheet has to close by itself.
test.each(['onConfirm', 'onDelete'] as const)(
  'the sheet of an option’s impacts calls %s, and closes',
  async (name) => {
    const actions = { onConfirm: jest.fn(), onDelete: jest.fn(), [name]: onClick };
    render(<OptionImpactModal isActive impacts={['Presse', 'Musique']} {...actions} />);
    expect(screen.getAllByText(/^• /)).toHaveLength(2);
    fireEvent.press(screen.getAllByRole('button').at(name === 'onConfirm' ? -2 : -1));
    expect(onClick).toHaveBeenCalledTimes(1);
    await waitFor(() => expect(screen.queryByText('• Presse')).toBeNull());
  },
);

// The same data is rendered without and then with a bonus, so the heading can only come from the
// bonus.
test('the bonus of a plan has a heading of its own', () => {
  const included = [{ type: OfferElementType.DATA, label: '150 Go' }];
  render(<DetailsInfos offer={{ included }} />);
  expect(screen.queryByText(/^Et en plus/)).toBeNull();
  screen.rerender(<DetailsInfos offer={{ included, bonus: [{ label: 'Prêt de mobile' }] }} />);
  expect(screen.getByText(/^Et en plus/)).toBeOnTheScreen();
  expect(screen.getByText('Prêt de mobile')).toBeOnTheScreen();
});

// 390 is below the limit of 768, so the total is left out; 1200 is above it and draws one. At both
// widths the children show, the button reports that it is expanded, and a press on the children
// reaches it.
test.each([
  [390, 0],
  [1200, 1],
])('at %d points an expandable summary shows its children and %d total', async (width, totals) => {
  setWidth(width);
  render(
    <BasketDetailsSummary price={20} expandable expanded onClick={onClick}>
      <Text>2 articles</Text>
    </BasketDetailsSummary>,
  );
  expect(screen.queryAllByTestId('basket-total')).toHaveLength(totals);
  expect(screen.getByRole('button', { expanded: true })).toBeOnTheScreen();
  await press('2 articles');
  expect(onClick).toHaveBeenCalledTimes(1);
});

// 19.99 and 5.99 make 25.98, read as `25€98`. The wide window is needed, as the total isn't drawn
// on a small one. The price doubles as the line's id, which keeps the two apart.
test('a basket’s details add up to the cent', () => {
  setWidth(1200);
  const line = (price: number) => ({ id: String(price), title: 'Article', price, onRemove: onClick });
  render(<BasketDetails offer={line(19.99)} options={[line(5.99)]} />);
  expect(screen.getByLabelText(/25€98/)).toBeOnTheScreen();
});

// The guest takes the slider's place, so the recommendation checked for here would have to come
// from the placeholder.
test('the placeholder of the first screen offers no plan of the held family', async () => {
  showInPackage('81001001', <ChangeMyOfferScreenSkeleton />);
  await waitFor(() => expect(screen.getAllByText('Mon forfait actuel')).toHaveLength(2));
  expect(screen.queryByText('RECOMMANDÉ POUR VOUS')).toBeNull();
});

// Plan 15012 is shown for two lines: 81001001 has a fee to announce, and 81002001 has nothing to
// confirm. However the screen ends, `onClose` must be called exactly once.
describe('the impact screen of a plan', () => {
  const show = (contractId: string) =>
    showInPackage(contractId, <ImpactModalScreen offerId="15012" onClose={onClick} />);

  // Both buttons close the screen; the path tells the choice apart, leading to the cart or staying
  // on the list.
  test.each([
    ['Choisir ce forfait', '/changement-forfait/81001001/panier/15012'],
    ['Choisir un autre forfait', '/changement-forfait/81001001'],
  ])('tells the fee, and "%s" leads to %s', async (action, path) => {
    show('81001001');
    await screen.findByText(/facturé 48,00\s€/);
    await press(action);
    expect(pageHistory.path()).toBe(path);
    expect(onClick).toHaveBeenCalledTimes(1);
  });

  // Nothing is pressed here: the screen moves on and closes of its own accord.
  test('goes straight to the cart when there is nothing to tell', async () => {
    show('81002001');
    await screen.findByText('Aucuns frais');
    expect(onClick).toHaveBeenCalledTimes(1);
  });

  // The path must not change, since a plan that couldn't be checked may not reach the cart.
  test('closes with a message when the check fails', async () => {
    operator.switches.turn({ on: 'ValidateImpactOffers', do: 'failing' });
    show('81001001');
    await screen.findByText('Un problème est survenu');
    expect(pageHistory.path()).toBe('/changement-forfait/81001001');
    expect(onClick).toHaveBeenCalledTimes(1);
  });
});

// Both options cost 0, so only `priceComplement` decides between the two wordings. The fold of the
// options is pressed first to bring its lines on view.
test.each([
  ['on trial', 'Essai', "À l'essai"],
  ['that the plan includes', undefined, 'Inclus'],
])('an option %s says so in the basket too', async (_, priceComplement, words) => {
  const line = { title: 'Option', price: 0, onRemove: jest.fn() };
  render(<BasketAccordion offer={line} options={[{ ...line, id: '1', priceComplement }]} />);
  await press(/^1 option/);
  expect(screen.getByText(words)).toBeTruthy();
});

// `NaN` stands for a price that isn't known. The plan keeps a real price of 20, so any `NaN` on
// view would come from the option.
test('of an option without a price the basket says none', async () => {
  const line = { title: 'Option', price: NaN, onRemove: jest.fn() };
  render(<BasketAccordion offer={{ ...line, price: 20 }} options={[{ ...line, id: '1' }]} />);
  await press(/^1 option/);
  expect(screen.queryByText(/NaN/)).toBeNull();
});

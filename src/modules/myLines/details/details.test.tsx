/*
 * Checks what a plan is said to include, then mounts the price, settings and phone screens against
 * a simulated operator to see what a customer can read and press there. The first table calls
 * getIncludedItem directly; the other tests open a screen for a contract id through showLine.
 * Failures are set on the shared operator before showLine, so that the first load already meets
 * them, and the operator is reset before each test.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { navigateUnchecked } from '@/navigation/navigate';
import { openedPage, showLine } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';
import { getIncludedItem } from './includedItems';

const operator = new Operator();
/**
 * The customer is looked up at each call, so a test works on the one that the operator holds at
 * that time.
 */
const claire = () => customerNamed(operator, 'claire');

beforeEach(() => operator.reset());

// Labels come in the order of the allowances, not of the records: in the last case the voice quota
// is read before 5G, and of the two values of 5G the first, 'incluse', is kept.
test.each([
  ['a data quota without its complement', [['Quota Data', '5 Go']], []],
  [
    'a data quota',
    [
      ['Complément Data', 'en France'],
      ['Quota Data', '5 Go'],
    ],
    ['5 Go en France'],
  ],
  [
    'the first value of a key',
    [
      ['5G', 'incluse'],
      ['Quota voix', '2 h'],
      ['5G', 'en option'],
    ],
    ['Appels 2 h', 'incluse'],
  ],
])('what a plan includes: %s', (_, records, labels) => {
  expect(getIncludedItem(records.map(([libelle, parametre]) => ({ libelle, parametre })))).toEqual(labels);
});

test.each([
  ['a box', '81001004', 'Location de la box', ['30€99', '-5€', '3€', '37€98']],
  ['a mobile line', '81001001', /^Protection en ligne .souscription/, ['23€99', '28€98', '4€99', '2€99']],
])(
  "the price of %s has the operator's own rows, its total and the options that run",
  async (_, id, text, prices) => {
    await showLine(operator, id, 'DetailedPriceScreen');
    expect(await screen.findByText(text)).toBeOnTheScreen();
    // The count catches a row too many; the loop below catches a missing amount.
    expect(screen.getAllByLabelText(/ mois$/)).toHaveLength(prices.length);
    for (const price of prices) expect(screen.queryAllByLabelText(`${price} / mois`)).not.toHaveLength(0);
  },
);

test.each([
  ['81001001', 'ManageAndSetupLineScreen', 'Changer de numéro', 'contrat=81001001&numero=0639980101'],
  ['81001004', 'ManageAndSetupLineScreen', 'Paramétrer mon répondeur', '/repondeur?contrat=81001004'],
  ['81001001', 'ManageMyPhoneScreen', 'Gérer mon assurance', '/assurances'],
  ['81001002', 'ManageMyPhoneScreen', 'Découvrir les assurances', '/assurances/nomade'],
])('on line %s, %s leads by "%s" to its page', async (contractId, route, label, page) => {
  const stores = await showLine(operator, contractId, route);
  await userEvent.press(await screen.findByText(label));
  expect(await openedPage(stores)).toContain(page);
});

test.each([
  ['a restricted user', '81005001'],
  ['a 4G box', '81001005'],
])('%s has neither a change of number nor the phone book', async (_, contractId) => {
  await showLine(operator, contractId, 'ManageAndSetupLineScreen');
  await screen.findByText('Voir ma conso');
  // The consumption row is there for either line, so it is waited for first: on a screen that is
  // still loading, this check would pass without proving anything.
  expect(screen.queryByText(/^(Changer de numéro|Annuaire universel)$/)).toBeNull();
});

test('a line that was just ordered gets its number later, and can’t change it before', async () => {
  await showLine(operator, '81013001', 'ManageAndSetupLineScreen');
  expect(await screen.findByText("Connu dès l'activation")).toBeOnTheScreen();
  expect(screen.queryByText('Changer de numéro')).toBeNull();
});

const notice = 'Ces informations sont indisponibles';

test('a price that failed is missed only where a price is shown', async () => {
  operator.switches.turn({ on: 'CalculerDonneesReconstituees', do: 'refusing' });
  await showLine(operator, '81001001', 'DetailedPriceScreen');
  await screen.findByText(notice);
  // The price has failed by now, and moving on within the same app shows that the notice doesn't
  // follow to a screen without prices.
  await act(async () => navigateUnchecked('ManageAndSetupLineScreen'));
  await screen.findByText('Changer de numéro');
  expect(screen.queryByText(notice)).toBeNull();
});

test('a discount that failed is not taken for none', async () => {
  claire().failing.push('consulterPersonne.contratsSignes.items.abonnement.detailsAbonnement.avantages');
  await showLine(operator, '81001002', 'DetailedPriceScreen');
  expect(await screen.findByText(notice)).toBeOnTheScreen();
});

test('no insurance is offered for a phone that may have one', async () => {
  claire().failing.push('consulterPersonne.assurances');
  await showLine(operator, '81001001', 'ManageMyPhoneScreen');
  await screen.findByText("Les informations d'assurance sont indisponibles");
  expect(screen.queryByText('Découvrir les assurances')).toBeNull();
  // The failure has to go before the retry is pressed, or the second load would meet it too.
  claire().failing.length = 0;
  await userEvent.press(screen.getByText('Réessayer'));
  expect(await screen.findByText('Gérer mon assurance')).toBeOnTheScreen();
});

test('a screen about a line that the last load lacks reads the lines again', async () => {
  const { myLinesStore } = await showLine(operator, '81001001', 'ManageMyPhoneScreen');
  await screen.findByText('Gérer mon assurance');
  const items = myLinesStore.contracts.slice(1);
  act(() => myLinesStore.lines.set({ contratsSignes: { items } }));
  // Read at once, without waiting: the button must be gone before the new load brings it back.
  expect(screen.queryByText('Gérer mon assurance')).toBeNull();
  expect(await screen.findByText('Gérer mon assurance')).toBeOnTheScreen();
});

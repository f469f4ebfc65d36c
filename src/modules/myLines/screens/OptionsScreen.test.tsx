/*
 * Shows the options screen of a phone or a box, with an `Operator` reset before each test, and
 * checks where its entries lead and how having no options differs from not knowing them.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { openedPage, showLine } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';

const [mobile, box, box4G] = ['81001001', '81001004', '81001005'];
const operator = new Operator();

async function show(contractId: string) {
  const stores = await showLine(operator, contractId, 'OptionsScreen');
  await screen.findByText('Options de cette ligne');
  return stores;
}

beforeEach(() => operator.reset());

test.each([
  [mobile, 'Souscription en cours', `/options-mobile/12804?contrat=${mobile}`],
  [mobile, /^Le même forfait sur une montre/, `/options-mobile/12803?contrat=${mobile}`],
  [mobile, 'Ajouter des options', `/options-mobile?contrat=${mobile}`],
  [box, 'Bouquet famille', `/options-box?contrat=${box}`],
])('on line %s, "%s" opens %s', async (contractId, text, page) => {
  const stores = await show(contractId);
  // The text is awaited because `show` waits for the heading alone, and names of options may come
  // later.
  await userEvent.press(await screen.findByText(text));
  expect(await openedPage(stores)).toContain(page);
});

test('a line without options says so, and the way to more stays while lines load', async () => {
  const { myLinesStore } = await show(box4G);
  expect(screen.getByText("Vous n'avez pas d'option sur cette ligne.")).toBeOnTheScreen();
  // Emptying the lines after the screen is drawn puts it back in the loading state.
  act(() => myLinesStore.lines.reset());
  expect(screen.queryByText('Options de cette ligne')).toBeNull();
  expect(screen.getByText('Ajouter des options')).toBeOnTheScreen();
});

test('options that the gateway left out are not taken for none, and can be asked for again', async () => {
  const { myLinesStore } = await show(box);
  // `null` means that the options are unknown; an empty list would bring the sentence about having
  // none.
  const items = myLinesStore.contracts.map((contract) => ({ ...contract, options: null }));
  act(() => myLinesStore.lines.set({ contratsSignes: { items } }));
  expect(screen.queryByText(/pas d'option/)).toBeNull();
  await userEvent.press(screen.getByText('Réessayer'));
  expect(await screen.findByText('Bouquet famille')).toBeOnTheScreen();
});

test('a line with a partner’s service alone has options, also before the catalogue names them', async () => {
  const contract = customerNamed(operator, 'claire').person.contratsSignes!.items![0]!;
  // With no additional offers left, the partner's service is the one thing that can count as an
  // option.
  contract.offresAdditionnelles = { offresAdditionnelles: [] };
  // The delay holds back the catalogue's names, so the first check below runs before they arrive
  // and the second waits for them.
  operator.switches.turn({ on: 'CatalogueConsulterProduit', do: 'slow', milliseconds: 300 });
  await show(mobile);
  expect(screen.queryByText(/pas d'option/)).toBeNull();
  expect(await screen.findByText('Cinéma à la carte')).toBeOnTheScreen();
});

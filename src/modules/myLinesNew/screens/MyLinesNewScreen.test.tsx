/*
 * Drives the lines tab against a simulated operator: how options unfold, which page each opens,
 * what tags a line wears, and what is said when options fail to come. Each test opens the tab on
 * one contract through `show`, then presses and reads the screen as a user would.
 */
import { screen } from '@testing-library/react-native';

import { BottomTapScreens } from '@/navigation/routeNames';
import { openedPage, press, showLine } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';

const [mobile, child, box] = ['81001001', '81001003', '81001004'];
const operator = new Operator();

const show = (contractId: string) => showLine(operator, contractId, BottomTapScreens.MY_NEW_LINES_NAVIGATOR);

// The tests share one operator, and some change how it answers; the reset lets each start from the
// same state.
beforeEach(() => operator.reset());

test('three options are in sight, and the others when they are asked for', async () => {
  await show(box);
  // The title counts all four options although three rows are in sight, so the fourth, "Renvoi
  // d'appel", appears only after unfolding.
  expect(await screen.findByText('Options (4)')).toBeOnTheScreen();
  expect(screen.getByText('Présentation du numéro')).toBeOnTheScreen();
  expect(screen.queryByText("Renvoi d'appel")).toBeNull();
  await press('Voir toutes les options');
  expect(screen.getByText("Renvoi d'appel")).toBeOnTheScreen();
  await press("Voir moins d'options");
  expect(screen.queryByText("Renvoi d'appel")).toBeNull();
});

test.each([
  [mobile, 'Bonus cinéma', 'Mes avantages', `/options-mobile/12901?contrat=${mobile}`],
  [mobile, 'Cinéma à la carte', 'Mes options', `/options-mobile/20001?contrat=${mobile}`],
  [box, 'Bouquet famille', 'Mes options', `/options-box/21001?contrat=${box}`],
])('on line %s, "%s" opens its own page', async (contractId, text, title, page) => {
  const stores = await show(contractId);
  await press(text);
  expect(await openedPage(stores)).toContain(page);
  // The title tells a bonus from an option, while the address tells a mobile line from a box.
  expect(stores.webviewStore.params.title).toBe(title);
});

test.each([
  [mobile, []],
  [child, ['Ligne enfant']],
  [box, ['Avantage famille', 'Remise famille : 5,00 €/mois']],
])('line %s wears %j', async (contractId, tags) => {
  await show(contractId);
  await screen.findByText('Ajouter une option');
  // The count catches a tag too many, which the loop below would miss; for the mobile line it is
  // the only check, as the loop has nothing to go through.
  expect(screen.queryAllByText(/^(Ligne enfant|Avantage famille|Remise famille)/)).toHaveLength(tags.length);
  for (const tag of tags) expect(screen.getByText(tag)).toBeOnTheScreen();
});

test('a line without a number has a box in the selector for as long as it is on view', async () => {
  await show('81001007');
  const ordered = await screen.findByRole('radio', { name: 'Forfait N&VOX 20 Go' });
  expect(ordered).toBeChecked();
  // Choosing another line takes the one without a number out of the selector.
  await press('06 39 98 01 01');
  expect(screen.queryByRole('radio', { name: 'Forfait N&VOX 20 Go' })).toBeNull();
});

test.each(['failing', 'refusing'] as const)(
  'a line whose options the gateway is %s says so alone, and choosing it asks again',
  async (behaviour) => {
    // Both behaviours must lead to the same message.
    operator.switches.turn({ on: 'ConsulterOptionsFixes', do: behaviour });
    const { recommandedOptionsStore } = await show(box);
    await screen.findByText('Vos options ne peuvent pas être affichées');
    await press('01 99 00 01 05');
    await screen.findByText('Ajouter une option');

    // The gateway has to answer again before the box is chosen anew. No retry is pressed: coming
    // back to the line is what asks again.
    operator.switches.reset();
    await press('01 99 00 01 04');
    await screen.findByText('Bouquet famille');
    expect(recommandedOptionsStore.contractAdvantagesFetchedMapping.at(box).hasFailed).toBe(false);
  },
);

test('options that came are not said to be missing altogether', async () => {
  // Only one part of the answer fails, so the known options stay on screen under the notice for a
  // partial error.
  customerNamed(operator, 'claire').failing.push('partenairesPaiementFactureOperateur');
  await show(mobile);
  await screen.findByText("Certaines options n'ont pas pu être chargées");
  expect(await screen.findByText('20 Go en plus')).toBeOnTheScreen();
});

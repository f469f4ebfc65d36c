import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { deepLinkFallbackConfig } from '@/core/deepLinks/deepLinkFallbackConfig';
import { getRouteName, goBack, navigate } from '@/navigation/navigate';
import { press, showLine } from '@/testing/showLine';

import { contractOf } from '../../../operator/gateway/RootField';
import { Operator } from '../../../operator/operator';
import { customerNamed } from '../../../operator/people/customers';

const [mobile, child, box, onlyLine] = ['81001001', '81001003', '81001004', '81002001'];
const operator = new Operator();

const type = async (name: string) =>
  fireEvent.changeText(await screen.findByLabelText('Nom de la ligne'), name);
const saved = () => screen.findByText(/^C'est enregistré/);
const changesSent = () => operator.asked('ModifierPersonnalisationContrat');
const toggleChildMode = async () =>
  fireEvent(await screen.findByLabelText('Activer le mode enfant'), 'valueChange', true);

async function showForm(contractId: string) {
  const { lineSelectoreStore } = await showLine(operator, mobile, 'HomeScreen');
  await act(async () => navigate('RenameMyLineScreen', { contractId }));
  const recorded = () => lineSelectoreStore.personalizedContracts.find((it) => it.contractId === contractId);
  return { lineSelectoreStore, recorded };
}

beforeEach(() => operator.reset());

test('a name is counted in UTF-16 units, needs more than spaces, and is saved without those around it', async () => {
  const { recorded } = await showForm(box);
  await type('  ');
  expect(screen.getByRole('button', { name: 'Enregistrer' })).toBeDisabled();
  expect(screen.queryByText('Activer le mode enfant')).toBeNull();
  await type(' Maison 🏠 ');
  expect(screen.getByText('11/64')).toBeOnTheScreen();
  await press('Enregistrer');
  await saved();
  expect(recorded()).toMatchObject({ personalizedName: 'Maison 🏠', isChildLine: false });
});

test.each(['refusing', 'failing'] as const)(
  'a gateway that is %s leaves the form, with an alert',
  async (how) => {
    const { recorded } = await showForm(mobile);
    operator.switches.turn({ on: 'ModifierPersonnalisationContrat', do: how });
    await type('Claire');
    await press('Enregistrer');
    await screen.findByText("Vos changements n'ont pas été enregistrés");
    expect(recorded()?.personalizedName).toBeNull();
    expect(screen.getByDisplayValue('Claire')).toBeOnTheScreen();
    await type('C');
    expect(screen.queryByText("Vos changements n'ont pas été enregistrés")).toBeNull();
  },
);

test('what the holder leaves alone stays as somebody else has changed it meanwhile', async () => {
  const { recorded } = await showForm(child);
  const record = contractOf(customerNamed(operator, 'claire'), child);
  record.personnalisationContrat = { nom: 'Léo au lycée', enfant: true };
  await toggleChildMode();
  await press('Enregistrer');
  await saved();
  expect(record.personnalisationContrat).toEqual({ nom: 'Léo au lycée', enfant: false });

  act(goBack);
  record.personnalisationContrat.enfant = true;
  await type('Léo');
  await press('Enregistrer');
  await saved();
  expect(recorded()).toMatchObject({ personalizedName: 'Léo', isChildLine: true });
});

test('nothing is saved while nobody knows what it would change', async () => {
  await showForm(child);
  operator.switches.turn({ on: 'ConsulterContratPersonnalisation', do: 'refusing' });
  await toggleChildMode();
  await press('Enregistrer');
  await screen.findByText("Vos changements n'ont pas été enregistrés");
  expect(changesSent()).toHaveLength(0);
});

test.each([
  ['whose response was lost', 'losing'],
  ['that came back with an error beside it', 'partial'],
] as const)('a name %s is known to be saved', async (_, how) => {
  const { recorded } = await showForm(mobile);
  operator.switches.turn({ on: 'ModifierPersonnalisationContrat', do: how });
  await type('Claire');
  await press('Enregistrer');
  await saved();
  expect(recorded()?.personalizedName).toBe('Claire');
});

test('nothing can be typed that would be lost with the form while that is saved', async () => {
  await showForm(child);
  operator.switches.turn({ on: 'ModifierPersonnalisationContrat', do: 'slow', milliseconds: 1000 });
  await type('Léo');
  await press('Enregistrer');
  expect(screen.getByLabelText('Nom de la ligne')).toBeDisabled();
  expect(screen.getByLabelText('Activer le mode enfant')).toBeDisabled();
  await saved();
});

test('an accepted name shows although it cannot be read back', async () => {
  const { recorded } = await showForm(mobile);
  operator.switches.turn({ on: 'ModifierPersonnalisationContrat', do: 'slow', milliseconds: 50 });
  await type('Claire');
  await press('Enregistrer');
  await waitFor(() => expect(changesSent()).toHaveLength(1));
  operator.switches.turn({ on: 'ConsulterContratPersonnalisation', do: 'refusing' });
  await saved();
  expect(recorded()?.personalizedName).toBe('Claire');
});

test("a child's line that becomes an ordinary one keeps its name, and is explained anew next time", async () => {
  const { lineSelectoreStore, recorded } = await showForm(child);
  act(() => lineSelectoreStore.setListConfiguredContractChildMode(child));
  await toggleChildMode();
  await press('Enregistrer');
  await saved();
  expect(recorded()).toMatchObject({ personalizedName: 'Léo', isChildLine: false });
  expect(lineSelectoreStore.hasConfiguredContractChildMode(child)).toBe(false);
  expect(screen.queryByText('Configurer le mode enfant')).toBeNull();
  act(goBack);
  expect(getRouteName()).toBe('RenameMyLineScreen');
});

test("the confirmation of a new child's line takes the form's place", async () => {
  await showForm(mobile);
  await toggleChildMode();
  await press('Enregistrer');
  await screen.findByText('Configurer le mode enfant');
  act(goBack);
  expect(getRouteName()).not.toBe('RenameMyLineScreen');
});

test('an account with one line gets its form in place of the list', async () => {
  await showLine(operator, onlyLine, 'RenameAllLinesScreen');
  await waitFor(() => expect(getRouteName()).toBe('RenameMyLineScreen'));
  await press('Annuler');
  expect(getRouteName()).not.toMatch(/^Rename/);
});

test('a screen reader moves a line, which is the current one once it is saved in first place', async () => {
  const { lineSelectoreStore } = await showLine(operator, mobile, 'RenameAllLinesScreen');
  await press("Modifier l'ordre des lignes");
  const save = { name: 'Enregistrer cet ordre' };
  const move = (actionName: string) =>
    fireEvent(screen.getByLabelText('Déplacer 01 99 00 01 04'), 'accessibilityAction', {
      nativeEvent: { actionName },
    });
  move('increment');
  expect(screen.getByRole('button', save)).toBeEnabled();
  move('decrement');
  expect(screen.getByRole('button', save)).toBeDisabled();
  move('decrement');
  await userEvent.press(screen.getByRole('button', save));
  await screen.findByText("Modifier l'ordre des lignes");
  expect(lineSelectoreStore.currentContractId).toBe(box);
});

test('the link to the form is for holders', () => {
  const lead = (isHolder: boolean) => deepLinkFallbackConfig['zuvep://renommer-ma-ligne']?.handler(isHolder);
  expect([lead(true), lead(false)]).toEqual([undefined, 'zuvep://mes-lignes-solvanta']);
});

test('a line is not renamed while nobody knows whether it is a child’s', async () => {
  const { failing } = customerNamed(operator, 'claire');
  failing.push('consulterPersonne.contratsSignes.items.personnalisationContrat', 'consulterContrat');
  const { recorded } = await showForm(child);
  await type('Léo et Zoé');
  const save = { name: 'Enregistrer' };
  expect(screen.getByRole('button', save)).toBeDisabled();
  failing.length = 0;
  await press('Réessayer');
  await waitFor(() => expect(screen.getByRole('button', save)).toBeEnabled());
  await press('Enregistrer');
  await saved();
  expect(recorded()).toMatchObject({ personalizedName: 'Léo et Zoé', isChildLine: true });
});

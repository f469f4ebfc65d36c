import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { getRouteName, goBack, navigate } from '@/navigation/navigate';
import { showLine } from '@/testing/showLine';

import { contractOf } from '../../../../operator/gateway/RootField';
import { Operator } from '../../../../operator/operator';
import { costsOf } from '../../../../operator/people/costs';
import { customerNamed } from '../../../../operator/people/customers';
import { recordOf } from '../../../../operator/people/lines';

const [withBoosts, withoutBoosts] = ['81001001', '81002001'];
const operator = new Operator();

const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));
const orders = () => operator.asked('creerCommande');
const line = () => contractOf(customerNamed(operator, 'claire'), withBoosts);

async function order() {
  const stores = await showLine(operator, withBoosts, 'BoostDataFirstScreen');
  await press(/Activer mes 5\sGo/);
  await press('Confirmer');
  return stores;
}

beforeEach(() => operator.reset());

test('a boost is ordered once, and shows in the counters and in the costs', async () => {
  operator.switches.turn({ on: 'creerCommande', do: 'slow', milliseconds: 400 });
  const { myLinesStore, consumptionStore } = await order();
  await press('Confirmer');
  await screen.findByText('Votre boost est activé');
  expect(orders()).toHaveLength(1);

  await press('Voir ma ligne');
  await waitFor(() => expect(getRouteName()).toBe('MylinesBottomNavigator'));
  await waitFor(() => expect(myLinesStore.availableBoostRemaining).toBe(1));
  await waitFor(() =>
    expect(consumptionStore.contract.dataCounter.recharge).toContainEqual(
      expect.objectContaining({ libelleCompteur: 'Boost 5 Go', quantiteConsommee: 0 }),
    ),
  );
  expect(costsOf(line(), recordOf(line()).charges)).toContainEqual({
    type: 'AUTRE',
    libelle: 'Boost 5 Go',
    montant: 0,
  });
});

test('an order that was refused can be tried again', async () => {
  operator.switches.turn({ on: 'creerCommande', do: 'refusing' });
  await order();
  await screen.findByText("Votre boost n'a pas été confirmé");
  expect(orders()).toHaveLength(1);

  operator.switches.reset();
  await press('Réessayer');
  await screen.findByText('Votre boost est activé');
});

test('an order that may stand is sent again only after a question', async () => {
  operator.switches.turn({ on: 'creerCommande', do: 'failing' });
  await order();
  await screen.findByText("Nous n'avons pas reçu la confirmation de votre boost");
  operator.switches.reset();
  await press('Réessayer');
  await screen.findByText(/Votre boost est-il déjà activé/);
  expect(orders()).toHaveLength(1);

  await waitFor(() => expect(screen.queryByText('Vérification en cours…')).toBeNull());
  await userEvent.press(screen.getAllByText('Réessayer').at(-1));
  await screen.findByText('Votre boost est activé');
  expect(orders()).toHaveLength(2);
});

test('what was ordered stays so, whatever line is on view by then', async () => {
  operator.switches.turn({ on: 'creerCommande', do: 'slow', milliseconds: 400 });
  const stores = await order();
  act(() => runInAction(() => void (stores.lineSelectoreStore.currentContractId = '81001002')));
  await screen.findByText('Votre boost est activé');
  expect(screen.getByText(/^Ajouté sur la ligne 06.39.98.01.01$/)).toBeOnTheScreen();
  expect(screen.getByText(/^5\sGo$/)).toBeOnTheScreen();
  await press('Voir ma ligne');
  expect(stores.lineSelectoreStore.currentContractId).toBe(withBoosts);
});

test('a lost response is no matter once the boost is seen to run', async () => {
  operator.switches.turn({ on: 'creerCommande', do: 'losing' });
  await order();
  await screen.findByText('Votre boost est activé');
  expect(orders()).toHaveLength(1);
});

test('a boost that runs since the last visit is not offered again', async () => {
  const { myLinesStore } = await showLine(operator, withBoosts, 'ConsumptionScreen');
  await waitFor(() => expect(myLinesStore.isRechargesDataAchetables).toBe(true));
  recordOf(line()).boosts.isRunning = true;
  await act(async () => navigate('BoostDataFirstScreen'));
  await screen.findByText('Un boost est déjà en cours sur cette ligne.');
});

test('a link leads to the boost above the home, also before the boosts are loaded', async () => {
  const { myLinesStore } = await showLine(operator, withBoosts, 'ConsumptionScreen');
  await act(async () => myLinesStore.details.rechargesDataAchetables.reset());
  await act(async () => navigate('BoostDataHub'));
  await screen.findByText(/5\sGo de plus pendant 1\sjour/);
  act(goBack);
  expect(getRouteName()).toBe('HomeScreen');
});

test('a boost that can be had is not called unavailable for what failed beside it', async () => {
  const { failing } = customerNamed(operator, 'claire');
  failing.push('consulterRechargesDataAchetables.boostData');
  const { myLinesStore } = await showLine(operator, withBoosts, 'BoostDataFirstScreen');
  await waitFor(() => expect(myLinesStore.detail('rechargesDataAchetables').isPartial).toBe(true));
  await waitFor(() => expect(screen.getByRole('button', { name: /Activer mes/ })).toBeEnabled());
  expect(screen.queryByText('Vos boosts sont indisponibles')).toBeNull();
});

test.each(['creditsUnite', 'creditsUnite.volume'])('no boost is offered whose %s failed', async (field) => {
  const { failing } = customerNamed(operator, 'claire');
  failing.push(`consulterRechargesDataAchetables.rechargesAchetables.${field}`);
  await showLine(operator, withBoosts, 'BoostDataFirstScreen');
  await screen.findByText('Vos boosts sont indisponibles');
  expect(screen.queryByText(/Activer mes/)).toBeNull();
});

test('a line without a boost offers none, and leads to the line', async () => {
  await showLine(operator, withoutBoosts, 'BoostDataHub');
  await screen.findByText("Aucun boost n'est proposé sur cette ligne.");
  expect(screen.queryByText(/Activer mes/)).toBeNull();
  await press('Voir ma ligne');
  await waitFor(() => expect(getRouteName()).toBe('MylinesBottomNavigator'));
});

test('a blocking option is warned of, with a way to the lines', async () => {
  const { myLinesStore } = await showLine(operator, withBoosts, 'BoostDataFirstScreen');
  const entry = myLinesStore.detail('rechargesDataAchetables');
  act(() => entry.set({ ...entry.value!, boostData: { alerte: 'OS_BLOCAGE' } }));
  await press(/Activer mes/);
  await userEvent.press(await screen.findByRole('link', { name: 'Mes lignes' }));
  await waitFor(() => expect(getRouteName()).toBe('MylinesBottomNavigator'));
});

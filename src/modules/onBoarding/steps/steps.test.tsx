/*
 * Runs the first launch inside the whole application, with a simulated operator and a simulated
 * phone. Each test signs a customer in through `begin`, sets the phone's answers with `play`, and
 * then presses buttons by their French texts. The tests cover the short path without lines,
 * repeated returns from the settings, a failing system and the limits of a name.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { getRouteName, navigate } from '@/navigation/navigate';
import { permissions } from '@/platform/permissions';
import { play } from '@/platform/standIn/outsideWorld';
import { showApplication } from '@/testing/showApplication';
import { loadedStores } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';

/**
 * Waits for the button to appear, since a step changes after promises have settled.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

/**
 * `hasEnded` is reset before the application is shown, because the route to the first launch is
 * taken just while it is false.
 */
async function begin(who: string) {
  const operator = new Operator();
  const stores = await loadedStores(operator, customerNamed(operator, who).idPersonne);
  runInAction(() => (stores.onboardingStore.hasEnded = false));
  await showApplication(stores, { isAuthent: true });
  await press('Commencer');
}

const comeBack = () =>
  act(async () => {
    play('toBackground');
    play('toForeground');
  });

// Puts `permissions.status` back, or its forced failure would reach later tests.
afterEach(() => jest.restoreAllMocks());

// Three presses answer notifications, location and phone state in turn. 'Terminer' on the third
// shows that no lines' step follows.
test.each(['malik', 'ines'])('%s is asked for the permissions alone', async (who) => {
  play('permit', 'location', 'granted');
  await begin(who);
  await press('Passer cette étape');
  await press('Continuer');
  await press('Terminer');
  await waitFor(() => expect(getRouteName()).toBe('HomeScreen'));
});

// Two returns in a row both find the notifications granted, yet the location's step must still be
// showing. One more return then finds the location refused and opens that step's modal.
test('blocked notices that are allowed in the settings lead one step on, however often that is noticed', async () => {
  play('permit', 'notifications', 'blocked');
  await begin('hugo');
  await press('Activer les notifications');
  await press('Ouvrir les réglages');
  play('permit', 'notifications', 'granted');
  play('permit', 'location', 'denied');
  await act(async () => {
    for (const change of ['toBackground', 'toForeground', 'toBackground', 'toForeground']) play(change);
  });
  expect(await screen.findByText('Voyez ce qui vous entoure')).toBeTruthy();
  await comeBack();
  expect(await screen.findByText('La localisation est désactivée')).toBeTruthy();
});

// The rejected status counts as a refusal, so the modal opens and its second button leads on.
test('the step that cannot be skipped is left even when the system fails', async () => {
  await begin('hugo');
  await press('Passer cette étape');
  jest.spyOn(permissions, 'status').mockRejectedValue(new Error('No activity'));
  await press('Continuer');
  await press('Étape suivante');
  expect(await screen.findByText('Améliorons votre réseau')).toBeTruthy();
});

// The first save is refused for want of a name. Then 30 characters are kept and 31 ignored, so
// `changeName` is called once, with index 2 and the 30 letters.
test('a line takes a name of one to thirty characters', async () => {
  const changeName = jest.fn();
  await begin('hugo');
  act(() => navigate('RenameLineScreen', { item: { title: '', libelle: 'Forfait' }, index: 2, changeName }));
  await press('Enregistrer');
  for (const length of [30, 31]) {
    fireEvent.changeText(screen.getByLabelText('Nom de la ligne'), 'a'.repeat(length));
  }
  await press('Enregistrer');
  expect(changeName.mock.calls).toEqual([[2, 'a'.repeat(30)]]);
});

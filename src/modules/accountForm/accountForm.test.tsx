import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { untold } from '@/core/session/news';
import type { RootStore } from '@/core/stores';
import { getRouteName, navigate } from '@/navigation/navigate';
import { operatorStores } from '@/testing/operatorStores';
import { showApplication } from '@/testing/showApplication';

import { lastCode } from '../../../operator/features/identity/challenges';
import { Operator } from '../../../operator/operator';

const failed = /n'a pas abouti/;
const userFound = ['useUserData Success', 'useUserData'];
let operator: Operator;
let stores: RootStore;

const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
const validate = () => fireEvent.press(screen.getByRole('button', { name: 'Valider' }));

async function identify(id: string, name: string) {
  await type('Numéro de ligne ou e-mail', id);
  await type('Nom du titulaire', name);
  validate();
}

async function typeCode() {
  await screen.findByText('Code de vérification');
  await type('Code à 6 chiffres', lastCode(operator));
}

beforeEach(async () => {
  operator = new Operator();
  stores = await operatorStores(operator);
  stores.appFlowStore.setSplashHidden();
  await showApplication(stores);
  act(() => navigate('PwdForgotten', {}));
});

test('what is typed adds no parameter to the request', async () => {
  await identify('a+b@mail.example', 'X&nom=Berthier');
  await screen.findByText(/Nous ne reconnaissons pas/);
  const { query } = operator.journal.find(({ path }) => path === '/identites/recherche')!;
  expect(query).toEqual({ email: 'a+b@mail.example', nom: 'X&nom=Berthier' });
  expect(screen.getByRole('button', { name: 'Valider' })).toBeDisabled();
});

test.each([
  ['yanis@mail.example', 'Delorme'],
  ['elodie@mail.example', 'Garnier'],
])('an order under way is what keeps %s from a code', async (id, name) => {
  await identify(id, name);
  expect(await screen.findByText(/Une commande est en cours/)).toBeTruthy();
  expect(screen.queryByText(failed)).toBeNull();
});

test.each(['failing', 'captive'] as const)(
  'an identification that is %s can be sent again as it is',
  async (how) => {
    operator.switches.turn({ on: 'api.valmorin.example', do: how });
    await identify('hugo@mail.example', 'Berthier');
    await screen.findByText(failed);
    operator.switches.reset();
    validate();
    expect(await screen.findByText('Code de vérification')).toBeTruthy();
  },
);

test('a check that failed does not call the code wrong, and the sign-on checks it when told to', async () => {
  operator.switches.turn({ on: 'sso.valmorin.example', do: 'failing' });
  await identify('hugo@mail.example', 'Berthier');
  await screen.findByText('Code de vérification');
  // Only now: the operator's own toggles, which the start asked for, would replace this one.
  act(() => stores.distantConfigStore.setDistantToggles([{ name: 'enable-api-verif-otp', enabled: true }]));
  await typeCode();
  await screen.findByText(failed);
  operator.switches.reset();
  await typeCode();
  expect(await screen.findByText('Choisissez votre mot de passe')).toBeTruthy();
});

test('an identity that could not be looked up is asked for again', async () => {
  const lookUps = () => operator.journal.filter(({ path }) => path.endsWith('/userinfo'));
  operator.switches.turn({ on: 'sso.valmorin.example', do: 'failing' });
  await identify('nadia@mail.example', 'Colin');
  await typeCode();
  await type('Nouveau mot de passe', 'Grand-Large7');
  await type('Répétez le mot de passe', 'Grand-Large7');
  await waitFor(() => expect(lookUps()).toMatchObject([{ status: 500 }]));
  operator.switches.reset();
  validate();
  await screen.findByText(failed);
  await waitFor(() => expect(stores.kaleon.traceInfo).toHaveBeenCalledWith(...userFound));
  validate();
  expect(await screen.findByText('Votre mot de passe est enregistré')).toBeTruthy();
});

/** Ends with the form filled in, and its button free. */
async function choosePassword() {
  await identify('hugo@mail.example', 'Berthier');
  await typeCode();
  await type('Nouveau mot de passe', 'Grand-Large7');
  await type('Répétez le mot de passe', 'Grand-Large7');
  await waitFor(() => expect(stores.kaleon.traceInfo).toHaveBeenCalledWith(...userFound));
}

test('whoever has left the form hears that their password is set, and stays where they are', async () => {
  await choosePassword();
  operator.switches.turn({ on: 'CommandeGestionIdentite', do: 'slow', milliseconds: 300 });
  validate();
  fireEvent.press(screen.getByRole('button', { name: 'Retour' }));
  await waitFor(() =>
    expect(untold).toMatchObject([{ title: 'Votre mot de passe est enregistré', outcome: 'accepted' }]),
  );
  expect(screen.getByText('Identifiez-vous')).toBeTruthy();
});

test('a password that may be set, since the response was lost, is to be tried out', async () => {
  await choosePassword();
  operator.switches.turn({ on: 'CommandeGestionIdentite', do: 'losing' });
  validate();
  expect(await screen.findByText(/^Nous n'avons pas reçu la confirmation/)).toBeTruthy();
  expect(screen.queryByText(failed)).toBeNull();

  // The code is spent by now, so a second press is refused.
  const requests = () => operator.asked('CommandeGestionIdentite');
  operator.switches.reset();
  validate();
  await waitFor(() => expect(requests()).toMatchObject([{ status: 504 }, { status: 200 }]));
  expect(await screen.findByText(/^Nous n'avons pas reçu la confirmation/)).toBeTruthy();
  expect(screen.queryByText(failed)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Me connecter' }));
  await waitFor(() => expect(getRouteName()).toBe('Interstitial'));
});

test('an address that is taken may be their own, until their addresses are known', async () => {
  const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'Confirmer' }));
  operator.switches.turn({ on: 'ConsulterCoordonneesContact', do: 'refusing' });
  await identify('0639982701', 'Lefèvre');
  await typeCode();
  await type('Adresse e-mail', 'hugo@mail.example');
  await type('Nouveau mot de passe', 'Grand-Large7');
  await type('Répétez le mot de passe', 'Grand-Large7');
  await type('Numéro de mobile', '0639982701');
  await waitFor(() =>
    expect(operator.journal.some(({ operation }) => operation === 'ConsulterCoordonneesContact')).toBe(true),
  );
  operator.switches.reset();
  confirm();
  await screen.findByText(failed);
  confirm();
  expect(await screen.findByText(/déjà associée/)).toBeTruthy();
});

import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { dropFailedItems } from '@/core/gateway/failedItems';
import { packageSession } from '@/core/session/packageSession';
import { starts } from '@/core/session/starts';
import { getRouteName, navigate } from '@/navigation/navigate';
import { press, showLine } from '@/testing/showLine';

import { Operator } from '../../../operator/operator';
import { customersOf } from '../../../operator/people/customers';
import { GigaDonStore } from './GigaDonStore';
import { ScreenName } from './routeNames';
import { createContractsOfDonGiga } from './rules';

const [withBoostOnly, forOneMonth, forTwoMonths, ineligible] = [
  '81002001',
  '81004001',
  '81012001',
  '81003001',
];
const operator = new Operator();
const failure = 'Un problème est survenu';
const unconfirmed = "Nous n'avons pas reçu la confirmation de votre don";

async function reachConfirmation(contractId: string, steps: number) {
  await showLine(operator, contractId, 'GigaDonHub');
  await press('Faire un don');
  await press('Toit et réseau');
  for (let step = 1; step < steps; step++) await press('Continuer');
}

beforeEach(() => {
  // A gift that nobody confirmed is still being looked for.
  packageSession.end();
  operator.reset();
});

test.each([
  [forOneMonth, 2, /^1\sGo$/],
  [forTwoMonths, 3, /^10\sGo$/],
])('line %s gives for one month in %i steps, once', async (contractId, steps, total) => {
  operator.switches.turn({ on: 'GigaDonation', do: 'slow', milliseconds: 400 });
  await reachConfirmation(contractId, steps);
  await press('Confirmer mon don');
  await userEvent.press(screen.getByRole('button', { name: 'Confirmer mon don' }));
  await screen.findByText(total);
  expect(operator.asked('GigaDonation')).toHaveLength(1);
});

test('without a line, nothing can be confirmed', async () => {
  await reachConfirmation(forOneMonth, 2);
  await userEvent.press(screen.getByRole('checkbox'));
  expect(screen.getByRole('button', { name: 'Confirmer mon don' })).toBeDisabled();
});

test.each([
  ['refusing', failure, 'Faire un don'],
  ['failing', unconfirmed, 'Faire un don'],
  // The operator took this one, and the home says so.
  ['losing', unconfirmed, 'Don déjà effectué'],
] as const)(
  'a gift that the operator is %s ends on "%s", then on "%s"',
  async (behaviour, message, button) => {
    operator.switches.turn({ on: 'GigaDonation', do: behaviour });
    await reachConfirmation(forOneMonth, 2);
    await press('Confirmer mon don');
    await screen.findByText(message);
    await press('Retour');
    await screen.findByText(button);
    expect(operator.asked('GigaDonation')).toHaveLength(1);
  },
);

test('a gift that may stand is sent again only after a question', async () => {
  operator.switches.turn({ on: 'GigaDonation', do: 'failing' });
  await reachConfirmation(forOneMonth, 2);
  await press('Confirmer mon don');
  await press('Retour');
  operator.switches.reset();
  await press('Faire un don');
  await press('Toit et réseau');
  await press('Continuer');
  await press('Confirmer mon don');
  await screen.findByText(/Votre don est-il déjà enregistré/);
  expect(operator.asked('GigaDonation')).toHaveLength(1);

  await waitFor(() => expect(screen.queryByText('Vérification en cours…')).toBeNull());
  await userEvent.press(screen.getAllByText('Confirmer mon don').at(-1));
  await screen.findByText(/^1\sGo$/);
  expect(operator.asked('GigaDonation')).toHaveLength(2);
});

test('until the volumes have been read again, nothing more can be given', async () => {
  operator.switches.turn({ on: 'GigaDonation', do: 'losing' });
  await reachConfirmation(forOneMonth, 2);
  operator.switches.turn({ on: 'RechercherDonsDeGiga', do: 'failing' });
  await press('Confirmer mon don');
  await press('Retour');
  await screen.findByText('Vérification en cours…');
  expect(screen.queryByText('Faire un don')).toBeNull();
  operator.switches.reset();
  await press('Réessayer');
  await screen.findByText('Don déjà effectué');
});

test('a boost alone goes to the association of the last gift', async () => {
  await showLine(operator, withBoostOnly, 'GigaDonHub');
  await screen.findByText('Nous boostons votre don');
  await userEvent.press(screen.getAllByText('Donner mon boost')[0]);
  await screen.findByText(/^4\sGo$/);
  expect(screen.getByText('Le Fil des aînés')).toBeOnTheScreen();
});

test('a boost that was given is not announced again before that can be read', async () => {
  await showLine(operator, withBoostOnly, 'GigaDonHub');
  await screen.findByText('Nous boostons votre don');
  operator.switches.turn({ on: 'RechercherDonsDeGiga', do: 'failing' });
  await userEvent.press(screen.getAllByText('Donner mon boost')[0]);
  await press("Revenir à l'accueil");
  await act(async () => navigate(ScreenName.GIGA_HOME_SCREEN));
  await screen.findByText('Vérification en cours…');
  expect(screen.queryByText('Nous boostons votre don')).toBeNull();
  operator.switches.reset();
  await press('Réessayer');
  await screen.findByText('Don déjà effectué');
});

test('the link sends back somebody who can not give', async () => {
  await showLine(operator, ineligible, 'GigaDonHub');
  await waitFor(() => expect(operator.asked('ConsulterEligibiliteDonGiga')).toHaveLength(1));
  await waitFor(() => expect(getRouteName()).toBe('HomeScreen'));
});

test('the link to what the gift is about says who can not give, and leads the others to it', async () => {
  const refusal = 'Vous ne pouvez pas donner de gigas pour le moment';
  await showLine(operator, ineligible, 'AssocExplanation');
  await screen.findByText(refusal);
  expect(screen.getByText('Comment ça marche\u00a0?')).toBeOnTheScreen();
  expect(getRouteName()).toBe('AssocExplanation');
  screen.unmount();

  await showLine(operator, forOneMonth, 'AssocExplanation');
  await screen.findByText('Faire un don');
  expect(screen.queryByText(refusal)).toBeNull();
});

test.each(['volumeDistribuable', 'volumeDistribue'])(
  'nobody has given already because %s failed',
  async (field) => {
    const customer = customersOf(operator).find(({ idPersonne }) => forOneMonth.startsWith(idPersonne))!;
    customer.failing.push(`rechercherDonsDeGiga.donsDeGiga.${field}`);
    await showLine(operator, forOneMonth, 'GigaDonHub');
    await screen.findByText(failure);
    expect(screen.queryByText('Don déjà effectué')).toBeNull();
  },
);

test.each([
  ['GigaDonHub', 'RechercherDonsDeGiga', failure, 'Faire un don'],
  [
    'ConsumptionScreen',
    'RechercherDonsDeGiga',
    'Le don de gigas est indisponible',
    'Offrez des gigas à une association',
  ],
])('%s says that %s failed, and tries again', async (route, operation, message, healed) => {
  operator.switches.turn({ on: operation, do: 'refusing' });
  await showLine(operator, forOneMonth, route);
  await screen.findByText(message);
  operator.switches.reset();
  await press('Réessayer');
  await screen.findByText(healed);
});

test('whoever is not known to be able to give misses nothing', async () => {
  operator.switches.turn({ on: 'ConsulterEligibiliteDonGiga', do: 'refusing' });
  await showLine(operator, forOneMonth, 'ConsumptionScreen');
  await waitFor(() => expect(operator.asked('ConsulterEligibiliteDonGiga')).toHaveLength(1));
  await screen.findByText('Gérer mon Internet');
  expect(screen.queryByText('Le don de gigas est indisponible')).toBeNull();
});

test('an empty response about the eligibility changes nothing', async () => {
  const store = new GigaDonStore({ kaleon: { traceError: jest.fn() } } as never);
  const query = jest.fn(async () => ({ data: { consulterEligibiliteDonGiga: null } }));
  await store.fetchAllGigaDonData({ query } as never, '1');
  expect([store.isEligible, store.hasFailed]).toEqual([false, false]);
  store.eligibility.set({ eligible: true });
  store.eligibility.markStale();
  await store.fetchAllGigaDonData({ query } as never, '1');
  expect(store.isEligible).toBe(true);
});

test('whoever gave last month can give again once the session was renewed', async () => {
  const store = new GigaDonStore({ kaleon: { traceError: jest.fn() } } as never);
  store.eligibility.set({ eligible: true });
  store.gifts.set({ donsDeGiga: [{ volumeDistribuable: 0 }] });
  const query = jest.fn(async () => ({
    data: {
      consulterEligibiliteDonGiga: { eligible: true },
      rechercherDonsDeGiga: { donsDeGiga: [{ volumeDistribuable: 5 }] },
    },
  }));
  await store.fetchAllGigaDonData({ query } as never, '1');
  expect(store.hasVolumeToDistribute).toBe(false);
  starts.begin();
  await store.fetchAllGigaDonData({ query } as never, '1');
  expect(store.hasVolumeToDistribute).toBe(true);
});

test('a gift without a line, or whose volume is no number, is never sent', async () => {
  const query = jest.fn();
  const terms = { idAssociation: '1', months: 1, registrationDate: new Date() };
  const [gift] = createContractsOfDonGiga([{ idContrat: 'a', volumeDistribuable: 1 }], terms);
  const withoutVolume = { idContrat: 'a', donsdeGiga: [{ ...gift!.donsdeGiga[0]!, volume: Number.NaN }] };
  for (const contracts of [[], [withoutVolume]]) {
    const store = new GigaDonStore({ kaleon: { traceError: jest.fn() } } as never);
    expect(await store.give({ query }, '1', contracts)).toMatchObject({
      outcome: 'refused',
    });
  }
  expect(query).not.toHaveBeenCalled();
});

test('a gift that may stand does not count as given because its line failed', async () => {
  const kaleon = { traceError: jest.fn() };
  const store = new GigaDonStore({ kaleon, authStore: {} } as never);
  const line = { idContrat: 'a', volumeDistribuable: 1 };
  const data = { donsDeGiga: [{ volumeDistribuable: 1, contratsEligibles: [line] }] };
  store.gifts.set(data);
  const terms = { idAssociation: '1', months: 1, registrationDate: new Date() };
  const query = () => Promise.reject(new Error('No network'));
  await store.give({ query }, '1', createContractsOfDonGiga([line], terms));

  const path = ['donsDeGiga', 0, 'contratsEligibles'];
  const answer = { donsDeGiga: [{ ...data.donsDeGiga[0]!, contratsEligibles: null }] };
  const { data: partial } = dropFailedItems({ data: answer, errors: [{ message: 'Failed', path }] });
  store.gifts.set(partial as never);
  expect(store.sending.mayStand).toBe(true);
  store.gifts.set({ donsDeGiga: [] });
  expect(store.sending.mayStand).toBe(false);
});

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { stateAppFlow } from '@/core/enums';
import type { RootStore } from '@/core/stores';
import { getRouteName, navigate } from '@/navigation/navigate';
import { play } from '@/platform/standIn/outsideWorld';
import { showApplication } from '@/testing/showApplication';
import { signedInStores } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';
import { AppointmentState, LateRdvStatus } from '../types';
import type { VisitParams } from '../types';

const sofia = '810030';
const operator = new Operator();
let stores: RootStore;

beforeEach(async () => {
  operator.reset();
  stores = await signedInStores(operator, sofia);
  await showApplication(stores, { isAuthent: true, appFlowState: stateAppFlow.USER_WITH_DATA });
});
afterEach(() => act(() => stores.resetUserInfo()));

const open = (params: VisitParams) =>
  act(() => navigate('UberizationScreen', { idRdv: '9001', contractId: '81003001', ...params }));

it('shows a repair without tabs, and no check list while it is on hold', async () => {
  open({ statut: 'Scheduled', type: 'SAV' });
  await screen.findByText('Revoir le détail');
  expect(screen.queryByText('Mon offre')).toBeNull();
  open({ statut: 'OnHold' });
  await screen.findByText(/Votre rendez-vous est en attente/);
  expect(screen.queryByText('Revoir le détail')).toBeNull();
});

it('keeps nobody waiting for a visit that was cancelled, and promises no other one', async () => {
  open({
    statut: 'Canceled',
    dateRdv: '2026-12-26T14:00:00+01:00',
    dateFinRdv: '2026-12-26T16:00:00+01:00',
  });
  await screen.findByText('Votre rendez-vous est annulé');
  screen.getByText(/^Le technicien ne passera pas le 26 décembre entre 14h00 et\s16h00\.$/);
  expect(screen.queryByText('Créneau prévu')).toBeNull();
  expect(operator.journal.filter(({ operation }) => operation === 'RecupererLocalisationTechnicien')).toEqual(
    [],
  );
});

it('is announced to whoever comes back, also by a first notice', async () => {
  const { notificationsStore: notices } = stores;
  act(() => {
    notices.personId = sofia;
    notices.list.set({ items: [] });
    play('toBackground');
    play('toForeground');
  });
  await waitFor(() => expect(notices.uberizationNotification?.shortLabel).toMatch('Votre technicien passe'));
});

it('says of which day a visit is that nobody has ended', async () => {
  const dateRdv = new Date().toISOString();
  open({ statut: 'AssistantOnTheWay', dateRdv, dateFinRdv: dateRdv });
  await screen.findByText(/^Aujourd'hui entre/);
  open({ dateRdv: '2026-03-02T14:00:00+01:00', dateFinRdv: '2026-03-02T16:00:00+01:00' });
  await screen.findByText(/^le 02 mars entre 14h00 et\s16h00$/);
});

it('says so too to whoever left it open, and comes back the next day', async () => {
  const dateRdv = new Date().toISOString();
  open({ statut: 'AssistantOnTheWay', dateRdv, dateFinRdv: dateRdv });
  await screen.findByText(/^Aujourd'hui entre/);
  act(() => play('toBackground'));
  jest.useFakeTimers({ advanceTimers: true, now: Date.now() + 24 * 3_600_000 });
  act(() => play('toForeground'));
  expect(screen.getByText(/^le \d\d \S+ entre/)).toBeOnTheScreen();
  jest.useRealTimers();
});

it('says that a visit may have been moved while the session cannot be renewed', async () => {
  open({ statut: 'Scheduled' });
  await screen.findByText('Vérifier la check-list');
  const isTold = () => screen.queryByText("Votre rendez-vous n'a pas pu être actualisé") !== null;
  expect(isTold()).toBe(false);
  act(() => stores.appFlowStore.setAppFlowState(stateAppFlow.REQUEST_USER_AUTH));
  expect(isTold()).toBe(true);
});

it.each([
  ['Scheduled', 'Vérifier la check-list', 0],
  ['Canceled', 'Votre rendez-vous est annulé', 0],
  ['AssistantOnTheWay', 'Créneau prévu', 1],
])(
  'in the state %s, a vendor who fails is told of only where the technician is shown',
  async (statut, text, count) => {
    operator.switches.turn({ on: 'visits.valmorin.example', do: 'failing' });
    open({ statut });
    await screen.findByText(text);
    await waitFor(() => expect(stores.uberizationStore.isError).toBe(true));
    expect(screen.queryAllByText(/Les informations sur votre technicien/)).toHaveLength(count);
  },
);

it('sends no rating without the questions, and drops the ticks with another number of stars', async () => {
  operator.switches.turn({ on: 'visits.valmorin.example/reviews/questions', do: 'failing' });
  open({ statut: 'Completed' });
  await screen.findByText('Les questions sont indisponibles');
  fireEvent.press(screen.getByLabelText('2 sur 5'));
  fireEvent.press(screen.getByText('Envoyer mon avis'));

  operator.switches.reset();
  fireEvent.press(screen.getByText('Réessayer'));
  fireEvent.press(await screen.findByText('Impolitesse'));
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
  fireEvent.press(screen.getByLabelText('3 sur 5'));
  fireEvent.press(screen.getByLabelText('2 sur 5'));
  expect(screen.queryByRole('checkbox', { checked: true })).toBeNull();
  expect(operator.journal.filter(({ path }) => path === '/reviews/answers/')).toEqual([]);
});

it('leads home from a visit that was already rated', async () => {
  act(() => navigate('UberizationAlreadyRatedScreen'));
  fireEvent.press(await screen.findByText("Revenir à l'accueil"));
  await waitFor(() => expect(getRouteName()).toBe('HomeScreen'));
});

it('follows the technician again for whoever keeps a late visit, also before the operator knows it', async () => {
  open({ statut: AppointmentState.DELAYED });
  await act(() => stores.uberizationStore.lateRdv.send(LateRdvStatus.KEPT, async () => 200));
  fireEvent.press(await screen.findByText('Suivre mon technicien'));
  expect(screen.queryByText('Votre rendez-vous est maintenu')).toBeNull();
});

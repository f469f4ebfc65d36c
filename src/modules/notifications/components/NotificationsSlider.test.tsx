import { act, screen, userEvent } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';

import { getAppConfig } from '@/core/config/appConfig';
import { DeepLinkStore } from '@/core/deepLinks/DeepLinkStore';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { SignOuts } from '@/core/session/SignOuts';
import type { RootStore } from '@/core/stores';
import { TagCoStore } from '@/core/tags/TagCoStore';
import { phone } from '@/testing/phone';
import { showScreen } from '@/testing/showScreen';

import { createNotificationsStore } from '../NotificationsStore';
import { NotificationsSlider } from './NotificationsSlider';

const { journal } = phone;

const notice = (keyWording: string, shortLabel: string) => ({
  id: keyWording,
  keyWording,
  shortLabel,
  title: 'Une panne',
  label: 'Nos équipes sont sur place.',
});
const unpaid = notice('alerte_impayes_detail', 'Une facture reste à régler.');
const breakdown = notice('alerte_incident_global', 'Une panne touche votre quartier.');
const network = notice('alerte_reseau_mobile', 'Testez le réseau.');

const kaleon = { traceError: jest.fn() } as unknown as KaleonHandler;

async function show(...items: (typeof unpaid)[]) {
  const root = {
    authStore: { idPerson: '810010' },
    deepLinkStore: new DeepLinkStore(),
    distantConfigStore: { isToggleActive: () => false },
    globalDataStore: {},
    invoicesStore: {},
    lineSelectoreStore: {},
    signOuts: new SignOuts(),
    tagCoStore: new TagCoStore(kaleon),
    kaleon,
  };
  const store = createNotificationsStore(root as unknown as RootStore, kaleon);
  store.personId = '810010';
  const Home = observer(function Home() {
    return <NotificationsSlider notifications={store.dashBoardNotifications} />;
  });
  showScreen(Home, { ...root, notificationsStore: store });
  expect(screen.queryByText(unpaid.shortLabel)).toBeNull();
  await act(() => store.list.reload(() => store.arrange({ items })));
  return store;
}

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const press = async (text: string) => {
  await user.press(screen.getByText(text));
  await act(() => jest.advanceTimersByTimeAsync(1000));
};
const isRead = (store: ReturnType<typeof createNotificationsStore>, { id }: typeof unpaid) =>
  store.notifications.find((one) => one.id === id)?.read;

beforeEach(() => {
  jest.useFakeTimers();
  journal.length = 0;
});

test('a card opens what it is about, and only one that may be missed can be closed', async () => {
  const store = await show(unpaid, breakdown);
  expect(screen.getAllByLabelText('Ne plus afficher')).toHaveLength(2);
  await press(unpaid.shortLabel);
  expect(journal).toContainEqual(
    expect.objectContaining({ call: 'open', details: ['zuvep://mes-factures?parentScreen=HomeScreen'] }),
  );
  expect(isRead(store, unpaid)).toBe(true);
  expect(screen.getByText(unpaid.shortLabel)).toBeOnTheScreen();

  await user.press(screen.getAllByLabelText('Ne plus afficher')[0]);
  expect(screen.queryByText(breakdown.shortLabel)).toBeNull();
  expect(screen.queryByText('Nos équipes sont sur place.')).toBeNull();
});

test('a card with details counts as read once they are closed', async () => {
  const store = await show(breakdown);
  await press(breakdown.shortLabel);
  expect(screen.getByText('Nos équipes sont sur place.')).toBeOnTheScreen();
  expect(isRead(store, breakdown)).toBe(false);
  await press('En savoir plus');
  expect(isRead(store, breakdown)).toBe(true);
  expect(screen.queryByText('Nos équipes sont sur place.')).toBeNull();
});

test('the invitation to test the network comes back when its settings say so', async () => {
  const secondsUntil = { nextAppearance: 3600, nextDisappearance: 7200 };
  Object.assign(getAppConfig().notifications![network.id]!, { secondsUntil });
  await show(network);
  // The invitation to choose a shop stands before it.
  await user.press(screen.getAllByLabelText('Ne plus afficher')[1]);
  const isThere = async (minutes: number) => {
    await act(() => jest.advanceTimersByTimeAsync(minutes * 60_000));
    return screen.queryByText(network.shortLabel) !== null;
  };
  expect([await isThere(59), await isThere(2), await isThere(118), await isThere(2)]).toEqual([
    false,
    true,
    true,
    false,
  ]);
});

import { act, fireEvent, screen } from '@testing-library/react-native';

import { getRouteName, navigate } from '@/navigation/navigate';
import { becomeAdministrator } from '@/testing/boxStores';
import { showLine } from '@/testing/showLine';

import { Box } from '../../../../operator/features/box/Box';
import type { Model } from '../../../../operator/features/box/Box';
import { homesOf } from '../../../../operator/features/box/homes';
import { Operator } from '../../../../operator/operator';
import { chipWidth, getPosition, mapWidthFor } from './getPosition';

const notice = 'Des informations de votre Kubo sont indisponibles';

let operator: Operator;

const press = async (role: 'button' | 'tab' | 'radio', name: string | RegExp) =>
  fireEvent.press(await screen.findByRole(role, { name }));
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

function install(model: Model): Box {
  const homes = homesOf(operator);
  homes.boxes.set(homes.pfsId, new Box(model));
  return homes.box;
}

async function open(route: 'MyEquipmentsScreen' | 'AccessControl' = 'MyEquipmentsScreen') {
  const stores = await showLine(operator, '81001004', 'HomeScreen');
  await act(() => becomeAdministrator(stores));
  await act(async () => navigate('BoxHandler', { screen: route }));
  return stores;
}

beforeEach(() => {
  operator = new Operator();
  jest.useFakeTimers();
});

afterEach(() => jest.useRealTimers());

test.each([7, 8, 15, 16, 30])(
  '%i chips lie inside the map of a small phone, clear of each other',
  (count) => {
    const width = mapWidthFor(320, count);
    const places = Array.from({ length: count }, (_, index) => getPosition(index, width / 2, 213, 426, 320));
    expect(places.filter(({ left }) => left < 0 || left + chipWidth > width)).toEqual([]);
    const edge = (width - 320) / 2;
    const nearest = places.slice(0, 6);
    expect(nearest.filter(({ left }) => left < edge || left + chipWidth > width - edge)).toEqual([]);
    const overlaps = places.filter((one) =>
      places.some(
        (other) =>
          one !== other && Math.abs(one.left - other.left) < chipWidth && Math.abs(one.top - other.top) < 44,
      ),
    );
    expect(overlaps).toEqual([]);
  },
);

test.each([
  ['plain', 4],
  ['zolv', 5],
] as const)('a %s box lists its %i ports, and the devices behind its repeater', async (model, portCount) => {
  install(model);
  await open();
  await press('button', /Répéteur de l'étage/);
  expect(await screen.findByText('Liseuse')).toBeOnTheScreen();

  await press('button', 'Ethernet');
  expect(screen.getAllByRole('img', { name: /^Port/ })).toHaveLength(portCount);
  expect(screen.getByText(/^1\sGb\/s$/)).toBeOnTheScreen();
  expect(screen.queryByText('Imprimante')).toBeNull();
  expect(screen.getAllByText('Aucun appareil')).toHaveLength(portCount - 2);
});

test('"no device" waits for the box, and each refresh decides about the notice', async () => {
  const box = install('plain');
  const failHosts = () => operator.switches.turn({ on: 'mabox.kubo.example/api/hosts', do: 'failing' });
  failHosts();
  await open();
  await screen.findByText(notice);
  expect(screen.queryByText('Aucun appareil')).toBeNull();

  operator.switches.reset();
  await pass(10);
  await screen.findByText('Tablette de Léo');
  expect(screen.queryByText(notice)).toBeNull();

  failHosts();
  await pass(10);
  await screen.findByText(notice);
  expect(screen.getByText('Tablette de Léo')).toBeOnTheScreen();

  operator.switches.reset();
  box.hosts = [];
  await pass(10);
  expect(await screen.findByText('Aucun appareil')).toBeOnTheScreen();
});

test('the box’s sheet tells of a lost Internet and a weak signal, and offers pauses where no device has any', async () => {
  const box = install('plain');
  box.hasInternet = false;
  box.hosts = [{ ...box.hosts[0]!, wireless: { rssi0: '-80' } }];
  await open();
  await press('tab', 'Wi-Fi');
  fireEvent.press(await screen.findByTestId('wifiViewFooter'));
  expect(await screen.findByRole('button', { name: 'Optimiser mon Wi-Fi' })).toBeOnTheScreen();
  for (const text of ["Pas d'accès à Internet", 'Décodeur TV non connecté', 'Programmer des pauses']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

test('a device’s sheet follows its signal', async () => {
  const box = install('plain');
  await open();
  await press('tab', 'Wi-Fi');
  await press('radio', 'Ordinateur portable');
  fireEvent.press(await screen.findByTestId('wifiViewFooter'));
  await screen.findByText('Signal moyen');
  box.hosts = box.hosts.map((host) => (host.id === 2 ? { ...host, wireless: { rssi0: '-80' } } : host));
  await pass(10);
  expect(await screen.findByText('Signal faible')).toBeOnTheScreen();
});

test('every fourth visit of the restricted devices offers the shortcut', async () => {
  await open('AccessControl');
  const offers = [];
  for (let visit = 1; visit <= 5; visit += 1) {
    await press('button', /Choisir les appareils/);
    await screen.findByText(/^11\sappareils connectés$/);
    offers.push(!!screen.queryByText('Voir mes équipements'));
    await act(async () => navigate('AccessControl'));
  }
  expect(offers).toEqual([false, false, false, true, false]);
});

test('before the Wi-Fi was read, the pauses’ share button leads to the box’s home', async () => {
  operator.switches.turn({ on: 'mabox.kubo.example/api/wireless', do: 'failing' });
  await open('AccessControl');
  await press('tab', 'Wi-Fi');
  await press('button', 'Partager mon Wi-Fi');
  await pass(1);
  expect(getRouteName()).toBe('BoxHandlerHomeScreen');
});

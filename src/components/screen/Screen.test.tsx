import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import { DeviceEventEmitter } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { StoreStatus } from '@/core/StoreStatus';
import { Text } from '@/design/app';
import { phone } from '@/testing/phone';

import { AboveTabsContext } from '../layout/useBottomInset';
import { LoadSwitch } from './LoadSwitch';
import { Screen } from './Screen';

const { ERROR, LOADING, OFFLINE, ONLINE, STALE } = StoreStatus;
const failure = 'Ces informations sont indisponibles';

const { pressBack } = phone;

test.each([
  ['bar', ['Retour']],
  ['page', ['Retour']],
  ['modal', ['Fermer']],
  ['tab', []],
] as const)('the %s header bears the title, and leads back by %j and the back key', (header, controls) => {
  const onBack = jest.fn();
  render(<Screen header={header} title="Mes lignes" onBack={onBack} action={<Text>Filtrer</Text>} />);
  expect(screen.getByRole('heading', { name: 'Mes lignes' })).toBeOnTheScreen();
  expect(screen.getByText('Filtrer')).toBeOnTheScreen();
  expect(screen.queryAllByRole('button')).toHaveLength(controls.length);
  for (const name of controls) fireEvent.press(screen.getByRole('button', { name }));
  expect(onBack).toHaveBeenCalledTimes(controls.length);
  pressBack();
  expect(onBack).toHaveBeenCalledTimes(controls.length * 2);
});

test('a long list renders its first rows only, between the children and the footer', () => {
  const data = Array.from({ length: 500 }, (_, index) => `Ligne ${index}`);
  render(
    <Screen list={{ data, renderItem: ({ item }) => <Text>{item}</Text> }} footer={<Text>Valider</Text>}>
      <Text>Choisissez</Text>
    </Screen>,
  );
  expect(screen.root).toHaveTextContent(/Choisissez.*Ligne 0.*Valider/);
  expect(screen.queryByText('Ligne 499')).toBeNull();
});

test.each([
  [false, 30],
  [true, 0],
])("above tabs: %s, it leaves %d points for the system's bar, and none above the keyboard", (tabs, room) => {
  render(
    <SafeAreaInsetsContext value={{ top: 40, bottom: 30, left: 0, right: 0 }}>
      <AboveTabsContext value={tabs}>
        <Screen testID="frame" />
      </AboveTabsContext>
    </SafeAreaInsetsContext>,
  );
  expect(screen.getByTestId('frame')).toHaveStyle({ paddingBottom: room });
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500 } }));
  expect(screen.getByTestId('frame')).toHaveStyle({ paddingBottom: 0 });
  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
});

describe('LoadSwitch', () => {
  const show = (entry: { status: StoreStatus; value: string[] | null | undefined }, onRetry = () => {}) =>
    render(
      <LoadSwitch entry={entry} onRetry={onRetry} skeleton={<Text>wait</Text>} empty={<Text>none</Text>}>
        {(names) => <Text>{names.join()}</Text>}
      </LoadSwitch>,
    );
  const shown = () => [failure, 'wait', 'none', 'Léa'].filter((text) => screen.queryByText(text));

  test.each([
    [OFFLINE, undefined, ['wait']],
    [LOADING, undefined, ['wait']],
    [LOADING, [], ['wait']],
    [LOADING, ['Léa'], ['Léa']],
    [STALE, ['Léa'], ['Léa']],
    [ONLINE, [], ['none']],
    [ONLINE, null, ['none']],
    [ERROR, undefined, [failure]],
    [ERROR, [], [failure]],
    [ERROR, ['Léa'], [failure, 'Léa']],
  ])('status %d with %j shows %j', (status, value, texts) => {
    show({ status, value });
    expect(shown()).toEqual(texts);
  });

  test('a retry that succeeds replaces the notice', async () => {
    const entry = observable({ status: ERROR, value: [] as string[] });
    show(entry, () => void runInAction(() => Object.assign(entry, { status: ONLINE, value: ['Léa'] })));
    await act(async () => fireEvent.press(screen.getByText('Réessayer')));
    expect(shown()).toEqual(['Léa']);
  });
});

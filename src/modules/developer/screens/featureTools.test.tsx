import { act, fireEvent, screen, within } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Service } from '@/core/enums';
import { GraphClientProvider } from '@/core/gateway/GraphClientProvider';
import type { RootStore } from '@/core/stores';
import * as navigation from '@/navigation/navigate';
import { networkQuality } from '@/platform/networkQuality';
import { EventType } from '@/platform/networkQuality/types';
import { storage } from '@/platform/storage';
import { operatorStores } from '@/testing/operatorStores';
import { showScreen } from '@/testing/showScreen';

import { Operator } from '../../../../operator/operator';
import { MenuBiometry } from '../components/MenuBiometry';
import {
  DeveloperUberizationScreen,
  JsonMLValidatorScreen,
  ModalDocumentation,
  NotificationDetail,
  TestingMobileNetwork,
} from '.';

const press = (caption: string) => fireEvent.press(screen.getByText(caption));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const navigate = jest.spyOn(navigation, 'navigate');
let stores: RootStore;

function show(Tool: ComponentType) {
  const Framed = () => (
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <GraphClientProvider>
        <Tool />
      </GraphClientProvider>
    </SafeAreaInsetsContext>
  );
  showScreen(Framed, stores);
}

beforeEach(async () => {
  navigate.mockClear();
  stores = await operatorStores(new Operator());
  stores.authStore.setAuthToken('token');
});

test('a content that cannot be parsed or drawn is traced, and leaves the last result', () => {
  const trace = jest.spyOn(stores.kaleon, 'traceError').mockImplementation(() => undefined);
  show(JsonMLValidatorScreen);
  for (const text of ['["Text", {}, "Bonjour"]', '["Text", {}, "Au rev', '12']) {
    type('Copy JsonML here', text);
    press('Valider');
    expect(screen.getByText('Bonjour')).toBeTruthy();
  }
  expect(trace.mock.calls.map(([, name]) => name)).toEqual([
    'JsonMLValidatorScreen Parsing Error',
    'JsonMLValidatorScreen Conversion Error',
  ]);
});

test('a push that cannot be read says so, and none at all reads "false"', async () => {
  await storage.setItem('airshipNotifMessage', '{');
  show(NotificationDetail);
  const retry = await screen.findByText('Réessayer');
  await storage.removeItem('airshipNotifMessage');
  fireEvent.press(retry);
  expect(await screen.findByText('false')).toBeTruthy();
});

test("the keychain's secrets are masked", async () => {
  await stores.biometryStore.setValueBiometric(false, 'claire', Service.LOGIN, 'extra');
  show(MenuBiometry);
  press('Open biometry Modal');
  expect(await screen.findByText(`${Service.LOGIN}-> extraData:extra secret:••••••`)).toBeTruthy();
});

test("closing the forms' last modal leaves the stored sign-in alone", async () => {
  await stores.biometryStore.setValueBiometric(false, 'claire', Service.LOGIN);
  jest.useFakeTimers();
  show(ModalDocumentation);
  press('AccountForm - Modal');
  fireEvent.press(screen.getAllByTestId('End Modal Account Form')[1]);
  fireEvent.press(screen.getByTestId('firstButton'));
  await act(() => jest.advanceTimersByTimeAsync(500));
  jest.useRealTimers();
  expect(screen.queryByTestId('firstButton')).toBeNull();
  expect(await stores.biometryStore.getValueFromBiometry(Service.LOGIN)).toMatchObject({ secret: 'claire' });
  expect(navigate).not.toHaveBeenCalled();
});

test("the gift's boost is announced when asked for, also without one", async () => {
  jest.useFakeTimers();
  show(ModalDocumentation);
  press('Giga Don');
  expect(screen.queryByText('Nous boostons votre don')).toBeNull();
  fireEvent.press(screen.getAllByTestId('Giga Don Boost Modal')[1]);
  press('Fermer');
  await act(() => jest.advanceTimersByTimeAsync(500));
  jest.useRealTimers();
  expect(screen.queryByText('Nous boostons votre don')).toBeNull();
});

test('the network readout ignores a progress that is no number, and stops listening when it goes', () => {
  const launch = jest.spyOn(networkQuality, 'launchNetworkTest').mockImplementation((_, tell) => {
    for (const progress of [40, Number.NaN, -1])
      tell({ type: EventType.ON_STEP_PROGRESS, isDownload: true, progress });
    tell({ type: EventType.ON_STEP_FINISHED, isDownload: true, maxOutput: 7 });
  });
  const stop = jest.spyOn(networkQuality, 'stopNetworkTest');
  show(TestingMobileNetwork);
  press('Launch Test');
  expect(screen.getByText('Download: 40/100 - 7')).toBeTruthy();
  screen.unmount();
  expect(stop).toHaveBeenCalledTimes(1);
  launch.mockRestore();
});

describe("The technician's tools", () => {
  beforeEach(() => show(DeveloperUberizationScreen));

  test("each press adds a notice, and none of the application's own a second time", () => {
    const { distantConfigStore, notificationsStore } = stores;
    distantConfigStore.setDistantToggles([{ name: 'enable-mobile-network', enabled: true }]);
    notificationsStore.personId = '810010';
    press("Let's Go");
    const before = notificationsStore.notifications.map(({ id }) => id);
    expect(before.length).toBeGreaterThan(1);
    press("Let's Go");
    const added = notificationsStore.notifications.filter(({ id }) => !before.includes(id));
    expect(added).toMatchObject([{ title: 'Mon rdv technicien' }]);
    expect(notificationsStore.notifications).toHaveLength(before.length + 1);
  });

  test('either item inverts the mode, and hidden fields keep their values', () => {
    type('Offer Label', 'Kubo Essai');
    press('API');
    expect(screen.getByRole('tab', { name: 'MOCK', selected: true })).toBeTruthy();
    expect(screen.queryByLabelText('Offer Label')).toBeNull();
    press('SAV');
    press("Let's Hack!");
    expect(stores.uberizationStore).toMatchObject({ mockActivated: true, mockType: 'SAV' });
    expect(navigate).toHaveBeenCalledWith(
      'UberizationScreen',
      expect.objectContaining({ libelleOffre: 'Kubo Essai', statut: 'AssistantOnTheWay' }),
    );
  });

  test('a completed visit that may not be rated is one that was rated already', () => {
    fireEvent.press(screen.getAllByText('Completed')[1]);
    fireEvent.press(within(screen.getByLabelText('Allow to rate appointement')).getByText('NOK'));
    press("Let's Hack!");
    expect(navigate).toHaveBeenCalledWith('UberizationAlreadyRatedScreen');
  });
});

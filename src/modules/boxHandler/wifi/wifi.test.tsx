/*
 * Drives the Wi-Fi cards, the form, the dialogs and the QR sharing as a user would, against a
 * simulated operator whose box is held in memory. A test renders a card with `show`, finds
 * elements by their French texts, and then checks the screen, the current route or the box's own
 * fields. Tests also write to the box directly, to play a change made elsewhere, and turn
 * `operator.switches` to make a path fail or stay silent. The clock is faked, so timed steps must
 * be let through with `pass` before their results are checked.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import type { ReactElement } from 'react';
import QRCode from 'react-native-qrcode-svg';

import { announceRenewal } from '@/core/session/recoveries';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { getRouteName, navigationRef } from '@/navigation/navigate';
import { becomeAdministrator } from '@/testing/boxStores';
import { operatorStores } from '@/testing/operatorStores';

import { label } from '../../../../operator/features/box/Box';
import type { Box } from '../../../../operator/features/box/Box';
import { homesOf } from '../../../../operator/features/box/homes';
import { Operator } from '../../../../operator/operator';
import { problemOf } from './CustomizeWifiInput';
import { CustomizeWifiScreen } from './CustomizeWifiScreen';
import { MyWifi } from './MyWifi';
import { MyWifiGuest } from './MyWifiGuest';
import { OnBoardingLoginModal } from './questions';
import { qrTextOf } from './sharing';
import { WifiChoiceModal } from './WifiChoiceModal';

const Stack = createNativeStackNavigator();
/**
 * Fills routes of which only the name matters: they must exist for the navigation to succeed, and
 * `getRouteName` then tells which was reached.
 */
const Nothing = () => null;
const atHome = 'mabox.kubo.example/api';
/**
 * Must stay equal to `writeError` in the box's wording. The tests that expect its absence would
 * otherwise pass for the wrong reason.
 */
const refusal = "Votre Kubo n'a pas confirmé cette modification";

/**
 * All three are replaced before each test, so a box changed by one test doesn't reach the next.
 */
let operator: Operator;
let stores: RootStore;
let box: Box;

/**
 * Waits for the button to appear. A name given as a string must match whole, so "Partager mon
 * Wi-Fi" doesn't also find the guests' button.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const type = async (field: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(field), text);
/**
 * The async variant lets promises settle between timers, and `act` applies the state changes that
 * follow from them.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
/**
 * Read from the box at each call, in the order 2.4, 5 and 6 GHz, so it tells what was really
 * written and not what the app believes.
 */
const names = () => [box.networks[24].id, box.networks[5].id, box.networks[6].id];
/**
 * The drawn code holds no readable text, so its content is taken from the component's prop. This
 * throws unless exactly one code is rendered.
 */
const qrText = () => (screen.UNSAFE_getByType(QRCode) as { props: { value: string } }).props.value;

/** Shows a card as the box's home, among the routes that it leads to. */
async function show(card: ReactElement) {
  render(
    <StoresContext value={stores}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="BoxHandlerHomeScreen">{() => card}</Stack.Screen>
          <Stack.Screen name="CustomizeWifiScreen" component={CustomizeWifiScreen} />
          <Stack.Screen name="NoWifiError" component={Nothing} />
          <Stack.Screen name="WifiTutoScreen" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </StoresContext>,
  );
  // Gives what the card starts on mounting a tenth of a second to settle, before the test looks at
  // it.
  await pass(0.1);
}

/**
 * Submits the form and answers the warning that follows. The form must be valid, since a disabled
 * button opens no warning. The last second lets the dialog close and the next step begin.
 */
async function answerWarning(testId: 'btnValidate' | 'btnCancel') {
  await press('Valider');
  fireEvent.press(await screen.findByTestId(testId));
  await pass(1);
}

async function expectReturn() {
  await pass(2);
  await waitFor(() => expect(getRouteName()).toBe('BoxHandlerHomeScreen'));
}

/**
 * Can only switch on, as it sends `true`. A test that switches off fires the event itself.
 */
async function switchGuests() {
  fireEvent(await screen.findByLabelText('Activer le Wi-Fi invité'), 'valueChange', true);
  await pass(0.1);
}

// The stores are built and given administrator rights on the real clock, and only then is time
// faked. From there on it moves when a test advances it or a waiting query does.
beforeEach(async () => {
  operator = new Operator();
  box = homesOf(operator).box;
  stores = await operatorStores(operator);
  await becomeAdministrator(stores);
  jest.useFakeTimers();
});

afterEach(() => jest.useRealTimers());

// Half of the backslashes belong to the string literals. The name a:b,"c" becomes a\:b\,\"c\" and
// the key d;e\f becomes d\;e\\f, each reserved character gaining one backslash.
test('the QR text escapes what the format reserves', () => {
  expect(qrTextOf({ ssid: 'a:b,"c"', protocol: 'WPA2', password: 'd;e\\f' })).toBe(
    'WIFI:S:a\\:b\\,\\"c\\";T:WPA2;P:d\\;e\\\\f;H:false',
  );
});

// "Marée-9" breaks two rules, with an accent and only seven characters, and the length is reported
// first. The 64 letters are one above the upper limit.
test.each([
  ['Maree-Haute-9', ''],
  ['Marée-Haute-9', /sans accent/],
  ['Marée-9', /8 à 63/],
  ['a'.repeat(64), /8 à 63/],
])('the key %s has the problem "%s"', (password, problem) => {
  // A row that expects no problem is compared with /^$/, which matches only an empty message. An
  // empty pattern would be found in any message, so such a row could never fail.
  expect(problemOf({ ssid: 'Salon', password })).toMatch(problem || /^$/);
});

describe('the main network', () => {
  test('the chosen band alone is changed, and only with a name, eight characters and a validated warning', async () => {
    const bandWifi = jest.fn();
    await show(<MyWifi tag={{ bandWifi }} />);
    // The label has a non-breaking space between number and unit, which \s matches and a plain
    // space wouldn't.
    fireEvent.press(await screen.findByRole('tab', { name: /^5\sGHz/ }));
    expect(bandWifi).toHaveBeenCalledWith('5GHz');
    await press('Modifier le mot de passe');
    await screen.findByDisplayValue(`${label.name}-5Ghz`);

    // Each pair breaks one rule only: a blank name with a key of eight characters, then a real
    // name with a key of seven.
    for (const [name, key] of [
      [' ', '12345678'],
      ['Bureau', '1234567'],
    ] as const) {
      await type('Nom du Wi-Fi', name);
      await type('Mot de passe du Wi-Fi', key);
      expect(screen.getByRole('button', { name: 'Valider' })).toBeDisabled();
    }
    // The name field still holds "Bureau" from the last round, so a longer key is enough to make
    // the form valid.
    await type('Mot de passe du Wi-Fi', '12345678');
    await answerWarning('btnCancel');
    expect(screen.queryByText('Cette fréquence seulement')).toBeNull();

    await answerWarning('btnValidate');
    await press('Cette fréquence seulement');
    await expectReturn();
    expect(names()).toEqual([label.name, 'Bureau', `${label.name}-6Ghz`]);
    expect(screen.getByText('Bureau')).toBeOnTheScreen();
  });

  test('unified bands all take one name, and one refused band keeps the form open', async () => {
    box.isUnified = true;
    await show(<MyWifi />);
    await press('Modifier le mot de passe');
    await type('Nom du Wi-Fi', 'Maison');
    // One write alone is refused, so the other bands do change. That is why the partial message is
    // expected and the general refusal isn't.
    box.refusesNextWrite = true;
    await answerWarning('btnValidate');
    await pass(2);
    expect(await screen.findByText("Votre Wi-Fi n'est modifié qu'en partie")).toBeOnTheScreen();
    expect(screen.queryByText(refusal)).toBeNull();
    expect(getRouteName()).toBe('CustomizeWifiScreen');

    // `answerWarning` isn't used here because it lets a second pass, and the field has to be seen
    // disabled while the writing is under way.
    await press('Valider');
    fireEvent.press(await screen.findByTestId('btnValidate'));
    await waitFor(() => expect(screen.getByLabelText('Mot de passe du Wi-Fi')).toBeDisabled());
    await expectReturn();
    expect(names()).toEqual(['Maison', 'Maison', 'Maison']);
  });

  test('the bands’ dialog counts them, and a unified network is shared band by band', async () => {
    await show(<MyWifi />);
    fireEvent.press(await screen.findByTestId('chooseBandLinkLabel'));
    expect(await screen.findByText(/émet sur 3\sfréquences/)).toBeOnTheScreen();
    await press("J'ai compris");

    // The networks keep their own names in the simulated box, so the 6 GHz tab must still give the
    // name that ends in "-6Ghz". After the second `show`, `screen` reads the new render.
    box.isUnified = true;
    await show(<MyWifi />);
    await press('Partager mon Wi-Fi');
    await pass(0.1);
    fireEvent.press(await screen.findByRole('tab', { name: /^6\sGHz/ }));
    expect(qrText()).toBe(`WIFI:S:${label.name}-6Ghz;T:WPA2;P:${label.key};H:false`);
  });

  test('whoever comes back to the open card sees the key that somebody else has chosen since', async () => {
    await show(<MyWifi />);
    // Written straight into the box, so the app can learn of it only by reading again, which the
    // announced renewal makes it do.
    box.networks[24].security.passphrase = 'CleDePaul';
    act(() => announceRenewal());
    await pass(0.1);
    expect(screen.getByText('CleDePaul')).toBeOnTheScreen();
  });

  test('out of reach, the card only says so', async () => {
    stores.dataStore.isBoxAccessible = false;
    await show(<MyWifi />);
    expect(screen.getByText(/Connectez-vous à votre Kubo/)).toBeOnTheScreen();
    expect(screen.queryByRole('button')).toBeNull();
  });
});

// The last column is what the box must hold at the end: the typed value in the changed field, and
// in the other one what was set while the form was open.
test.each([
  ['main', 'Nom du Wi-Fi', { id: 'Maison2026', passphrase: 'CleDePaul' }],
  ['main', 'Mot de passe du Wi-Fi', { id: 'Chez Paul', passphrase: 'Maison2026' }],
  ['guests’', 'Nom du Wi-Fi', { id: 'Maison2026', passphrase: 'CleDePaul' }],
] as const)(
  'the %s network, of which only the “%s” is changed, keeps what somebody else has changed meanwhile',
  async (which, field, { id, passphrase }) => {
    // With unified bands the form doesn't ask whether to change one frequency or all, so the same
    // steps serve both networks.
    box.isUnified = true;
    box.guest.enable = 1;
    const network = which === 'main' ? box.networks[24] : box.guest;
    await show(which === 'main' ? <MyWifi /> : <MyWifiGuest isWifiGuestOpen />);
    await press('Modifier le mot de passe');
    await type(field, 'Maison2026');
    // The form was filled before this change. Sending its untouched field as well would put the
    // old value back. The object itself is kept, so `network` can still be checked afterwards.
    Object.assign(network, { id: 'Chez Paul', security: { passphrase: 'CleDePaul', protocol: 'WPA2' } });
    await answerWarning('btnValidate');
    await expectReturn();
    expect(network).toMatchObject({ id, security: { passphrase } });
  },
);

describe('the guests’ network', () => {
  test('is switched on, changed and shared', async () => {
    await show(<MyWifiGuest isWifiGuestOpen />);
    expect(screen.queryByText('Kubo-Invités')).toBeNull();
    await switchGuests();
    await press('Modifier le mot de passe');
    await screen.findByDisplayValue('Bienvenue2026');
    await type('Nom du Wi-Fi', 'Amis');
    await answerWarning('btnValidate');
    await expectReturn();
    // Only the name was typed, so the key must be unchanged and the network must still be on.
    expect(box.guest).toEqual({
      id: 'Amis',
      enable: 1,
      security: { passphrase: 'Bienvenue2026', protocol: 'WPA2' },
    });

    await press('Partager mon Wi-Fi invité');
    await pass(0.1);
    expect(qrText()).toBe('WIFI:S:Amis;T:WPA2;P:Bienvenue2026;H:false');
  });

  test('shows at once that it is on, also when a switch was answered too late', async () => {
    box.guest.enable = 1;
    await show(<MyWifiGuest />);
    expect(screen.getByText('Kubo-Invités')).toBeOnTheScreen();

    // The box obeys but its answer is lost. The path answers again after 0.9 seconds, and by 1.1
    // seconds the card must show the network as off, without claiming a refusal.
    operator.switches.turn({ on: `${atHome}/wireless_wifi_guest_status`, do: 'silent' });
    fireEvent(screen.getByLabelText('Activer le Wi-Fi invité'), 'valueChange', false);
    box.guest.enable = 0;
    await pass(0.9);
    operator.switches.reset();
    await pass(0.2);
    expect(screen.queryByText('Kubo-Invités')).toBeNull();
    expect(screen.queryByText(refusal)).toBeNull();
  });

  test('can be switched also while the session is renewed, and shows the new key', async () => {
    box.guest.enable = 1;
    await show(<MyWifiGuest />);
    box.guest.security.passphrase = 'CleDePaul';
    act(() => announceRenewal());
    // Checked before any time passes, hence while the renewed reading is still pending.
    expect(screen.getByLabelText('Activer le Wi-Fi invité')).toBeEnabled();
    await pass(0.1);
    expect(screen.getByText('CleDePaul')).toBeOnTheScreen();
  });

  test.each([
    ['refuses to tell', () => void (box.closedPath = 'wireless_wifi_guest_status')],
    [
      'fails to tell',
      () => operator.switches.turn({ on: `${atHome}/wireless_wifi_guest_status`, do: 'failing' }),
    ],
  ])('can be switched, changed and shared when the box %s whether it is on', async (_, prepare) => {
    prepare();
    await show(<MyWifiGuest isWifiGuestOpen />);
    expect(screen.getByText('Kubo-Invités')).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Modifier le mot de passe' })).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Partager mon Wi-Fi invité' })).toBeOnTheScreen();
    // Both obstacles are lifted whichever row ran, so that the switching itself gets through.
    box.closedPath = undefined;
    operator.switches.reset();
    await switchGuests();
    expect(box.guest.enable).toBe(1);
  });

  test.each(['failing', 'silent'] as const)(
    'stays off when the box is %s, and says so within a second',
    async (behaviour) => {
      await show(<MyWifiGuest />);
      // Turned only after `show`, so the first reading succeeds and the card knows that the
      // network is off before the switching goes wrong.
      operator.switches.turn({ on: `${atHome}/wireless_wifi_guest_status`, do: behaviour });
      await switchGuests();
      await pass(1);
      expect(screen.getByText(refusal)).toBeOnTheScreen();
      expect(stores.wirelessStore.wifiGuestEnabledStatus).toBe(false);
    },
  );
});

describe('the choice of a network', () => {
  // Keeps the open state as a parent would, so that `onClose` really closes the dialog.
  function Choice() {
    const [isOpen, setOpen] = useState(true);
    return <WifiChoiceModal isShareWifiModalOpen={isOpen} onClose={() => setOpen(false)} />;
  }

  test('offers no guests’ network while that is off, and opens the main one', async () => {
    await show(<Choice />);
    expect(screen.queryByText('Partager mon Wi-Fi invité')).toBeNull();
    await press('Partager mon Wi-Fi');
    await pass(1);
    // The semicolon ends the name, so "-5Ghz" or "-6Ghz" after it would fail: the first code shown
    // is that of the 2.4 GHz network.
    expect(qrText()).toContain(`S:${label.name};`);
  });

  test('leads to the error screen while no band is known', async () => {
    // Must come before `show`, so that the card's first reading of the bands already fails.
    operator.switches.turn({ on: `${atHome}/wireless`, do: 'failing' });
    await show(<Choice />);
    await press('Partager mon Wi-Fi');
    await pass(1);
    expect(getRouteName()).toBe('NoWifiError');
  });
});

test('the dialog after a sign-in closes, and leads to the Wi-Fi step', async () => {
  const onClose = jest.fn();
  await show(<OnBoardingLoginModal isOpen onClose={onClose} />);
  await press('Personnaliser mon Wi-Fi');
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(getRouteName()).toBe('WifiTutoScreen');
});

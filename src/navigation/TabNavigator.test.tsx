import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Dimensions } from 'react-native';

import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { tagManager } from '@/platform/tagManager';
import { operatorStores } from '@/testing/operatorStores';
import { phone } from '@/testing/phone';

import { Operator } from '../../operator/operator';
import { TabNavigator } from './TabNavigator';
import type { TabRow } from './TabNavigator';

const send = jest.spyOn(tagManager, 'send');
let drawn: string[];
let stores: RootStore;

function row(name: TabRow['name'], label: string): TabRow {
  function Screen() {
    drawn.push(name);
    return null;
  }
  return { name, label: () => label, icon: 'tsr-home', screen: Screen };
}
const tabs = [row('HomeScreen', 'Accueil'), row('MainAssistance', 'Aide'), row('MyAccountNav', 'Compte')];

/** The library marks the end of a change of tabs a moment after it. */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 80)));

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

const categories = () => send.mock.calls.map(([{ categorieclic }]) => categorieclic);

beforeEach(async () => {
  drawn = [];
  send.mockClear();
  phone.journal.length = 0;
  stores = await operatorStores(new Operator());
  render(
    <StoresContext value={stores}>
      <NavigationContainer>
        <TabNavigator tabs={tabs} />
      </NavigationContainer>
    </StoresContext>,
  );
  await settle();
});

test('a screen is there from its first opening on, and other tabs leave it as it is', async () => {
  expect(drawn).toEqual(['HomeScreen']);
  for (const label of ['Aide', 'Accueil', 'Compte', 'Aide']) await press(label);
  expect(drawn).toEqual(['HomeScreen', 'MainAssistance', 'MyAccountNav']);
  expect(screen.getByRole('button', { selected: true })).toHaveProp('testID', 'Aide');
});

test('a change of tabs is reported; on an iPhone every press is felt', async () => {
  await press('Accueil');
  await press('Aide');
  expect(phone.journal.filter(({ facility }) => facility === 'haptics')).toHaveLength(0);
  phone.play({ os: 'ios' });
  await press('Aide');
  await press('Compte');
  expect(phone.journal.filter(({ facility }) => facility === 'haptics')).toHaveLength(2);
  expect(categories()).toEqual(['Tab_bar_assistance', 'Tab_bar']);
  expect(send).toHaveBeenLastCalledWith(
    expect.objectContaining({ nomclic: 'Compte', page: 'Homepage', actionclic: 'Clic_redirection' }),
  );
});

test('the bar makes room for the keyboard, and for large texts', () => {
  const icons = () => JSON.stringify(screen.toJSON()).split('RNSVGSvgView').length - 1;
  const enlargeTexts = (fontScale: number) =>
    act(() => Dimensions.set({ window: { ...Dimensions.get('window'), fontScale } }));
  enlargeTexts(1.9);
  expect(icons()).toBe(3);
  enlargeTexts(2);
  expect(icons()).toBe(0);

  act(() => void DeviceEventEmitter.emit('keyboardDidShow'));
  expect(screen.queryByRole('button')).toBeNull();
  act(() => void DeviceEventEmitter.emit('keyboardDidHide'));
  expect(screen.getAllByRole('button')).toHaveLength(3);
});

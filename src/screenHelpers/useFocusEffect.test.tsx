import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { WebviewStore } from '@/core/webview/WebviewStore';

import { useAppState } from './useAppState';
import { useFocusEffect } from './useFocusEffect';

jest.useFakeTimers();

const Stack = createNativeStackNavigator();
const Lines = () => null;
const navigation = createNavigationContainerRef<Record<string, undefined>>();
const phone = (globalThis as unknown as { device: Record<'toBackground' | 'toForeground', () => void> })
  .device;

function show(Home: () => null) {
  const webviewStore = new WebviewStore({} as KaleonHandler);
  render(
    <StoresContext value={{ webviewStore } as RootStore}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="Lines" component={Lines} />
        </Stack.Navigator>
      </NavigationContainer>
    </StoresContext>,
  );
  return {
    openPage: () =>
      act(() => {
        webviewStore.open({ uri: 'https://www.valmorin.example' });
        jest.advanceTimersByTime(500);
      }),
    closePage: () => act(() => webviewStore.close()),
    go: (name: string) => act(() => navigation.navigate(name)),
    back: () => act(() => navigation.goBack()),
  };
}

test('a screen hears of its focus, of nothing under the web view, and of its focus again after it', () => {
  const heard: (boolean | string)[] = [];
  const heardSince = () => heard.splice(0);
  const { openPage, closePage, go, back } = show(() => {
    useFocusEffect((isFocused) => {
      heard.push(isFocused);
      return () => void heard.push('end');
    }, []);
    return null;
  });
  expect(heardSince()).toEqual([true]);
  go('Lines');
  expect(heardSince()).toEqual(['end', false]);
  back();
  expect(heardSince()).toEqual(['end', true]);
  openPage();
  expect(heardSince()).toEqual(['end']);
  closePage();
  expect(heardSince()).toEqual([true]);
  openPage();
  go('Lines');
  back();
  go('Lines');
  closePage();
  expect(heardSince()).toEqual(['end', false]);
});

test.each([
  ['always', false, ['background', 'back', 'background']],
  ['while it has the focus', true, ['background', 'back']],
])('a screen follows the application %s', (_, onlyWhileFocused, expected) => {
  const heard: string[] = [];
  const { openPage, closePage, go } = show(() => {
    useAppState((isForeground) => heard.push(isForeground ? 'back' : 'background'), onlyWhileFocused);
    return null;
  });
  openPage();
  closePage();
  act(phone.toBackground);
  act(phone.toForeground);
  go('Lines');
  act(phone.toBackground);
  expect(heard).toEqual(expected);
  act(phone.toForeground);
});

import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { WebviewStore } from '@/core/webview/WebviewStore';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();
const Nothing = () => null;

/** Shows a screen as a stack does, with another one to go to. Needs fake timers. */
export function showScreen(Screen: ComponentType, stores: object = {}) {
  const webviewStore = new WebviewStore({} as KaleonHandler);
  render(
    <StoresContext value={{ webviewStore, ...stores } as RootStore}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Screen" component={Screen} />
          <Stack.Screen name="Other" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </StoresContext>,
  );
  return {
    leave: () => act(() => navigation.navigate('Other')),
    comeBack: () => act(() => navigation.goBack()),
    openWebPage: () =>
      act(() => {
        webviewStore.open({ uri: 'https://www.valmorin.example' });
        jest.advanceTimersByTime(500);
      }),
    closeWebPage: () => act(() => webviewStore.close()),
  };
}

import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { standardHeader } from '@/components/headers/standardHeader';
import { Text } from '@/design/app';

import { createStack } from './createStack.web';
import { navigateUnchecked, navigationRef } from './navigate';

const Stack = createStack();
const First = () => <Text>Les lignes</Text>;
const Second = () => <Text>La facture</Text>;

test("a browser's stack shows its last screen, with a header that leads back", () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={standardHeader()}>
        <Stack.Screen name="First" component={First} options={{ headerShown: false, title: 'Lignes' }} />
        <Stack.Screen name="Second" component={Second} options={{ title: 'Facture' }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.queryByText('Lignes')).toBeNull();

  act(() => navigateUnchecked('Second'));
  expect(screen.getByRole('heading', { name: 'Facture' })).toBeVisible();
  expect(screen.getByText('Les lignes', { includeHiddenElements: true })).not.toBeVisible();

  fireEvent.press(screen.getByRole('button', { name: 'Retour' }));
  expect(screen.getByText('Les lignes')).toBeVisible();
  expect(screen.queryByText('La facture', { includeHiddenElements: true })).toBeNull();
});

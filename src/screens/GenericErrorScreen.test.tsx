import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { GenericErrorScreen } from './GenericErrorScreen';
import type { ErrorRecord } from './GenericErrorScreen';

const Stack = createNativeStackNavigator();

const show = (customError?: ErrorRecord, params?: object) =>
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Error" initialParams={params}>
          {() => <GenericErrorScreen customError={customError} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

const usual = 'Un problème est survenu';

test.each<[string, ErrorRecord | undefined, object | undefined, string[], string[]]>([
  ['the usual error', undefined, undefined, [usual], ['Réessayer', "Revenir à l'accueil"]],
  [
    'whoever opens the route names its first button alone',
    undefined,
    { title: 'Autre titre', firstFnText: 'Retour aux consommations', secondFnText: 'Autre bouton' },
    [usual],
    ['Retour aux consommations', "Revenir à l'accueil"],
  ],
  [
    "a screen's own error",
    { title: 'Paiement refusé', firstFnText: 'Payer' },
    undefined,
    ['Paiement refusé'],
    ['Payer'],
  ],
  ['an error without a title or a button', { title: '', description: 'Plus tard' }, undefined, [], []],
])('%s', (_, customError, params, titles, labels) => {
  show(customError, params);
  expect(screen.queryAllByRole('heading')).toHaveLength(titles.length);
  for (const name of titles) screen.getByRole('heading', { name });
  expect(screen.queryAllByRole('button')).toHaveLength(labels.length);
  for (const name of labels) screen.getByRole('button', { name });
});

test('a button without an action does nothing, and one with an action does it', () => {
  const leave = jest.fn();
  show({ firstFnText: 'Réessayer', secondFnText: 'Quitter', secondFnButton: leave });
  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  expect(leave).toHaveBeenCalledTimes(1);
});
